namespace Tovana.Contents.Math.Books;

/// <summary>The paper around a picture in a book.</summary>
internal static class BookPage
{
    private const float Width = 2400, Height = 1080;

    /// <summary>The paper lies over the picture's edges.</summary>
    public static Picture Paper { get; } = Picture.Draw("paper", Width, Height, static p =>
    {
        var picture = Shape.Box(new(-870, -470, 1740, 940), 60);
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(Width, Height))).Cut(picture), Color.Rgb(0xFFF6E3));
        p.Stroke(picture, Color.Rgb(0xF2D9AE), 14);
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, 40, Height)), Paint.Linear(new(-Width / 2, 0), new((-Width / 2) + 40, 0), Color.Rgb(0xD9BE92), Color.Rgb(0xFFF6E3)));
    });
}
