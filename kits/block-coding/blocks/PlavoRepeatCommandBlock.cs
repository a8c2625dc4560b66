namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A frame whose blocks run several times, or for ever.</summary>
public sealed class PlavoRepeatCommandBlock : PlavoCommandBlockContainer, ISelectableCommandBlock
{
    /// <summary>Nobody needs a frame for once.</summary>
    public const int FewestRounds = 2;

    /// <summary>How many times, in the frame's right edge.</summary>
    public TextRenderer number = null!;

    public ClickableObject ClickArea { get; internal set; } = null!;

    public int RepeatCount { get; private set; } = FewestRounds;

    public int SelectedNumber => IsEndless ? 0 : RepeatCount - FewestRounds;

    /// <summary>Whether its blocks run until the stage ends the run. Then there is nothing to choose.</summary>
    public bool IsEndless => RepeatCount == int.MaxValue;

    public void SetNumber(int number)
    {
        if (IsEndless)
            return;
        RepeatCount = number + FewestRounds;
        this.number.Text = $"{RepeatCount}";
    }

    internal void RepeatForEver()
    {
        RepeatCount = int.MaxValue;
        number.Text = "∞";
        ClickArea.Enabled = false;
    }

    protected override void Stretch(float width, float seconds)
    {
        base.Stretch(width, seconds);
        MoveEdge(ClickArea.Node, (width - rightPadding) / 2, seconds);
    }
}
