namespace Tovana.Contents.Exp.E0963;

/// <summary>The road from the farm to the gas factory, over hill and dale.</summary>
internal static class FarmMap
{
    private const int House = 10, Road = 4, Line = 20;

    private static readonly Vector2[] s_way =
    [
        new(-470, 170), new(-330, 110), new(-270, -40), new(-390, -190), new(-330, -340), new(-120, -370), new(20, -250), new(-20, -60), new(60, 130), new(230, 150), new(300, 10), new(300, -160), new(420, -220),
    ];

    private static readonly (string Name, Vector2 Foot)[] s_animals = [("cow", new(-600, -270)), ("sheep", new(-150, -200)), ("pig", new(-130, 120)), ("horse", new(170, -120))];

    private static readonly (string Name, Vector2 Foot, float Height)[] s_plants =
    [
        ("deciduous tree", new(-660, -60), 150), ("deciduous tree", new(-200, 290), 160), ("evergreen tree", new(-40, 260), 150), ("sunflower", new(-520, -440), 100), ("sunflower", new(-450, -470), 90),
        ("deciduous tree", new(150, -440), 160), ("evergreen tree", new(270, -470), 150), ("tulip", new(60, -480), 80), ("deciduous tree", new(420, 200), 150), ("tulip", new(110, 280), 80), ("sheaf of rice", new(640, -480), 110),
    ];

    public static void Draw(E0963_Stage04 stage)
    {
        Grounds.Meadow.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        EarlyMusic.Add(stage.Node, E0963_SoundKey.BGM001);
        stage.Node.Picture(MapPictures.Barn, new(-570, 250), order: House);
        stage.Node.Picture(MapPictures.GasWorks, new(560, -130), order: House);
        foreach (var (name, foot, height) in s_plants)
            stage.Node.Picture(Pictures.Get(name), foot + new Vector2(0, height / 2), height, House);
        stage.animals = [.. s_animals.Select(animal => stage.Node.Figure(Animals.Get(animal.Name), animal.Foot, order: House + 1, height: 120))];
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(630, -400), order: House + 2, height: 210);
        stage.traceInput = stage.Node.Trace(s_way[0], Route.Smooth([.. s_way[1..].Select(static point => new Vector3(point, 0))]), Colors.Orange, width: 40, handle: MapPictures.Truck, order: Line);
        stage.traceInput.TracePainter.turnsBrush = true;
        stage.Node.Picture(MapPictures.Road(stage.traceInput.GeometryContainer.Strokes[0]), default, order: Road);
        stage.completeParticle = stage.Node.Effect(Particles.Clear);
        stage.motor = stage.Node.Add<Noise>();
    }
}
