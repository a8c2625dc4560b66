namespace Tovana.Stock;

/// <summary>The pictures with a tag, else those whose names hold some words, with their names below.</summary>
internal static class PictureSheet
{
    private const int Columns = 12, Most = 144;
    private const float Cell = 180, Margin = 20;

    public static Picture Draw(string[] words)
    {
        var names = words is [var tag] && Pictures.Tags.Contains(tag)
            ? Pictures.Tagged(tag).Select(static picture => picture.Name).ToArray()
            : Pictures.Names.Where(name => words.All(word => name.Contains(word, StringComparison.OrdinalIgnoreCase))).Take(Most).ToArray();
        return Grid(names, static (painter, name, area) => painter.Draw(Pictures.Get(name), area), static name => name);
    }

    /// <summary>A sheet of things with their names, in rows from the upper left.</summary>
    public static Picture Grid<T>(IReadOnlyList<T> things, Action<Painter, T, Rect> draw, Func<T, string> name, int columns = Columns, float cell = Cell, float shape = 1, Color? ground = null)
    {
        columns = Math.Max(1, Math.Min(columns, things.Count));
        var rows = Math.Max(1, (things.Count + columns - 1) / columns);
        var row = (cell * shape) + (shape < 1 ? Margin * 2 : 0);
        var (width, height) = (columns * cell, rows * row);
        var label = new TextStyle { Size = 15, Color = Colors.Ink, Shrinks = true, Align = Corner.Bottom };
        return Picture.Draw("sheet", width, height, painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(width, height))), ground ?? Color.Rgb(0xFFF3DD));
            for (var i = 0; i < things.Count; i++)
            {
                var area = new Rect((i % columns * cell) - (width / 2), (height / 2) - ((i / columns + 1) * row), cell, row);
                draw(painter, things[i], Rect.FromEdges(area.Left + Margin, area.Bottom + (Margin * 2), area.Right - Margin, area.Top - (Margin / 2)));
                painter.Text(name(things[i]), new Rect(area.X + 4, area.Y + 6, area.Width - 8, Margin), label);
            }
        });
    }
}
