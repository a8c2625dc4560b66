namespace Tovana.Contents.Math.MN489;

/// <summary>What hides the things, each as large as the widest screen.</summary>
internal static class Covers
{
    private const float Width = 2500, Height = 1300;

    public static Picture Wave { get; } = Picture.Draw("cover of water", Width, Height, static p =>
    {
        for (var row = 0; row < 7; row++)
        {
            var y = (Height / 2) - 70 - (row * 180);
            p.Fill(Shape.Draw(o =>
            {
                o.Move(-Width / 2, y);
                for (var x = -Width / 2; x < Width / 2; x += 250)
                    o.Curve(x + 62, y + 66, x + 125, y).Curve(x + 187, y - 66, x + 250, y);
                o.Line(Width / 2, -Height / 2).Line(-Width / 2, -Height / 2).Close();
            }), Color.Lerp(Color.Rgb(0x9BE0F5), Color.Rgb(0x2C86C9), row / 6f));
        }
    });

    public static Picture Grass { get; } = Picture.Draw("cover of grass", Width, Height, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -60), new(Width, Height - 120))), Color.Rgb(0x6DBB45));
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < 42; i++)
            {
                var (x, y) = ((i * 62) - (Width / 2) + (row % 2 * 31), (Height / 2) - 230 - (row * 170));
                var lean = ((i * 7) + (row * 3)) % 5 * 14 - 28;
                p.Fill(Shape.Draw(o => o.Move(x - 30, y - 60).Curve(x - 16, y + 90, x + lean, y + 200).Curve(x + 22, y + 90, x + 30, y - 60).Close()), Color.Lerp(Color.Rgb(0x8ED35C), Color.Rgb(0x3F8F3A), ((row * 0.7f) + (i % 3)) / 7));
            }
    });

    public static Picture Clouds { get; } = Picture.Draw("cover of clouds", Width, Height, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Width - 200, Height - 100))), Color.Rgb(0xEAF2FB));
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 11; i++)
            {
                var at = new Vector2((i * 235) - (Width / 2) + 80 + (row % 2 * 90), (Height / 2) - 170 - (row * 240));
                p.Fill(Shape.Circle(at - new Vector2(0, 14), 165), Color.Rgb(0xCFE0F2));
                p.Fill(Shape.Circle(at, 160), (i + row) % 3 == 0 ? Color.White : Color.Rgb(0xF4F8FD));
            }
    });

    public static Picture Night { get; } = Picture.Draw("cover of the night", Width, Height, static p =>
    {
        for (var i = 0; i < 21; i++)
            p.Fill(Shape.Box(Rect.Around(new((i * 120) - (Width / 2) + 50, 20), new(126, Height - 40)), 60), i % 2 == 0 ? Color.Rgb(0x4B4392) : Color.Rgb(0x5A51A8));
        // Stars are what is counted behind it.
        for (var i = 0; i < 24; i++)
            p.Fill(Shape.Draw(static o => o.Move(8, 28).Curve(-34, 24, -34, -24, 8, -28).Curve(-12, -14, -12, 14, 8, 28).Close()).Move((i * 431 % 2300) - 1150, (i * 257 % 1060) - 500), Color.Rgb(0xFFD65C));
    });
}
