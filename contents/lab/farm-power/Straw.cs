namespace Tovana.Contents.Exp;

/// <summary>Straw, in a heap or as a bed.</summary>
internal static class Straw
{
    private const float Length = 60, Thickness = 7, Density = 0.0009f;

    private static readonly Color s_color = Color.Rgb(0xF8D560);

    /// <summary>One stalk.</summary>
    public static Picture Stalk { get; } = Picture.Draw("stalk of straw", 90, 14, static p => p.Fill(Craft.Box(0, 0, 90, 12, 6), s_color));

    /// <summary>It stands on the lower edge of its picture.</summary>
    public static Picture Heap(float width, float height) => Picture.Draw($"heap of straw {width} {height}", width, height, p =>
    {
        var (half, foot, top) = ((width / 2) - 8, 8 - (height / 2), (height / 2) - 8);
        var heap = Shape.Draw(o => o.Move(-half, foot).Curve(-half * 0.85f, top * 0.3f, -half * 0.45f, top, 0, top).Curve(half * 0.45f, top, half * 0.85f, top * 0.3f, half, foot).Close());
        p.Stroke(heap, s_color.Darker(0.3f), 8);
        p.Solid(heap, s_color, 12);
        for (var i = 0; i < width * height * Density; i++)
        {
            var x = ((i * 97 % 100 / 50f) - 1) * (half - (Length * 0.6f));
            var room = (top - foot - 40) * (1 - (x * x / (half * half)));
            p.At(Craft.Turned(x, foot + 14 + (i * 37 % 100 / 100f * room), (i * 47 % 110) - 55), p => p.Fill(Craft.Box(0, 0, Length, Thickness, 3), i % 2 == 0 ? s_color.Darker(0.22f) : s_color.Lighter(0.5f)));
        }
    });
}
