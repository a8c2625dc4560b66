namespace Tovana.Contents.Exp;

/// <summary>What corals hold on to: a rock with a hollow for one of them, and a flat one.</summary>
internal static class CoralRock
{
    public const float Height = 120, Top = 96;

    private const float Width = 250;

    /// <param name="at">Its foot.</param>
    public static DropPlace Add(Node stage, Vector2 at, int order)
    {
        stage.Picture(Look, at + new Vector2(0, Height / 2), order: order);
        var hollow = new Node("hollow", stage) { LocalPosition = new(at + new Vector2(0, Top), 0) };
        hollow.Area(new(Width, 290), new(0, 60));
        return hollow.Add<DropPlace>();
    }

    /// <summary>Lies below a coral that stands at this place.</summary>
    public static Vector2 FlatBelow(Vector2 foot) => foot - new Vector2(0, 12);

    public static Picture Flat { get; } = Picture.Draw("flat rock", 300, 80, static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-146, -38).Curve(-140, 8, -96, 32, -20, 32).Curve(74, 36, 136, 10, 146, -38).Close()), Color.Rgb(0xA79AD6), 10);
        p.Fill(Shape.Ellipse(Rect.Around(new(-84, 0), new(44, 16))), Color.Rgb(0xC4B9EA));
        p.Fill(Shape.Ellipse(Rect.Around(new(82, -12), new(50, 16))), Color.Rgb(0x9385C6));
    });

    public static Picture Look { get; } = Picture.Draw("rock with a hollow", Width, Height, static p =>
    {
        var rock = Shape.Draw(static o => o.Move(-122, -58).Curve(-120, 10, -84, 46, -20, 48).Curve(60, 52, 112, 20, 122, -58).Close());
        p.Solid(rock, Color.Rgb(0xA79AD6), 12);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 34), new(136, 26))), Color.Rgb(0x7C6FB0));
        p.Fill(Shape.Ellipse(Rect.Around(new(-70, -8), new(34, 18))), Color.Rgb(0xC4B9EA));
        p.Fill(Shape.Ellipse(Rect.Around(new(64, -26), new(44, 18))), Color.Rgb(0x9385C6));
    });
}
