namespace Tovana.Contents.Exp.E0963;

/// <summary>The land around the gas factory at night, with three dark houses.</summary>
internal static class NightMap
{
    private const int Houses = 10, Line = 30;

    private static readonly Vector2 s_fork = new(-60, -90);

    /// <summary>Each ends at a house.</summary>
    private static readonly Vector2[][] s_ways =
    [
        [new(-400, -130), new(-220, -60), s_fork, new(20, 60), new(110, 160)],
        [s_fork, new(100, -50), new(240, -90), new(350, -70)],
        [s_fork, new(-80, -220), new(-30, -330), new(80, -350)],
    ];

    private static readonly (string Name, Vector2 Foot, float Height)[] s_plants =
    [
        ("evergreen tree", new(-640, 190), 170), ("evergreen tree", new(-520, 250), 150), ("deciduous tree", new(-250, 230), 170), ("deciduous tree", new(-330, -430), 170), ("evergreen tree", new(-470, -470), 160),
        ("deciduous tree", new(480, 200), 170), ("evergreen tree", new(600, 170), 150), ("deciduous tree", new(470, -470), 170), ("evergreen tree", new(620, -420), 160), ("deciduous tree", new(-640, -430), 150),
    ];

    public static void Draw(E0963_Stage17 stage)
    {
        var node = stage.Node;
        Grounds.Lawn.At(Daytime.Night).AddTo(node);
        node.Add<NextMark>();
        foreach (var (name, foot, height) in s_plants)
            node.Picture(Pictures.Get(name), foot + new Vector2(0, height / 2), height, Houses - 3).Color = Color.Rgb(0x7A86B4);
        node.Picture(MapPictures.GasWorks, new(-550, -60), order: Houses);
        stage.houses =
        [
            FarmHouse.Add(node, new(190, 290), Color.Rgb(0xF3D6B0), Colors.Red, Guests.Get("farmer"), Houses),
            FarmHouse.Add(node, new(530, -30), Color.Rgb(0xD9E3F2), Colors.Blue, Cast.Vezo, Houses),
            FarmHouse.Add(node, new(250, -330), Color.Rgb(0xE5EBC8), Colors.Green, Cast.Vovev, Houses),
        ];
        stage.inputContainer = Trace(node, s_ways[0]);
        foreach (var way in s_ways[1..])
            stage.inputContainer.And(way[0], Smooth(way));
        stage.arriveParticle = node.Effect(Particles.Twinkle, order: Line + 5);
        stage.completeParticle = node.Effect(Particles.Confetti, order: Line + 6);
    }

    private static TraceInput Trace(Node node, Vector2[] way) => node.Trace(way[0], Smooth(way), Colors.Yellow, width: 46, handle: s_spark, order: Line);

    private static Route Smooth(Vector2[] way) => Route.Smooth([.. way[1..].Select(static point => new Vector3(point, 0))]);

    private static readonly Picture s_spark = Picture.Draw("spark", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(74), Color.White);
        p.Solid(Shape.Circle(64), Colors.Purple, 10);
        p.Draw(Pictures.Get("high voltage"), Rect.Around(new(0, 2), new(92)));
    });
}
