namespace Tovana.Contents.Coding.C0265;

/// <summary>Layers of cake, and what lies on them.</summary>
internal static class CakePictures
{
    public const float LayerHeight = 78, StandHeight = 34, ToppingHeight = 56;

    private static readonly Color s_sponge = Color.Rgb(0xF3C98B), s_cream = Color.Rgb(0xFFF9EE);

    public static IReadOnlyDictionary<C0265_Cake.EToppingType, Picture> Toppings { get; } = new Dictionary<C0265_Cake.EToppingType, Picture>
    {
        [C0265_Cake.EToppingType.Blueberry] = Pictures.Get("blueberries"),
        [C0265_Cake.EToppingType.Choco] = Pictures.Get("chocolate-bar"),
        [C0265_Cake.EToppingType.StrawBerry] = Pictures.Get("strawberry"),
    };

    public static Picture Stand { get; } = Picture.Draw("cake stand", 330, StandHeight, static p =>
    {
        p.Solid(Craft.Box(0, 9, 326, 16, 8), Color.White, 5);
        p.Solid(Craft.Box(0, -8, 110, 18, 7), Color.Rgb(0xE4E7F0), 5);
    });

    /// <summary>Sponge below, cream above, which runs down a little.</summary>
    public static Picture Layer(float width) => Picture.Draw("cake layer", width, LayerHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, width, LayerHeight, 16), s_sponge, 8);
        var cream = Craft.Box(0, (LayerHeight / 2) - 13, width, 26, 13);
        for (var i = 0; i < 7; i++)
            cream = cream.Add(Craft.Box((i - 3) * width / 7.4f, (LayerHeight / 2) - 20, width / 9, i % 2 == 0 ? 40 : 28, width / 18));
        p.Fill(cream, s_cream);
    });

    /// <summary>Three of a topping side by side.</summary>
    public static Picture Row(Picture topping) => Picture.Draw($"three {topping}", ToppingHeight * 3.4f, ToppingHeight, p =>
    {
        for (var i = -1; i <= 1; i++)
            p.Draw(topping, Rect.Around(new(i * ToppingHeight * 1.15f, 0), new(ToppingHeight)));
    });
}
