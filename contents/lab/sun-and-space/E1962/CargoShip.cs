namespace Tovana.Contents.Exp.E1962;

/// <summary>It flies the last part of the way, with six modules side by side.</summary>
internal static class CargoShip
{
    private const float Width = 190, Height = 200, CardSize = 46, Apart = 53;

    public static Picture Empty { get; } = Picture.Draw("cargo ship", Width, Height, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(50 * side, -44).Line(82 * side, -88)), Color.Rgb(0x8C93AD), 10);
            p.Fill(Craft.Box(82 * side, -92, 28, 10, 5), Color.Rgb(0x3E4468));
        }
        p.Solid(Shape.Rounded(8, new(-20, -44), new(20, -44), new(34, -76), new(-34, -76)), Color.Rgb(0x3E4468), 7);
        p.Solid(Craft.Box(0, 14, 180, 128, 26), Color.Rgb(0xF6F3F8), 10);
        p.Fill(Craft.Box(0, 16, 164, 108, 16), Color.Rgb(0x4A5890));
        p.Solid(Shape.Draw(static o => o.Move(-54, 78).Curve(-40, 98, 40, 98, 54, 78).Close()), Colors.Red, 5);
    });

    /// <summary>The same with what it carries, as one picture.</summary>
    public static Picture Loaded(IReadOnlyList<MoonModule> modules) => Picture.Draw($"cargo ship {string.Join(' ', modules.Select(static module => module.Number))}", Width, Height, p =>
    {
        Empty.Draw(p);
        foreach (var (i, module) in modules.Index())
            p.Draw(module.Card, Rect.Around(PlaceOf(i), new(CardSize)));
    });

    /// <summary>Puts one with these modules somewhere, held by its middle.</summary>
    public static Node Add(Node parent, IEnumerable<MoonModule> modules, int order)
    {
        var ship = parent.Picture(Empty, default, order: order).Node;
        foreach (var (i, module) in modules.Index())
            ship.Picture(module.Card, PlaceOf(i), CardSize, order + 1);
        return ship;
    }

    private static Vector2 PlaceOf(int module) => new(((module % 3) - 1) * Apart, 42 - (module / 3 * Apart));
}
