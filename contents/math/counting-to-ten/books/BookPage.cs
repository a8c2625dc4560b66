namespace Tovana.Contents.Math.Books;

/// <summary>The paper around a picture in a book, and the stamp with its print.</summary>
internal static class BookPage
{
    private const float Width = 2400, Height = 1080, StampLift = 900;

    /// <summary>The paper lies over the picture's edges.</summary>
    public static Picture Paper { get; } = Picture.Draw("paper", Width, Height, static p =>
    {
        var picture = Shape.Box(new(-870, -470, 1740, 940), 60);
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(Width, Height))).Cut(picture), Color.Rgb(0xFFF6E3));
        p.Stroke(picture, Color.Rgb(0xF2D9AE), 14);
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, 40, Height)), Paint.Linear(new(-Width / 2, 0), new((-Width / 2) + 40, 0), Color.Rgb(0xD9BE92), Color.Rgb(0xFFF6E3)));
    });

    public static Picture Print(int number) => Picture.Draw($"print {number}", 260, 260, p =>
    {
        var red = Color.Rgb(0xE8503A);
        p.Fill(Shape.Circle(118), Color.White.WithAlpha(0.92f));
        p.Stroke(Shape.Circle(110), red, 12);
        p.Stroke(Shape.Circle(92), red, 5);
        p.Text($"{number}", new(-110, -106, 220, 220), new TextStyle { Size = 170, Color = red, Align = new(0.5f) });
    });

    /// <summary>Waits above the page, bangs down and rises again.</summary>
    public static SkeletonData Stamp { get; } = new SkeletonBuilder("stamp")
        .Bone("stamp")
        .Slot("stamp", "stamp", new Attachment("stamp", new Sprite(Body) { Pivot = new(0.5f, 0) }))
        .Animation("idle", 1, static m => m.MoveY("stamp", (0, StampLift), (1, StampLift)))
        .Animation("stamp", 0.9f, static m => m
            .MoveY("stamp", (0, StampLift, Ease.InQuad), (0.3f, 0), (0.5f, 0, Ease.InQuad), (0.9f, StampLift))
            .Stretch("stamp", (0, 1.05f), (0.3f, 1.05f), (0.36f, 0.8f), (0.5f, 1), (0.9f, 1)))
        .Data;

    private static Picture Body => Picture.Draw("stamp", 260, 360, static p =>
    {
        p.Fill(Shape.Box(new(-30, -90, 60, 160), 24), Color.Rgb(0xC98A55));
        p.Fill(Shape.Circle(new(0, 100), 64), Color.Rgb(0xD99B66));
        p.Fill(Shape.Circle(new(-16, 118), 24), Color.White.WithAlpha(0.3f));
        p.Fill(Shape.Box(new(-116, -150, 232, 74), 30), Color.Rgb(0xB5703F));
        p.Fill(Shape.Box(new(-108, -178, 216, 34), 10), Color.Rgb(0xE8503A));
    });
}
