namespace Tovana.Contents.Exp;

/// <summary>What nobody needs any more, and what flies round the earth all the same.</summary>
internal static class SpaceJunk
{
    private static readonly Color s_steel = Color.Rgb(0xB4BCD0), s_hole = Color.Rgb(0x3A3560), s_rust = Color.Rgb(0xC98A5A), s_glass = Color.Rgb(0x4A6FB0);

    private static readonly Color[] s_paints = [Colors.Red, Colors.Green, Colors.Orange, Colors.Blue];

    /// <summary>Old things of one kind in each row, and more of them from row to row: rockets, spaceships, satellites, and tools that somebody has lost.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> Waves => field ??=
    [
        [.. s_paints.Take(2).Select(Rocket)],
        [.. s_paints.Skip(2).Select(Spaceship)],
        [.. s_paints.Take(3).Select(Satellite)],
        [.. new[] { "hammer", "wrench", "screwdriver" }.Select(Pictures.Get)],
    ];

    /// <summary>Ten different things.</summary>
    public static IReadOnlyList<Picture> All => field ??=
    [
        Rocket(Colors.Red), Satellite(Colors.Green), Spaceship(Colors.Orange), Pictures.Get("hammer"), Satellite(Colors.Blue), Rocket(Colors.Green), Pictures.Get("nut and bolt"),
        Spaceship(Colors.Purple), Pictures.Get("wrench"), Pictures.Get("gear"),
    ];

    /// <summary>A piece of an old rocket: burnt at one end, torn off at the other.</summary>
    public static Picture Rocket(Color paint) => Picture.Draw($"old rocket {paint}", 240, 120, p =>
    {
        p.Solid(Shape.Rounded(6, new(-70, 26), new(-108, 46), new(-108, -46), new(-70, -26)), s_hole, 8);
        var body = Shape.Polygon(new(-74, 46), new(70, 46), new(92, 24), new(74, 10), new(104, -8), new(78, -24), new(88, -46), new(-74, -46));
        p.Solid(body, s_steel, 10);
        p.Within(body, p =>
        {
            p.Fill(Craft.Box(-34, 0, 30, 120), paint);
            p.Fill(Craft.Box(28, 0, 12, 120), paint);
            p.Fill(Shape.Soft(new(-2, 30), new(16, 20), new(12, 0), new(-10, 6)), s_hole);
            p.Fill(Shape.Circle(new(58, -22), 13), s_rust);
        });
    });

    /// <summary>An old spaceship: a blunt cone, whose window is broken and whose foot is burnt.</summary>
    public static Picture Spaceship(Color paint) => Picture.Draw($"broken spaceship {paint}", 240, 150, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -48), new(188, 40))), s_hole);
        var hull = Shape.Rounded(10, new(-34, 66), new(34, 66), new(92, -46), new(-92, -46));
        p.Solid(hull, s_steel.Lighter(0.3f), 10);
        p.Within(hull, p =>
        {
            p.Fill(Craft.Box(0, -20, 200, 16), paint);
            p.Fill(Craft.Box(0, 58, 120, 20), paint);
            p.Fill(Shape.Soft(new(50, -2), new(78, -14), new(84, -44), new(46, -40)), s_hole);
            p.Fill(Shape.Circle(new(-58, -34), 13), s_rust);
        });
        p.Fill(Shape.Circle(new(-4, 18), 24), s_steel.Darker(0.2f));
        p.Fill(Shape.Circle(new(-4, 18), 17), s_hole);
        p.Fill(Shape.Polygon(new(-20, 22), new(-8, 12), new(-14, 4)), Color.Rgb(0xBFE6F5));
        p.Fill(Shape.Polygon(new(12, 24), new(2, 20), new(6, 32)), Color.Rgb(0xBFE6F5));
    });

    /// <summary>It has lost half of its wings.</summary>
    public static Picture Satellite(Color paint) => Picture.Draw($"old satellite {paint}", 240, 150, p =>
    {
        p.Fill(Craft.Box(62, 0, 60, 9), s_steel);
        p.Fill(Craft.Box(-54, 0, 30, 9), s_steel);
        foreach (var (x, width) in new[] { (82f, 64f), (-86f, 34f) })
        {
            var wing = Shape.Polygon(new(x - (width / 2), 36), new(x + (width / 2), 36), new(x + (width / 2) + 10, -4), new(x + (width / 2) - 8, -36), new(x - (width / 2), -36));
            p.Fill(wing, s_glass);
            p.Within(wing, static p =>
            {
                for (var i = -4; i <= 4; i++)
                    p.Fill(Craft.Box(i * 26, 0, 4, 90), Color.Rgb(0xA9C8F0));
            });
        }
        p.Solid(Craft.Box(0, 0, 84, 84, 12), paint, 10);
        p.Fill(Shape.Circle(new(12, 10), 18), s_hole);
        p.Fill(Shape.Circle(new(-22, -18), 11), s_rust);
        p.Stroke(Shape.Draw(static o => o.Move(-6, 42).Line(-12, 58).Line(14, 68)), s_steel, 7);
    });
}
