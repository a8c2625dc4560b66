using Tovana.Contents.Math.MO641;

namespace Tovana.Contents.Math.MO642;

/// <summary>Two bubbles with fish. When they have burst, the fish swim in two rows, and the upper one has room for ten.</summary>
public abstract class MO642_FishStage : AskingStage
{
    protected const int Ten = 10;
    protected const float SwimSeconds = 1.6f;

    private const int ResultPart = 4;
    private const float Apart = 142, FirstX = -639, UpperY = 185, LowerY = -50, NumberAbove = 104;

    /// <summary>The key of what is said of the two groups.</summary>
    public string hello = "";

    public MO641_TaskBubble leftBubble = null!, rightBubble = null!;
    public Numeral leftNumber = null!, rightNumber = null!;

    /// <summary>The whole sum; its end is asked for.</summary>
    public Formula formula = null!;

    public SkeletonRenderer friend = null!;

    /// <summary>Where the fish of this number swims in the upper row.</summary>
    public static Vector2 UpperSpot(int index) => new(FirstX + (index * Apart), UpperY);

    public static Vector2 LowerSpot(int index) => new(FirstX + (index * Apart), LowerY);

    protected override void OnCreate()
    {
        formula.Ask(ResultPart);
        (leftNumber.Node.IsSwitchedOn, rightNumber.Node.IsSwitchedOn) = (false, false);
    }

    protected abstract override Task Run();

    /// <summary>The bubbles float up, with their numbers.</summary>
    protected async Task ShowBubbles()
    {
        leftBubble.ShowBubble(1);
        rightBubble.ShowBubble(1);
        await Pause(1);
        PopUp(leftNumber.Node, rightNumber.Node);
    }

    /// <summary>Somebody says how many fish are in them.</summary>
    protected Task Greet() => Explain(hello, leftBubble.Node, rightBubble.Node);

    /// <summary>A bubble bursts; its fish swim into a row, and their number goes with them.</summary>
    protected static void Burst(MO641_TaskBubble bubble, Numeral number, bool isUpper)
    {
        Func<int, Vector2> spot = isUpper ? UpperSpot : LowerSpot;
        bubble.PopBubble(bubble.Fishs.Select((_, i) => spot(i)));
        number.Node.MoveTo(spot(0) + new Vector2(0, NumberAbove), SwimSeconds).Ease(Ease.InOutQuad);
    }

    /// <param name="apart">How much later each one swells than the one before.</param>
    protected static void Swell(IEnumerable<Node> fish, float apart = 0)
    {
        foreach (var (i, one) in fish.Index())
            one.Pulse(1.2f).After(i * apart);
    }

    /// <summary>Ten and some more: that is easy.</summary>
    protected async Task TellOfTen(IReadOnlyList<Node> upper, IReadOnlyList<Node> lower)
    {
        var seconds = SoundLoader.PlayFromKey($"{Ten} + {lower.Count} = {Ten + lower.Count}");
        Swell(upper);
        await Pause(seconds / 2);
        Swell(lower);
        await Pause(seconds / 2);
        await Tell();
    }

    /// <summary>The whole sum is told. Then all fish swim away.</summary>
    protected async Task Tell()
    {
        friend.State.PlayOnce("correct");
        formula.Show(ResultPart);
        await formula.Read(Visit, leftBubble.Fishs, rightBubble.Fishs, [.. leftBubble.Fishs, .. rightBubble.Fishs]);
        friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(MO642_SoundKey.mn617_bubble_4);
        leftBubble.MoveFishOut();
        rightBubble.MoveFishOut();
        foreach (var number in new[] { leftNumber, rightNumber })
            number.Node.ExFadeActive(false, SwimSeconds / 2);
        await Pause(SwimSeconds);
        SoundLoader.PlayFromKey(MO642_SoundKey.mn407_05_clear);
        CompleteStage();
    }
}
