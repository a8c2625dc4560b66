namespace Tovana.Contents.Exp;

/// <summary>A part of the house on the moon: one packs it as a card, and there it is a dome.</summary>
/// <param name="Number">By which it is kept from lecture to lecture.</param>
/// <param name="Color">That of its wall.</param>
/// <param name="Inside">What one sees through the glass.</param>
public sealed record MoonModule(int Number, Color Color, Picture Inside)
{
    /// <summary>From this number on they are for what one does after work: a trampoline, a pool, a telescope.</summary>
    public const int FirstForFun = 5;

    private const float CardSize = 200, DomeWidth = 230, DomeHeight = 210;

    private static readonly Color s_steel = Color.Rgb(0x9AA4BF);

    /// <summary>In the order of their numbers. Nobody can live there without the first two.</summary>
    public static IReadOnlyList<MoonModule> All => field ??=
    [
        new(0, Colors.Orange, Pictures.Get("bed")), new(1, Colors.Yellow, s_panels), new(2, Colors.Green, Pictures.Get("seedling")), new(3, Colors.Red, Pictures.Get("cooking")),
        new(4, Colors.Pink, Pictures.Get("adhesive bandage")), new(5, Colors.Purple, Things.Trampoline()), new(6, Colors.Blue, Things.PaddlingPool(Colors.Blue, 300, Depth.Whole)),
        new(7, Colors.Brown, Pictures.Get("telescope")),
    ];

    /// <summary>The house with a bed that is full of air.</summary>
    public static MoonModule Home => All[0];

    /// <summary>They make power.</summary>
    public static MoonModule SolarPanels => All[1];

    /// <summary>In the greenhouse something grows, and in the kitchen one cooks.</summary>
    public bool GivesFood => Number is 2 or 3;

    /// <summary>The first one is packed for its air, and not for its bed: so the whole house is seen.</summary>
    public Picture Card => (Number == 0 ? Dome : Inside).On(Things.Card("", Color, CardSize, CardSize), new(CardSize * (Number == 0 ? 0.84f : 0.7f)));

    /// <summary>It stands on the lower edge of the picture.</summary>
    public Picture Dome => Picture.Draw($"dome on the moon {Number}", DomeWidth, DomeHeight, p =>
    {
        var glass = Shape.Pie(new(0, -52), 106, 0, 180);
        p.Fill(glass, Color.Rgb(0xE6F4FF));
        var scale = MathF.Min(130 / Inside.Size.X, 88 / Inside.Size.Y);
        p.Draw(Inside, Rect.Around(new(0, -48 + (Inside.Size.Y * scale / 2)), Inside.Size * scale));
        p.Fill(Shape.Pie(new(0, -52), 106, 0, 180), Color.Rgb(0xBFE3FF, 0.22f));
        p.Stroke(Shape.Pie(new(0, -52), 94, 115, 40), Color.White.WithAlpha(0.7f), 6);
        p.Stroke(glass, s_steel, 6);
        p.Solid(Craft.Box(0, -76, 226, 50, 14), Color, 9);
        p.Solid(Craft.Box(0, -74, 50, 46, 10), Color.White, 5);
        foreach (var x in new[] { -76, 76 })
            p.Fill(Shape.Circle(new(x, -74), 10), Color.White.WithAlpha(0.8f));
    });

    private static readonly Picture s_panels = Picture.Draw("solar panels for the moon", 240, 200, static p =>
    {
        foreach (var x in new[] { -58, 58 })
        {
            p.Fill(Craft.Box(x, -60, 14, 70, 4), s_steel);
            var panel = Shape.Rounded(6, new(x - 50, -36), new(x + 42, -36), new(x + 52, 78), new(x - 40, 78));
            p.Fill(panel, Color.Rgb(0x2F5FA8));
            p.Within(panel, p =>
            {
                for (var i = -2; i <= 2; i++)
                {
                    p.Fill(Craft.Box(x + (i * 30), 20, 5, 140), Color.Rgb(0xA9C8F0));
                    p.Fill(Craft.Box(x, 20 + (i * 30), 130, 5), Color.Rgb(0xA9C8F0));
                }
            });
            p.Stroke(panel, s_steel, 6);
        }
    });
}
