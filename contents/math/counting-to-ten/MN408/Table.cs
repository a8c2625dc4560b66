namespace Tovana.Contents.Math.MN408;

/// <summary>The table that the friends sit behind, and the small things on and above it.</summary>
internal static class Table
{
    public const float Height = 340;

    private const float Width = 2400;

    public static Picture Picture { get; } = Engine.Picture.Draw("table", Width, Height, static p =>
    {
        p.Fill(Shape.Box(new(-Width / 2, -Height / 2, Width, Height)), Color.Rgb(0xFFFFFF));
        for (var x = -Width / 2; x < Width / 2; x += 120)
            p.Fill(Shape.Box(new(x, -Height / 2, 60, Height)), Color.Rgb(0xFFE0DC));
        p.Fill(Shape.Box(new(-Width / 2, (Height / 2) - 26, Width, 26)), Color.Rgb(0xF4A09A));
    });

    public static Picture Shadow { get; } = Engine.Picture.Draw("shadow", 170, 40, static p =>
        p.Fill(Shape.Ellipse(new(-85, -20, 170, 40)), Color.Rgb(0x7A4A4A, 0.2f)));

    /// <summary>White, to be tinted.</summary>
    public static Picture Number(int number) => Engine.Picture.Draw($"{number}", 220, 220, p =>
        p.Text($"{number}", new(-110, -110, 220, 220), new TextStyle { Size = 190, Color = Color.White, Align = new(0.5f) }));
}
