namespace Tovana.Contents.Logic.LM607;

/// <summary>What everybody plays with.</summary>
internal static class Toys
{
    private static readonly Color[] s_rings = [Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue];

    public static Toy Book { get; } = new(Pictures.Get("orange book"), 175, "hold");

    public static Toy Doll { get; } = new(Pictures.Get("teddy bear"), 190, "dance");

    public static Toy Ring { get; } = new(DrawRings(5), 190, "clear", IsHeld: false) { Part = (DrawRing(), 84, DrawRings(4)) };

    public static Toy Car { get; } = new(Pictures.Get("automobile").Part(new(0.03f, 0.17f, 0.94f, 0.53f)), 125, "hold");

    public static Toy Drum { get; } = new(Pictures.Get("drum"), 170, "drum", IsHeld: false);

    public static Toy SoccerBall { get; } = new(Pictures.Get("soccer ball"), 150, "kick", IsHeld: false);

    public static Toy Helicopter { get; } = new(Pictures.Get("helicopter"), 190, "fly");

    public static Toy Xylophone { get; } = new(Things.Xylophone(), 140, "drum", IsHeld: false);

    public static Toy Ball { get; } = new(DrawBall(), 165, "jump");

    public static Toy Airplane { get; } = new(Pictures.Get("small airplane"), 180, "greeting");

    public static Toy Dino { get; } = new(Pictures.Get("sauropod"), 185, "dance");

    public static Toy Girin { get; } = new(Pictures.Get("giraffe"), 180, "hold");

    /// <summary>Wooden rings on a rod, the smallest on top.</summary>
    private static Picture DrawRings(int count) => Picture.Draw($"tower of {count} rings", 220, 250, p =>
    {
        p.Solid(Craft.Box(0, 0, 22, 230, 11), Colors.Wood, 6);
        p.Solid(Craft.Box(0, -106, 200, 30, 14), Colors.Wood, 8);
        foreach (var (i, color) in s_rings[..count].Index())
            p.Solid(Craft.Box(0, -72 + (i * 37), 186 - (i * 26), 36, 18), color, 8);
    });

    /// <summary>The smallest one, as one sees it in somebody's hand.</summary>
    private static Picture DrawRing() => Picture.Draw("wooden ring", 84, 84, static p => p.Stroke(Shape.Circle(30), s_rings[^1], 22));

    private static Picture DrawBall() => Picture.Draw("beach ball", 200, 200, static p =>
    {
        var ball = Shape.Circle(default, 94);
        p.Fill(ball, Color.White);
        p.Within(ball, static p =>
        {
            foreach (var (turn, color) in new[] { (0f, Colors.Red), (120f, Colors.Blue), (240f, Colors.Yellow) })
                p.At(Craft.Turned(-16, 18, turn), p => p.Fill(Shape.Polygon(default, new(-70, 190), new(70, 190)), color));
        });
        p.Fill(Shape.Circle(new(-16, 18), 18), Color.White);
        p.Stroke(ball, Colors.Ink.WithAlpha(0.12f), 6);
    });
}
