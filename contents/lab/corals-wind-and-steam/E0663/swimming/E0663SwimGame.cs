using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E0663;

/// <summary>The child tells a swimmer the way to broken corals, and where to mend them.</summary>
public sealed class E0663SwimGame : TileWorkStage
{
    private const float MendSeconds = 1.7f, BubbleSeconds = 1, WaveSeconds = 0.25f, CheerSeconds = 1, LeaveSeconds = 2, ClearSeconds = 2.5f, Away = 2000, TurnSeconds = 0.2f, BlockSeconds = 1, OnlyTurns = 0.01f;

    /// <summary>The broken corals, by the number of their tile: as they are, and as they become.</summary>
    public IReadOnlyDictionary<int, (Node Pale, Node Living)> corals = new Dictionary<int, (Node, Node)>();

    /// <summary>The key of what is said when all are mended.</summary>
    public string clear = "";

    /// <summary>Whether the swimmer is done with this one. The music ends then.</summary>
    public bool isLast;
    public ParticleSystem bubbles = null!, clearEffect = null!;

    public E0663SwimGame() =>
        (moving, stumble, keepsRight, falseStep, goesPast, showsOnlyUpToWork) = (E0663_SoundKey.Move, E0663_SoundKey.BlockFail, true, OnlyTurns, true, true);

    protected override float StepSeconds => 1.34f;

    protected override float GoneSeconds => 2;

    /// <summary>The child sees where the broken corals are.</summary>
    protected override async Task Run()
    {
        await base.Run();
        foreach (var (pale, _) in corals.Values)
            pale.Pulse(1.25f, WaveSeconds * 2, times: 2);
    }

    /// <summary>The next block of its kind takes its time to come.</summary>
    protected override void OnBlockCreate(PlavoCommandBlock block)
    {
        base.OnBlockCreate(block);
        Game.Tweens.Kill(block.Node);
        block.Node.Appear(0.7f, duration: BlockSeconds);
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        foreach (var (pale, living) in corals.Values)
            (pale.IsSwitchedOn, living.IsSwitchedOn) = (true, false);
    }

    /// <summary>Turns first, and then swims.</summary>
    protected override async Task GoTo(int tile, CancellationToken run)
    {
        var here = pawn.Node.Position;
        await pawn.StepTo(Vector3.Lerp(here, tiles[tile].Node.Position + new Vector3(stand, 0), OnlyTurns), TurnSeconds, run);
        await base.GoTo(tile, run);
    }

    protected override async Task Work(PlavoCommandBlock block, int tile, bool isNeeded, CancellationToken run)
    {
        Figure!.State.PlayOnce("give");
        await EnterCommandBlock(block, MendSeconds, run);
        if (!isNeeded)
            return;
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.Join);
        var (pale, living) = corals[tile];
        (pale.IsSwitchedOn, living.IsSwitchedOn) = (false, true);
        living.PopUp();
        bubbles.PlayOnce(living.Position, BubbleSeconds);
    }

    /// <summary>The swimmer comes back in bubbles.</summary>
    protected override Task Fail()
    {
        // In the first sea the hand shows the button each time that the script is whole.
        isMachineNew = showsHand;
        bubbles.PlayOnce(pawn.Node.Position, BubbleSeconds);
        return base.Fail();
    }

    /// <summary>On to where the next corals are.</summary>
    private async Task SwimAway()
    {
        await Pause(CheerSeconds);
        await pawn.GoOn(Away, LeaveSeconds, Ease.InBack, Visit).Heard(E0663_SoundKey.Move);
    }

    /// <summary>A wave runs through the corals that live again.</summary>
    private async Task Sway()
    {
        foreach (var (_, living) in corals.Values)
        {
            SoundLoader.PlaySfxFromKey(E0663_SoundKey.Fish);
            living.Pulse(1.25f, WaveSeconds * 2, times: 2);
            await Pause(WaveSeconds);
        }
    }

    protected override async Task Arrive()
    {
        var reef = pawn.Node.Position;
        Figure!.State.Set(0, "cheer", loop: true);
        await Task.WhenAll(Say(clear), SwimAway());
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameTouch);
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameClear);
        clearEffect.PlayOnce(reef);
        bubbles.PlayOnce(reef, BubbleSeconds);
        await Task.WhenAll(Sway(), Pause(ClearSeconds));
        if (isLast)
            SoundLoader.StopBGM();
    }
}
