namespace Tovana.Contents.Exp;

/// <summary>All land and all seas. Places are given as on any map: how far east, and how far north, in degrees.</summary>
internal static class WorldMap
{
    private const float EastUnits = 4, NorthUnits = 4.7f, MiddleNorth = -5, South = -72;

    private static readonly Color s_sea = Color.Rgb(0x6CB9E8), s_land = Color.Rgb(0xA9CF7A), s_ice = Color.Rgb(0xF2F8FC);

    /// <summary>The coasts, so far as a child would miss them.</summary>
    private static readonly Vector2[][] s_coasts =
    [
        // America
        [new(-168, 66), new(-140, 72), new(-95, 74), new(-78, 64), new(-92, 56), new(-78, 52), new(-62, 60), new(-52, 47), new(-70, 42), new(-78, 33), new(-80, 24), new(-88, 31), new(-98, 27), new(-95, 16), new(-86, 16), new(-77, 11), new(-72, 2), new(-84, 4), new(-95, 14), new(-107, 22), new(-114, 31), new(-125, 42), new(-132, 56), new(-152, 60)],
        [new(-80, 10), new(-62, 12), new(-48, 0), new(-32, -6), new(-40, -22), new(-52, -32), new(-62, -42), new(-68, -58), new(-77, -50), new(-72, -30), new(-72, -18), new(-84, -5)],
        // Africa
        [new(-8, 37), new(12, 38), new(34, 32), new(42, 12), new(54, 12), new(41, -3), new(41, -16), new(32, -30), new(20, -38), new(13, -22), new(10, 0), new(-4, 3), new(-18, 10), new(-18, 24)],
        // Europe and Asia
        [new(-12, 36), new(2, 42), new(14, 40), new(20, 35), new(30, 42), new(36, 34), new(44, 10), new(58, 18), new(64, 26), new(72, 20), new(78, 4), new(84, 18), new(92, 24), new(98, 10), new(104, -2), new(108, 12), new(122, 26), new(124, 38), new(138, 46), new(152, 60), new(182, 66), new(150, 74), new(100, 80), new(60, 72), new(30, 74), new(8, 64), new(12, 56), new(-4, 50)],
        [new(-9, 50), new(3, 51), new(-2, 61), new(-9, 57)],
        [new(130, 31), new(143, 37), new(144, 46), new(136, 37)],
        // Australia, and the islands north of it
        [new(112, -22), new(122, -16), new(132, -10), new(143, -9), new(154, -26), new(148, -41), new(132, -31), new(114, -37)],
        [new(93, 7), new(103, 0), new(108, -9), new(98, -1)],
        [new(108, 2), new(119, 8), new(117, -6), new(109, -4)],
        [new(130, 0), new(143, -2), new(153, -12), new(138, -9)],
        [new(118, 18), new(126, 14), new(127, 5), new(119, 9)],
        [new(43, -26), new(47, -13), new(52, -14), new(47, -28)],
        [new(166, -48), new(174, -40), new(180, -37), new(172, -47)],
    ];

    private static readonly Vector2[][] s_ices =
    [
        [new(-58, 62), new(-40, 58), new(-18, 72), new(-24, 84), new(-62, 84), new(-62, 74)],
    ];

    /// <summary>Who lives on the land.</summary>
    private static readonly (string Animal, float East, float North, float Size)[] s_animals =
    [
        ("bison", -104, 44, 76), ("llama", -60, -12, 70), ("elephant", 20, 10, 78), ("camel", 44, 26, 58), ("bear", 96, 60, 76), ("panda", 108, 34, 60), ("kangaroo", 134, -25, 62), ("polar bear", -40, 72, 62), ("penguin", -126, -78, 66), ("penguin", 140, -78, 66),
    ];

    /// <summary>The sea, which fills every screen, and the land in it.</summary>
    public static Picture Sheet { get; } = Picture.Draw("map of the world", Backdrop.Width, Backdrop.Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), s_sea);
        for (var north = -60; north <= 90; north += 30)
            p.Fill(Craft.Box(0, At(0, north).Y, Backdrop.Width, 4), Color.White.WithAlpha(0.22f));
        for (var east = -270; east <= 270; east += 45)
            p.Fill(Craft.Box(At(east, 0).X, 0, 4, Backdrop.Height), Color.White.WithAlpha(0.16f));
    });

    /// <summary>Lies over whatever happens to the sea.</summary>
    public static Picture Land { get; } = Picture.Draw("land of the world", Backdrop.Width, Backdrop.Height, static p =>
    {
        foreach (var (coasts, color) in new[] { (s_coasts, s_land), (s_ices, s_ice) })
            foreach (var coast in coasts)
            {
                var land = Shape.Soft([.. coast.Select(static place => At(place.X, place.Y))]);
                p.Fill(land.Move(0, -7), color.Darker(0.22f));
                p.Fill(land, color);
            }
        var south = At(0, South).Y;
        p.Fill(Shape.Soft(new(-1300, south), new(-900, south + 26), new(-500, south - 8), new(-100, south + 22), new(300, south - 6), new(700, south + 28), new(1300, south), new(1300, -700), new(-1300, -700)), s_ice);
        foreach (var (animal, east, north, size) in s_animals)
            p.Draw(Pictures.Get(animal), Rect.Around(At(east, north), new(size)));
    });

    /// <summary>The warm sea: warmest in the middle, where the sun stands highest.</summary>
    public static Picture Warmth { get; } = Picture.Draw("warm sea", Backdrop.Width, Backdrop.Height, static p =>
    {
        for (var i = 0; i < 5; i++)
            p.Fill(Craft.Box(0, At(0, 2).Y, Backdrop.Width, (34 - (i * 6)) * 2 * NorthUnits), Color.Rgb(0xFFAE5C, 0.26f));
    });

    /// <summary>The whole map, with its sea as warm as it gets.</summary>
    public static Picture WhenWarm { get; } = Picture.Draw("map of the warm world", Backdrop.Width, Backdrop.Height, static p =>
    {
        foreach (var part in new[] { Sheet, Warmth, Land })
            p.Draw(part, Rect.Around(default, part.Size));
    });

    /// <summary>Where a place is on the screen.</summary>
    public static Vector2 At(float east, float north) => new(east * EastUnits, (north - MiddleNorth) * NorthUnits);
}
