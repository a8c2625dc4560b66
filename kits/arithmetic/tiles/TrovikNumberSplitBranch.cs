namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A term of a sum in two parts: one makes the other term a ten, the other is left over.</summary>
public sealed class TrovikNumberSplitBranch : Component
{
    private const float FadeSeconds = 0.5f, Gap = 44;

    private SplitLine _firstLine = null!, _secondLine = null!;

    /// <summary>Said when the term falls apart, and when the ten is asked for.</summary>
    public string showNarration = "", interactionNarration = "";

    /// <summary>Whether the line names the part before the other term.</summary>
    public bool isReversedNarration;

    /// <summary>Makes a ten with the other term.</summary>
    public TrovikNumberQuestionBox First { get; private set; } = null!;

    /// <summary>What is left over.</summary>
    public TrovikNumberQuestionBox Second { get; private set; } = null!;

    internal static TrovikNumberSplitBranch Make(Node formula, Vector2 term, string first, string second, float below, int order)
    {
        var branch = new Node($"{first} and {second}", formula) { LocalPosition = new(term, 0) }.Add<TrovikNumberSplitBranch>();
        var from = new Vector2(0, -TrovikNumber.Height / 2);
        var (left, right) = (-(NumberBox.WidthOf(second) + Gap) / 2, (NumberBox.WidthOf(first) + Gap) / 2);
        (branch._firstLine, branch._secondLine) = (SplitLine.Make(branch.Node, Colors.Yellow, order - 5, Way(left)), SplitLine.Make(branch.Node, Colors.Yellow, order - 5, Way(right)));
        branch.First = NumberBox.Make<TrovikNumberQuestionBox>(branch.Node, first, new(left, below), order: order);
        branch.Second = NumberBox.Make<TrovikNumberQuestionBox>(branch.Node, second, new(right, below), order: order);
        branch.First.Node.IsSwitchedOn = branch.Second.Node.IsSwitchedOn = false;
        return branch;

        (Vector2, Vector2) Way(float x) => (from, new(x, below + (TrovikNumber.Height / 2)));
    }

    /// <summary>The term falls apart.</summary>
    public async Task Show()
    {
        await Task.WhenAll(_firstLine.Draw(), _secondLine.Draw(isHeard: false));
        First.Node.ExFadeActive(true, FadeSeconds);
        Second.Node.ExFadeActive(true, FadeSeconds);
        await TrovikSoundUtility.PlayAsync(showNarration, Node);
    }

    /// <summary>Shows one part alone, where the other one is spoken of later.</summary>
    public async Task Show(NumberBox part)
    {
        await (part == First ? _firstLine : _secondLine).Draw();
        part.Node.ExFadeActive(true, FadeSeconds);
    }

    /// <summary>The ten is found: now it is about what is left over.</summary>
    public void SwitchToOpposite()
    {
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn618_poing_2);
        First.Show(TileLook.Plain);
        First.SetPale(true);
        Second.Show(TileLook.Marked);
        Second.Node.Pulse();
    }

    /// <summary>One part comes below another term, with which it makes a ten, and the line goes.</summary>
    public void Join(NumberBox part, NumberBox term)
    {
        _firstLine.Node.ExFadeActive(false, FadeSeconds);
        _secondLine.Node.ExFadeActive(false, FadeSeconds);
        part.Node.MoveTo(new Vector2(term.Node.Position.X, part.Node.Position.Y), FadeSeconds);
        (part == First ? Second : First).Node.MoveLocalXTo(0, FadeSeconds);
    }

    public Task Hide() => Node.ExFadeActive(false, FadeSeconds).Finished(Lifetime.Token);
}
