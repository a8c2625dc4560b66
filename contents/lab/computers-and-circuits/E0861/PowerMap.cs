using Tovana.Contents.Exp.E0861.Scripts;

namespace Tovana.Contents.Exp.E0861;

/// <summary>The wide land between the power station and the concert hall, with a line for each part of the way.</summary>
internal static class PowerMap
{
    private const int BuildingOrder = 10, LineOrder = 30, ViewOrder = 60;

    /// <summary>So much of the map lies between two views.</summary>
    private const float Screen = 1040;

    /// <summary>Where the tower carries the line, above its foot.</summary>
    private const float PylonTop = 410;

    /// <summary>Where the cables end in a building, above its foot, so that it hides their ends.</summary>
    private static readonly Vector2 s_inside = new(0, 45);

    private static readonly Backdrop s_land = Grounds.Lawn.At(Daytime.Night);

    /// <summary>Where each line begins, and what it passes. The third one hangs high up, on the arms of the tower.</summary>
    private static readonly Vector2[][] s_lines =
    [
        [new(-390, -40), new(-250, -90), new(-230, -230), new(-110, -300)],
        [new(150, -300), new(290, -250), new(300, -90), new(420, -30)],
        [new(Screen - 410, -30), new(Screen - 280, -10), new(Screen - 126, 105), new(Screen + 126, 105), new(Screen + 280, -30), new(Screen + 400, -80)],
        [new((2 * Screen) - 400, -80), new((2 * Screen) - 270, -300), new((2 * Screen) - 60, -330), new((2 * Screen) + 40, -180), new((2 * Screen) + 160, -160)],
    ];

    /// <summary>Homes beside the lines: which line, how much of it is drawn when they get light, and where they stand.</summary>
    private static readonly (int Line, float At, Vector2 Foot)[] s_homes =
    [
        (0, 0.5f, new(-440, -340)), (0, 0.8f, new(-260, -470)), (1, 0.45f, new(120, -40)), (1, 0.7f, new(480, -330)), (2, 0.2f, new(Screen - 420, -400)), (2, 0.45f, new(Screen - 210, -240)),
        (2, 0.65f, new(Screen + 290, -420)), (2, 0.85f, new(Screen + 190, -250)), (3, 0.3f, new((2 * Screen) - 480, -470)), (3, 0.45f, new((2 * Screen) - 240, 20)), (3, 0.75f, new((2 * Screen) + 90, -420)),
    ];

    private static readonly Vector2[] s_trees =
    [
        new(-650, -330), new(-300, 130), new(-120, 60), new(-40, 170), new(250, 190), new(340, 130), new(330, -440), new(640, -440), new(Screen - 200, 250), new(Screen - 120, 300), new(Screen + 160, 270),
        new(Screen + 20, -440), new(Screen + 520, -420), new((2 * Screen) - 300, 240), new((2 * Screen) - 100, 190), new((2 * Screen) - 10, 260), new((2 * Screen) - 140, -480), new((2 * Screen) + 300, -440), new((2 * Screen) + 610, -470),
    ];

    public static void Draw(E0861_Line stage)
    {
        stage.Node.Add<NextMark>();
        var map = stage.BGRoot = new Node("map", stage.Node);
        for (var i = 0; i < 2; i++)
            s_land.AddTo(new Node("land", map) { LocalPosition = new(i * Backdrop.Width, 0, 0) });
        stage.places = [0, 0, Screen, 2 * Screen];
        // Here each line that is done sounds the same; only the battery is heard as it fills.
        stage.station = PowerBuilding.Add(map, PowerPictures.Station, new(-530, -60), "", BuildingOrder, rotor: new(91, 300));
        stage.tower = PowerBuilding.Add(map, PowerPictures.Pylon, new(Screen, -200), "", BuildingOrder);
        stage.buildings =
        [
            PowerBuilding.Add(map, PowerPictures.Coils, new(20, -410), "", BuildingOrder),
            PowerBuilding.Add(map, PowerPictures.Battery, new(530, -60), E0861_SoundKey.Charging, BuildingOrder),
            PowerBuilding.Add(map, PowerPictures.Hut, new((2 * Screen) - 530, -110), "", BuildingOrder),
            PowerBuilding.Add(map, PowerPictures.Hall, new((2 * Screen) + 400, -190), "", BuildingOrder),
        ];
        stage.homes = [.. s_homes.Select(home => (home.Line, home.At, PowerBuilding.Add(map, PowerPictures.Cottage, home.Foot, null, BuildingOrder)))];
        foreach (var (i, at) in s_trees.Index())
            Tree(map, i, at, 150 + (i % 3 * 24));
        stage.mole = map.Figure(Guests.Get("mole"), new((2 * Screen) - 150, -190), order: BuildingOrder, height: 170);
        stage.DragLineInput = [.. s_lines.Select(way =>
            map.Trace(way[0], Route.Smooth([.. way[1..].Select(static point => new Vector3(point, 0))]), Colors.Yellow, width: 50, handle: PowerPictures.Spark, order: LineOrder))];
        SpeakerWindow.Add(stage.Node, Cast.Vezez, Color.Rgb(0x4B3F7A), new(-590, 385), 210, order: 50);
        DrawAll(stage);
    }

    /// <summary>All of it at once, with cables that shine.</summary>
    private static void DrawAll(E0861_Line stage)
    {
        var view = stage.AllViewRoot = new Node("the whole way", stage.Node);
        view.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, ViewOrder));
        view.Picture(s_land.ToPicture(), default);
        (Func<bool, Picture> Look, Vector2 Foot, float Size, string Sound)[] all =
        [
            (PowerPictures.Station, new(-500, 40), 0.95f, E0861_SoundKey.e0861_electricworks), (PowerPictures.Coils, new(-450, -400), 0.95f, E0861_SoundKey.e0861_electric_b),
            (PowerPictures.Battery, new(-150, -90), 0.85f, E0861_SoundKey.Charging), (PowerPictures.Pylon, new(20, -470), 0.72f, E0861_SoundKey.c0262_01_waterpop),
            (PowerPictures.Hut, new(170, 120), 0.95f, E0861_SoundKey.e0861_electric_b), (PowerPictures.Hall, new(430, -400), 1.05f, E0861_SoundKey.c0262_01_waterpop),
        ];
        view.Picture(Cables([.. all.Select(static one => one.Look == PowerPictures.Pylon ? one.Foot + new Vector2(0, PylonTop * one.Size) : one.Foot + s_inside)]), default, order: 1);
        // The battery is no building.
        stage.TouchObject = [.. all.Select(one => (one.Look, Building: PowerBuilding.Add(view, one.Look, one.Foot, one.Sound, 10, one.Size, one.Look == PowerPictures.Station ? new(91, 300) : null, isLit: true)))
            .Where(static one => one.Look != PowerPictures.Battery).Select(static one => one.Building)];
        foreach (var (i, at) in new Vector2[] { new(-660, -200), new(-290, 170), new(-250, -470), new(0, 190), new(330, 260), new(640, 150), new(180, -200) }.Index())
            Tree(view, i, at, 150);
        stage.ConcertTriangle = view.Picture(PowerPictures.Triangle, all[^1].Foot + new Vector2(0, 500), order: 20).Node;
        // Each building has a sound of its own.
        stage.touches = view.Add<FilmButtons>(static buttons => buttons.sound = "");
    }

    /// <summary>It is night: one sees them only dimly.</summary>
    private static void Tree(Node parent, int number, Vector2 foot, float height) =>
        parent.Picture(Pictures.Get(number % 3 == 0 ? "evergreen tree" : "deciduous tree"), foot + new Vector2(0, height / 2), height, order: 4).Color = Color.Rgb(0x7A86B4);

    private static Picture Cables(Vector2[] feet) => Picture.Draw("shining cables", 1400, 1000, p =>
    {
        var way = Shape.Draw(o =>
        {
            o.Move(feet[0].X, feet[0].Y);
            for (var i = 1; i < feet.Length; i++)
                o.Curve(feet[i - 1].X + ((feet[i].X - feet[i - 1].X) / 2), feet[i - 1].Y, feet[i - 1].X + ((feet[i].X - feet[i - 1].X) / 2), feet[i].Y, feet[i].X, feet[i].Y);
        });
        p.Stroke(way, Color.Rgb(0xFFF3B0).WithAlpha(0.4f), 40);
        p.Stroke(way, Colors.Yellow, 18);
        p.Stroke(way, Color.White, 6);
    });
}
