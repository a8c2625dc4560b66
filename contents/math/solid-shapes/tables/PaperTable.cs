namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A table from above, with a mat on it and what one needs to make things out of paper.</summary>
internal static class PaperTable
{
    private const int Square = 90;

    /// <summary>What lies about, where, how large and at which angle.</summary>
    private static readonly (string Thing, Vector2 At, float Height, float Angle)[] s_tools =
    [
        ("scissors", new(-830, 330), 190, 20), ("crayon", new(830, -330), 170, 0), ("triangular-ruler", new(850, 205), 190, -12), ("pencil", new(-840, -300), 170, 30),
        ("yarn", new(880, -40), 130, 0), ("pushpin", new(-860, 20), 110, 0),
    ];

    public static void Add(Node stage, Color mat, float width = 1480, float height = 1000)
    {
        Backdrops.Table.AddTo(stage);
        stage.Picture(Mat(mat.Lighter(0.3f), width, height), default, height + 20, order: 1);
        foreach (var (thing, at, size, angle) in s_tools)
            stage.Picture(Pictures.Get(thing), at, size, order: 2).Node.LocalAngles = new(0, 0, angle);
    }

    private static Picture Mat(Color color, float width, float height) => Picture.Draw($"cutting mat {color} {width}", width + 20, height + 20, p =>
    {
        var mat = Craft.Box(0, 0, width, height, 40);
        p.Lift(mat);
        p.Solid(mat, color, 12);
        p.Within(mat, p =>
        {
            for (var x = -8; x <= 8; x++)
                p.Fill(Craft.Box(x * Square, 0, 3, height), color.Lighter(0.25f));
            for (var y = -6; y <= 6; y++)
                p.Fill(Craft.Box(0, y * Square, width, 3), color.Lighter(0.25f));
        });
    });
}
