namespace Tovana.Contents.Math.Boxes;

/// <summary>A flat box with a hollow for each thing, and its lid.</summary>
internal static class CountingBox
{
    public const float Cell = 165;

    /// <summary>How far the feet reach behind the box.</summary>
    private const float Margin = 34, Tuck = 30;

    /// <summary>Where the hollows are, seen from the middle of the box.</summary>
    public static Vector2[] Cells(int count) => Arrange.Rows(count, 2, new(Cell, Cell));

    public static Vector2 Size(int count) => new((((count + 1) / 2) * Cell) + (2 * Margin), (2 * Cell) + (2 * Margin));

    public static Picture Tray(int count, Color color) => Picture.Draw($"tray {count} {color}", Size(count).X, Size(count).Y, p =>
    {
        var size = Size(count);
        p.Fill(Shape.Box(Rect.Around(default, size), 46), color.Darker(0.22f));
        p.Fill(Shape.Box(Rect.Around(new(0, 9), size - new Vector2(0, 18)), 46), color);
        foreach (var cell in Cells(count))
        {
            p.Fill(Shape.Circle(cell, Cell * 0.43f), color.Darker(0.3f));
            p.Fill(Shape.Circle(cell - new Vector2(0, 5), Cell * 0.41f), color.Darker(0.12f));
        }
    });

    public static Picture Lid(int count, Color color) => Picture.Draw($"lid {count} {color}", Size(count).X + 30, Size(count).Y + 30, p =>
    {
        var size = Size(count) + new Vector2(30);
        p.Fill(Shape.Box(Rect.Around(default, size), 54), color.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 10), size - new Vector2(0, 20)), 54), color.Lighter(0.18f));
        p.Stroke(Shape.Box(Rect.Around(new(0, 10), size - new Vector2(70, 90)), 34), Color.White.WithAlpha(0.7f), 10);
    });

    /// <summary>Two feet on which the box stands.</summary>
    public static void Stand(Node stage, int count, Vector2 at, float floor)
    {
        var height = at.Y - (Size(count).Y / 2) + Tuck - floor;
        foreach (var side in new[] { -1, 1 })
            stage.Picture(Foot(height), new(at.X + (side * Size(count).X * 0.32f), floor + (height / 2)), height, order: 19);
    }

    private static Picture Foot(float height) => Picture.Draw($"foot {height}", 70, height, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 8), new(36, height - 16)), 6), Color.Rgb(0xA9784B));
        p.Fill(Shape.Box(new(-34, -height / 2, 68, 22), 10), Color.Rgb(0x8A5F38));
    });

    /// <summary>The number that somebody thinks of, and the child is counting towards: pale, until it is reached.</summary>
    public static TextRenderer Wanted(Node stage, int number, Vector2 at)
    {
        var thought = Things.ThoughtBubble(300, 230, tail: 0);
        var sign = stage.Picture(thought, at, order: 30).Node;
        return sign.Words($"{number}", new(0, 4), 160, Color.Rgb(0xA69DB8), order: 31);
    }
}
