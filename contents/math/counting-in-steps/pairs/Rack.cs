namespace Tovana.Contents.Math.Pairs;

/// <summary>Two posts with boards or washing lines between them, one for each row of things.</summary>
internal static class Rack
{
    private const float PostWidth = 28, Margin = 60;

    /// <param name="parent">A stage.</param>
    /// <param name="rows">The heights at which the things touch their board or line.</param>
    /// <param name="width">Of the longest row.</param>
    /// <param name="foot">Where the posts stand.</param>
    public static void Add(Node parent, Hold hold, IReadOnlyList<float> rows, float width, float foot)
    {
        var top = rows[0] + Margin;
        var middle = (top + foot) / 2;
        var picture = Picture.Draw($"{hold} {width} {string.Join(' ', rows)}", width + (2 * Margin), top - foot, p =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                p.Fill(Shape.Box(Rect.Around(new(side * ((width / 2) + 20), 0), new(PostWidth, top - foot)), 12), Color.Rgb(0x8A5530));
                p.Fill(Shape.Box(Rect.Around(new((side * ((width / 2) + 20)) - 5, 0), new(PostWidth - 14, top - foot - 8)), 8), Color.Rgb(0xB97B4A));
            }
            foreach (var y in rows.Select(row => row - middle))
                if (hold == Hold.Boards)
                {
                    p.Fill(Shape.Box(Rect.Around(new(0, y - 16), new(width + 70, 28)), 8), Color.Rgb(0x8A5530));
                    p.Fill(Shape.Box(Rect.Around(new(0, y - 10), new(width + 70, 18)), 8), Color.Rgb(0xD29A66));
                }
                else
                    p.Stroke(Shape.Draw(o => o.Move((-width / 2) - 20, y + 8).Curve(0, y - 10, (width / 2) + 20, y + 8)), Color.Rgb(0x5E6B84), 8);
        });
        parent.Picture(picture, new(0, middle), order: 5);
    }
}
