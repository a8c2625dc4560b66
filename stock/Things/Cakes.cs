namespace Tovana.Stock;

/// <summary>Layers of cake to pile up on a stand, and what lies on them.</summary>
public static class Cakes
{
    public const float LayerHeight = 78, StandHeight = 34, ToppingHeight = 56;

    private static readonly Color s_sponge = Color.Rgb(0xF3C98B), s_cream = Color.Rgb(0xFFF9EE);

    public static Picture Stand { get; } = Picture.Draw("cake stand", 330, StandHeight, static p =>
    {
        p.Solid(Craft.Box(0, 9, 326, 16, 8), Color.White, 5);
        p.Solid(Craft.Box(0, -8, 110, 18, 7), Color.Rgb(0xE4E7F0), 5);
    });

    /// <summary>Sponge below, cream above, which runs down a little.</summary>
    public static Picture Layer(float width, Color? sponge = null, Color? cream = null) => Picture.Draw($"cake layer {sponge} {cream}", width, LayerHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, width, LayerHeight, 16), sponge ?? s_sponge, 8);
        var running = Craft.Box(0, (LayerHeight / 2) - 13, width, 26, 13);
        for (var i = 0; i < 7; i++)
            running = running.Add(Craft.Box((i - 3) * width / 7.4f, (LayerHeight / 2) - 20, width / 9, i % 2 == 0 ? 40 : 28, width / 18));
        p.Fill(running, cream ?? s_cream);
    });

    /// <summary>Three of a topping side by side.</summary>
    public static Picture Row(Picture topping) => Picture.Draw($"three {topping}", ToppingHeight * 3.4f, ToppingHeight, p =>
    {
        for (var i = -1; i <= 1; i++)
            p.Draw(topping, Rect.Around(new(i * ToppingHeight * 1.15f, 0), new(ToppingHeight)));
    });
}
