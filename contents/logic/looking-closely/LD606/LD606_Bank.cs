namespace Tovana.Contents.Logic.LD606;

/// <summary>What one can hide behind, all along the lower edge.</summary>
internal static class LD606_Bank
{
    public const float Top = -300;

    private const float Width = 2400, Height = 270, Bump = 118;

    /// <summary>A hedge, a heap of leaves, sand or snow.</summary>
    /// <param name="color">What it is made of.</param>
    /// <param name="isSmooth">Whether it has no leaves.</param>
    public static Picture Draw(Color color, bool isSmooth) => Picture.Draw($"bank {color} {isSmooth}", Width, Height, p =>
    {
        var top = Height / 2;
        for (var (x, i) = (-Width / 2, 0); x <= Width / 2; x += Bump, i++)
        {
            var rise = i % 3 == 1 ? 0 : -16;
            var bump = isSmooth ? Shape.Ellipse(new(x - Bump, top - 130 + rise, Bump * 2, 130)) : Shape.Circle(new(x, top - 78 + rise), 78);
            p.Fill(bump, color.Darker(0.14f));
            p.Fill(bump.Move(0, -12), color);
        }
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, Width, Height - 76)), color);
        for (var i = 0; i < 64; i++)
        {
            var at = new Vector2((-Width / 2) + (i * 37.9f), (i * 67 % 190) - 130);
            p.At(Craft.Turned(at.X, at.Y, (i * 83 % 120) - 60), p => p.Fill(Shape.Ellipse(isSmooth ? new(-16, -3, 32, 6) : new(-19, -9, 38, 18)), i % 2 == 0 ? color.Lighter(0.2f) : color.Darker(0.12f)));
        }
    });
}
