using Tovana.Contents.Exp.E0961.Scripts;

namespace Tovana.Contents.Exp.E0961;

/// <summary>The wide land between the park and the farm, with a trail of smell.</summary>
internal static class SmellTrail
{
    private const int PathOrder = 4, PoopOrder = 12, TreeOrder = 14, LineOrder = 30, CowOrder = 20;
    private const float LineWidth = 58, PathWidth = 110, NoseSize = 1.3f;

    private static readonly Color s_smell = Color.Rgb(0xB48A52), s_path = Color.Rgb(0xE9D9A6);

    /// <summary>So much of the land lies between two views.</summary>
    private const float Screen = 900;

    private static readonly Vector2[][] s_trail =
    [
        [new(-520, -250), new(-350, -90), new(-160, -240), new(60, -310), new(240, -150), new(430, -90)],
        [new(430, -90), new(590, -10), new(760, -190), new(900, -330), new(1090, -250), new(1180, -80), new(1330, -60)],
        [new(1330, -60), new(1470, -210), new(1640, -330), new(1810, -230), new(1920, -80), new(2060, -170)],
    ];

    /// <summary>Where one could leave the trail: on which part, after how much of it, and where that leads.</summary>
    private static readonly (int Part, float At, Vector2 From, Vector2 To)[] s_deadEnds =
    [
        (0, 0.25f, new(-350, -90), new(-190, 120)), (1, 0.42f, new(760, -190), new(900, 90)), (2, 0.55f, new(1790, -240), new(1690, 100)),
    ];

    /// <summary>What smells good there, in another order each time, and what is said about it.</summary>
    private static readonly (string Thing, string Line)[] s_scents =
    [
        ("rose", E0961_SoundKey.kr_E0961_bi_02), ("strawberry", E0961_SoundKey.kr_E0961_bi_03), ("lemon", E0961_SoundKey.kr_E0961_bi_04),
    ];

    private static readonly (int Part, float At, Vector2 Foot)[] s_poops = [(0, 0.7f, new(160, -430)), (1, 0.2f, new(640, 60)), (1, 0.75f, new(1180, -330)), (2, 0.3f, new(1560, -450))];

    /// <summary>What grows and lies beside the trail, and how high it is.</summary>
    private static readonly (string Look, float Height, Vector2[] Feet)[] s_plants =
    [
        ("deciduous tree", 210, [new(-660, -20), new(-420, 230), new(180, 150), new(560, 230), new(1180, 170), new(1400, 150), new(2120, 220), new(2480, 60), new(1060, -500), new(-330, -500)]),
        ("evergreen tree", 190, [new(-560, 140), new(60, 60), new(1050, 60), new(1480, 240), new(1960, 130), new(2620, 180), new(560, -460)]),
        ("sunflower", 130, [new(340, -470), new(400, -490), new(1300, -460), new(1370, -480), new(2300, 140), new(2360, 120)]),
        ("tulip", 96, [new(-640, -420), new(-590, -440), new(-60, -470), new(440, 60), new(490, 40), new(800, -500), new(1850, -490), new(1900, -470), new(2560, -420)]),
        ("mushroom", 80, [new(-250, 60), new(1330, 60), new(2010, -470), new(320, 120)]),
        ("rock", 90, [new(-480, -440), new(980, -480), new(1640, -500), new(2180, -490)]),
    ];

    public static void Draw(E0961_Stage08 stage)
    {
        stage.records = 2;
        stage.Node.Add<NextMark>();
        var land = stage.land = new Node("land", stage.Node);
        for (var i = 0; i < 2; i++)
            Grounds.Lawn.In(Season.Spring).AddTo(new Node("lawn", land) { LocalPosition = new(i * Backdrop.Width, 0, 0) });
        stage.views = [0, Screen, 2 * Screen];
        foreach (var way in s_trail)
            Path(land, way);
        foreach (var end in s_deadEnds)
            Path(land, end.From, new(end.From.X + ((end.To.X - end.From.X) * 0.2f), (end.From.Y + end.To.Y) / 2), end.To);
        stage.bushes = [.. s_deadEnds.Zip(Game.Current.Random.Shuffle(s_scents), (end, scent) =>
            (end.Part, end.At, E0961_Stage08_Bush.Add(land, end.To, Pictures.Get(scent.Thing), scent.Line, TreeOrder)))];
        stage.poops = [.. s_poops.Select(poop => (poop.Part, poop.At, Dung.Add(land, poop.Foot, Game.Current.Random.Range(0, Dung.Kinds), 0.42f, PoopOrder)))];
        foreach (var (look, height, feet) in s_plants)
            foreach (var foot in feet)
                land.Picture(Pictures.Get(look), foot + new Vector2(0, height / 2), height, TreeOrder);
        stage.cowSpine = FarmAnimal.Add(land, FarmKind.Cow, new(2260, -260), 1.35f, CowOrder);
        stage.cowPoop = Dung.Add(land, new(2110, -320), 0, 0.5f, CowOrder + 1);
        stage.traceInputs = [.. s_trail.Select(way => land.Trace(way[0], Route.Smooth([.. way[1..].Select(static point => new Vector3(point, 0))]), s_smell, LineWidth, Nose, LineOrder))];
        foreach (var part in stage.traceInputs)
            part.TracePainter.BrushObject.LocalScale = new(NoseSize, NoseSize, 1);
        stage.arriveParticle = stage.Node.Effect(Particles.Stars, order: 60);
    }

    /// <summary>Bimo's head goes ahead, nose first.</summary>
    private static Picture Nose => Cast.Bimo.ToPicture(FacePart.Head, Mood.Surprised, 200);

    /// <summary>A trodden path through these points.</summary>
    private static void Path(Node land, params Vector2[] points)
    {
        var track = Route.Smooth([.. points[1..].Select(static point => new Vector3(point, 0))]).From(new(points[0], 0));
        var line = Shape.Draw(o =>
        {
            o.Move(points[0].X, points[0].Y);
            foreach (var point in track.Between(0, track.Length))
                o.Line(point.X, point.Y);
        });
        var area = line.Bounds.Grow(PathWidth);
        land.Picture(Picture.Draw($"path from {points[0]} to {points[^1]}", area.Width, area.Height, p => p.At(-area.Center.X, -area.Center.Y, p => p.Stroke(line, s_path, PathWidth))), area.Center, order: PathOrder);
    }
}
