/*
 * Gives the films and the planting game the same rock. Films place Look themselves, while Add also
 * lays a drop area over it.
 */
namespace Tovana.Contents.Exp.E0662;

/// <summary>A rock with a hollow, in which one coral can grow.</summary>
internal static class CoralRock
{
    /// <summary>
    /// Both count from the foot. The hollow is drawn 34 above the middle, at 60 + 34 = 94, so Top
    /// must follow if it moves.
    /// </summary>
    public const float Height = 120, Top = 96;

    private const float Width = 250;

    /// <param name="at">Its foot.</param>
    public static DropPlace Add(Node stage, Vector2 at, int order)
    {
        stage.Picture(Look, at + new Vector2(0, Height / 2), order: order);
        var hollow = new Node("hollow", stage) { LocalPosition = new(at + new Vector2(0, Top), 0) };
        // Reaches 125 to each side, so rocks need to stand at least 250 apart.
        hollow.Area(new(Width, 290), new(0, 60));
        return hollow.Add<DropPlace>();
    }

    public static Picture Look { get; } = Picture.Draw("rock with a hollow", Width, Height, static p =>
    {
        var rock = Shape.Draw(static o => o.Move(-122, -58).Curve(-120, 10, -84, 46, -20, 48).Curve(60, 52, 112, 20, 122, -58).Close());
        p.Solid(rock, Color.Rgb(0xA79AD6), 12);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 34), new(136, 26))), Color.Rgb(0x7C6FB0));
        p.Fill(Shape.Ellipse(Rect.Around(new(-70, -8), new(34, 18))), Color.Rgb(0xC4B9EA));
        p.Fill(Shape.Ellipse(Rect.Around(new(64, -26), new(44, 18))), Color.Rgb(0x9385C6));
    });
}
