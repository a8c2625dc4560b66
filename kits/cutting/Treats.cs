namespace Tovana.Modules.Cutting;

/// <summary>What is cut for all: seen from above, and alike in each of its parts, so that no piece is the better one.</summary>
public static class Treats
{
    /// <summary>A square cake with a strawberry for each of four.</summary>
    public static Cuttable Cake { get; } = Make("cake", new(700, 620), Craft.Box(0, 0, 660, 580, 60), Color.Rgb(0xFFD98F), static (p, outline) =>
    {
        p.Solid(outline, Color.Rgb(0xFF9EC2), 16);
        p.Fill(Craft.Box(0, 6, 606, 522, 44), Color.Rgb(0xFFF3F6));
        foreach (var (x, y) in Corners())
        {
            for (var i = 0; i < 5; i++)
            {
                p.Fill(Shape.Circle(new(x * (46 + (i * 52)), y * 236), 17), Colors.Pink);
                p.Fill(Shape.Circle(new(x * 278, y * (28 + (i * 42))), 17), Colors.Pink);
            }
            p.Draw(Pictures.Get("strawberry"), Rect.Around(new(x * 145, y * 122), new(150)));
            foreach (var (dx, dy, color) in new[] { (-84, 60, Colors.Blue), (86, 50, Colors.Yellow), (78, -66, Colors.Green), (-80, -62, Colors.Orange) })
                p.Fill(Craft.Box((x * 145) + dx, (y * 122) + dy, 26, 10, 5), color);
        }
    });

    /// <summary>A coin of chocolate in gold foil.</summary>
    public static Cuttable Coin { get; } = Make("chocolate coin", new(660, 660), Shape.Circle(310), Color.Rgb(0x8A4B2D), static (p, outline) =>
    {
        p.Solid(outline, Color.Rgb(0xF2A81D), 16);
        p.Fill(Shape.Circle(new(0, 6), 284), Color.Rgb(0xFFCB3D));
        for (var i = 0; i < 36; i++)
            p.At(Craft.Turned(0, 0, i * 10), static p => p.Fill(Craft.Box(0, 268, 12, 30, 6), Color.Rgb(0xF2A81D)));
        p.Stroke(Shape.Circle(218), Color.Rgb(0xF2A81D), 12);
        foreach (var angle in new[] { 0, 120, 240 })
            p.At(Craft.Turned(0, 0, angle), static p => p.At(0, -126, static p =>
            {
                p.Fill(Shape.Star(5, 76, 36).Move(0, -6), Color.Rgb(0xD98A10));
                p.Fill(Shape.Star(5, 76, 36), Color.Rgb(0xFFE58A));
            }));
    });

    /// <summary>A biscuit for dogs.</summary>
    public static Cuttable Bone { get; } = Make("dog biscuit", new(920, 440), Craft.Box(0, 0, 600, 210, 20).Add(Knob(-1, 1)).Add(Knob(1, 1)).Add(Knob(-1, -1)).Add(Knob(1, -1)), Color.Rgb(0xF7D9A0), static (p, outline) =>
    {
        p.Solid(outline, Color.Rgb(0xD9924E), 18);
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 3; i++)
                p.Fill(Shape.Circle(new(side * (110 + (i * 95)), (i % 2 * 60) - 26), 13), Color.Rgb(0xB56F33));
            p.Draw(Pictures.Get("paw-prints"), Rect.Around(new(side * 205, 8), new(100)));
        }
    });

    /// <summary>A cherry pie with a lattice of dough, of which each eighth mirrors the next one.</summary>
    public static Cuttable Pie { get; } = Make("pie for eight", new(660, 660), Shape.Circle(310), Color.Rgb(0xA82440), static (p, outline) =>
    {
        var (dough, baked, filling) = (Color.Rgb(0xF2C377), Color.Rgb(0xD9964B), Shape.Circle(262));
        p.Solid(outline, baked, 18);
        p.Fill(filling, Color.Rgb(0x8E1733));
        p.Within(filling, p =>
        {
            foreach (var at in Arrange.Rows(25, 5, new(120, 120)))
            {
                p.Fill(Shape.Circle(at, 50), Color.Rgb(0xB0223F));
                p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(-14, 18), new(20, 12))), Color.White.WithAlpha(0.45f));
            }
            foreach (var turn in new[] { 0, 90 })
                p.At(Craft.Turned(0, 0, turn), p =>
                {
                    foreach (var y in new[] { -180, -60, 60, 180 })
                    {
                        p.Fill(Craft.Box(0, y, 600, 46, 0), baked);
                        p.Fill(Craft.Box(0, y, 600, 34, 0), dough);
                    }
                });
        });
        for (var i = 0; i < 32; i++)
            p.At(Craft.Turned(0, 0, (i + 0.5f) * 11.25f), p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 282), new(44, 42))), dough));
    });

    /// <summary>A cracker from the sea, with a squid for each of nine.</summary>
    public static Cuttable Cracker { get; } = Make("sea cracker", new(700, 700), Craft.Box(0, 0, 636, 636, 40), Color.Rgb(0xFFE9B8), static (p, outline) =>
    {
        p.Solid(outline, Color.Rgb(0xE0A24C), 16);
        p.Fill(Craft.Box(0, 6, 600, 594, 30), Color.Rgb(0xF7CD85));
        for (var i = 0; i < 9; i++)
            p.At(((i % 3) - 1) * 212, ((i / 3) - 1) * 212, static p =>
            {
                p.Draw(Pictures.Get("squid"), Rect.Around(default, new(132)));
                foreach (var (x, y) in Corners())
                    p.Fill(Shape.Circle(new(x * 82, y * 82), 9), Color.Rgb(0xC98432));
            });
    });

    /// <summary>A long block of ice with five snow crystals in it.</summary>
    public static Cuttable Ice { get; } = Make("ice", new(1360, 360), Craft.Box(0, 0, 1300, 300, 46), Color.Rgb(0xD9F3FF), static (p, outline) =>
    {
        p.Solid(outline, Color.Rgb(0x9FD8F5), 24);
        p.Fill(Craft.Box(0, 14, 1262, 244, 36), Color.Rgb(0xC4EAFB));
        for (var i = -2; i <= 2; i++)
        {
            var x = i * 260;
            p.Fill(Shape.Polygon(new(x - 100, -60), new(x - 30, 120), new(x + 6, 120), new(x - 64, -60)), Color.White.WithAlpha(0.45f));
            p.Draw(Pictures.Get("snowflake"), Rect.Around(new(x + 8, 10), new(130)));
        }
    });

    /// <summary>A sandwich as long as a ship, seen from the side, with the same in each seventh of it.</summary>
    public static Cuttable Sandwich { get; } = Make("long sandwich", new(1360, 360), Craft.Box(0, 0, 1302, 300, 52), Color.Rgb(0xFFF0CC), static (p, outline) =>
    {
        p.Fill(outline, Color.Rgb(0xE3A154));
        p.Within(outline, static p =>
        {
            p.Fill(Craft.Box(0, 128, 1302, 50), Color.Rgb(0xEDB56B));
            p.Fill(Craft.Box(0, -18, 1302, 106), Color.Rgb(0xFFE08A));
            for (var i = -3; i <= 3; i++)
            {
                var x = i * 186;
                foreach (var side in new[] { -46, 47 })
                {
                    p.Fill(Shape.Ellipse(Rect.Around(new(x + side, 34), new(104, 62))), Color.Rgb(0x6CC35A));
                    p.Fill(Craft.Box(x + side, 2, 80, 36, 16), Colors.Red);
                    p.Fill(Shape.Circle(new(x + side, 2), 8), Color.Rgb(0xFFB3A0));
                    p.Fill(Craft.Box(x + side, -58, 88, 26, 12), Color.Rgb(0xF79AA8));
                    p.Fill(Shape.Ellipse(Rect.Around(new(x + side, 104 + (side / 8f)), new(26, 12))), Color.Rgb(0xFFF3D2));
                }
            }
            p.Fill(Craft.Box(0, -118, 1302, 70), Color.Rgb(0xCF8B42));
        });
    });

    private static Shape Knob(int x, int y) => Shape.Circle(new(x * 315, y * 95), 112);

    private static IEnumerable<(int X, int Y)> Corners() => [(-1, 1), (1, 1), (-1, -1), (1, -1)];

    private static Cuttable Make(string name, Vector2 size, Shape shape, Color inside, Action<Painter, Shape> draw) =>
        new(Picture.Draw(name, size.X, size.Y, p =>
        {
            p.Lift(shape);
            draw(p, shape);
        }), shape, inside);
}
