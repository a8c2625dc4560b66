namespace Tovana.Common.Script.Manager.Look;

/// <summary>The warm paper with large soft circles on which the app's own pages lie.</summary>
public static class WarmGround
{
    private const float Width = 2600, Height = 1080;

    private static readonly Picture s_picture = Picture.Draw("warm ground", Width, Height, static p =>
    {
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, Width, Height)), Paint.Linear(new(0, Height / 2), new(0, -Height / 2), Color.Rgb(0xFFF7E6), Color.Rgb(0xFFE5CE)));
        foreach (var (x, y, radius) in new[] { (800f, 360f, 340f), (-870f, -480f, 420f), (230f, -600f, 330f), (-420f, 560f, 180f) })
            p.Fill(Shape.Circle(new(x, y), radius), Color.White.WithAlpha(0.32f));
    });

    /// <summary>Covers a canvas of any shape, and keeps touches from what lies below.</summary>
    public static Image Ground(this Canvas canvas) =>
        canvas.Image(new Sprite(s_picture), "Ground").Place(new(0.5f), size: new Vector2(Width, Height) * MathF.Max(1, canvas.Rect.Size.Y / Height));
}
