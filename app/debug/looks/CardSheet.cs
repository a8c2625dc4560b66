/*
 * Lays cards out on cream pages of up to 70, sorted by the ordinal order of their codes, so the
 * same cards give the same pages. Draw cuts the sorted cards into pages lazily, and Page paints
 * one when the caller asks for it.
 */
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>The pictures on the cards of lectures, about as large as a child sees them, with their codes below.</summary>
public static class CardSheet
{
    private const int Columns = 10, Rows = 7;
    private const float Width = 190, Height = Width * LecturePictures.Height / LecturePictures.Width, Gap = 10, Label = 24;

    private static readonly TextStyle s_label = new() { Size = 17, Color = Colors.Ink };

    /// <summary>As many pages as it takes.</summary>
    public static IEnumerable<Picture> Draw(IEnumerable<KeyValuePair<string, Texture>> cards) => cards.OrderBy(static card => card.Key, StringComparer.Ordinal).Chunk(Columns * Rows).Select(Page);

    private static Picture Page(KeyValuePair<string, Texture>[] cards)
    {
        var cell = new Vector2(Width + Gap, Height + Gap + Label);
        // A page is only as large as its cards need, with rows rounded up: 23 cards give 10
        // columns and (23 + 9) / 10 = 3 rows.
        var size = cell * new Vector2(Math.Min(Columns, cards.Length), (cards.Length + Columns - 1) / Columns);
        return Picture.Draw("cards", size.X, size.Y, painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Colors.Cream);
            for (var i = 0; i < cards.Length; i++)
            {
                // The middle of the page is zero and y grows upwards, so row 0 is taken from the
                // top edge.
                var corner = new Vector2((i % Columns * cell.X) + (Gap / 2), size.Y - ((i / Columns + 1) * cell.Y) + (Gap / 2)) - (size / 2);
                var area = new Rect(corner.X, corner.Y + Label, Width, Height);
                painter.Within(Shape.Box(area, 14), painter => painter.Draw(new Sprite(cards[i].Value), area));
                painter.Text(cards[i].Key, new(corner.X, corner.Y, Width, Label), s_label);
            }
        });
    }
}
