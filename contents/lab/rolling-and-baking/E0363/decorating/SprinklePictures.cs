namespace Tovana.Contents.Exp.E0363;

/// <summary>Four kinds of sprinkles, and the jars in which they stand.</summary>
internal static class SprinklePictures
{
    private const float Size = 60;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Pink];

    /// <summary>Sticks, pearls, stars and hearts, each in several colours.</summary>
    public static IReadOnlyList<IReadOnlyList<Picture>> Kinds { get; } =
    [
        Each("stick", s_colors, static (p, color) => p.Solid(Craft.Box(0, 0, 56, 20, 10), color, 5)),
        Each("pearl", [Color.White, Color.Rgb(0xBFE3FF), Color.Rgb(0xFFD76A)], static (p, color) =>
        {
            p.Solid(Shape.Circle(19), color, 6);
            p.Fill(Shape.Circle(new(-6, 7), 5), Color.White.WithAlpha(0.9f));
        }),
        Each("star", [Colors.Yellow, Colors.Orange, Colors.Blue], static (p, color) => p.Solid(Shape.Star(5, 29, 14), color, 5)),
        Each("heart", [Colors.Red, Colors.Pink, Colors.Purple], static (p, color) =>
            p.Solid(Shape.Draw(static o => o.Move(0, -25).Curve(-44, 4, -24, 34, 0, 12).Curve(24, 34, 44, 4, 0, -25).Close()), color, 5)),
    ];

    /// <summary>A glass with a lid, full of them.</summary>
    public static Picture Jar(IReadOnlyList<Picture> looks) => Picture.Draw($"jar of {looks[0]}", 130, 160, p =>
    {
        var glass = Craft.Box(0, -14, 116, 124, 26);
        p.Fill(glass, Color.Rgb(0xF3FAFD));
        p.Within(glass, p =>
        {
            for (var i = 0; i < 15; i++)
                p.At(Craft.Turned(((i % 4) - 1.5f) * 30 + (i / 4 % 2 * 12), -60 + (i / 4 * 27), i * 67), p => p.Draw(looks[i % looks.Count], Rect.Around(default, new(36))));
        });
        p.Stroke(glass, Color.Rgb(0xA9D3E6), 6);
        p.Solid(Craft.Box(0, 60, 104, 30, 10), Colors.Orange, 7);
    });

    private static IReadOnlyList<Picture> Each(string name, Color[] colors, Action<Painter, Color> draw) =>
        [.. colors.Select(color => Picture.Draw($"{name} {color}", Size, Size, p => draw(p, color)))];
}
