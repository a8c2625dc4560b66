namespace Tovana.Contents.Math.MS411;

/// <summary>What stands on the table: the board for the cards, and a mat for the child's own.</summary>
internal static class Workbench
{
    private const float Frame = 26, FeetHeight = 22;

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
}
