namespace Tovana.Contents.Math.MS417;

/// <summary>Shapes on a train get their suitcases, others are traced, and boxes of toys get their lids.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class MS417Scene : PolygonsScene
{
    private static readonly Polygon
        s_pentagon = Polygon.Regular(5, 0.62f), s_hexagon = Polygon.Regular(6, 0.56f), s_circle = new() { Radius = 0.46f };

    private static readonly Polygon[] s_suitcases =
    [
        new(new(-58, 66), new(58, 66), new(92, 0), new(58, -66), new(-58, -66), new(-92, 0)) , new(new(0, 80), new(84, -60), new(-84, -60)),
        new(new(-54, 66), new(54, 66), new(88, -66), new(-88, -66)), new(new(0, 84), new(72, 24), new(72, -68), new(-72, -68), new(-72, 24)), new() { Radius = 74 },
    ];

    private static readonly ShapeFriend[] s_first =
        [
            Heroes.Make("triangle", Colors.Orange, new(-150, 330), new(160, 0), new(-150, 0)),
            Heroes.Make("quadrilateral", Colors.Purple, new(-60, 300), new(190, 300), new(60, 0), new(-190, 0)),
            Heroes.Make("pentagon", Colors.Red, new(0, 340), new(160, 200), new(160, 0), new(-160, 0), new(-160, 200)),
        ],
        s_second =
        [
            Heroes.Make("quadrilateral", Colors.Green, new(0, 350), new(170, 175), new(0, 0), new(-170, 175)),
            Heroes.Make("hexagon", Colors.Blue, new(-120, 330), new(120, 330), new(200, 165), new(120, 0), new(-120, 0), new(-200, 165)),
            Heroes.Make("triangle", Colors.Pink, new(-190, 290), new(190, 290), new(0, 0)),
        ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, RuskelShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0A3));
        scene.Stage<GuestsStage>(static stage =>
        {
            Backdrops.RailwayStation.In(Season.Autumn).AddTo(stage.Node);
            AddTravellers(stage, -245, s_suitcases);
            (stage.opening, stage.task, stage.ending) = (MS417_SoundKey.Travellers, MS417_SoundKey.kr_ms410_na4_15, MS417_SoundKey.kr_ms403_na3_15);
        });
        AddOutlines(scene, Backdrops.Playground, s_first, MS417_SoundKey.kr_ms410_na4_16, MS417_SoundKey.FirstTraced);
        AddOutlines(scene, Backdrops.Park.At(Daytime.Night), s_second, MS417_SoundKey.SecondTask, MS417_SoundKey.SecondTraced);
        scene.Stage<LidStage>(static stage =>
        {
            AddBoxes(stage, Backdrops.ConveyorHall, LidLook.Toys, Colors.Blue, Cast.Zerodavi,
                new(LidPlan.ThreeTriangles, [0, 1, 2], [LidPlan.Triangle, LidPlan.Triangle, s_hexagon, LidPlan.Square, LidPlan.Triangle], 220, MS417_SoundKey.TrianglesTask, MS417_SoundKey.kr_ms409_na4_19),
                new(LidPlan.House, [0, 1], [s_circle, LidPlan.Square, s_pentagon, LidPlan.Triangle], 190, MS417_SoundKey.kr_ms409_na4_20, MS417_SoundKey.kr_ms409_na4_23));
            stage.opening = MS417_SoundKey.kr_ms409_po_03;
            stage.showHandGuideAtAppear = true;
        });
        scene.Stage<LidStage>(static stage =>
        {
            AddBoxes(stage, Backdrops.Space, LidLook.Toys, Colors.Orange, Guests.Get("robot"),
                new(LidPlan.HalfHexagon, [0, 1, 2, 3], [LidPlan.Triangle, LidPlan.Trapezium, LidPlan.Triangle, s_pentagon, LidPlan.Triangle], 190, MS417_SoundKey.HalfTask, MS417_SoundKey.kr_ms410_na4_18),
                new(LidPlan.ThreeDiamonds, [0, 1, 2], [LidPlan.Diamond, LidPlan.Diamond, s_pentagon, LidPlan.Diamond], 190, MS417_SoundKey.DiamondsTask, MS417_SoundKey.kr_ms410_na4_20));
            stage.opening = MS417_SoundKey.kr_ms410_fch7_03;
        });
    }

    private static void AddOutlines(LectureScene<BasicEntry, RuskelShareData, StageBase> scene, Backdrop place, ShapeFriend[] heroes, string task, string ending) => scene.Stage<OutlinesStage>(stage =>
    {
        place.AddTo(stage.Node);
        stage.heroes = [.. heroes.Zip(Arrange.Row(heroes.Length, 455), (hero, at) => stage.Node.Sit(hero, new(at.X, -330), 0.96f, order: 10))];
        (stage.task, stage.ending) = (task, ending);
    });
}
