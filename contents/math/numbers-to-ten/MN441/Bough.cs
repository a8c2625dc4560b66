namespace Tovana.Contents.Math.MN441;

/// <summary>The crooked bough on which all of it grows, with what the season brings: blossoms, leaves, or snow.</summary>
internal static class Bough
{
    public const float Height = 190;

    private const float Half = Backdrop.Width / 2, Thick = 26, Step = 30, BetweenTwigs = 92;

    private static readonly Color s_bark = Color.Rgb(0x8A6244);

    public static Picture In(Season season) => Picture.Draw($"bough {season}", Backdrop.Width, Height, p =>
    {
        p.Fill(Along(-Thick, Thick), s_bark);
        p.Fill(Along(4, 15), s_bark.Lighter(0.18f));
        if (season == Season.Winter)
        {
            p.Fill(Along(12, Thick + 16), Color.Rgb(0xF4FAFE));
            return;
        }
        for (var i = 0; i * BetweenTwigs < Backdrop.Width; i++)
        {
            var x = (i * BetweenTwigs) - Half;
            var twig = new Vector2(x, Bend(x) + (i % 2 == 0 ? -18 : 22));
            if (season == Season.Spring)
                Blossom(p, twig, 17 + (i % 3 * 4));
            else
                Leaves(p, twig, i % 2 == 0 ? -1 : 1, season == Season.Summer ? Color.Rgb(0x5DB84E) : Color.Rgb(0xF09A3C));
        }
    });

    private static float Bend(float x) => (9 * MathF.Sin(x / 170)) + (5 * MathF.Sin(x / 61));

    /// <summary>A strip of the bough between two heights, thicker here and thinner there.</summary>
    private static Shape Along(float from, float to)
    {
        var steps = Enumerable.Range(0, (int)(Backdrop.Width / Step) + 1).Select(static i => (i * Step) - Half).ToArray();
        return Shape.Polygon([.. steps.Select(x => new Vector2(x, Bend(x) + to)), .. steps.Reverse().Select(x => new Vector2(x, Bend(x + 40) + from))]);
    }

    private static void Blossom(Painter p, Vector2 at, float size)
    {
        for (var i = 0; i < 5; i++)
            p.Fill(Shape.Circle(at + (size * Towards(i * MathF.Tau / 5)), size * 0.8f), Color.Rgb(i % 2 == 0 ? 0xF7B6C8u : 0xFBC9D7u));
        p.Fill(Shape.Circle(at, size * 0.5f), Color.Rgb(0xFFE58A));
    }

    /// <summary>Three leaves, up or down.</summary>
    private static void Leaves(Painter p, Vector2 at, int side, Color color)
    {
        foreach (var (turn, shade) in new[] { (0.45f, 0.1f), (1.6f, 0.05f), (2.7f, 0) })
            p.Fill(Leaf(at, side * turn, 58), color.Darker(shade));
    }

    private static Shape Leaf(Vector2 stalk, float angle, float length)
    {
        var way = length * Towards(angle);
        var (tip, middle, belly) = (stalk + way, stalk + (way / 2), 0.55f * new Vector2(-way.Y, way.X));
        return Shape.Draw(o => o.Move(stalk.X, stalk.Y).Curve(middle.X + belly.X, middle.Y + belly.Y, tip.X, tip.Y).Curve(middle.X - belly.X, middle.Y - belly.Y, stalk.X, stalk.Y).Close());
    }

    private static Vector2 Towards(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
