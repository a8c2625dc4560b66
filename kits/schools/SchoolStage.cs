namespace Tovana.Modules.Schools;

/// <summary>A school of fish: the child says how many they are. Then they line up in rows of ten, and are counted in tens and ones.</summary>
public sealed class SchoolStage : StageBase, IKnowsNextMoves
{
    private const int Ten = 10, Five = 5;
    private const float LineX = 126, LineGap = 106, Top = 375, RowsApart = 150, LiftSeconds = 0.4f, LiftHeight = 20, LiftSize = 1.5f, AwaySeconds = 2, OutOfSight = 1.5f, RestSeconds = 0.6f, RiseHeight = 150, BurstSeconds = 0.5f, FadeSeconds = 0.5f;

    private static readonly string[] s_ways = ["idle", "idle2", "swim"];

    /// <summary>In the order in which they are counted.</summary>
    public SkeletonRenderer[] fishes = [];
    public NumberBubble[] buttons = [];

    /// <summary>Whether fish that are touched tell their number. Where tens swim together, a touch may mean all ten.</summary>
    public bool isCountedByTouch;

    public SchoolSounds sounds = null!;

    /// <summary>They burst when the answer is right.</summary>
    public Node[] bubbles = [];
    public PlavoParticleComponentPool burst = null!;

    /// <summary>All that is around fish and answers. Wherever it is touched, bubbles rise.</summary>
    public Node water = null!;

    private FingerCount? _count;

    /// <summary>Whoever goes on to an answer has counted.</summary>
    private bool IsCounting => _count is { IsCounting: true } && Game.Input.Events?.NodeAt(Game.Input.Position)?.FindAbove<NumberBubble>() is null;

    private NumberBubble Right => Array.Find(buttons, button => button.number == fishes.Length)!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } && !IsCounting ? [new Move.Tap(Right.Node)] : [];

    /// <summary>Whether each ten is counted by its two fives.</summary>
    private bool AreInFives => sounds.Ten.Length > 1;

    protected override async Task Run()
    {
        if (isCountedByTouch)
            _count = Node.Add<FingerCount>(count => count.things = [.. fishes.Select(static fish => fish.Node)]);
        foreach (var fish in fishes)
        {
            Swim(fish);
            if (_count is { } count)
                WhenTouched(fish.Node, at =>
                {
                    Bubble(at);
                    count.Count(fish.Node);
                });
        }
        WhenTouched(water, Bubble);
        foreach (var button in buttons)
            WhenTapped(button.Node, () => Answer(button));
        BeginTask(sounds.Tasks[Index]);
        SoundLoader.PlaySfxFromKey(sounds.Appear);
        foreach (var button in buttons)
            button.Node.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds);
        OpenTurn();
    }

    protected override void OnCreate()
    {
        foreach (var button in buttons)
            button.Node.IsSwitchedOn = false;
    }

    /// <summary>No two fish do the same for long.</summary>
    private void Swim(SkeletonRenderer fish) => fish.State.Set(0, Game.Random.Pick(s_ways)).Complete += _ => Swim(fish);

    private void Bubble(Vector3 at)
    {
        SoundLoader.PlaySfxFromKey(sounds.Appear);
        burst.PlayParticle(at);
    }

    private void Answer(NumberBubble button)
    {
        _count?.Stop();
        if (button == Right)
        {
            Interact!.CanInteract = false;
            Hit();
            Count(button).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(sounds.Wrong);
        button.Node.SayNo();
        MissAndReply(button.number == bubbles.Length ? sounds.OnlyBubbles : sounds.Needs?.Of(button.number) ?? "").Forget();
        SwellForHelp(Right.Node);
        if (NeedsHelp)
            Right.Shine(1.6f);
    }

    private async Task Count(NumberBubble button)
    {
        if (AreInFives)
            SoundLoader.PlaySfxFromKey(sounds.Right);
        else
            SpokenNumber.Say(button.number);
        button.Shine(2);
        foreach (var other in buttons.Where(other => other != button))
            other.Node.ExFadeActive(false, FadeSeconds);
        await Present(button);
        SoundLoader.PlaySfxFromKey(sounds.Burst);
        foreach (var bubble in bubbles)
        {
            burst.PlayParticle(bubble.Position);
            bubble.IsSwitchedOn = false;
        }
        await Pause(BurstSeconds);
        await LineUp();
        for (var first = 0; first < fishes.Length / Ten * Ten; first += Ten)
            await CountTen(first);
        for (var i = fishes.Length / Ten * Ten; i < fishes.Length; i++)
        {
            Lift([fishes[i]], true);
            await Pause(MathF.Max(0.6f, SpokenNumber.Say((i % Ten) + 1)));
            Lift([fishes[i]], false);
        }
        if (fishes.Length % Ten > 0)
        {
            await Pause(0.5f);
            await Say(sounds.Rest.Of(fishes.Length));
            await Pause(0.5f);
        }
        await Say(sounds.Tens.Of(fishes.Length));
        button.Node.Pulse(1.3f, 1);
        button.Shine(1.5f);
        await Pause(SpokenNumber.Say(fishes.Length));
        if (IsLastStage)
            await Pause(1);
        else
        {
            await Pause(0.5f);
            button.Node.ExFadeActive(false, FadeSeconds);
            await SwimAway();
        }
        CompleteStage();
    }

    /// <summary>The right number floats to the middle, rises for all to see, and goes down again.</summary>
    private async Task Present(NumberBubble button)
    {
        var place = new Vector3(0, button.Node.LocalPosition.Y, 0);
        await button.Node.MoveLocalTo(place, 0.5f).Finished(Visit);
        await button.Node.MoveLocalTo(place + new Vector3(0, RiseHeight, 0), 0.5f).Finished(Visit);
        if (!AreInFives)
            SoundLoader.PlaySfxFromKey(sounds.Right);
        await Pause(RestSeconds);
        await button.Node.MoveLocalTo(place, 0.5f).Finished(Visit);
        await Pause(RestSeconds);
    }

    /// <summary>Rows of ten. Where each ten is counted by fives, these look at each other.</summary>
    private async Task LineUp()
    {
        SoundLoader.PlaySfxFromKey(sounds.Move);
        // Whoever is lifted in the first row is still seen whole.
        var firstRow = Top - LiftHeight - fishes.Max(static fish => fish.Data!.Bounds.Height * fish.Size * LiftSize);
        foreach (var (i, fish) in fishes.Index())
        {
            var (row, column) = (i / Ten, i % Ten);
            var gap = AreInFives ? LineGap / 2 : 0;
            fish.Skeleton.ScaleX = column < Five || !AreInFives ? 1 : -1;
            fish.Node.ScaleTo(1, 1);
            fish.Node.MoveLocalTo(new Vector3(((column - 4.5f) * LineX) + (column < Five ? -gap : gap), firstRow - (row * RowsApart), 0), 1);
        }
        await Pause(1.5f);
    }

    private async Task CountTen(int first)
    {
        var part = Ten / sounds.Ten.Length;
        foreach (var (i, line) in sounds.Ten.Index())
        {
            if (i > 0)
                await Pause(RestSeconds);
            Lift(fishes[(first + (i * part))..(first + ((i + 1) * part))], true);
            await Say(line);
        }
        Lift(fishes[first..(first + Ten)], false);
    }

    private static void Lift(SkeletonRenderer[] some, bool isUp)
    {
        foreach (var fish in some)
        {
            fish.SortingOrder += isUp ? 50 : -50;
            fish.Node.MoveBy(new(0, isUp ? LiftHeight : -LiftHeight), LiftSeconds);
            fish.Node.ScaleTo(isUp ? LiftSize : 1, LiftSeconds);
        }
    }

    private async Task SwimAway()
    {
        SoundLoader.PlaySfxFromKey(sounds.Move);
        foreach (var (i, fish) in fishes.Index())
        {
            // The first five of each ten turn round, and all go up, each in its own way.
            fish.Skeleton.ScaleX = i % Ten < Five || !AreInFives ? -1 : 1;
            // The next water begins where they are gone.
            fish.Node.MoveBy(new(fish.Skeleton.ScaleX * 2000, Game.Random.Range(100f, 1100f)), AwaySeconds).Ease(Ease.InQuad).OnComplete(() => fish.Node.IsSwitchedOn = false);
        }
        await Pause(OutOfSight);
    }
}
