/*
 * Says goodbye in the room and then leads out through the door. Run plays SayGoodbye until it ends
 * or Skip cancels it, and both ways end in Leave, which completes the stage. The flag _isLeaving
 * makes sure that Skip can't start a second way out.
 */
namespace Tovana.Contents.Coding.C1265;

/// <summary>Goodbye to Jake and Vezez, and out through their door. Nobody has to hear it to its end.</summary>
public sealed class C1265_OutroStage1 : StageBase, ISkippableStage
{
    private const float NearDoor = 250, LeaveSeconds = 0.8f, LookSeconds = 1, RestSeconds = 0.5f;

    public JobRoom room = null!;

    /// <summary>The house, with its door; it is seen when one is outside.</summary>
    public Node house = null!;
    public Doorway door = null!;

    /// <summary>
    /// Belongs to the goodbye that Run plays; null before that, so Skip asks first.
    /// </summary>
    private CancellationTokenSource? _enough;
    private bool _isLeaving;

    public bool CanSkip => !_isLeaving && !IsCompleted;

    public void Skip()
    {
        if (!CanSkip)
            return;
        // Cancelled before the narration stops; the other way round, the script could go on to its
        // next line.
        _enough?.Cancel();
        SoundLoader.StopNarration();
        Leave().Forget();
    }

    public override void DeactivateStage()
    {
        // Zero seconds: the camera jumps back, even if the stage ends in the middle of its travel.
        Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: 0));
        base.DeactivateStage();
    }

    protected override async Task Run()
    {
        // Linked to Visit, so the goodbye ends with the visit as well as with Skip.
        using var enough = _enough = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        await PlayUntil(SayGoodbye, enough.Token);
    }

    protected override void OnCreate() => house.IsSwitchedOn = false;

    private async Task SayGoodbye()
    {
        SoundLoader.PlayBgm(C1265_SoundKey.BGM007);
        // The phases of the main stage switch the room on or off, so it is switched on here
        // whatever came before.
        room.Node.IsSwitchedOn = true;
        await Pause(LookSeconds);
        room.vezez.State.Set(0, "talk", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_05);
        await Pause(RestSeconds);
        room.vezez.State.Set(0, "greeting", loop: true);
        room.jake.State.Set(0, "greeting", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_06);
        await Pause(LookSeconds);
        await Say(C1265_SoundKey.kr_c1265_na3_59);
        await Pause(RestSeconds);
        await Say(C1265_SoundKey.kr_c1265_na3_60);
        // Nobody can skip it any more.
        await Leave();
    }

    /// <summary>The door is seen from outside as it closes.</summary>
    private async Task Leave()
    {
        // Set before the first await, so a second push in the same moment already finds CanSkip
        // false.
        _isLeaving = true;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.lm605_07_open);
        var camera = Game.Screen.MainCamera!;
        camera.GoTo(new(door.Node.Position.AsVector2() + new Vector2(0, NearDoor), NearDoor, Seconds: LeaveSeconds));
        // As long as the camera's way, so room and house change places when it has reached the
        // door.
        await Pause(LeaveSeconds);
        room.Node.IsSwitchedOn = false;
        house.IsSwitchedOn = true;
        // Not awaited: the door closes while the camera draws back, and the sound follows after
        // these 0.8 seconds.
        door.Close().Forget();
        camera.GoTo(new(Vector2.Zero, Seconds: LeaveSeconds));
        await Pause(LeaveSeconds);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.lm605_07_close);
        CompleteStage();
    }
}
