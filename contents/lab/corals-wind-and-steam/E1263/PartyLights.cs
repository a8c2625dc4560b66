/*
 * Draws the chain of lamps for the party films, with one picture for each number of lit lamps from
 * 0 to 10. Lit draws a picture when it is first asked for and keeps it for later calls. The bulbs
 * are placed by LampAt, which callers can use too, so both agree on where a lamp hangs.
 */
namespace Tovana.Contents.Exp.E1263;

/// <summary>A chain of ten lamps over the party, between two poles. They tell how much power there is.</summary>
internal static class PartyLights
{
    public const int Count = 10;

    private const float Width = 1400, Sag = 80, PoleTop = 110, PoleFoot = -640, PoleWidth = 26;

    private static readonly Color[] s_colors = [Colors.Red, Colors.Yellow, Colors.Green, Colors.Pink, Colors.Orange];
    /// <summary>
    /// One place more than there are lamps, since 0 and 10 lit are both valid; a count outside that
    /// range throws.
    /// </summary>
    private static readonly Picture[] s_looks = new Picture[Count + 1];

    /// <summary>Where its middle is.</summary>
    public static Vector2 Place { get; } = new(0, 300);

    /// <summary>The chain with so many lamps on.</summary>
    public static Picture Lit(int count) => s_looks[count] ??= Picture.Draw($"chain of lights {count}", Width + 100, 2 * -PoleFoot, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * Width / 2, (PoleTop + PoleFoot) / 2, PoleWidth, PoleTop - PoleFoot, 8), Colors.Wood, 7);
            p.Solid(Shape.Circle(new(side * Width / 2, PoleTop), 24), Colors.Yellow, 6);
        }
        // A quadratic curve drops half as far as its control point, hence twice Sag: the cable
        // goes from 70 down to -10.
        p.Stroke(Shape.Draw(static o => o.Move(-Width / 2, 70).Curve(0, 70 - (2 * Sag), Width / 2, 70)), Color.Rgb(0x3B3A5A), 8);
        for (var i = 0; i < Count; i++)
        {
            var (at, color, isOn) = (LampAt(i), s_colors[i % s_colors.Length], i < count);
            if (isOn)
                p.Shadow(Shape.Circle(at, 40), Color.Rgb(0xFFE27A, 0.95f), 46);
            p.Fill(Craft.Box(at.X, at.Y + 42, 26, 24, 6), Color.Rgb(0x3B3A5A));
            var bulb = Shape.Draw(o => o.Move(at.X - 12, at.Y + 34).Curve(at.X - 44, at.Y, at.X - 28, at.Y - 40, at.X, at.Y - 42).Curve(at.X + 28, at.Y - 40, at.X + 44, at.Y, at.X + 12, at.Y + 34).Close());
            p.Fill(bulb, isOn ? color.Lighter(0.25f) : Color.Rgb(0x8E93B5));
            p.Fill(Shape.Circle(at + new Vector2(-10, 2), 9), Color.White.WithAlpha(isOn ? 0.9f : 0.3f));
        }
    });

    /// <summary>Where a lamp hangs, seen from the middle of the chain.</summary>
    public static Vector2 LampAt(int lamp)
    {
        var share = (lamp + 0.5f) / Count;
        // The parabola is deepest in the middle. Lamp 0 has share 0.05 and hangs at (-604.8, 2.8),
        // lamp 4 has 0.45 and hangs at (-67.2, -61.2).
        return new((share - 0.5f) * Width * 0.96f, 18 - (Sag * 4 * share * (1 - share)));
    }
}
