namespace Tovana.Contents.Math.MN625;

/// <summary>Open wagons, each with an animal in it.</summary>
internal static class Wagons
{
    private static readonly string[] s_riders = ["bear", "cat-face", "pig-face", "frog", "panda", "dog-face", "fox", "koala", "lion", "mouse-face"];

    public static Picture Get(int number) => Picture.Draw($"wagon {number % 10}", 200, 300, p =>
    {
        var color = Colors.Eight[number % 7];
        var rider = Pictures.Get(s_riders[number % s_riders.Length]);
        p.Draw(rider, Rect.Around(new(0, 88), new(118 * rider.Size.X / rider.Size.Y, 118)));
        p.Fill(Shape.Box(Rect.FromEdges(-100, -58, 100, -44)), Color.Rgb(0x4A4452));
        p.Fill(Shape.Box(Rect.FromEdges(-92, -60, 92, 52), 18), color);
        p.Fill(Shape.Box(Rect.FromEdges(-96, 38, 96, 56), 9), color.Darker(0.18f));
        foreach (var x in new[] { -52, 52 })
        {
            p.Fill(Shape.Circle(new(x, -66), 26), Color.Rgb(0x3A3648));
            p.Fill(Shape.Circle(new(x, -66), 11), Color.Rgb(0xD5DAE4));
        }
    });

    /// <summary>Their upper edge is the middle of the picture.</summary>
    public static readonly Picture Rails = Picture.Draw("long rails", Backdrop.Width, 60, static p =>
    {
        for (var x = -1180; x < 1200; x += 64)
            p.Fill(Shape.Box(Rect.FromEdges(x, -24, x + 34, -6), 4), Color.Rgb(0x8A5F3C));
        p.Fill(Shape.Box(Rect.FromEdges(-1200, -10, 1200, 0)), Color.Rgb(0x8E97A8));
    });
}
