namespace Tovana.Contents.Exp;

/// <summary>A wooden crate with a label that says for what it is.</summary>
internal static class FruitCrate
{
    private static readonly Picture s_back = Picture.Draw("inside of a fruit crate", 340, 170, static p => p.Fill(Craft.Box(0, 56, 290, 44, 10), Colors.Wood.Darker(0.45f)));

    /// <summary>The fruit in it looks out.</summary>
    public static Vessel For(Fruit fruit) => new(s_back, Of(fruit), null, new(-140, 30, 280, 100));

    public static Picture Of(Fruit fruit) => Picture.Draw($"crate for {fruit.Name}", 340, 170, p =>
    {
        p.Lift(Craft.Box(0, 0, 320, 140, 12));
        foreach (var y in new[] { -46f, 0, 46 })
            p.Solid(Craft.Box(0, y, 320, 42, 8), Colors.Wood, 7);
        foreach (var x in new[] { -146f, 146 })
            p.Solid(Craft.Box(x, 0, 26, 142, 6), Colors.Wood.Darker(0.15f), 6);
        p.Fill(Craft.Box(0, 0, 110, 100, 20), Color.White);
        p.Draw(fruit.Ripe, Rect.Around(default, new(76, 76 * fruit.Ripe.Size.Y / fruit.Ripe.Size.X)));
    });
}
