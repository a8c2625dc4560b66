namespace Tovana.Contents.Logic.LS412;

/// <summary>Somebody wants to leave, but the vehicle has gaps. The child puts it together; then it comes alive, takes its driver and leaves.</summary>
public sealed class LS412Stage : UlviPuzzleQnAStage
{
    private const float WalkLength = 600, GladSeconds = 0.8f, FirstAfter = 1, FadeSeconds = 0.5f, RiseSeconds = 1, ShadowSeconds = 1, MarkAbove = 130, TrembleSeconds = 1, LockSeconds = 1, HoverSeconds = 0.4f, LeaveSeconds = 3, GoneAt = 0.85f, SoundSeconds = 3.5f, InSight = 0.12f;

    private static readonly Vector2 s_tremble = new(8);

    /// <summary>On it a mark is seen before any sky.</summary>
    private static readonly Picture s_disc = Picture.Draw("disc of a mark", 120, 120, static p => p.Fill(Shape.Circle(58), Color.White));

    public SkeletonRenderer hero = null!, vehicle = null!;

    /// <summary>What the driver says: on the way in, about the whole vehicle, and as it leaves.</summary>
    public string helloKey = "", thanksKey = "", byeKey = "";

    /// <summary>What one hears as it gets ready, and as it leaves.</summary>
    public string readyKey = "", leaveKey = "";

    /// <summary>Whether one hears it until it is gone.</summary>
    public bool isHeardLong;

    /// <summary>Lies below the vehicle.</summary>
    public Node shadow = null!;

    /// <summary>Where the vehicle leaves to, seen from where it stands.</summary>
    public Vector2 way;

    internal SkeletonData driver = null!;

    /// <summary>Asks for the vehicle, and wonders at it.</summary>
    private TextRenderer _mark = null!;

    protected override bool CallsOn => false;

    public LS412Stage() => smokeDelayHandle_ShowBlank = 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        Array.ForEach(interactionObjects, static piece => piece.interactionLockTime_OnFailed = LockSeconds);
        hero.Node.LocalPosition -= new Vector3(WalkLength, 0, 0);
        vehicle.Node.IsSwitchedOn = shadow.IsSwitchedOn = puzzle.Node.IsSwitchedOn = puzzle.tray.IsSwitchedOn = false;
    }

    protected override async Task PostProcessBegin()
    {
        if (IsFirstStage)
            await Pause(FirstAfter);
        await Walk(WalkLength);
        Act("greeting");
        var disc = hero.Node.Picture(s_disc, new(0, hero.LocalBounds.Top + MarkAbove), order: 94).Node;
        _mark = disc.Words("?", Vector2.Zero, 100, Colors.Red, order: 95);
        disc.Pulse(1.3f, 0.6f, 2);
        await Say(helloKey);
    }

    protected override void OnSmokeAnimation()
    {
        SoundLoader.PlayFromKey(LS412_SoundKey.boom);
        puzzle.ComeInCloud(smokeDelayHandle_ShowBlank);
        shadow.ExFadeActive(true, ShadowSeconds);
        Act("surprise");
        _mark.Text = "!";
        _mark.Node.Parent!.Pulse(1.5f);
        _mark.Node.Parent!.ExFadeActive(false, FadeSeconds).After(FadeSeconds);
    }

    protected override void OnInteractionObjectVisible() => SoundLoader.PlayFromKey(LS412_SoundKey.smalldrop);

    protected override void OnInteractionBegin(Node answerObject, Node? questionObject) => SoundLoader.PlayFromKey(LS412_SoundKey.mo523_03_dragtouch);

    protected override void OnComplete(Node answerObject, Node questionObject, bool all)
    {
        SoundLoader.PlayFromKey(LS412_SoundKey.success);
        Act("correct");
        if (!all)
            hero.CallInTurn(Cry.Joy);
    }

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlayFromKey(LS412_SoundKey.fail);
        SoundLoader.PlayFromKey(WayHome(go));
        Act("wrong");
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        SoundLoader.PlayFromKey(LS412_SoundKey.whole);
        Act("clear");
        await Task.WhenAll(Say(thanksKey), GoToVehicle());
        SoundLoader.PlayFromKey(byeKey);
        await GetIn();
        vehicle.State.Set(0, "move", loop: true);
        vehicle.Node.ShakePlace(s_tremble, TrembleSeconds);
        Hear(readyKey);
        // What flies off leaves it behind.
        if (way.Y > 0)
            shadow.ExFadeActive(false, ShadowSeconds);
        else
            shadow.SetParent(vehicle.Node);
        await Pause(TrembleSeconds);
        Hear(leaveKey);
        // The last one hovers in sight.
        vehicle.Node.MoveBy(IsLastStage ? way * InSight : way, LeaveSeconds).Ease(IsLastStage ? Ease.InOutQuad : Ease.InQuad);
        await Pause(IsLastStage ? HoverSeconds : LeaveSeconds * GoneAt);
    }

    private async Task GoToVehicle()
    {
        await Pause(GladSeconds);
        vehicle.Node.IsSwitchedOn = true;
        puzzle.Node.IsSwitchedOn = false;
        await Walk(vehicle.Node.Position.X - hero.Node.Position.X);
        hero.Node.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
    }

    /// <summary>Comes up behind the window.</summary>
    private async Task GetIn()
    {
        vehicle.Seat(driver);
        var window = vehicle.Skeleton.FindSlot("seat1")!;
        var seat = (Seat)window.Attachment!;
        await Tween.Between(seat.Frame.Bounds.Height, 0, RiseSeconds, below => window.Attachment = seat with { Place = seat.Place with { Y = seat.Place.Y - below } })
            .On(vehicle.Node).Finished(Visit);
    }

    private void Hear(string key)
    {
        if (isHeardLong)
            SoundLoader.PlaySfxLoopFromKey(key)?.FadeAway(SoundSeconds);
        else
            SoundLoader.PlayFromKey(key);
    }

    private void Act(string animation) => hero.State.PlayOnce(animation);

    private Task Walk(float length) => hero.GoBy(length, Gait.Run, LS412_SoundKey.walking, Visit);
}
