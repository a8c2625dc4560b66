namespace Tovana.Contents.Math.InOrder;

/// <summary>What carries a number, so that none floats in the air: a stem from the ground, a small table, or a twig from above.</summary>
internal static class Holders
{
    private const float Ground = -480, Top = 560, TableWidth = 210, TableDrop = 86;

    private static readonly Color s_green = Color.Rgb(0x4E9E4A), s_wood = Color.Rgb(0xB9824F);

    public static Node Stem(Node stage, Vector2 at) => Line(stage, at.X, Ground, at.Y, static (p, height) =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(16, height)), 8), s_green);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(0, 20 - (height / 2)).Curve(side * 20, 60 - (height / 2), side * 60, 70 - (height / 2), side * 78, 56 - (height / 2)).Curve(side * 60, 26 - (height / 2), side * 30, 14 - (height / 2), 0, 20 - (height / 2)).Close()), s_green.Lighter(0.12f));
    });

    public static Node Twig(Node stage, Vector2 at) => Line(stage, at.X, at.Y, Top, static (p, height) =>
        p.Fill(Shape.Box(Rect.Around(default, new(10, height)), 5), Color.Rgb(0x8A6244)));

    public static Node Table(Node stage, Vector2 at) => Line(stage, at.X, Ground, at.Y - TableDrop, static (p, height) =>
    {
        var top = height / 2;
        p.Fill(Shape.Box(Rect.Around(new(0, -10), new(24, height - 20)), 6), s_wood.Darker(0.3f));
        p.Fill(Shape.Box(Rect.Around(new(0, 12 - top), new(150, 24)), 12), s_wood.Darker(0.3f));
        p.Fill(Shape.Box(Rect.Around(new(0, top - 14), new(TableWidth, 28)), 10), s_wood.Darker(0.15f));
        p.Fill(Shape.Box(Rect.Around(new(0, top - 9), new(TableWidth, 18)), 9), s_wood);
    });

    private static Node Line(Node stage, float x, float from, float to, Action<Painter, float> draw)
    {
        var height = to - from;
        return stage.Picture(Picture.Draw($"{draw.Method.Name} {height}", 220, height, p => draw(p, height)), new(x, (from + to) / 2), height, order: 15).Node;
    }
}
