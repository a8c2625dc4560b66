namespace Tovana.Contents.Logic.LD604;

/// <summary>Friends stand still for a photo, and parts of it fall out. When the child has brought them back, all move again, and the photo is taken.</summary>
public sealed class LD604_Stage : VaskStageBase<ShareData>
{
    private const float StillSeconds = 1.2f, AliveSeconds = 1, PuffSeconds = 0.4f, TraySeconds = 1, SettleSeconds = 0.3f, FrameSeconds = 0.5f, FlashSeconds = 0.3f, CheerSeconds = 1.2f, PieceSeconds = 0.5f, LastSeconds = 0.7f, HungSize = 0.8f, HungTurn = -3, InFrame = 0.93f, Apart = 250, TrayY = -420, Outside = 1800;
    private const int TrayOrder = 80;

    private static readonly Vector2 s_frame = new(1400, 780);

    private static readonly Picture s_wall = Picture.Draw("wall for photos", 3000, 1400, static p =>
    {
        p.Fill(Shape.Box(new(-1500, -700, 3000, 1400)), Color.Rgb(0xF7DDB5));
        for (var x = -1500; x < 1500; x += 160)
            p.Fill(Shape.Box(new(x, -700, 80, 1400)), Color.Rgb(0xF3D3A3));
        p.Fill(Shape.Box(new(-1500, -700, 3000, 190)), Color.Rgb(0xC98F5A));
    });

    private static readonly Picture s_tray = Picture.Draw("tray for photos", 1100, 250, static p =>
    {
        p.Lift(Craft.Box(0, 0, 1080, 244, 36));
        p.Solid(Craft.Box(0, 0, 1080, 244, 36), Color.Rgb(0xE8B878), 12);
        p.Fill(Craft.Box(0, 4, 1044, 206, 26), Color.Rgb(0xC98F52));
    });

    private readonly List<LD604_Piece> _pieces = [];
    private ParticleSystem _explosion = null!, _sparkle = null!;
    private Node _tray = null!;
    private Node _wall = null!;
    private SpriteRenderer _frame = null!, _flash = null!, _photo = null!;
    private Texture? _picture;

    /// <summary>Everybody in the picture.</summary>
    public List<SkeletonRenderer> characters = [];

    /// <summary>What stands among them.</summary>
    public List<Node> things = [];

    /// <summary>What is said at first, as the task, and at the end.</summary>
    public string hi = "", question = "", smile = "";

    /// <summary>
    /// Cuts a part out of each thing in the picture, another one in every play. Parts are named by their middle and what is said when they are
    /// laid elsewhere.
    /// </summary>
    public void Cut(params (Vector2 Middle, string Reason)[][] things)
    {
        var parts = Game.Random.Shuffle(things.Select(Game.Random.Pick));
        Vector2[] fromLeft = [.. parts.Select(static part => part.Middle).OrderBy(static middle => middle.X)];
        var spots = Arrange.Row(parts.Length, Apart);
        foreach (var (i, (middle, reason)) in parts.Index())
        {
            // Each waits below another's hole.
            var spot = spots[Array.IndexOf(fromLeft, parts[(i + 1) % parts.Length].Middle)];
            var piece = LD604_Piece.Add(Node, middle, spot + new Vector2(0, TrayY), reason);
            _pieces.Add(piece);
            choices.Add(piece.Node);
            answers.Add(piece.Node);
            places.Add(piece.Hole);
        }
        isOnlyCarried = true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_explosion, _sparkle) = (Node.Effect(Particles.Puff, order: TrayOrder - 1), Node.Effect(Particles.Stars, order: TrayOrder + 40));
        _tray = Node.Picture(s_tray, new(0, TrayY), order: TrayOrder).Node;
        _frame = Node.Picture(Things.Frame(s_frame.X, s_frame.Y, Color.White), new(0, 30), s_frame.Y, TrayOrder + 50);
        _flash = Node.Picture(Things.Card("", Color.White, 3000, 1400), Vector2.Zero, 1400, TrayOrder + 60);
        _wall = Node.Picture(s_wall, Vector2.Zero, order: TrayOrder + 70).Node;
        _photo = new Node("photo", _wall) { LocalPosition = new(0, 60, 0) }.Add<SpriteRenderer>(static photo => (photo.SortingLayer, photo.SortingOrder) = (SortingLayers.Object, TrayOrder + 71));
        foreach (var late in new[] { _tray, _frame.Node, _flash.Node, _wall })
            late.IsSwitchedOn = false;
        // Only the first picture is alive from the beginning.
        if (!IsFirstStage)
            characters.ForEach(static friend => friend.TimeScale = 0);
    }

    protected override float SecondsAfterMistake => 0;

    protected override string Taken => LD604_SoundKey.mo523_03_dragtouch;

    /// <summary>Whoever hesitates sees each time how a piece is brought back.</summary>
    protected override Task ShowWay(CancellationToken token) => ShowNextMove(token);

    protected override async Task Appear()
    {
        await Pause(StillSeconds);
        foreach (var friend in characters)
        {
            friend.TimeScale = 1;
            friend.State.PlayOnce("greeting");
        }
        Sway();
        await Say(hi);
        foreach (var friend in characters)
            friend.TimeScale = 0;
        await Wait.NextFrame(Visit);
        _pieces.ForEach(piece => piece.Take(Game.Screen.MainCamera!));
        SoundLoader.PlaySfxFromKey(LD604_SoundKey.ld407_02_boom);
        _pieces.ForEach(piece => _explosion.PlayOnce(piece.Hole.Node.Position));
        await Pause(PuffSeconds);
        _pieces.ForEach(static piece => piece.Hole.Node.IsSwitchedOn = true);
        await Pause(PuffSeconds);
        _tray.IsSwitchedOn = true;
        _tray.MoveLocalTo(new Vector2(0, TrayY), FrameSeconds).From(new(-Outside, TrayY)).Ease(Ease.OutQuad);
        await Pause(TraySeconds);
        await ShowChoices("");
        BeginTask(question);
    }

    protected override void Enter(Node choice) => choice.ExFadeActive(true, PieceSeconds);

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD604_SoundKey.ld401_03_fail);
        return Say(choice.Get<LD604_Piece>()!.Reason);
    }

    protected override void OnBeside() => SoundLoader.PlaySfxFromKey(LD604_SoundKey.ld401_03_fail);

    protected override Task Correct(Node choice) => Fill(choice.Get<LD604_Piece>()!);

    protected override async Task StageClear(Node choice)
    {
        await Fill(choice.Get<LD604_Piece>()!);
        _tray.MoveLocalTo(new Vector2(-Outside, TrayY), FrameSeconds).Ease(Ease.InQuad).OnComplete(() => _tray.IsSwitchedOn = false);
        foreach (var friend in characters)
            friend.TimeScale = 1;
        _frame.Node.PopUp(FrameSeconds);
        await Pause(AliveSeconds);
        foreach (var friend in characters)
            friend.State.Set(0, "clear", loop: true);
        Sway();
        await Task.WhenAll(Say(smile), Pause(CheerSeconds));
        SoundLoader.PlaySfxFromKey(LD604_SoundKey.ld604_01_camera);
        _flash.Node.IsSwitchedOn = true;
        _flash.FadeTo(0, FlashSeconds).From(1);
        foreach (var friend in characters)
            friend.TimeScale = 0;
        await Pause(FlashSeconds);
        await Hang();
    }

    /// <summary>The things are part of the fun, too.</summary>
    private void Sway() => things.ForEach(static thing => thing.Pulse(new Vector2(0.97f, 1.05f), 0.6f, 2));

    protected override void OnDestroy()
    {
        _photo.Sprite = null;
        _picture?.Dispose();
        base.OnDestroy();
    }

    /// <summary>What was in the frame hangs on a wall now.</summary>
    private async Task Hang()
    {
        _picture = CameraUtils.CaptureArea(Game.Screen.MainCamera!, _frame.Node, s_frame * InFrame);
        _photo.Sprite = new Sprite(_picture) { PixelsPerUnit = _picture.Height / (s_frame.Y * InFrame) };
        _wall.IsSwitchedOn = true;
        _photo.Node.ScaleTo(new Vector3(HungSize), FrameSeconds).From(Vector3.One);
        _photo.Node.TurnLocalTo(HungTurn, FrameSeconds);
        await Pause(IsLastStage ? LastSeconds : CheerSeconds);
    }

    private async Task Fill(LD604_Piece piece)
    {
        await Wait.Seconds(SettleSeconds, Visit);
        SoundLoader.PlaySfxFromKey(LD604_SoundKey.ld409_03_success_02);
        _sparkle.PlayOnce(piece.Hole.Node.Position);
        piece.Vanish();
    }
}
