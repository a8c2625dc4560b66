namespace Tovana.Modules.Common.Wendo.Lecture.Coding.CommandBlock;

/// <summary>A frame with a condition: its blocks run only when that holds. The lecture says whether it does.</summary>
public sealed class Drisso_PlavoIfCommandBlock : PlavoCommandBlockContainer, ISelectableCommandBlock
{
    internal int room = int.MaxValue;

    private IfCommandBlockState _state;

    /// <summary>What the child can choose from.</summary>
    public IReadOnlyList<(Enum Condition, Sprite Icon)> conditions = [];

    /// <summary>What is seen when the condition holds, and when it doesn't.</summary>
    public SpriteRenderer highlightTrue = null!, highlightFalse = null!;

    public enum IfCommandBlockState
    {
        None,
        True,
        False,
    }

    public ClickableObject ClickArea { get; internal set; } = null!;

    public int SelectedNumber { get; private set; }

    /// <summary>The condition that the child has chosen.</summary>
    public Enum currentIfType => conditions[SelectedNumber].Condition;

    public override Enum Chosen => currentIfType;

    public IfCommandBlockState State
    {
        get => _state;
        set
        {
            _state = value;
            highlightTrue.Node.IsSwitchedOn = value == IfCommandBlockState.True;
            highlightFalse.Node.IsSwitchedOn = value == IfCommandBlockState.False;
        }
    }

    public void SetNumber(int number)
    {
        SelectedNumber = number;
        iconImage!.Sprite = conditions[number].Icon;
    }

    internal override int Room => room;

    protected override void OnCreate()
    {
        base.OnCreate();
        State = IfCommandBlockState.None;
    }

    protected override void Stretch(float width, float seconds)
    {
        base.Stretch(width, seconds);
        MoveEdge(ClickArea.Node, (leftPadding - width) / 2, seconds);
    }
}
