namespace Tovana.Contents.Math.MO525;

/// <summary>Two rows of five dots, and the parts into which they fall.</summary>
internal static class TenFrame
{
    public const int Columns = 5, Rows = 2, Size = Columns * Rows;
    public const float Cell = 62;

    private const float Edge = 4;

    /// <summary>The cells that a part covers, seen from the middle of the frame: it begins above on the left, or it is what the other one leaves.</summary>
    public static Rect Area(int dots, bool isRest)
    {
        var cells = Cells(dots, isRest).ToArray();
        var (left, right, bottom, top) = (cells.Min(static cell => cell.X), cells.Max(static cell => cell.X), cells.Min(static cell => cell.Y), cells.Max(static cell => cell.Y));
        return new(left - (Cell / 2), bottom - (Cell / 2), right - left + Cell, top - bottom + Cell);
    }

    public static Picture Part(int dots, bool isRest, Color color)
    {
        var area = Area(dots, isRest);
        return Picture.Draw($"part of ten {dots} {isRest} {color}", area.Width + (2 * Edge), area.Height + (2 * Edge), p =>
        {
            var cells = Cells(dots, isRest).Select(cell => cell - area.Center).ToArray();
            foreach (var cell in cells)
                p.Fill(Shape.Box(Rect.Around(cell, new(Cell + (2 * Edge))), 12), Color.White);
            foreach (var cell in cells)
                p.Fill(Shape.Box(Rect.Around(cell, new(Cell - 2)), 10), color);
            foreach (var cell in cells)
                p.Fill(Shape.Circle(cell, 19), Color.White);
        });
    }

    /// <summary>Fills a frame with two parts of different colours: one still sees how many dots each of them has.</summary>
    public static Node[] Fill(Node frame, int dots, int order) =>
    [
        frame.Picture(Part(dots, isRest: false, Color.Rgb(0x3FA66B)), Area(dots, isRest: false).Center, order: order).Node,
        frame.Picture(Part(Size - dots, isRest: true, Color.Rgb(0x8CC63F)), Area(Size - dots, isRest: true).Center, order: order).Node,
    ];

    private static IEnumerable<Vector2> Cells(int dots, bool isRest) => Enumerable.Range(isRest ? Size - dots : 0, dots)
        .Select(static i => new Vector2(((i % Columns) - ((Columns - 1) / 2f)) * Cell, (((Rows - 1) / 2f) - (i / Columns)) * Cell));
}
