namespace Tovana.Contents.Exp;

/// <summary>A wooden crate with a label that says for what it is.</summary>
internal static class FruitCrate
{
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
