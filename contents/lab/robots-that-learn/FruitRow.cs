namespace Tovana.Contents.Exp;

/// <summary>Trees with fruit, and what the drone makes of them.</summary>
internal static class FruitRow
{
    private static readonly Vector2[] s_twigs = [new(-110, 215), new(10, 200), new(120, 225), new(-55, 300), new(70, 310), new(0, 385)];

    private static readonly Vector2[] s_inPhoto = [new(-74, 74), new(56, 26), new(-18, -50), new(76, -50), new(8, 84), new(-78, -2)];

    /// <summary>The four trees, and the drone's photos of them: what each shows, and how many of its six fruits are ripe.</summary>
    public static IReadOnlyList<(Fruit Fruit, int Ripe)> Photos { get; } = [(Fruit.Apple, 6), (Fruit.Persimmon, 3), (Fruit.Apple, 5), (Fruit.Persimmon, 4)];

    /// <summary>A tree with six fruits.</summary>
    public static void Tree(Node parent, Fruit fruit, int ripe, Vector2 foot)
    {
        parent.Picture(Trees.Fruit.Picture, foot + Trees.Fruit.Middle, order: 2);
        foreach (var (i, at) in s_twigs.Index())
            parent.Picture(fruit.Look(i < ripe), foot + at, i < ripe ? 62 : 46, order: 3);
    }

    /// <summary>Where the drone takes a photo.</summary>
    public static Picture Point(Color color) => Picture.Draw($"place of a photo {color}", 120, 120, p =>
    {
        p.Solid(Shape.Circle(56), color, 8);
        p.Fill(Shape.Circle(new(0, 3), 46), Color.White);
        p.Draw(Pictures.Get("camera"), Rect.Around(new(0, 3), new(66)));
    });

    public static Picture Photo(Fruit fruit, int ripe) => Picture.Draw($"photo of {ripe} ripe {fruit.Name}s", 300, 300, p =>
    {
        p.Lift(Craft.Box(0, 0, 280, 280, 14));
        p.Fill(Craft.Box(0, 0, 280, 280, 14), Color.White);
        p.Fill(Craft.Box(0, 14, 244, 216, 8), Trees.Fruit.Leaves);
        foreach (var (i, at) in s_inPhoto.Index())
            p.Draw(i < ripe ? fruit.Ripe : fruit.Unripe, Rect.Around(at, new(i < ripe ? 72 : 50)));
    });
}
