using Tovana.Modules.Cutting;

namespace Tovana.Contents.Math.FairShares;

/// <summary>What is cut for all: seen from above, and alike in each of its parts, so that no piece is the better one.</summary>
public static class Treats
{
    /// <summary>A square cake with a strawberry for each of four.</summary>
    public static Cuttable Cake { get; } = Make("cake", new(700, 620), static o => o.Box(Rect.Around(default, new(660, 580)), 60), Color.Rgb(0xFFD98F), static (p, outline) =>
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

    private static IEnumerable<(int X, int Y)> Corners() => [(-1, 1), (1, 1), (-1, -1), (1, -1)];

    private static Cuttable Make(string name, Vector2 size, Action<Outline> outline, Color inside, Action<Painter, Shape> draw)
    {
        var shape = Shape.Draw(outline);
        return new(Picture.Draw(name, size.X, size.Y, p =>
        {
            p.Lift(shape);
            draw(p, shape);
        }), shape, inside);
    }
}
