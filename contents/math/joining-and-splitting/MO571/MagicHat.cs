namespace Tovana.Contents.Math.MO571;

/// <summary>A magician's hat: first its hole is above, then animals sit on it.</summary>
internal static class MagicHat
{
    private static readonly Color s_felt = Color.Rgb(0x4A3B78);

    public static Picture Open(Color band) => Picture.Draw($"open hat {band}", 420, 420, p =>
    {
        Body(p, band, up: -1);
        p.Solid(Shape.Ellipse(Rect.Around(new(0, 96), new(380, 92))), s_felt.Lighter(0.12f), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 100), new(262, 54))), s_felt.Darker(0.6f));
    });

    public static Picture WithAnimals(Picture animal, int count, Color band) => Picture.Draw($"{count} {animal.Name} on a hat {band}", 420, 420, p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -140), new(380, 92))), s_felt.Lighter(0.12f), 8);
        Body(p, band, up: 1);
        for (var i = 0; i < count; i++)
            p.Draw(animal, Rect.Around(new((i - ((count - 1) / 2f)) * 92, 126), new(104)));
    });

    private static void Body(Painter p, Color band, int up)
    {
        var body = Shape.Rounded(16, new(-118 - (up * 12), 84), new(-118 + (up * 12), -140), new(118 - (up * 12), -140), new(118 + (up * 12), 84));
        p.Solid(body, s_felt, 12);
        p.Within(body, p => p.Fill(Craft.Box(0, up > 0 ? -96 : 30, 300, 44), band));
    }
}
