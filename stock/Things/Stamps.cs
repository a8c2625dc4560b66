namespace Tovana.Stock;

/// <summary>A stamp, and what it leaves on the paper.</summary>
public static class Stamps
{
    private const float Lift = 900, PrintSize = 260;

    private static readonly Color s_ink = Color.Rgb(0xE8503A);

    /// <summary>Waits high above the paper; its animation "stamp" lets it bang down and rise again.</summary>
    public static SkeletonData Stamp { get; } = new SkeletonBuilder("stamp")
        .Bone("stamp")
        .Slot("stamp", "stamp", new Attachment("stamp", new Sprite(Body) { Pivot = new(0.5f, 0) }))
        .Animation("idle", 1, static m => m.MoveY("stamp", (0, Lift), (1, Lift)))
        .Animation("stamp", 0.9f, static m => m
            .MoveY("stamp", (0, Lift, Ease.InQuad), (PrintMoment, 0), (0.5f, 0, Ease.InQuad), (0.9f, Lift))
            .Stretch("stamp", (0, 1.05f), (PrintMoment, 1.05f), (0.36f, 0.8f), (0.5f, 1), (0.9f, 1)))
        .Data;

    /// <summary>When the stamp touches the paper, in seconds.</summary>
    public const float PrintMoment = 0.3f;

    public static Picture Print(int number) => Print($"print {number}", p =>
        p.Text($"{number}", new(-110, -106, 220, 220), new TextStyle { Size = 170, Color = s_ink, Align = new(0.5f) }));

    /// <summary>A print with a picture in it, in the colour of the ink.</summary>
    public static Picture Print(Picture sign) => Print($"print {sign.Name}", p =>
        p.Filtered(PictureFilter.Silhouette(s_ink), p => p.Draw(sign, Rect.Around(Vector2.Zero, sign.Size * (120 / MathF.Max(sign.Size.X, sign.Size.Y))))));

    private static Picture Body => Picture.Draw("stamp", 260, 360, static p =>
    {
        p.Fill(Shape.Box(new(-30, -90, 60, 160), 24), Color.Rgb(0xC98A55));
        p.Fill(Shape.Circle(new(0, 100), 64), Color.Rgb(0xD99B66));
        p.Fill(Shape.Circle(new(-16, 118), 24), Color.White.WithAlpha(0.3f));
        p.Fill(Shape.Box(new(-116, -150, 232, 74), 30), Color.Rgb(0xB5703F));
        p.Fill(Shape.Box(new(-108, -178, 216, 34), 10), s_ink);
    });

    private static Picture Print(string name, Action<Painter> draw) => Picture.Draw(name, PrintSize, PrintSize, p =>
    {
        p.Fill(Shape.Circle(118), Color.White.WithAlpha(0.92f));
        p.Stroke(Shape.Circle(110), s_ink, 12);
        p.Stroke(Shape.Circle(92), s_ink, 5);
        draw(p);
    });
}
