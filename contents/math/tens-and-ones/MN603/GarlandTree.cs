namespace Tovana.Contents.Math.MN603;

/// <summary>A fir in the snow with two garlands, whose lights can be lit.</summary>
internal static class GarlandTree
{
    private const float Width = 640, Height = 820, Bulb = 12;
    private const int Tiers = 4;

    /// <summary>The ends of each garland, and how deep it hangs between them.</summary>
    private static readonly (Vector2 From, Vector2 To, float Sag)[] s_garlands = [(new(-118, 110), new(128, 122), 62), (new(-205, -75), new(212, -62), 66)];

    private static readonly Color[] s_colors = [Colors.Yellow, Colors.Red, Color.Rgb(0x7FD3F7), Color.Rgb(0xFF9BC2)];

    public static Picture Tree { get; } = Picture.Draw("fir with garlands", Width, Height, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 24 - (Height / 2)), new(520, 44))), Color.Rgb(0x9DB9D6).WithAlpha(0.6f));
        p.Fill(Shape.Box(Rect.Around(new(0, 60 - (Height / 2)), new(84, 90)), 10), Color.Rgb(0x7A5234));
        for (var tier = Tiers - 1; tier >= 0; tier--)
        {
            var (top, half) = (365 - (tier * 132), 126 + (tier * 56));
            var bottom = top - 250;
            var green = Color.Rgb(tier % 2 == 0 ? 0x37905Fu : 0x2F7D57u);
            p.Fill(Shape.Rounded(34, new(0, top), new(half, bottom), new(half * 0.45f, bottom - 20), new(0, bottom + 10), new(-half * 0.45f, bottom - 20), new(-half, bottom)), green);
            // Snow lies on the tips.
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(side * (half - 40), bottom + 22), new(64, 22))), Color.White.WithAlpha(0.9f));
        }
        foreach (var (from, to, sag) in s_garlands)
            p.Stroke(Shape.Draw(wire => wire.Move(from.X, from.Y).Curve((from.X + to.X) / 2, ((from.Y + to.Y) / 2) - (2 * sag), to.X, to.Y)), Color.Rgb(0x1F4A3A), 6);
        foreach (var (at, color) in Lights())
            p.Fill(Shape.Circle(at, Bulb), color.Darker(0.25f));
    });

    /// <summary>Lies over the tree when its lights are on.</summary>
    public static Picture Shine { get; } = Picture.Draw("lights of a fir", Width, Height, static p =>
    {
        foreach (var (at, color) in Lights())
        {
            p.Shadow(Shape.Circle(at, Bulb * 2), color, 22);
            p.Fill(Shape.Circle(at, Bulb + 2), color.Lighter(0.35f));
        }
    });

    private static IEnumerable<(Vector2 At, Color Color)> Lights()
    {
        const int Each = 7;
        foreach (var (from, to, sag) in s_garlands)
            for (var i = 0; i < Each; i++)
            {
                var t = i / (Each - 1f);
                yield return (Vector2.Lerp(from, to, t) - new Vector2(0, 4 * sag * t * (1 - t)), s_colors[i % s_colors.Length]);
            }
    }
}
