namespace Tovana.Contents.Math.MO576;

/// <summary>Vegetables as they grow: a carrot in the earth, the others on their plants. Each stands on the lower edge of its picture.</summary>
internal static class GrownPlants
{
    private const float Width = 180, Height = 190, Foot = -Height / 2;

    private static readonly Color s_green = Color.Rgb(0x5DB548);

    /// <summary>All other plants are whole in their pictures.</summary>
    public static Picture Get(string kind) => kind switch
    {
        "carrot" => Draw(kind, static p =>
        {
            Leaves(p, new(0, -14), 104, 15, -52, 52, -27, 27, 0);
            p.Within(Craft.Box(0, 0, Width, Height), static p => p.Solid(Shape.Ellipse(Rect.Around(new(0, Foot + 28), new(110, 134))), Colors.Orange, 9));
        }),
        "eggplant" => Draw(kind, static p =>
        {
            Stem(p, 60);
            Leaves(p, new(0, -50), 92, 30, -72, 72);
            Leaves(p, new(0, 30), 72, 26, -58, 58, 0);
            p.Draw(PlantFruits.Eggplant(), Rect.Around(new(16, -22), new(92, 138)));
        }),
        "ear-of-corn" => Draw(kind, static p =>
        {
            Stem(p, 70);
            Leaves(p, new(0, -70), 130, 13, -48, 48);
            Leaves(p, new(0, 0), 92, 13, -38, 38, 0);
            p.Draw(Pictures.Get("ear-of-corn"), Rect.Around(new(4, -10), new(128)));
        }),
        _ => Pictures.Get(kind),
    };

    /// <summary>The same out of the earth: on a table, on signs and buttons.</summary>
    public static Picture Picked(string kind) => kind == "carrot" ? Pictures.Get(kind) : Get(kind);

    private static void Stem(Painter p, float top) => p.Stroke(Shape.Draw(o => o.Move(0, Foot).Line(0, top)), s_green.Darker(0.2f), 13);

    /// <summary>Leaves that come out of one place, each turned by so many degrees.</summary>
    private static void Leaves(Painter p, Vector2 from, float length, float half, params float[] turns)
    {
        foreach (var (i, turn) in turns.Index())
            p.At(Craft.Turned(from.X, from.Y, turn), p => p.Fill(Shape.Ellipse(Rect.FromEdges(-half, 0, half, length)), s_green.Darker(i % 2 * 0.1f)));
    }

    private static Picture Draw(string kind, Action<Painter> draw) => Picture.Draw($"{kind} plant", Width, Height, draw);
}
