namespace Tovana.Contents.Exp.E1762;

/// <summary>The child brings robots into all seas, four into each.</summary>
public sealed class E1762_SeaPointStage : StageBase
{
    private const float SlideSeconds = 0.5f, SettleSeconds = 0.95f;

    /// <summary>So far below its place the ship waits.</summary>
    private static readonly Vector3 s_below = new(0, -360, 0);

    private static readonly string[]
        s_farewells = [E1762_SoundKey.kr_E1762_pong_03, E1762_SoundKey.kr_E1762_pong_04, E1762_SoundKey.kr_E1762_pong_05],
        s_returns = [E1762_SoundKey.kr_E1762_pong_06, E1762_SoundKey.kr_E1762_pong_07, E1762_SoundKey.kr_E1762_pong_08];

    public IReadOnlyList<E1762_SeaPoint> seas = [];

    /// <summary>Those that stand on the ship, and the others that come into the places of those that have dived.</summary>
    public IReadOnlyList<LoosePiece> robots = [], others = [];

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    /// <summary>From where the robots start.</summary>
    public Node ship = null!;

    private readonly Queue<LoosePiece> _waiting = [];

    private IEnumerable<Node> Ready => robots.Concat(others).Where(static robot => robot.Node.IsSwitchedOn && robot.Place is null).Select(static robot => robot.Node);

    private IEnumerable<Node> OnShip => Ready.Prepend(ship);

    protected override void OnCreate()
    {
        ship.IsSwitchedOn = false;
        foreach (var robot in robots.Concat(others))
        {
            robot.Node.IsSwitchedOn = false;
            robot.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1762_SoundKey.c0262_01_waterpop);
            robot.Dropped += drop => Judge(robot, drop);
            robot.Slipped += _ => SendBack();
        }
        foreach (var robot in others)
            _waiting.Enqueue(robot);
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1762_SoundKey.BGM003);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.Slide);
        BeginTask(E1762_SoundKey.kr_E1762_pong_02);
        foreach (var coming in robots.Select(static robot => robot.Node).Prepend(ship))
        {
            coming.IsSwitchedOn = true;
            coming.MoveLocalTo(coming.LocalPosition, SlideSeconds).From(coming.LocalPosition + s_below);
        }
        await Pause(SlideSeconds);
        OpenTurn(E1762_SoundKey.kr_E1762_pong_02);
        await Wait.While(static () => SoundLoader.IsSaying(E1762_SoundKey.kr_E1762_pong_02), Visit);
        if (seas.All(static sea => sea.Place.Pieces.Count == 0))
            ShowHow();
        await Wait.Until(() => seas.All(static sea => sea.IsDone), Visit);
        CloseTurn();
        SoundLoader.StopNarration();
        foreach (var leaving in OnShip.ToArray())
            leaving.MoveLocalTo(leaving.LocalPosition + s_below, SlideSeconds);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mn509_01_clear);
        foreach (var sea in seas)
            Node.Effect(Particles.Stars, order: 70).PlayOnce(sea.Node.Position);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Pause(1);
        await Say(E1762_SoundKey.kr_E1762_bi_01);
        await Pause(1.5f);
        foreach (var sea in seas)
            sea.Greet();
        await Say(E1762_SoundKey.kr_E1762_go_01);
        await Pause(0.5f);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>Each robot can go into each sea with fog, so the hand shows another way every time.</summary>
    protected override Task ShowWay(CancellationToken token) =>
        seas.Where(static sea => !sea.IsDone).ToArray() is { Length: > 0 } foggy && Game.Random.Pick(foggy) is var sea
            && HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(Game.Random.Pick([.. Ready]), () => sea.Node.Position)) is { } hand
            ? hand.SequenceToUniTask(token) : Task.CompletedTask;

    /// <summary>Unless somebody speaks, the child hears where a robot wants to go.</summary>
    private void SendBack()
    {
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.c0162_07_down_02);
        SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(s_returns));
    }

    /// <summary>Once it floats in its sea.</summary>
    private async Task WishWell()
    {
        await Pause(SettleSeconds);
        if (!seas.All(static sea => sea.IsDone))
            SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(s_farewells));
    }

    private void Judge(LoosePiece robot, Drop drop)
    {
        if (!drop.IsRight)
        {
            SendBack();
            return;
        }
        Hit();
        Node.Effect(Particles.Splash, order: 60).PlayOnce(drop.Place!.Node.Position);
        if (seas.All(static sea => sea.IsDone))
            return;
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.Splash);
        WishWell().Forget();
        // The ship always has robots.
        var next = _waiting.Dequeue().Node;
        next.LocalPosition = robot.Home;
        next.PopUp();
    }
}
