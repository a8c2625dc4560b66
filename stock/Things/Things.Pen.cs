namespace Tovana.Stock;

public static partial class Things
{
    private const float PenWidth = 890, PenHeight = 340, PenFar = 62, PenNear = -70;

    /// <summary>A pen with straw on the ground and a fence around it. Who stands between its back and its front is in it, with the feet around the middle of the picture.</summary>
    /// <param name="width">That of its front.</param>
    /// <param name="isOpen">Whether its right side is missing, for who runs out there.</param>
    public static Picture Pen(Color? wood = null, float width = PenWidth, Depth depth = Depth.Whole, bool isOpen = false) => Make(width + 50, PenHeight, p =>
    {
        const float Slope = 45;
        var (color, near, far) = (wood ?? Colors.Wood, width / 2, (width / 2) - Slope);
        if (depth != Depth.Front)
        {
            p.Fill(Shape.Rounded(30, new(-far, PenFar), new(far, PenFar), new(near, PenNear), new(-near, PenNear)), Color.Rgb(0xF0D48C));
            foreach (var (x, y, length) in new[] { (-0.58f, 10f, 90f), (-0.2f, -36, 120), (0.25f, 18, 80), (0.56f, -30, 110), (-0.74f, -44, 70) })
                p.Fill(Shape.Box(new(x * near, y, length * width / PenWidth, 8), 4), Color.Rgb(0xD9B667));
            foreach (var side in isOpen ? [-1] : new[] { -1, 1 })
                foreach (var up in new[] { 34, 74 })
                    p.Stroke(Shape.Draw(o => o.Move(side * far, PenFar + up).Line(side * near, PenNear + up)), color.Darker(0.12f), 16);
            PenFence(p, color.Darker(0.1f), far, PenFar);
        }
        if (depth != Depth.Back)
            PenFence(p, color, near, PenNear);
    }, $"{wood} {depth} {isOpen}");

    private static void PenFence(Painter p, Color wood, float half, float y)
    {
        const float PostsApart = 130;
        foreach (var up in new[] { 34, 74 })
            p.Fill(Shape.Box(Rect.Around(new(0, y + up), new(half * 2, 16)), 8), wood);
        var gaps = MathF.Round(half * 2 / PostsApart);
        for (var i = 0; i <= gaps; i++)
        {
            var x = -half + (i * half * 2 / gaps);
            p.Fill(Shape.Rounded(6, new(x - 13, y - 4), new(x + 13, y - 4), new(x + 13, y + 86), new(x, y + 102), new(x - 13, y + 86)), wood.Lighter(0.18f));
        }
    }
}
