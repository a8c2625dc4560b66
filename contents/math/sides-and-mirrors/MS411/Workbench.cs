namespace Tovana.Contents.Math.MS411;

/// <summary>What stands on the table: the board for the cards, and the lever that turns one over.</summary>
internal static class Workbench
{
    private const float Frame = 26, FeetHeight = 22;

    private static readonly Color s_steel = Color.Rgb(0x9AA9BF);

    /// <summary>A board on two feet.</summary>
    public static Picture Board(Vector2 size, Color color) => Picture.Draw("board for cards", size.X, size.Y, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * size.X * 0.36f, (-size.Y / 2) + FeetHeight, 130, 2 * FeetHeight, 12), color.Darker(0.3f), 8);
        p.Solid(Craft.Box(0, FeetHeight / 2, size.X, size.Y - FeetHeight, 34), color, 10);
        p.Fill(Craft.Box(0, FeetHeight / 2, size.X - (2 * Frame), size.Y - FeetHeight - (2 * Frame), 22), color.Lighter(0.65f));
    });

    /// <summary>On which the child's card lies.</summary>
    public static Picture Mat(Color color) => Picture.Draw("mat", 380, 300, p =>
    {
        p.Solid(Craft.Box(0, 0, 380, 300, 40), color.Lighter(0.2f), 6);
        p.Stroke(Craft.Box(0, 3, 340, 254, 26), color.Lighter(0.55f), 6);
    });

    /// <summary>A box with a slit in which the lever goes down.</summary>
    public static Picture LeverBox(float height) => Picture.Draw("lever box", 170, height, p =>
    {
        var box = Craft.Box(0, 0, 160, height - 10, 36);
        p.Lift(box);
        p.Solid(box, Color.Rgb(0x4BB58A), 12);
        p.Fill(Craft.Box(0, 4, 30, height - 130, 15), Colors.Ink);
        p.Fill(Shape.Polygon(new(-52, -20), new(-30, -20), new(-41, -44)), Color.White);
        p.Fill(Shape.Polygon(new(30, -20), new(52, -20), new(41, -44)), Color.White);
    });

    /// <summary>Carries the turning of the lever to the card.</summary>
    public static Picture Rod(float length) => Picture.Draw("rod", length, 40, p =>
    {
        p.Solid(Craft.Box(0, 0, length, 18, 6), s_steel, 5);
        p.Solid(Craft.Box((-length / 2) + 14, 0, 28, 40, 8), s_steel.Darker(0.25f), 5);
    });

    public static Picture Knob { get; } = Picture.Draw("lever", 120, 120, static p =>
    {
        p.Lift(Shape.Circle(52));
        p.Solid(Shape.Circle(52), Colors.Red, 8);
        p.Fill(Shape.Ellipse(new(-26, 10, 34, 22)), Color.White.WithAlpha(0.5f));
    });
}
