namespace Tovana.Stock;

/// <content>Streets and what stands along them.</content>
public static partial class Backdrops
{
    /// <summary>Small houses behind a pavement, and a road before it.</summary>
    public static Backdrop Street { get; } = new("street", -330)
    {
        HasTwoSides = true,
        Places = { [Place.Road] = new(-700, -470, 1400, 200) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-420, 430);
            s.Cloud(230, 400, 0.8f, 2);
            s.Away(0.5f).Hills(0, 70, -10, 60, 20, 0);
        },
        Middle = static s =>
        {
            s.Hills(-200, -200);
            (Color Wall, Color Roof, int Kind)[] houses =
            [
                (Palette.Butter, Palette.Coral, 0), (Palette.Mint, Palette.Teal, 1), (Palette.Peach, Palette.Brick, 2),
                (Palette.Mist, Palette.Plum, 0), (Palette.Cream, Palette.Orange, 1), (Palette.Blush, Palette.Ocean, 2),
            ];
            for (var i = 1; i < houses.Length; i++)
                s.Away(0.12f).Tree(-1200 + (i * 400), -224, 0.68f, i);
            for (var i = 0; i < houses.Length; i++)
                s.House(-1000 + (i * 400), -226, houses[i].Wall, houses[i].Roof, 1.03f, houses[i].Kind);
        },
        Near = static s =>
        {
            s.Fill(Shape.Box(new(-1200, -262, 2400, 40)), s.Light.Land);
            s.Pavement(-262, -390);
            s.Road(-390, -540);
        },
    };

    /// <summary>The same houses where nobody drives, for all who play, dance or wait out there.</summary>
    public static Backdrop PlayStreet { get; } = new("play street", -330)
    {
        HasTwoSides = true,
        Far = Street.Far,
        Middle = Street.Middle,
        Near = static s =>
        {
            s.Fill(Shape.Box(new(-1200, -262, 2400, 40)), s.Light.Land);
            s.Pavement(-262, -540);
        },
    };

    /// <summary>Above a town; one stands on a flat roof.</summary>
    public static Backdrop Rooftops { get; } = new("rooftops", -350)
    {
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-640, 400, 1.1f, 1);
            s.Cloud(220, 330, 0.9f, 2);
            s.Cloud(1010, 240, 0.7f);
            s.Birds(120, 200);
            s.Away(0.6f).Skyline(-190, Palette.Slate, 9);
        },
        Middle = static s =>
        {
            s.Box(-1200, -540, 2400, 250, 0, Palette.Clay);
            (Color Wall, Color Roof)[] houses = [(Palette.Butter, Palette.Coral), (Palette.Mint, Palette.Teal), (Palette.Peach, Palette.Brick), (Palette.Mist, Palette.Plum), (Palette.Cream, Palette.Orange), (Palette.Blush, Palette.Ocean)];
            for (var i = 0; i < houses.Length; i++)
                s.Away(0.25f).House(-1000 + (i * 400), -420 + (i % 2 * 40), houses[(i + 2) % houses.Length].Wall, houses[(i + 2) % houses.Length].Roof, 1, 2);
            for (var i = 0; i < houses.Length; i++)
                s.Away(0.1f).House(-800 + (i % 5 * 400), -560 + (i % 2 * 30), houses[i].Wall, houses[i].Roof, 1.1f, i % 2 * 2);
        },
        Near = static s =>
        {
            s.Ground(Shape.Box(new(-1200, -540, 2400, 215)));
            s.Railing(-330);
            s.Box(-1200, -540, 2400, 215, 0, Palette.Stone);
            for (var x = -1140f; x < 1200; x += 120)
                s.Box(x, -540, 5, 190, 0, Palette.Stone.Darker(0.08f));
            s.Box(-1200, -340, 2400, 28, 0, Palette.Brick);
        },
    };

    /// <summary>The wall of a house, with room for a large window or door in its middle.</summary>
    public static Backdrop HouseFront { get; } = new("house front", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-830, 360, 1.1f);
            s.Cloud(980, 150, 0.8f, 1);
            s.Away(0.5f).Hills(-40, 40, -60, 50, -20, -40);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-160, -110, -190, -130, -170, -160);
            s.Tree(-820, -220, 1.35f);
            s.Tree(830, -220, 1.25f, 2);
        },
        Near = static s =>
        {
            s.Hills(-300, -290, -306, -290, -300);
            s.LargeHouse(Palette.Cream, Palette.Coral);
            s.Bush(-650, -336, 1.05f);
            s.Bush(655, -336, 1.15f, 2);
            s.Flowers(new(-1100, -470, 420, 100), 7);
            s.Flowers(new(680, -470, 420, 100), 7, 4);
            s.Tufts(new(-1180, -520, 2360, 130), 16);
        },
    };

    /// <summary>A tall house whose windows wait for somebody to look out.</summary>
    public static Backdrop BuildingFront { get; } = new("building front", -400)
    {
        Places = { [Place.Window] = new(-600, -150, 1200, 190), [Place.UpperWindow] = new(-600, 150, 1200, 190) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-980, 330, 0.9f, 1);
            s.Cloud(1000, 180, 0.8f, 1);
            s.Away(0.55f).Skyline(-160, Palette.Slate, 5);
            s.Away(0.35f).Hills(-190, -170, -190);
        },
        Middle = static s =>
        {
            s.Hills(-260, -256, -260);
            s.Tree(-900, -290, 1.3f);
            s.Tree(900, -290, 1.2f, 2);
        },
        Near = static s =>
        {
            s.Flats(Palette.Apricot.Lighter(0.25f), 4);
            s.Pavement(-350, -480);
            s.Road(-480, -620, isMarked: false);
        },
    };

    public static Backdrop BusStop { get; } = new("bus stop", -330)
    {
        Places = { [Place.Road] = new(-700, -470, 1400, 360) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-160, 420, 0.9f);
            s.Cloud(250, 380, 0.7f, 2);
            s.Away(0.55f).Skyline(-100, Palette.Teal, 11);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-150, -140, -150);
            for (var i = 0; i < 6; i++)
                s.Away(0.15f).Tree(-1000 + (i * 400), -190, 0.85f, i);
            s.Hills(-226, -222, -226);
        },
        Near = static s =>
        {
            s.Pavement(-250, -396);
            s.Shelter(-600, -276);
            s.Sign(600, -290, 300, Palette.Sun, Traffic.BusSign);
            s.StreetLamp(850, -276, 1.1f);
            s.Road(-396, -540);
        },
    };

    public static Backdrop Bus { get; } = new("bus", -400, isInside: true)
    {
        Places = { [Place.Seat] = new(-660, -210, 1320, 300) },
        Far = static s => s.BusWindows(),
        Middle = static s => s.BusSeats(5),
    };

    public static Backdrop ConstructionSite { get; } = new("construction site", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-260, 410, 0.9f, 2);
            s.Cloud(260, 300, 0.6f, 1);
            s.Away(0.6f).Skyline(-120, Palette.Clay, 17);
            s.Away(0.15f).Crane(-360, -190, 1.05f);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(Palette.Sand, -160, -140, -170, -150, -160);
            s.Scaffold(-800, -210, 3, 3, 0.95f);
            s.Heap(660, -216, 420, Palette.Honey.Lighter(0.2f));
            s.Heap(880, -222, 300, Palette.Soil.Lighter(0.2f));
        },
        Near = static s =>
        {
            s.Hills(Palette.Sand, -240, -232, -244, -236, -240);
            s.Pebbles(240, 26, Palette.Sand.Darker(0.1f));
            s.Barrier(-1080, -330, 330);
            s.Cone(-690, -330, 1.1f);
            s.Cone(700, -340, 1.1f);
            s.Barrier(770, -340, 330);
        },
    };
    /// <summary>A wide place at the edge of the town, on which nothing has been built yet.</summary>
    public static Backdrop BuildingPlot { get; } = new("building plot", -195)
    {
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-620, 400, 0.9f, 1);
            s.Cloud(-200, 290, 0.6f, 2);
            s.Cloud(760, 320, 0.7f);
            s.Away(0.8f).Skyline(-130, Palette.Teal, 31);
        },
        Middle = static s =>
        {
            s.Away(0.3f).Hills(-120, -96, -124, -100, -120);
            foreach (var (i, x) in new[] { -1030, -820, 770, 900, 1050 }.Index())
                s.Away(0.1f).Tree(x, -150, 0.9f + (i % 2 * 0.2f), i);
            s.Hills(Palette.Sand, -158, -150, -162, -152, -158);
        },
        Near = static s =>
        {
            s.Pebbles(210, 30, Palette.Sand.Darker(0.1f));
            s.Barrier(-1080, -330, 330);
            s.Cone(-700, -340, 1.1f);
            s.Cone(710, -340, 1.1f);
            s.Barrier(780, -340, 330);
        },
    };
}
