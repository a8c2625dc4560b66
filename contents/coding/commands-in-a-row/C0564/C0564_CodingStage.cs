namespace Tovana.Contents.Coding.C0564;

/// <summary>A fairy flies from lily pad to lily pad. In the house at their end a friend has paint for her.</summary>
public sealed class C0564_CodingStage : TileWalkStage, IShowsOnCard
{
    private const float ArriveSeconds = 0.6f, KnockSeconds = 1.1f, BackSeconds = 0.5f, DoorSeconds = 1, AnswerSeconds = 0.5f, LookSeconds = 1, ThanksSeconds = 4, FlightSeconds = 2, CheerSeconds = 1;

    /// <summary>How much is seen above and below the middle: as shares of a tile when the two meet, and at all other times.</summary>
    private const float Near = 1.9f, Far = 540, ZoomSeconds = 1;

    /// <summary>How far from the door she knocks and waits, as shares of a tile.</summary>
    private const float BesideDoor = 0.36f, Apart = 0.62f, Before = 0.1f;

    public Doorway door = null!;

    /// <summary>Who lives there, and the paint that is fetched.</summary>
    public SkeletonRenderer friendFairy = null!;
    public Picture paint = null!;

    /// <summary>Where the paint is needed: a pot that is hidden until she brings it.</summary>
    public Node pot = null!;

    /// <summary>Stays behind her when she has the paint.</summary>
    public ParticleSystem trail = null!;

    /// <summary>The keys of what the two say to each other, and of what is said at the end.</summary>
    public (string Friend, string Fairy) greeting;
    public string clear = "";

    private ParticleSystem _stars = null!;

    public C0564_CodingStage() => (moving, stumble, appears, falseStep, goalComesLast, secondsApart) = (C0564_SoundKey.PawnWalk1St, C0564_SoundKey.PawnFollowingFail1St, C0564_SoundKey.GoalObjectAppear, 0, true, 0.3f);

    Node IShowsOnCard.OnCard => tileMap.Node;

    protected override float StepSeconds => 0.9f;

    protected override float SizeAtWork => 1.05f;

    protected override string WhyNot => this.FrameMistake(Fault) ?? base.WhyNot;

    protected override void OnCreate()
    {
        base.OnCreate();
        pot.IsSwitchedOn = false;
        _stars = Node.Effect(Particles.Twinkle);
    }

    protected override void ResetStage()
    {
        base.ResetStage();
        foreach (var tile in tiles)
            tile.Node.Get<LilyPad>()!.Rise();
    }

    protected override Task GoTo(int tile, CancellationToken run)
    {
        tiles[tile - 1].Node.Get<LilyPad>()!.Sink();
        return base.GoTo(tile, run);
    }

    protected override async Task Arrive()
    {
        var fairy = Figure!;
        LookAt(door.Node.Position + new Vector3(0, Cell * 0.3f, 0), Near * Cell);
        await Knock(fairy);
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.C0562HouseOpenDoor);
        await Task.WhenAll(door.Open(), Pause(DoorSeconds));
        await door.Leave(friendFairy, At(0, Before));
        friendFairy.Skeleton.ScaleX = Side;
        await Talk(friendFairy, greeting.Friend);
        await Pause(AnswerSeconds);
        await Talk(fairy, greeting.Fairy);
        await friendFairy.Give(fairy, paint, Cell * 0.4f, Visit);
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.GoalParticle);
        _stars.PlayOnce(Vector3.Lerp(fairy.Node.Position, friendFairy.Node.Position, 0.5f) + new Vector3(0, Cell / 2, 0));
        await Pause(LookSeconds);
        LookAt(default, Far);
        await Task.WhenAll(Praise(clear), BringPaint(fairy));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Game.Screen.MainCamera is { } camera)
            (camera.Size, camera.Node.Position) = (Far, Vector3.Zero);
    }

    /// <summary>At which side of the house she comes.</summary>
    private int Side => tiles[^1].Node.Position.X < door.Node.Position.X ? -1 : 1;

    private Vector2 At(float side, float before) => door.Node.Position.AsVector2() + (new Vector2(side * Side, -before) * Cell);

    /// <summary>She makes room for whoever comes out.</summary>
    private async Task Knock(SkeletonRenderer fairy)
    {
        await fairy.Go(new(At(BesideDoor, Before / 2), 0), Gait.Fly, Visit, ArriveSeconds, isHeard: false);
        fairy.Skeleton.ScaleX = -Side;
        await Pause(SoundLoader.PlaySfxFromKey(C0564_SoundKey.C0562PawnArriveAtGoal));
        fairy.State.Set(0, "drum", loop: true);
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.C0562PawnKnock);
        await Pause(KnockSeconds);
        await fairy.Go(new(At(Apart, Before), 0), Gait.Fly, Visit, BackSeconds, isHeard: false);
        fairy.Skeleton.ScaleX = -Side;
    }

    /// <summary>Brings something nearer, as far as there is lake all around it.</summary>
    private void LookAt(Vector3 place, float size)
    {
        var camera = Game.Screen.MainCamera!;
        var room = (new Vector2(Backdrop.Width, Backdrop.Height) / 2) - (new Vector2(camera.Aspect, 1) * size);
        camera.ZoomTo(size, ZoomSeconds).Ease(Ease.InOutSine);
        camera.Node.MoveTo(Vector2.Clamp(place.AsVector2(), -room, room), ZoomSeconds).Ease(Ease.InOutSine);
    }

    private async Task Talk(SkeletonRenderer friend, string line)
    {
        friend.State.Set(0, "talk", loop: true);
        await Say(line);
        friend.State.Set(0, "idle", loop: true);
    }

    private async Task BringPaint(SkeletonRenderer fairy)
    {
        // First she hears what is said of it.
        await Pause(ThanksSeconds);
        friendFairy.State.Set(0, "greeting", loop: true);
        var (from, to) = (fairy.Node.Position, pot.Position + new Vector3(Cell * 0.5f, -Cell * 0.4f, 0));
        fairy.Skeleton.ScaleX = to.X < from.X ? -1 : 1;
        fairy.State.Set(0, "fly", loop: true);
        trail.Play();
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.PawnWalk1St);
        await fairy.Node.MoveAlong(Route.Smooth(from, Vector3.Lerp(from, to, 0.5f) + new Vector3(0, Cell * 0.6f, 0), to), FlightSeconds).Ease(Ease.InOutSine).Finished(Visit);
        trail.Stop();
        fairy.Hold(null);
        SoundLoader.PlaySfxFromKey(C0564_SoundKey.PotPlaced);
        (pot.IsSwitchedOn, _) = (true, pot.PopUp());
        fairy.State.Set(0, "correct", loop: true);
        await Pause(CheerSeconds);
    }
}
