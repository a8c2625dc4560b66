namespace Tovana.Contents.Coding.C1163;

/// <summary>The lights of the stage, and what stands on the blocks: a dancer in the middle of the move.</summary>
internal static class DancePictures
{
    /// <summary>A low stage on the stage: its front, and the boards above it.</summary>
    public static Picture Podium { get; } = Picture.Draw("podium", 1500, 300, static p =>
    {
        var boards = Shape.Ellipse(Rect.Around(new(0, 60), new(1480, 170)));
        p.Fill(boards.Move(0, -110).Add(Craft.Box(0, 5, 1480, 110)), Color.Rgb(0x8E4A86));
        for (var i = -6; i <= 6; i++)
            p.Fill(Shape.Circle(new(i * 108, -22 - (MathF.Sqrt(1 - (i * i / 49f)) * 62)), 11), Color.Rgb(0xFFE45C));
        p.Fill(boards, Color.Rgb(0xC97BB8));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 62), new(1420, 148))), Color.Rgb(0xDB95C9));
    });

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

    /// <summary>A beam that falls from above.</summary>
    public static Picture Beam(Color color) => Picture.Draw($"beam {color}", 760, 1000, p =>
    {
        p.Fill(Shape.Polygon(new(-40, 500), new(40, 500), new(330, -430), new(-330, -430)), color.WithAlpha(0.28f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -430), new(660, 120))), color.WithAlpha(0.4f));
    });

    public static Picture Dark { get; } = Picture.Draw("dark", 2600, 1200, static p => p.Fill(Craft.Box(0, 0, 2600, 1200), Color.Rgb(0x1B1436)));

    /// <summary>A round button that starts something.</summary>
    public static Picture Knob(Picture thing) => Picture.Draw($"knob {thing}", 120, 120, p =>
    {
        p.Solid(Shape.Circle(56), Colors.Purple, 8);
        p.Draw(thing, Rect.Around(new(0, 3), new(74)));
    });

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
