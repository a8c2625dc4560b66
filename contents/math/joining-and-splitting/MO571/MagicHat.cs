namespace Tovana.Contents.Math.MO571;

/// <summary>A magician's hat, which is turned over in the end.</summary>
internal static class MagicHat
{
    private static readonly Rect s_hole = Rect.Around(new(0, 92), new(326, 62));

    /// <summary>All below the nearer edge of the hole.</summary>
    private static readonly Shape s_front = Shape.Draw(static o =>
    {
        var (side, depth) = (s_hole.Width / 2, s_hole.Height * 2 / 3);
        o.Move(-210, 92).Line(-side, 92).Curve(-side, 92 - depth, side, 92 - depth, side, 92).Line(210, 92).Line(210, -210).Line(-210, -210).Close();
    });

    public static Picture Open(Color felt) => Picture.Draw($"open hat {felt}", 420, 420, p => Hat(p, felt));

    /// <summary>What is in front of whoever jumps in.</summary>
    public static Picture Front(Color felt) => Picture.Draw($"front of a hat {felt}", 420, 420, p => p.Within(s_front, p => Hat(p, felt)));

    /// <summary>It stands on its brim, and what was under it is there.</summary>
    public static Picture TurnedOver(Picture animal, int count, Color felt) => Picture.Draw($"{count} {animal.Name} under a hat {felt}", 420, 420, p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -84), new(404, 96))), felt.Lighter(0.15f), 8);
        var body = Shape.Rounded(16, new(-166, -80), new(-132, 150), new(132, 150), new(166, -80));
        p.Solid(body, felt, 12);
        p.Within(body, p => p.Fill(Craft.Box(0, -34, 360, 44), felt.Darker(0.45f)));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 146), new(262, 44))), felt.Lighter(0.15f));
        foreach (var at in Arrange.Row(count, 92))
            p.Draw(animal, Rect.Around(at + new Vector2(0, -128), new(104)));
    });

    private static void Hat(Painter p, Color felt)
    {
        var body = Shape.Rounded(16, new(-166, 84), new(-132, -140), new(132, -140), new(166, 84));
        p.Solid(body, felt, 12);
        p.Within(body, p => p.Fill(Craft.Box(0, 20, 360, 44), felt.Darker(0.45f)));
        p.Solid(Shape.Ellipse(Rect.Around(new(0, 88), new(404, 96))), felt.Lighter(0.15f), 8);
        p.Fill(Shape.Ellipse(s_hole), felt.Darker(0.7f));
    }
}
