namespace Tovana.Contents.Math.MS409;

/// <summary>Three shapes show their sides, take others along, and fill a robot and the lids of boxes.</summary>
public sealed class MS409Scene : PolygonsScene
{
    private static readonly Polygon s_pentagon = Polygon.Regular(5, 0.66f), s_hexagon = Polygon.Regular(6, 0.56f), s_circle = new() { Radius = 0.46f };

    private static readonly ShapeFriend[] s_riders =
    [
        Heroes.Make("triangle", Colors.Orange, new(-170, 300), new(170, 300), new(0, 0)),
        Heroes.Make("pentagon", Colors.Red, new(0, 320), new(140, 190), new(140, 0), new(-140, 0), new(-140, 190)) with { Pattern = ShapePattern.Dots },
        Heroes.Make("quadrilateral", Colors.Purple, new(-100, 290), new(100, 290), new(175, 0), new(-175, 0)) with { Pattern = ShapePattern.Stripes },
        Heroes.Make("triangle", Colors.Blue, new(-160, 330), new(170, 0), new(-160, 0)) with { Pattern = ShapePattern.Zigzag },
        Heroes.Make("pentagon", Colors.Purple, new(-90, 300), new(90, 300), new(180, 130), new(0, 0), new(-180, 130)),
        Heroes.Make("quadrilateral", Colors.Green, new(0, 330), new(140, 165), new(0, 0), new(-140, 165)),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4, 5];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, RuskelShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9C7F5));
        scene.Stage<MS409_HeroStage>(static stage =>
        {
            Backdrops.Beach.AddTo(stage.Node);
            stage.heroes = [.. Heroes.All.Zip(Arrange.Row(3, 490), (hero, at) => stage.Node.Sit(hero, new(at.X, -330), 1, order: 10))];
            stage.examples = [.. stage.heroes[..2].Select(ShapeLights.Add)];
            stage.shape = stage.heroes[2];
            stage.lights = ShapeLights.Add(stage.shape);
        });
        scene.Stage<MS409_Stage>(AddWagons);
        scene.Stage<MS409_RobotStage>(static stage =>
        {
            Backdrops.ToyRoom.AddTo(stage.Node);
            stage.friend = stage.Node.Figure(Cast.Bimo, new(-500, -270), 1.4f, order: 5);
            stage.robot = ShapeRobot.Add(stage.Node, new(60, CounterEdge), order: 10);
            stage.Node.AddTabletop(Colors.Wood, order: 8, CounterEdge);
            var parts = ShapeRobot.Parts.Select(static part => part.Shape).ToArray();
            stage.choices.AddRange(Lay(stage.Node, Material.Block, 1, [parts[3], parts[1], s_circle with { Radius = 62 }, parts[0], parts[2], parts[4]]));
            stage.places.AddRange(stage.robot.Places);
            stage.showHandGuideAtAppear = true;
        });
        scene.Stage<LidStage>(static stage =>
        {
            AddBoxes(stage, Backdrops.Cave, LidLook.Jewels, Colors.Purple, Cast.Vezez,
                new(LidPlan.ThreeTriangles, [0, 1, 2], [LidPlan.Triangle, s_pentagon, LidPlan.Triangle, LidPlan.Square, LidPlan.Triangle], 220, MS409_SoundKey.ThreeTriangles, MS409_SoundKey.kr_ms409_na4_19),
                new(LidPlan.House, [1], [s_hexagon, LidPlan.Triangle, LidPlan.Square, s_circle], 190, MS409_SoundKey.kr_ms409_na4_20, MS409_SoundKey.kr_ms409_na4_22));
            stage.opening = MS409_SoundKey.kr_ms409_po_03;
            stage.showHandGuideAtAppear = true;
        });
        scene.Stage<LidStage>(static stage =>
        {
            AddBoxes(stage, Backdrops.Castle, LidLook.Sweets, Colors.Blue, Guests.Get("princess"),
                new(LidPlan.House, [0, 1], [s_pentagon, LidPlan.Triangle, s_hexagon, LidPlan.Square, s_circle], 190, MS409_SoundKey.HouseTask, MS409_SoundKey.kr_ms409_na4_23),
                new(LidPlan.ThreeTriangles, [1], [LidPlan.Square, s_pentagon, LidPlan.Triangle, s_hexagon], 220, MS409_SoundKey.MiddleTask, MS409_SoundKey.kr_ms409_na4_24));
            stage.closing = MS409_SoundKey.AllLids;
        });
    }

    private static void AddWagons(MS409_Stage stage)
    {
        const float Ground = -200, Front = -480, Apart = 196;
        Backdrops.AmusementPark.AddTo(stage.Node);
        stage.showHandGuideAtAppear = true;
        stage.wagons =
        [
            Pull(Heroes.Triangle, MS409_SoundKey.kr_ms409_na4_11, MS409_SoundKey.kr_ms409_na4_14, MS409_SoundKey.All3),
            Pull(Heroes.Quadrilateral, MS409_SoundKey.kr_ms409_na4_12, MS409_SoundKey.kr_ms409_na4_15, MS409_SoundKey.All4),
            Pull(Heroes.Pentagon, MS409_SoundKey.kr_ms409_na4_13, MS409_SoundKey.kr_ms409_na4_16, MS409_SoundKey.All5),
        ];
        stage.places.AddRange(stage.wagons.Select(static wagon => wagon.Place));
        foreach (var (rider, at) in s_riders.Zip(Arrange.Row(s_riders.Length, Apart).ExShuffle()))
        {
            var shape = stage.Node.Sit(rider, new(at.X, Front), Wagon.RiderSize, order: 30);
            shape.Touchable(margin: 8);
            shape.Node.Add<ShapePiece>();
            shape.AddBrightEdge();
            stage.choices.Add(shape.Node);
        }

        Wagon Pull(ShapeFriend hero, string greeting, string task, string ending)
        {
            var wagon = Wagon.Add(stage.Node, hero, Ground, order: 10);
            (wagon.greeting, wagon.task, wagon.ending) = (greeting, task, ending);
            return wagon;
        }
    }
}
