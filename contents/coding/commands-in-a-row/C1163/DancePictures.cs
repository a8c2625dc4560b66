namespace Tovana.Contents.Coding.C1163;

/// <summary>The fog, and the lamps on buttons.</summary>
internal static class DancePictures
{
    /// <summary>Lies on the boards, before the dancers' feet.</summary>
    public static ParticleSettings Fog { get; } = Particles.Smoke with
    {
        Area = new(1300, 30),
        Rate = 16,
        Speed = (14, 40),
        Life = (3, 4.5f),
        Size = (140, 240),
        Opacity = new Curve((0, 0), (0.25f, 0.38f), (0.7f, 0.3f), (1, 0)),
    };

    /// <summary>A lamp that shines down, one or two.</summary>
    public static Picture Lamps(int count) => Picture.Draw($"{count} lamps", 120, 120, p =>
    {
        p.Solid(Shape.Circle(56), Colors.Purple, 8);
        for (var i = 0; i < count; i++)
            p.At(Craft.Turned((i - ((count - 1) / 2f)) * 46, 4, 0, count == 1 ? 1 : 0.7f), static p =>
            {
                p.Fill(Shape.Polygon(new(-10, 12), new(10, 12), new(34, -36), new(-34, -36)), Color.Rgb(0xFFE45C));
                p.Fill(Craft.Box(0, 22, 30, 24, 8), Color.White);
            });
    });
}
