using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E0663;

/// <summary>The child tells a swimmer the way to broken corals, and where to mend them.</summary>
public sealed class E0663SwimGame : TileWorkStage
{
    private const float TurnSeconds = 0.2f, SwimSeconds = 1.2f, MendSeconds = 2.5f, ComeSeconds = 1, WrongSeconds = 1.34f, BubbleSeconds = 1, Away = 2000, LeaveSeconds = 2, OnlyTurns = 0.01f;
    private const float BlinkSeconds = 0.3f, WaveSeconds = 0.25f, BeforeWaveSeconds = 1.5f, ClearSeconds = 2.5f, BreathSeconds = 2;
    private const int AllTheWhile = 1000;

    /// <summary>A living coral stretches a little, and sinks again.</summary>
    private static readonly Vector2 s_breath = new(0.97f, 1.06f);

    /// <summary>The broken corals, by the number of their tile: as they are, the edge around them, and as they become.</summary>
    public IReadOnlyDictionary<int, (Node Pale, SpriteRenderer Edge, Node Living)> corals = new Dictionary<int, (Node, SpriteRenderer, Node)>();

    /// <summary>The key of what is said when all are mended.</summary>
    public string clear = "";
    public ParticleSystem bubbles = null!;

    public E0663SwimGame() => (stumble, keepsRight, falseStep, goesPast, worksTwice, showsOnlyUpToWork, mayGoBack) =
        (E0663_SoundKey.BlockFail, true, OnlyTurns, true, true, true, true);

    protected override bool KeepsMistakes => false;

    protected override float StepSeconds => SwimSeconds;

    protected override float GoneSeconds => 2;

    /// <summary>What was wrong trembles while the swimmer finds that out.</summary>
    protected override float SecondsToSee => 0;

    /// <summary>One sees who swims before the arrows come, and where the broken corals are when one has heard of them.</summary>
    protected override async Task Run()
    {
        await ShowBoard();
        await Pause(ComeSeconds);
        BeginTask(task);
        await ShowPanel();
        BeginBuilding();
        await SoundLoader.Quiet(Visit);
        foreach (var (_, edge, _) in corals.Values)
            edge.FadeTo(1, BlinkSeconds).BackAndForth(4);
    }

    /// <summary>The next block of its kind takes its time to come.</summary>
    protected override void OnBlockCreate(PlavoCommandBlock block)
    {
        base.OnBlockCreate(block);
        Game.Tweens.Kill(block.Node);
        block.Node.Appear(0.7f, duration: ComeSeconds);
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        foreach (var (pale, _, living) in corals.Values)
            (pale.IsSwitchedOn, living.IsSwitchedOn) = (true, false);
    }

    /// <summary>Turns first, and then swims.</summary>
    protected override async Task Step(Vector3 to, CancellationToken run)
    {
        await pawn.StepTo(Vector3.Lerp(pawn.Node.Position, to, OnlyTurns), TurnSeconds, run);
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.Move);
        await pawn.Go(Route.Straight(to).From(pawn.Node.Position), SwimSeconds, Ease.OutCubic, run);
    }

    protected override async Task Work(PlavoCommandBlock block, int tile, bool isNeeded, CancellationToken run)
    {
        Figure!.State.PlayOnce("give", then: "give");
        await EnterCommandBlock(block, MendSeconds, run);
        if (!isNeeded)
            return;
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameTouch);
        var (pale, _, living) = corals[tile];
        (pale.IsSwitchedOn, living.IsSwitchedOn) = (false, true);
        living.Appear(0.7f, duration: ComeSeconds);
        living.Pulse(s_breath, BreathSeconds, AllTheWhile);
        bubbles.PlayOnce(living.Position, BubbleSeconds);
    }

    /// <summary>The swimmer soon goes up in bubbles, though one still hears why.</summary>
    protected override async Task Fail()
    {
        // In the first sea the hand shows the button each time that the script is whole.
        isMachineNew = showsHand;
        base.Fail().Forget();
        await Pause(WrongSeconds);
        bubbles.PlayOnce(pawn.Node.Position, BubbleSeconds);
    }

    /// <summary>The blocks stay until the corals have been admired.</summary>
    protected override void HidePanel() { }

    /// <summary>The swimmer goes on to where the next corals are, and behind it a wave runs through those that live again.</summary>
    protected override async Task Arrive()
    {
        Say(clear).Forget();
        pawn.GoOn(Away, LeaveSeconds, Ease.InBack, Visit).Heard(E0663_SoundKey.Move).Forget();
        await Pause(BeforeWaveSeconds);
        await Task.WhenAll(Sway(), Pause(ClearSeconds));
        base.HidePanel();
    }

    private async Task Sway()
    {
        foreach (var (_, _, living) in corals.Values)
        {
            SoundLoader.PlaySfxFromKey(E0663_SoundKey.Fish);
            living.Pulse(1.25f, WaveSeconds * 2, AllTheWhile);
            await Pause(WaveSeconds);
        }
    }
}
