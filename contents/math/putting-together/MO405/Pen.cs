namespace Tovana.Contents.Math.MO405;

/// <summary>A place with a fence around it. What stands between its back and its front is in it.</summary>
internal static class Pen
{
    public const float Width = 940;

    private const float Height = 800, Far = 400, Near = 445, FarY = 62, NearY = -70, ArchX = 215;

    /// <summary>The middle of the board over it.</summary>
    public static Vector2 Board { get; } = new(0, 292);

    public static Picture Back(Color wood, bool hasBoard = true) => Picture.Draw($"back of a pen {wood} {hasBoard}", Width, Height, p =>
    {
        p.Fill(Shape.Rounded(30, new(-Far, FarY), new(Far, FarY), new(Near, NearY), new(-Near, NearY)), Color.Rgb(0xF0D48C));
        foreach (var (x, y, width) in new[] { (-260f, 10f, 90f), (-90, -36, 120), (110, 18, 80), (250, -30, 110), (-330, -44, 70) })
            p.Fill(Shape.Box(new(x, y, width, 8), 4), Color.Rgb(0xD9B667));
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var up in new[] { 34, 74 })
                p.Stroke(Shape.Draw(o => o.Move(side * Far, FarY + up).Line(side * Near, NearY + up)), wood.Darker(0.12f), 16);
            if (hasBoard)
                p.Fill(Shape.Box(new((side * ArchX) - 13, FarY, 26, Board.Y - FarY), 6), wood.Darker(0.2f));
        }
        Fence(p, wood.Darker(0.1f), Far, FarY, posts: 7);
        if (!hasBoard)
            return;
        p.Fill(Shape.Box(Rect.Around(Board - new Vector2(0, 6), new(520, 172)), 34), wood.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(Board + new Vector2(0, 2), new(520, 168)), 34), wood);
        p.Fill(Shape.Box(Rect.Around(Board + new Vector2(0, 2), new(478, 132)), 22), Color.White);
    });

    public static Picture Front(Color wood) => Picture.Draw($"front of a pen {wood}", Width, Height, p => Fence(p, wood, Near, NearY, posts: 8));

    private static void Fence(Painter p, Color wood, float half, float y, int posts)
    {
        foreach (var up in new[] { 34, 74 })
            p.Fill(Shape.Box(Rect.Around(new(0, y + up), new(half * 2, 16)), 8), wood);
        for (var i = 0; i < posts; i++)
        {
            var x = -half + (i * half * 2 / (posts - 1));
            p.Fill(Shape.Rounded(6, new(x - 13, y - 4), new(x + 13, y - 4), new(x + 13, y + 86), new(x, y + 102), new(x - 13, y + 86)), wood.Lighter(0.18f));
        }
    }
}
