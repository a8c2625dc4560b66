namespace Tovana.Contents.Logic.LS405;

/// <summary>Keys that have come apart, and the keyholes of doors.</summary>
internal static class Keys
{
    /// <summary>How large a key is in its keyhole.</summary>
    public const float InDoor = 0.56f;

    public const float PlateHeight = 218;

    public static readonly Vector2 CushionSize = new(500, 290);

    private const float Size = 400, PlateWidth = 146, HalvesApart = 200;

    /// <summary>Two halves of gold, each a little different.</summary>
    private static readonly Color[] s_gold = [Color.Rgb(0xFFC93C), Color.Rgb(0xF5A93B)];

    /// <param name="head">What one holds; it is made smaller.</param>
    /// <param name="teeth">How long each tooth is, from below.</param>
    /// <param name="cut">How the key came apart: from top to bottom without.</param>
    public static JoinedForm Make(string name, Shape head, float[] teeth, float cut = 0)
    {
        var key = head.Transform(Matrix3x2.CreateScale(0.62f)).Move(0, 76).Add(Craft.Box(0, -68, 48, 196, 8));
        foreach (var (i, length) in teeth.Index())
            key = key.Add(Shape.Box(new(0, -166 + (i * 46), 24 + length, 30), 5));
        var halves = JoinedForm.Halves(name, key, cut);
        return JoinedForm.Of(name, halves.First, halves.Second, HalvesApart);
    }

    public static Node AddHalf(Node parent, Shape half, int index, int order) => parent.Picture(Picture.Draw($"key {half.Bounds} {index}", Size, Size, p =>
    {
        p.Lift(half);
        p.Solid(half, s_gold[index], 9);
        p.Within(half, p => p.Stroke(half, s_gold[index].Lighter(0.35f), 7));
    }), default, Size, order).Node;

    /// <summary>A cushion on which the halves of a key lie.</summary>
    public static Picture Cushion(Color color) => Picture.Draw($"cushion {color}", CushionSize.X, CushionSize.Y, p =>
    {
        var (x, y) = (CushionSize.X / 2, CushionSize.Y / 2);
        var cushion = Shape.Soft(new(-x, y), new(-x * 0.5f, y * 0.84f), new(x * 0.5f, y * 0.84f), new(x, y), new(x * 0.9f, y * 0.3f), new(x * 0.9f, -y * 0.3f), new(x, -y), new(x * 0.5f, -y * 0.84f), new(-x * 0.5f, -y * 0.84f), new(-x, -y), new(-x * 0.9f, -y * 0.3f), new(-x * 0.9f, y * 0.3f));
        p.Lift(cushion);
        p.Solid(cushion, color, 14);
        p.Within(cushion, p => p.Stroke(cushion, Things.Gold, 12));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 10), CushionSize * 0.62f)), color.Lighter(0.14f));
    });

    /// <summary>A plate of iron with a hole for one key.</summary>
    public static Picture Plate(JoinedForm key) => Picture.Draw($"keyhole of {key.Name}", PlateWidth, PlateHeight, p =>
    {
        var plate = Craft.Box(0, 0, PlateWidth - 6, PlateHeight - 6, 22);
        p.Solid(plate, Color.Rgb(0xE8ECF4), 8);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            p.Fill(Shape.Circle(new(x * 52, y * 90), 7), Color.Rgb(0x9AA5B8));
        p.At(Matrix3x2.CreateScale(InDoor), p => p.Fill(key.Whole, Color.Rgb(0x4A4468)));
    });
}
