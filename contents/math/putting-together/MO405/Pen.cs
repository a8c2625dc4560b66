namespace Tovana.Contents.Math.MO405;

/// <summary>The board that stands over a pen, and says who lives there.</summary>
internal static class Pen
{
    public const float Width = 940;

    private const float Height = 800, PostFoot = 62, PostX = 215;

    /// <summary>The middle of the board.</summary>
    public static Vector2 Board { get; } = new(0, 292);

    public static Picture Arch(Color wood) => Picture.Draw($"board of a pen {wood}", 560, Height, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Box(new((side * PostX) - 13, PostFoot, 26, Board.Y - PostFoot), 6), wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(Board - new Vector2(0, 6), new(520, 172)), 34), wood.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(Board + new Vector2(0, 2), new(520, 168)), 34), wood);
        p.Fill(Shape.Box(Rect.Around(Board + new Vector2(0, 2), new(478, 132)), 22), Color.White);
    });
}
