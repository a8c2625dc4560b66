namespace Tovana.Contents.Math.MN619;

/// <summary>A fir much taller than the screen, with a wire for its lights.</summary>
internal static class FirTree
{
    public const float Height = 1900, MiddleY = 620;

    private const float Width = 1300, Top = 790, Bottom = -860;
    private const int Tiers = 8;

    /// <param name="lights">Where they hang, from the top.</param>
    public static Picture Draw(Vector2[] lights) => Picture.Draw("tall fir", Width, Height, p =>
    {
        p.Fill(Shape.Box(Rect.FromEdges(-60, -Height / 2, 60, Bottom + 60)), Color.Rgb(0x7A5234));
        for (var tier = Tiers - 1; tier >= 0; tier--)
            p.Fill(Tier(tier), Color.Rgb(tier % 2 == 0 ? 0x2F7D57u : 0x37905Fu));
        Bulbs.Wire(p, [.. lights.Select(static light => light - new Vector2(0, MiddleY))], Color.Rgb(0x1F4A3A));
        p.Fill(Shape.Star(5, 95, 48).Move(0, Top + 10), Colors.Yellow);
    });

    private static Shape Tier(int tier)
    {
        var step = (Top - Bottom) / Tiers;
        var (top, bottom, half) = (Top - (tier * step) + 60, Top - ((tier + 1) * step), 190 + (tier * 58));
        return Shape.Rounded(36, new(0, top), new(half, bottom), new(half * 0.45f, bottom + 26), new(0, bottom - 8), new(-half * 0.45f, bottom + 26), new(-half, bottom));
    }
}
