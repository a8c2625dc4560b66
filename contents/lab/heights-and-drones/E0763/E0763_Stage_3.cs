namespace Tovana.Contents.Exp.E0763;

/// <summary>The child writes the way of the drone over the clouds. At its end Milo gets his parcel.</summary>
public sealed class E0763_Stage_3 : TileWalkStage
{
    private const float FallSeconds = 0.7f, LookSeconds = 0.8f, LeaveSeconds = 4, Away = 650, JoySeconds = 4, InSight = 2.1f, Lean = 15, StraightenSeconds = 0.1f;

    /// <summary>Which parcel it is, counted from 0.</summary>
    public int parcel;
    public PackedThings packed = null!;

    /// <summary>Hangs below the drone.</summary>
    public Node load = null!;

    /// <summary>The key of what Milo says.</summary>
    public string thanks = "";
    public ParticleSystem successEffect = null!;

    protected override bool KeepsMistakes => false;

    private SkeletonRenderer Milo => goal.Get<SkeletonRenderer>()!;

    private bool IsInSight => Vector3.Distance(pawn.Node.Position, goal.Position) < Cell * InSight;

    public E0763_Stage_3() => (moving, stumble, mayGoBack) = (E0763_SoundKey.flying, E0763_SoundKey.blockfail, true);

    protected override Task Run()
    {
        if (parcel == 0)
            SoundLoader.PlayBgm(E0763_SoundKey.BGM009);
        return base.Run();
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        pawn.Node.LocalAngles = default;
        Milo.State.Set(0, "shiver", loop: true);
    }

    /// <summary>The very first flight begins with a countdown.</summary>
    protected override Task PlayCommandsRoutine(CancellationToken run) =>
        parcel == 0 && Misses == 0 ? Task.WhenAll(base.PlayCommandsRoutine(run), Say(E0763_SoundKey.ppi_02)) : base.PlayCommandsRoutine(run);

    /// <summary>The drone leans to where it flies. As soon as Milo can see it, he waves.</summary>
    protected override async Task GoTo(int tile, CancellationToken run)
    {
        var across = MathF.Round((tiles[tile].Node.Position.X - pawn.Node.Position.X) / Cell);
        pawn.Node.TurnLocalTo(-Lean * across, StepSeconds / 2);
        await base.GoTo(tile, run);
        if (IsInSight)
            Milo.State.Set(0, "greeting", loop: true);
    }

    protected override Task Fail()
    {
        Straighten();
        if (IsInSight)
            Milo.State.PlayOnce("wrong", then: "shiver");
        return base.Fail();
    }

    protected override async Task Arrive()
    {
        Straighten();
        load.SetParent(Node);
        await load.JumpTo(new Vector2(goal.Position.X, goal.Position.Y + (Cell * 0.3f)), Cell / 2, FallSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.present);
        successEffect.PlayOnce(load.Position);
        load.IsSwitchedOn = false;
        var present = Node.Picture(packed.In(parcel), load.Position.AsVector2() + new Vector2(0, Cell * 0.75f), Cell * 0.6f, order: 60).Node;
        present.PopUp();
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.smalldown);
        Milo.State.Set(0, "clear", loop: true);
        pawn.Node.MoveBy(new(0, Away), LeaveSeconds);
        await Say(thanks);
        // Who has laid arrow after arrow where the frame was meant to repeat one hears what it is good for.
        await Praise("");
        await Pause(LookSeconds);
        if (parcel < FlightMap.All.Count - 1)
            return;
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.mn509clear);
        Node.Effect(Particles.Clear).PlayOnce();
        await Pause(JoySeconds);
    }

    private void Straighten() => pawn.Node.TurnLocalTo(0, StraightenSeconds);
}
