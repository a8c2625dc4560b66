using Tovana.Contents.Math.MO641;

namespace Tovana.Contents.Math.MO642;

/// <summary>Two bubbles with fish. When they have burst, the fish swim in two rows, and the upper one has room for ten.</summary>
public abstract class MO642_FishStage : AskingStage
{
    protected const int Ten = 10;
    protected const float SwimSeconds = 2;

    private const int ResultPart = 4;
    private const float Apart = 142, FirstX = -639, UpperY = 185, LowerY = -50, NumberAbove = 104, RowSeconds = 3, PlaySeconds = 3, Away = 1352, LeaveSeconds = 1.5f;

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
        Play().Forget();
    }

    /// <summary>Somebody says how many fish are in them.</summary>
    protected Task Greet() => Explain(hello, leftBubble.Node, rightBubble.Node);

    /// <summary>A bubble bursts; its fish swim into a row, and their number goes with them.</summary>
    protected static void Burst(MO641_TaskBubble bubble, Numeral number, bool isUpper)
    {
        Func<int, Vector2> spot = isUpper ? UpperSpot : LowerSpot;
        bubble.PopBubble(bubble.Fishs.Select((_, i) => spot(i)), SwimSeconds);
        number.Node.MoveTo(spot(0) + new Vector2(0, NumberAbove), SwimSeconds).Ease(Ease.InOutQuad);
    }

    /// <summary>Both bubbles burst, and the fish look around for so many seconds before they swim into their rows.</summary>
    protected async Task BurstBoth(float seconds)
    {
        leftBubble.Burst();
        rightBubble.Burst();
        await Pause(seconds);
        Burst(leftBubble, leftNumber, isUpper: true);
        Burst(rightBubble, rightNumber, isUpper: false);
        await Pause(SwimSeconds);
    }

    /// <summary>Both rows are told, one after the other. Ten and some more: that is easy.</summary>
    protected async Task TellOfTen(IReadOnlyList<Node> upper, IReadOnlyList<Node> lower)
    {
        await TellOf(upper, MO642_SoundKey.kr_mo642_na2_16);
        await TellOf(lower, MO642_SoundKey.Below.Of(lower.Count));
        var seconds = SoundLoader.PlayFromKey(Formula.Sum(Ten, lower.Count));
        Swell(upper);
        await Pause(seconds / 2);
        Swell(lower);
        await Pause(seconds / 2);
    }

    /// <summary>The whole sum is told. Then all fish swim away.</summary>
    /// <param name="closing">The key of what is said before they do, if anything.</param>
    protected async Task Tell(string closing = "")
    {
        friend.State.PlayOnce("correct");
        formula.Show(ResultPart);
        await formula.Read(Visit, leftBubble.Fishs, rightBubble.Fishs, [.. leftBubble.Fishs, .. rightBubble.Fishs]);
        await (closing.Length > 0 ? Say(closing) : Pause(1));
        friend.State.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(MO642_SoundKey.mn617_bubble_4);
        foreach (var fish in leftBubble.Fishs.Concat(rightBubble.Fishs))
            fish.MoveXTo(-Away, LeaveSeconds).Ease(Ease.InOutQuad);
        foreach (var number in new[] { leftNumber, rightNumber })
            number.Node.ExFadeActive(false, LeaveSeconds / 2);
        await Pause(1);
        SoundLoader.PlayFromKey(MO642_SoundKey.mn407_05_clear);
        await Pause(0.6f);
        CompleteStage();
    }

    private async Task TellOf(IEnumerable<Node> row, string line)
    {
        foreach (var fish in row)
            fish.Pulse(1.3f, RowSeconds * 0.7f);
        await Pause(MathF.Max(RowSeconds, SoundLoader.PlayFromKey(line)));
    }

    private static void Swell(IEnumerable<Node> fish)
    {
        foreach (var one in fish)
            one.Pulse(1.2f);
    }

    /// <summary>Fish don't do the same all the time: each group hops, rolls or only swims.</summary>
    private async Task Play()
    {
        while (true)
        {
            foreach (var bubble in new[] { leftBubble, rightBubble })
            {
                var game = Game.Random.Range(0, 3);
                foreach (var fish in bubble.Fishs)
                    _ = game switch { 0 => fish.PunchPlace(new(0, 16), 1.5f, swings: 2), 1 => fish.PunchTurn(14, 1.5f, swings: 3), _ => null };
            }
            await Pause(PlaySeconds);
        }
    }
}
