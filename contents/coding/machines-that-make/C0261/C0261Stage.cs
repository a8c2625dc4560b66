namespace Tovana.Contents.Coding.C0261;

/// <summary>Two hands take a tray out of the oven, and fetch it again when all is counted.</summary>
public sealed class C0261Stage : GuidedPlayStage
{
    private const float InOven = 0.3f, OvenRack = 190, HandsAway = 760, TrayOut = -1050, FirstLookSeconds = 1, LightSeconds = 0.5f, BellSeconds = 0.5f, ClosedSeconds = 1, OpenSeconds = 0.5f, ReachSeconds = 1, GraspSeconds = 0.5f, TakeSeconds = 1.5f, CarrySeconds = 1, HandsSeconds = 0.5f, ShrinkSeconds = 0.5f;

    /// <summary>The key of what the baker says while the oven opens.</summary>
    public string greeting = "";

    public SkeletonRenderer ovenDoor = null!;

    /// <summary>Shines through the window until the oven opens.</summary>
    public SpriteRenderer ovenLight = null!;

    public ParticleSystem steamParticle = null!, pickParticle = null!;

    /// <summary>The tray with all that lies on it, and the hands at its sides.</summary>
    public Node tray = null!, hands = null!;

    private Vector3 _trayPlace;

    protected override void OnCreate()
    {
        base.OnCreate();
        _trayPlace = tray.LocalPosition;
        tray.IsSwitchedOn = ovenLight.Enabled = false;
    }

    protected override async Task Appear()
    {
        // Nobody shall miss the hands.
        if (IsFirstStage)
            await Pause(FirstLookSeconds);
        ovenLight.Enabled = true;
        await ovenLight.FadeTo(1, LightSeconds).From(0).Finished(Visit);
        SoundLoader.PlaySfxFromKey(C0261_SoundKey.C0261IntroOvenBell);
        ovenDoor.Node.Pulse(1.05f);
        await Pause(BellSeconds);
        var greeted = greeting.Length > 0 ? Say(greeting) : Task.CompletedTask;
        await Pause(ClosedSeconds);
        SoundLoader.PlaySfxFromKey(C0261_SoundKey.C0261IntroOvenOpen);
        ovenDoor.State.Set(0, "open");
        ovenLight.Enabled = false;
        await Pause(OpenSeconds);
        SoundLoader.PlaySfxFromKey(C0261_SoundKey.C0261IntroSmoke);
        steamParticle.PlayOnce(steamParticle.Node.Position);
        await ReachIn();
        await TakeOut();
        steamParticle.Stop();
        await greeted;
        await base.Appear();
    }

    /// <summary>It shrinks on the tray before it flies.</summary>
    protected override Task Vanish(VisualTargetObject thing, Vector3 cell)
    {
        SoundLoader.PlaySfxFromKey(C0261_SoundKey.C0261ObjectCorrectPick);
        pickParticle.PlayOnce(thing.Node.Position);
        return thing.Node.ScaleTo(0.1f, ShrinkSeconds).Finished(Visit);
    }

    protected override async Task Leave()
    {
        await base.Leave();
        if (IsLastStage)
            return;
        await hands.MoveBy(new(0, HandsAway), ReachSeconds).Finished(Visit);
        await tray.MoveLocalYTo(TrayOut, CarrySeconds).Finished(Visit);
    }

    /// <summary>The hands are seen before the tray is.</summary>
    private async Task ReachIn()
    {
        tray.LocalPosition = ovenDoor.Node.LocalPosition + new Vector3(0, OvenRack, 0);
        tray.LocalScale = new(InOven, InOven, 1);
        hands.SetParent(Node);
        await hands.MoveTo(hands.Position, ReachSeconds).From(hands.Position - new Vector3(0, HandsAway, 0)).Finished(Visit);
        hands.SetParent(tray);
        await Pause(GraspSeconds);
    }

    private async Task TakeOut()
    {
        SoundLoader.PlaySfxFromKey(C0261_SoundKey.C0261IntroHandsGrabTray);
        tray.IsSwitchedOn = true;
        tray.ScaleTo(1, TakeSeconds);
        await tray.MoveLocalTo(new Vector2(_trayPlace.X, _trayPlace.Y), TakeSeconds).Finished(Visit);
        ovenDoor.State.Set(0, "close");
        SoundLoader.PlaySfxFromKey(C0261_SoundKey.C0261IntroHandsMoving);
        await hands.MoveBy(new(0, -HandsAway), HandsSeconds).Finished(Visit);
    }
}
