namespace Tovana.Contents.Math.MS403;

/// <summary>A rainbow that stands on the ground with both ends; each stripe is a node of its own.</summary>
internal static class Rainbow
{
    public const float LineWidth = 56;

    private const float Outer = 560, StripeWidth = 46;

    /// <summary>From the outside to the inside.</summary>
    private static readonly Color[] s_colors = [Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple];

    /// <summary>Adds it without the stripes of these colours: only their dotted outlines are there.</summary>
    /// <returns>The stripes that are missing.</returns>
    public static Node[] Add(Node stage, Vector2 at, params Color[] missing)
    {
        var stripes = s_colors.Select((color, i) =>
        {
            var radius = Outer - (i * StripeWidth);
            if (missing.Contains(color))
                Stripe(radius, Color.White.WithAlpha(0.4f), 8);
            return Stripe(radius, color, 9);
        }).ToArray();
        return [.. missing.Select(color => stripes[Array.IndexOf(s_colors, color)])];

        Node Stripe(float radius, Color color, int order) => stage.Picture(Arc(radius, color, StripeWidth + 1), at + new Vector2(0, radius / 2), radius + StripeWidth + 1, order).Node;
    }

    /// <summary>Half a circle; its middle is half the radius above its feet.</summary>
    public static Picture Arc(float radius, Color color, float width) => Picture.Draw($"arc {radius} {color} {width}", (2 * radius) + width, radius + width, p =>
        p.Stroke(Shape.Draw(o => o.Move(-radius, -radius / 2).Arc(Rect.Around(new(0, -radius / 2), new(2 * radius)), 180, -180)), color, width));
}
