/*
 * Draws the strokes of the given signs in brown on white, each over a red dot at its first point.
 */
namespace Tovana.Stock;

/// <summary>How signs are written by hand; each stroke begins at its dot.</summary>
internal static class WritingSheet
{
    private const float Width = 1600, Height = 320;

    public static Picture Draw(string[] signs) => Picture.Draw("writing", Width, Height, painter =>
    {
        var room = Rect.Around(Vector2.Zero, new Vector2(Width, Height));
        painter.Fill(Shape.Box(room), Color.White);
        // Arguments are joined into one line of signs, and the 30 taken off each side keeps them
        // from the border.
        foreach (var stroke in DigitStrokes.Of(signs.Length > 0 ? string.Concat(signs) : "0123456789<>=", room.Grow(-30)))
        {
            painter.Fill(Shape.Circle(stroke[0], 9), Colors.Red);
            painter.Stroke(Shape.Draw(line =>
            {
                line.Move(stroke[0].X, stroke[0].Y);
                foreach (var point in stroke)
                    line.Line(point.X, point.Y);
            }), Colors.Brown, 5);
        }
    });
}
