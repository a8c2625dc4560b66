namespace Tovana.Contents.Math.MO571;

/// <summary>A magician's hat, out of which animals look in the end.</summary>
internal static class MagicHat
{
    private static readonly Rect s_hole = Rect.Around(new(0, 92), new(326, 62));

    public static Picture Open(Color felt) => Picture.Draw($"open hat {felt}", 420, 420, p => Hat(p, felt));

    public static Picture WithAnimals(Picture animal, int count, Color felt) => Picture.Draw($"{count} {animal.Name} in a hat {felt}", 420, 420, p =>
    {
        Hat(p, felt);
        // The front edge of the hole hides what is below.
        p.Within(Shape.Ellipse(s_hole).Add(Shape.Box(new(s_hole.Left, s_hole.Center.Y, s_hole.Width, 120))), p =>
        {
            foreach (var at in Arrange.Row(count, 74))
                p.Draw(animal, Rect.Around(at + new Vector2(0, 142), new(98)));
        });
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
