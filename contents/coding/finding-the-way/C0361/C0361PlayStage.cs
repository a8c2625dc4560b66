namespace Tovana.Contents.Coding.C0361;

/// <summary>Whoever waited jumps into the boat. Then the ship sails away with it, while the friend waves them goodbye.</summary>
public sealed class C0361PlayStage : MakePathPlayStage
{
    private const float JumpHeight = 130, JumpSeconds = 0.9f, HornAfter = 2, SmokeSize = 0.5f;

    /// <summary>Where the passenger's feet are in the boat.</summary>
    private static readonly Vector3 s_seat = new(0, -22, 0);

    private static readonly string[] s_movingSoundKeys = [C0361_SoundKey.PawnWalk1St, C0361_SoundKey.PawnWalk2Nd];

    /// <summary>The boat in tow.</summary>
    public Node boat = null!;

    private ParticleSystem _smoke = null!;
    private bool _isOnBoard;

    protected override void OnCreate()
    {
        base.OnCreate();
        _smoke = Node.Effect(Particles.Burst);
        _smoke.Node.LocalScale = new(SmokeSize);
        // At each second piece: the ice cracks, or water splashes.
        pawn.Entered += static cell =>
        {
            if (cell % 2 == 0)
                SoundLoader.PlaySfxFromKey(s_movingSoundKeys.ExPick());
        };
    }

    protected override async Task Arrive()
    {
        goal.figure!.SortingOrder = pawn.Node.Get<Renderer>()!.SortingOrder + 1;
        await goal.Node.JumpTo(boat.Position + s_seat, JumpHeight, JumpSeconds).Finished(Visit);
        _isOnBoard = true;
        await Task.WhenAll(base.Arrive(), pawn.GoOn(Visit), BlowHorn());
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (_isOnBoard)
            goal.Node.Position = boat.Position + s_seat;
    }

    /// <summary>The boat goes with the ship.</summary>
    protected override Task Retreat()
    {
        _smoke.PlayOnce(boat.Position);
        return base.Retreat();
    }

    private async Task BlowHorn()
    {
        SoundLoader.PlaySfxFromKey(C0361_SoundKey.C0361ShipMove);
        await Pause(HornAfter);
        SoundLoader.PlaySfxFromKey(C0361_SoundKey.C0361ShipHorn);
    }
}
