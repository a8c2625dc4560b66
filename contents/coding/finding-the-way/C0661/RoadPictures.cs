namespace Tovana.Contents.Coding.C0661;

/// <summary>A road from edge to edge, and what it was before.</summary>
internal static class RoadPictures
{
    private static readonly Color s_soil = Color.Rgb(0x9A7048);

    /// <summary>Bumpy ground with stones.</summary>
    public static Picture Rough { get; } = Picture.Draw("rough ground", Backdrop.Width, Things.RoadSize, static p =>
    {
        var edge = Enumerable.Range(0, 41).Select(static i => new Vector2((i * 60) - 1200, 80 + (i * 7 % 5 * 5))).ToArray();
        p.Fill(Shape.Soft([.. edge, .. edge.Reverse().Select(static at => new Vector2(at.X, -at.Y + 6))]), s_soil);
        for (var i = 0; i < 44; i++)
        {
            var at = new Vector2((i * 55) - 1180, (i * 37 % 130) - 65);
            p.Fill(Shape.Ellipse(Rect.Around(at, new(52 + (i % 3 * 20), 26))), s_soil.Darker(0.13f));
            if (i % 2 == 0)
                p.Solid(Shape.Ellipse(Rect.Around(at + new Vector2(18, 10), new(30 + (i % 5 * 5), 24))), Color.Rgb(0xB9B4AE), 5);
        }
    });

    public static Picture Strip(Paving paving) => Picture.Draw($"strip {paving}", Backdrop.Width, Things.RoadSize, p =>
    {
        for (var x = (-Backdrop.Width / 2) + (Things.RoadSize / 2); x < Backdrop.Width / 2; x += Things.RoadSize)
            p.Draw(Things.Road(Sides.Left | Sides.Right, paving), Rect.Around(new(x, 0), new(Things.RoadSize + 2)));
    });
}
