using Tovana.Contents.Coding.C0361.Scripts;
using Tovana.Modules.MakePath;

namespace Tovana.Contents.Coding.C0361;

/// <summary>Whoever waited jumps into the boat. Then the ship sails away with it, while the friend waves them goodbye.</summary>
public sealed class C0361PlayStage : MakePathPlayStage
{
    private const float JumpHeight = 130, JumpSeconds = 0.9f, HornAfter = 2;

    /// <summary>Where the passenger's feet are in the boat.</summary>
    private static readonly Vector3 s_seat = new(0, -22, 0);

    /// <summary>The boat in tow.</summary>
    public Node boat = null!;

    private bool _isOnBoard;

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

    private async Task BlowHorn()
    {
        SoundLoader.PlaySfxFromKey(C0361_SoundKey.C0361ShipMove);
        await Pause(HornAfter);
        SoundLoader.PlaySfxFromKey(C0361_SoundKey.C0361ShipHorn);
    }
}
