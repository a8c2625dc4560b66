namespace Tovana.Contents.Logic.LS610;

/// <summary>Something huge to eat, with room for eight dots.</summary>
/// <param name="Bite">The colour of what is eaten.</param>
/// <param name="Paint">Draws it around its middle.</param>
public sealed record Food(string Name, Color Bite, Action<Painter> Paint)
{
    /// <summary>As wide and high it is at most.</summary>
    public const float Size = 800;

    private const float Radius = 376;

    /// <summary>The colour of lines, which is to be seen on everything.</summary>
    public static Color Line { get; } = Color.Rgb(0x5A35C9);

    public static Food Leaf { get; } = new("leaf", Color.Rgb(0x4F8F3A), static p =>
    {
        var (green, vein) = (Color.Rgb(0x86CF5C), Color.Rgb(0x63AE41));
        var leaf = Shape.Draw(static o => o.Move(-330, -390).Curve(-430, -60, -360, 330, 60, 372).Curve(260, 390, 340, 380, 384, 390).Curve(400, 180, 400, -40, 300, -210).Curve(190, -390, -120, -400, -330, -390).Close());
        p.Solid(leaf, green, 12);
        p.Within(leaf, p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-330, -390).Curve(-100, -140, 150, 130, 384, 390)), vein, 16);
            for (var i = -2; i < 4; i++)
            {
                p.Stroke(Shape.Draw(o => o.Move(i * 90, (i * 100) - 50).Curve((i * 90) - 110, (i * 100) + 20, (i * 90) - 220, (i * 100) + 30)), vein, 9);
                p.Stroke(Shape.Draw(o => o.Move(i * 90, (i * 100) - 50).Curve((i * 90) + 30, (i * 100) - 150, (i * 90) + 30, (i * 100) - 260)), vein, 9);
            }
        });
    });

    public static Food Cheese { get; } = new("cheese", Color.Rgb(0xC98A1E), static p =>
    {
        var (yellow, hole) = (Color.Rgb(0xFFD25A), Color.Rgb(0xEDB53A));
        var cheese = Shape.Box(Rect.Around(default, new(764, 744)), 70);
        p.Solid(cheese, yellow, 18);
        p.Within(cheese, p =>
        {
            foreach (var (x, y, size) in new[] { (-330, 250, 56), (110, 316, 40), (330, 120, 62), (-110, 96, 34), (110, 100, 28), (-350, -120, 44), (-250, -330, 58), (240, -310, 66), (352, -110, 30), (0, -330, 30) })
                p.Fill(Shape.Circle(new(x, y), size), hole);
        });
    });

    public static Food Melon { get; } = new("melon", Color.Rgb(0xB4343F), static p =>
    {
        p.Solid(Shape.Circle(Radius), Color.Rgb(0x3F9B4B), 12);
        p.Fill(Shape.Circle(Radius - 30), Color.Rgb(0xE9F5C8));
        p.Fill(Shape.Circle(Radius - 52), Color.Rgb(0xFF6B6B));
        for (var i = 0; i < 14; i++)
        {
            var (x, y) = MathF.SinCos(i * MathF.Tau / 14);
            p.At(Craft.Turned(x * 286, y * 286, -i * 360f / 14), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(15, 27))), Color.Rgb(0x4A2B33)));
        }
    });

    public static Food Biscuit { get; } = new("biscuit", Color.Rgb(0x8A5A2E), static p =>
    {
        var dough = Color.Rgb(0xE0AC69);
        p.Solid(Shape.Circle(Radius), dough, 18);
        foreach (var (x, y, size) in new[] { (-300, 90, 30), (-110, 316, 34), (120, 300, 28), (318, 96, 34), (-112, 104, 24), (116, 110, 26), (-290, -160, 32), (0, -330, 34), (290, -170, 30), (0, -118, 24) })
            p.Solid(Shape.Circle(new(x, y), size), Color.Rgb(0x6B4226), 7);
    });

    public static Food Apple { get; } = new("apple", Color.Rgb(0xF7E3B4), static p =>
    {
        var red = Color.Rgb(0xE94B4B);
        p.Stroke(Shape.Draw(static o => o.Move(0, 300).Curve(4, 350, 20, 374, 44, 390)), Colors.Brown, 22);
        p.Solid(Shape.Draw(static o => o.Move(30, 350).Curve(80, 400, 160, 400, 210, 372).Curve(170, 310, 90, 300, 30, 350).Close()), Colors.Green, 6);
        var apple = Shape.Draw(static o => o.Move(0, 296).Curve(130, 368, 392, 340, 388, 60).Curve(384, -210, 220, -400, 90, -386).Curve(40, -380, 30, -366, 0, -366).Curve(-30, -366, -40, -380, -90, -386).Curve(-220, -400, -384, -210, -388, 60).Curve(-392, 340, -130, 368, 0, 296).Close());
        p.Solid(apple, red, 16);
        p.At(Craft.Turned(-306, 150, 24), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(46, 150))), Color.White.WithAlpha(0.4f)));
    });

    public Picture Draw() => Picture.Draw($"huge {Name}", Size, Size, Paint);

    /// <summary>What is gone when the caterpillar has eaten along a way.</summary>
    public Picture DrawEaten(IReadOnlyList<Vector2> way) => Picture.Draw($"eaten {Name}", Size, Size, p =>
    {
        var hole = Shape.Rounded(14, [.. way]);
        foreach (var (from, to) in way.Zip([.. way.Skip(1), way[0]]))
            for (var share = 0f; share < 1; share += 0.2f)
                hole = hole.Add(Shape.Circle(Vector2.Lerp(from, to, share), 28));
        p.Fill(hole, Bite);
    });

    /// <summary>A card that shows the whole way, and where the caterpillar begins.</summary>
    public Picture DrawCard(IReadOnlyList<Vector2> dots, IReadOnlyList<Vector2> way) => Picture.Draw($"card of a {Name}", 400, 420, p =>
    {
        p.Solid(Shape.Box(Rect.Around(default, new(384, 400)), 36), Color.White, 10);
        p.At(Matrix3x2.CreateScale(0.45f), p =>
        {
            Paint(p);
            p.Fill(Shape.Polygon([.. way]), Bite.WithAlpha(0.45f));
            p.Stroke(Shape.Polygon([.. way]), Line, 36);
            foreach (var dot in dots)
                p.Fill(Shape.Circle(dot, 27), way.Contains(dot) ? Line : Color.Rgb(0xFDF1CF));
            p.Solid(Shape.Circle(way[0], 62), Color.Rgb(0xB5DC55), 8);
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(way[0] + new Vector2(side * 22, 12), 11), Colors.Ink);
            p.Stroke(Shape.Draw(o => o.Move(way[0].X - 20, way[0].Y - 16).Curve(way[0].X, way[0].Y - 34, way[0].X + 20, way[0].Y - 16)), Colors.Ink, 8);
        });
    });
}
