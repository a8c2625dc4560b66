/*
 * Lays out rows of cells on pages, each drawn by its own painter with the origin in the middle and
 * y upwards. The rows are read at once and shared out among the pages, but a page is drawn only
 * when the caller reaches it in the result. Each cell stacks three bands, from the top: label and
 * time, picture with the way of the finger or hand, and what was said.
 */
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Rows of pictures with their labels, as many pages as it takes to see them well.</summary>
public static class StageSheet
{
    /// <summary>The height of each picture, in pixels.</summary>
    public const int PictureHeight = 270;

    private const int MostRows = 6;
    private const float Gap = 14, Title = 44, Label = 28, Said = 46;

    /// <summary>
    /// Has to stay above the two styles that copy it, as static fields are set in the order in
    /// which they are written.
    /// </summary>
    private static readonly TextStyle s_label = new() { Size = 21, Color = Colors.Ink, Font = Fonts.Bold, Align = new(0, 0.5f), Shrinks = true };
    private static readonly TextStyle s_time = s_label with { Font = "", Size = 18, Color = Colors.Ink.WithAlpha(0.6f), Align = new(1, 0.5f) };
    private static readonly TextStyle s_said = s_label with { Font = "", Size = 18, Align = new(0, 1), LineHeight = 1.15f };

    public static IEnumerable<Picture> Draw(string title, IEnumerable<StageCell[]> rows)
    {
        var all = rows.ToArray();
        var count = (all.Length + MostRows - 1) / MostRows;
        // Spreads the rows evenly instead of leaving a short last page: 7 rows need 2 pages, so (7
        // + 1) / 2 = 4 go on the first and 3 on the second. No rows give no pages; both Max calls
        // keep zero out of the division and the chunk size.
        var pages = all.Chunk(Math.Max(1, (all.Length + count - 1) / Math.Max(1, count))).ToArray();
        return pages.Select((page, i) => Draw(pages.Length == 1 ? title : $"{title}  ({i + 1} of {pages.Length})", page));
    }

    private static Picture Draw(string title, StageCell[][] rows)
    {
        // All columns of a page are as wide as its widest picture, so cells without a shot keep
        // their place.
        var widest = rows.SelectMany(static row => row).Max(static cell => cell.Shot?.Picture.Width ?? 0);
        var (column, row) = (widest + Gap, Label + PictureHeight + Said);
        var size = new Vector2((rows.Max(static row => row.Length) * column) + Gap, Title + (rows.Length * row) + Gap);
        return Picture.Draw("stages", size.X, size.Y, painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Colors.Cream);
            painter.Text(title, new((-size.X / 2) + Gap, (size.Y / 2) - Title, size.X - (2 * Gap), Title), s_label with { Size = 26 });
            for (var y = 0; y < rows.Length; y++)
                for (var x = 0; x < rows[y].Length; x++)
                    Draw(painter, rows[y][x], new((-size.X / 2) + Gap + (x * column), (size.Y / 2) - Title - ((y + 1) * row), widest, row));
        });
    }

    private static void Draw(Painter painter, StageCell cell, Rect area)
    {
        var picture = new Rect(area.X, area.Y + Said, area.Width, PictureHeight);
        var head = new Rect(area.X, picture.Top, area.Width, Label);
        // The 70 at the right are left for the time, which shares this band.
        painter.Text(cell.Label, head with { Width = area.Width - 70 }, s_label);
        if (cell.Shot is not { } shot)
        {
            painter.Fill(Shape.Box(picture, 12), Colors.Ink.WithAlpha(0.05f));
            return;
        }
        painter.Text($"{shot.Time:0.0} s", head, s_time);
        painter.Draw(new Sprite(shot.Picture), picture);
        DrawWay(painter, shot.Way, picture, shot.Moment == Moment.Help ? Colors.Orange : Colors.Purple);
        if (cell.Said is { } said)
            painter.Text($"\"{said}\"", new(area.X, area.Y + 4, area.Width, Said - 6), s_said);
    }

    /// <summary>Where the child touched or dragged something, or where the hand shows it.</summary>
    private static void DrawWay(Painter painter, IReadOnlyList<Vector2> way, Rect picture, Color color)
    {
        const float Ring = 11, Width = 4;
        if (way.Count == 0)
            return;
        Vector2[] points = [.. way.Select(point => new Vector2(picture.X, picture.Y) + (point * picture.Size))];
        // A way that ends within a ring's radius of its start, such as a tap, gets the ring alone.
        if (Vector2.Distance(points[0], points[^1]) > Ring)
            painter.Stroke(Shape.Draw(outline => Join(outline, points)), color.WithAlpha(0.7f), Width);
        // The wider white ring comes first and leaves an edge of 2 on both sides of the coloured
        // one, which keeps it visible on any picture.
        painter.Stroke(Shape.Circle(points[^1], Ring), Color.White, Width + 4);
        painter.Stroke(Shape.Circle(points[^1], Ring), color, Width);
    }
    private static Outline Join(Outline outline, Vector2[] points)
    {
        outline.Move(points[0].X, points[0].Y);
        foreach (var point in points.Skip(1))
            outline.Line(point.X, point.Y);
        return outline;
    }
}
