/*
 * Draws the tree and bench for two uses: large in the scene, and small on the cards, where the
 * ball is added. Draw and Card both go through Paint, so a change there shows in both. Coordinates
 * count from the middle of the corner with y upwards, and the ball places in LD602Scene are
 * measured against the numbers in Paint.
 */
namespace Tovana.Contents.Logic.LD602;

/// <summary>A tree and a bench, with or without a ball. The scene and all cards show the same.</summary>
internal static class Corner
{
    public const float Width = 760, Height = 470, BallSize = 96, CardWidth = 330, CardHeight = 236;

    private const float Foot = -Height / 2;

    public static Picture Ball { get; } = Picture.Draw("red ball", BallSize, BallSize, static p =>
    {
        var ball = Shape.Circle(BallSize / 2);
        p.Fill(ball, Colors.Red);
        // The stripe runs from -50 to 50, past the radius of 48, so that clipping ends it exactly
        // at the rim.
        p.Within(ball, static p => p.Stroke(Shape.Draw(static o => o.Move(-50, -14).Curve(0, 22, 50, -14)), Color.White, 16));
        p.Fill(ball.Cut(ball.Move(0, 9)), Colors.Ink.WithAlpha(0.16f));
        p.Fill(Shape.Circle(new(-16, 24), 8), Color.White.WithAlpha(0.7f));
    });

    public static Picture Draw(Color leaves) => Picture.Draw($"tree and bench {leaves}", Width, Height, p => Paint(p, leaves));

    /// <summary>A small picture of it, on which the ball lies somewhere.</summary>
    public static Picture Card(Color leaves, Vector2 ball) => Picture.Draw($"ball at {ball}", CardWidth, CardHeight, p =>
    {
        const float Small = 0.38f;
        var card = Craft.Box(0, 0, CardWidth - 12, CardHeight - 12, 26);
        p.Lift(card);
        p.Fill(card, Color.Rgb(0xCDEBFA));
        p.Within(card, static p => p.Fill(Craft.Box(0, -98, CardWidth, 70), Color.Rgb(0x9ED36A)));
        // Scaling includes the ball, so its place is given in the same coordinates as in the
        // scene. The ground comes to -235 * 0.38 + 12 = -77, just below the upper edge of the
        // grass at -63.
        p.At(Matrix3x2.CreateScale(Small) * Matrix3x2.CreateTranslation(0, 12), p =>
        {
            Paint(p, leaves);
            p.Draw(Ball, Rect.Around(ball, new(BallSize)));
        });
        p.Stroke(card, Color.White, 10);
    });

    /// <summary>Light around a card.</summary>
    public static Picture Glow { get; } = Picture.Draw("glow around a card", CardWidth + 40, CardHeight + 40, static p =>
    {
        // Half-transparent strokes overlap, so the light is strongest at the card's edge and fades
        // outwards in three steps.
        foreach (var width in new[] { 36, 24, 12 })
            p.Stroke(Craft.Box(0, 0, CardWidth - 12, CardHeight - 12, 26), Color.Rgb(0xFFE45C, 0.5f), width);
    });

    /// <summary>On which so many cards lie.</summary>
    public static Picture Panel(int cards) => Picture.Draw($"panel for {cards} pictures", (cards * (CardWidth + 16)) + 60, 290, p =>
        p.Fill(Craft.Box(0, 0, (cards * (CardWidth + 16)) + 40, 270, 40), Color.White.WithAlpha(0.6f)));

    private static void Paint(Painter p, Color leaves)
    {
        var (bark, wood) = (Color.Rgb(0x8A5A3C), Color.Rgb(0xC98F5A));
        p.Solid(Craft.Box(-200, Foot + 95, 46, 190, 12), bark, 6);
        foreach (var (x, y, size) in new[] { (-262f, 30f, 88f), (-138, 30, 88), (-200, 110, 104) })
            p.Solid(Shape.Circle(new(x, y), size), leaves, 12);
        p.Fill(Shape.Circle(new(-226, 136), 44), leaves.Lighter(0.15f));
        foreach (var x in new[] { 10, 270 })
            p.Solid(Craft.Box(x, Foot + 100, 20, 196, 6), Colors.Steel.Darker(0.3f), 5);
        foreach (var y in new[] { 178, 214 })
            p.Solid(Craft.Box(140, Foot + y, 320, 26, 9), wood, 6);
        // The top of the seat is at Foot + 137 = -98; a ball of radius 48 lying on it has its
        // middle at -50.
        p.Solid(Craft.Box(140, Foot + 122, 340, 30, 10), wood.Darker(0.1f), 8);
    }
}
