namespace Tovana.Contents.Exp.E0363;

/// <summary>An oven through which a belt runs. Cupcakes pass between what is inside and its front, and are seen through the window.</summary>
internal static class TunnelOven
{
    public const float Height = 440;

    private const float Width = 480;

    private static readonly Shape s_window = Craft.Box(0, -30, 300, 240, 30);

    public static Picture Inside { get; } = Picture.Draw("inside of an oven", Width, Height, static p => p.Fill(Craft.Box(0, -30, 320, 260, 30), Color.Rgb(0x5A3A40)));

    /// <summary>While it is hot.</summary>
    public static Picture Light { get; } = Picture.Draw("light in an oven", Width, Height, static p =>
        p.Fill(Craft.Box(0, -30, 320, 260, 30), Paint.Linear(new(0, 100), new(0, -150), Color.Rgb(0xF2A23C), Color.Rgb(0xFFD98A))));

    public static Picture Front { get; } = Picture.Draw("front of an oven", Width, Height, static p =>
    {
        p.Solid(Craft.Box(0, 0, Width - 20, Height - 20, 50).Cut(s_window), Colors.Red, 14);
        p.Stroke(s_window, Color.White, 12);
        p.Within(s_window, static p => p.At(Craft.Turned(-90, -20, -30), static p => p.Fill(Craft.Box(0, 0, 30, 400), Color.White.WithAlpha(0.22f))));
        for (var i = -1; i <= 1; i++)
        {
            p.Fill(Shape.Circle(new(i * 70, 150), 22), Color.White);
            p.Fill(Craft.Box(i * 70, 158, 7, 18, 3), Colors.Red.Darker(0.2f));
        }
    });
}
