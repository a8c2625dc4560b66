namespace Tovana.Contents.Math.MS403;

/// <summary>Straight lines to find, and lines to paint that become a rainbow, a bridge and a track.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class MS403Scene : Lecture
{
    private const string Film = "MS403_MOV0";

    private const float StraightReach = 110;

    private static readonly (Shape Line, Color Color, string Narration)[] s_lines =
    [
        (Line(static o => o.Move(-140, -20).Curve(-90, 130, -45, 130, 0, 0).Curve(45, -130, 90, -130, 140, 20)), Colors.Blue, ""),
        (Line(static o => o.Move(-145, 0).Line(145, 0)), Colors.Red, MS403_SoundKey.kr_ms403_na3_02),
        (Line(static o => o.Move(-130, -70).Curve(0, 210, 130, -70)), Colors.Green, ""),
        (Line(static o => o.Move(-105, -105).Line(105, 105)), Colors.Orange, MS403_SoundKey.kr_ms403_na3_04),
        (Line(static o => o.Move(-140, -80).Curve(80, -80, 140, 115, 0, 115).Curve(-140, 115, -80, -80, 140, -80)), Colors.Purple, ""),
        (Line(static o => o.Move(0, -125).Line(0, 125)), Colors.Green, MS403_SoundKey.kr_ms403_na3_03),
    ];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = SkippingRope.Tell };

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9E6));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        scene.Stage<MS403_TouchStage>(static stage =>
        {
            Backdrops.Table.AddTo(stage.Node);
            stage.sheets = new Node("sheets", stage.Node);
            foreach (var (i, (line, color, narration)) in s_lines.Index())
            {
                var sheet = MS403_TouchObject.Add(stage.sheets, new(((i % 3) - 1) * 442, i < 3 ? 160 : -250), (i * 5 % 7) - 3, line, color, narration).Node;
                stage.choices.Add(sheet);
                if (narration.Length > 0)
                    stage.answers.Add(sheet);
            }
        });
        scene.Stage<MS403_RainbowStage>(AddRainbow);
        scene.Stage<MS403_BridgeStage>(AddBridge);
        scene.Stage<MS403_BasketStage>(AddTrack);
    }

    private static Shape Line(Action<Outline> draw) => Shape.Draw(draw);

    private static void AddRainbow(MS403_RainbowStage stage)
    {
        const float Ground = -170, Front = -480;
        Backdrops.Pasture.In(Season.Spring).AddTo(stage.Node);
        Color[] missing = [Colors.Orange, Colors.Purple];
        var stripes = Rainbow.Add(stage.Node, new(0, Ground), missing);
        var place = new Node("rainbow", stage.Node) { LocalPosition = new(0, 130, 0) };
        place.Area(new(1160, 640));
        stage.rainbow = place.Add<DropPlace>(static rainbow => (rainbow.Room, rainbow.Spot) = (2, null));
        foreach (var (friend, x) in new[] { (Cast.Dodu, 0f), (Cast.Vezo, -180), (Cast.Komi, 190) })
            stage.friends.Add(stage.Node.Figure(friend, new(x, Ground - 30), 0.72f, order: 12));
        stage.paintLines = [.. missing.Select((color, i) => MS403_PaintLine.Add(stage.Node, new(i == 0 ? -440 : 440, Front), 190, color, stripes[i]))];
    }

    private static void AddBridge(MS403_BridgeStage stage)
    {
        Backdrops.Orchard.In(Season.Autumn).AddTo(stage.Node);
        Stream.Add(stage.Node);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-540, Stream.Bank), order: 20);
        stage.vezez = stage.Node.Figure(Cast.Vezez, new(560, Stream.Bank), order: 19);
        stage.bridge = stage.Node.Picture(Stream.Bridge, new(0, Stream.Bank - (Stream.Bridge.Size.Y / 2) + 6), order: 12).Node;
        stage.bridge.Picture(Stream.Railing, new(0, 76), order: 11);
        stage.traceInput = stage.Node.Trace(new(-Stream.HalfWidth, Stream.Bank + 20), Route.Straight(new Vector3(Stream.HalfWidth, Stream.Bank + 20, 0)), Colors.Orange);
        // A bow mustn't pass for a straight line.
        stage.traceInput.reach = StraightReach;
        stage.playOnDrag = RisingNotes.Scale;
    }

    private static void AddTrack(MS403_BasketStage stage)
    {
        Backdrops.AmusementPark.AddTo(stage.Node);
        var basket = new Vector2(420, BallTrack.Ground + 75);
        stage.track = stage.Node.Picture(BallTrack.Picture, default, Backdrop.Height, order: 10).Node;
        BallTrack.AddTower(stage.Node);
        foreach (var (depth, order) in new[] { (Depth.Back, 14), (Depth.Front, 18) })
            stage.basket = stage.Node.Picture(Things.Basket(Colors.Blue, depth), basket, 190, order).Node;
        stage.ball = stage.Node.Picture(Pictures.Get("soccer ball"), BallTrack.BallAt, 2 * BallTrack.BallRadius, order: 16).Node;
        (stage.way, stage.ballRadius) = (BallTrack.BallWay, BallTrack.BallRadius);
        stage.vovev = stage.Node.Figure(Cast.Vovev, new(620, BallTrack.Ground - 30), 0.85f, order: 20);
        stage.traceInput = stage.Node.Trace(BallTrack.Start, BallTrack.Line, Colors.Purple);
        stage.traceInput.reach = BallTrack.Reach;
        stage.playOnDrag = RisingNotes.Scale;
    }
}
