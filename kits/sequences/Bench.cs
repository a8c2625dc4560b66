namespace Tovana.Modules.Common.Sequences;

/// <summary>A low bench on which choices stand.</summary>
public static class Bench
{
    private const float Top = 34, Leg = 30;

    /// <summary>Stands it on the ground, and answers the middle of its top.</summary>
    public static Vector2 Add(Node parent, Vector2 at, Vector2 size, Color color, int order = 50)
    {
        parent.Picture(Draw(size, color), at + new Vector2(0, size.Y / 2), size.Y, order);
        return at + new Vector2(0, size.Y - (Top / 3));
    }

    private static Picture Draw(Vector2 size, Color color) => Picture.Draw($"bench {size} {color}", size.X, size.Y, p =>
    {
        foreach (var x in new[] { -1, 1 })
            p.Solid(Craft.Box(x * ((size.X / 2) - 60), -Top / 2, Leg, size.Y - Top, 8), color.Darker(0.25f), 6);
        p.Fill(Craft.Box(0, (-size.Y / 2) + (size.Y * 0.35f), size.X - 120, 18, 6), color.Darker(0.32f));
        p.Solid(Craft.Box(0, (size.Y - Top) / 2, size.X, Top, 14), color, 8);
    });
}
