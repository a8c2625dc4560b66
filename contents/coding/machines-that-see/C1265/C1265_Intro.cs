/*
 * Plays the opening as one script in Run: the child taps the shining door, the camera goes through
 * it, and the house gives way to the room, where Jake and Vezez talk. Then a button leads to the
 * question whether the camera may be used. The answer decides what follows: the scan, the main
 * stage without it, or the goodbye. OnCreate hides what comes later, and the camera goes back to
 * the middle when the stage is disabled.
 */
namespace Tovana.Contents.Coding.C1265;

/// <summary>The child opens a door, and finds two who wonder what one could be.</summary>
public sealed class C1265_Intro : CustomShareDataStage<C1265_ShareData>, IShowsOnCard
{
    /// <summary>
    /// NearDoor serves twice: as the height over the door's foot at which the camera aims, and as
    /// how close it comes.
    /// </summary>
    private const float LookSeconds = 1, GlowSeconds = 1, NearDoor = 250, TravelSeconds = 1.2f, RestSeconds = 0.5f, InvitationSeconds = 1.5f, NearJake = 345, ZoomSeconds = 1;

    private static readonly Vector2 s_jake = new(-390, -195);

    public JobRoom room = null!;

    /// <summary>The house, with its door; it goes when one is inside.</summary>
    public Node house = null!;
    public Doorway door = null!;

    /// <summary>Shines around the door.</summary>
    public SpriteRenderer doorHighlightRenderer = null!;

    /// <summary>Leads to the magic mirror.</summary>
    public Node button = null!;

    /// <summary>What can be played without a camera, and what also where it isn't allowed.</summary>
    public StageBase mainStage = null!, outro = null!;

    public C1265_Intro() => noReactionGuideInterval = Hesitation.Short;

    Node IShowsOnCard.OnCard => room.vezez.Node;

    /// <summary>
    /// Vezez stands in the room, so there is nothing to show while the child is still outside.
    /// </summary>
    bool IShowsOnCard.IsWorthShowing => room.Node.IsSwitchedOn;

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        var glow = doorHighlightRenderer.FadeTo(1, GlowSeconds);
        (glow.Legs, glow.GoesBack) = (-1, true);
        GiveTask(C1265_SoundKey.DoorTask);
        // The wait for the tap begins before ShowStep and is only awaited after it, so the door
        // already listens when the step is shown.
        var opened = Touch(door.Node);
        ShowStep();
        await opened;
        doorHighlightRenderer.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.lm605_07_open);
        await door.Open();
        var camera = Game.Screen.MainCamera!;
        // Awaited to its end, so that house and room change places only when the camera is right
        // at the door.
        await camera.GoTo(new(door.Node.Position.AsVector2() + new Vector2(0, NearDoor), NearDoor, Seconds: TravelSeconds)).Finished(Visit);
        house.IsSwitchedOn = false;
        room.Node.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.lm605_07_close);
        // Not awaited: Vezez greets after 0.5 seconds, while the camera still travels for another
        // 0.7.
        camera.GoTo(new(Vector2.Zero, Seconds: TravelSeconds));
        await Pause(RestSeconds);
        room.vezez.State.Set(0, "greeting", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_01);
        await Pause(RestSeconds);
        room.jake.State.PlayOnce("greeting");
        // The call gives the length of the sound, so the pause lasts until it has ended and 0.5
        // seconds more.
        await Pause(SoundLoader.PlaySfxFromKey(C1265_SoundKey.mn401_07_rabbithi) + RestSeconds);
        room.vezez.State.Set(0, "talk", loop: true);
        await Say(C1265_SoundKey.kr_c1265_po_02);
        await Pause(RestSeconds);
        await Say(C1265_SoundKey.kr_c1265_po_03);
        room.vezez.State.Set(0, "idle", loop: true);
        await Pause(InvitationSeconds);
        await camera.GoTo(new(s_jake, NearJake, Seconds: ZoomSeconds)).Finished(Visit);
        button.IsSwitchedOn = true;
        button.PopUp();
        GiveTask(C1265_SoundKey.ScanTask);
        var touched = Touch(button, C1265_SoundKey.ScanTask);
        ShowStep();
        await touched;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        button.IsSwitchedOn = false;
        var maySee = await customShareData.cameraPermissionChecker.CheckPermission();
        // Asked for here, before any photo is taken; the answer doesn't change the way from here.
        await customShareData.PhotoSaveWorker.CheckPermission();
        var group = Node.FindAbove<SkippingGroup>()!;
        // Without permission the goodbye comes next. With permission but no camera the scan is
        // left out. Otherwise nothing is skipped, and the scan follows.
        if (!maySee)
        {
            group.SkipTo(outro);
            // The camera is still close to Jake, and both friends have a part in what is told now.
            Game.Screen.MainCamera!.GoTo(new(Vector2.Zero, Seconds: ZoomSeconds));
            await Pause(LookSeconds);
            await Refusal.Tell(this, C1265_SoundKey.kr_c1265_po_04, Visit, room.jake, room.vezez);
        }
        else if (Webcam.Devices.Count == 0)
            group.SkipTo(mainStage);
        CompleteStage();
    }

    /// <summary>Every other time the hand comes without the words: whoever has heard them only looks for the door.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        NoReactionGuide is { Hints: var hints } && hints % 2 == 1 ? ShowNextMove(token) : base.OnNoReactionGuideStart(token);

    protected override void OnCreate()
    {
        // The room is shared with later stages, but the lecture begins outside, so it is dark
        // until the door was opened.
        room.Node.IsSwitchedOn = button.IsSwitchedOn = false;
        doorHighlightRenderer.Color = Color.White.WithAlpha(0);
    }

    /// <summary>Behind the cover: what comes then is seen as a whole.</summary>
    protected override void OnDisable() => Game.Screen.MainCamera?.GoTo(new(Vector2.Zero, Seconds: 0));
}
