namespace Tovana.Contents.Math.Pairs;

/// <summary>What one wears in twos, one by one. Each is for the left side.</summary>
internal static class Wear
{
    public static Picture Sock(Color color) => Picture.Draw($"sock {color}", 180, 200, p =>
    {
        var sock = Shape.Draw(static o => o.Move(-40, 92).Line(44, 92).Line(42, -6).Curve(44, -78, -22, -84).Line(-56, -86).Curve(-90, -84, -84, -46).Curve(-78, -18, -46, -8).Line(-42, 20).Close());
        p.Fill(sock, color);
        p.Within(sock, p =>
        {
            p.Fill(Shape.Circle(new(-78, -60), 40), color.Darker(0.25f));
            p.Fill(Shape.Circle(new(42, -44), 34), color.Darker(0.25f));
            foreach (var y in new[] { 34, 4 })
                p.Fill(Shape.Box(Rect.Around(new(0, y), new(120, 14))), Color.White.WithAlpha(0.85f));
        });
        p.Fill(Shape.Box(Rect.Around(new(2, 84), new(98, 28)), 12), color.Darker(0.25f));
    });

    public static Picture Mitten(Color color) => Picture.Draw($"mitten {color}", 180, 200, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(30, -40).Curve(70, -40, 84, -6).Curve(90, 26, 62, 26).Curve(44, 24, 36, 2).Close()), color.Darker(0.08f));
        p.Fill(Shape.Draw(static o => o.Move(-58, -56).Line(-58, 30).Curve(-56, 94, -8, 94).Curve(42, 94, 44, 30).Line(44, -56).Close()), color);
        p.Fill(Shape.Star(6, 26, 9).Move(-8, 26), Color.White.WithAlpha(0.9f));
        p.Fill(Shape.Box(Rect.Around(new(-7, -70), new(122, 40)), 18), color.Darker(0.3f));
    });

    public static Picture Boot(Color color) => Picture.Draw($"boot {color}", 190, 200, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(-10, -84), new(168, 24)), 10), color.Darker(0.35f));
        p.Fill(Shape.Draw(static o => o.Move(-28, 88).Line(58, 88).Line(62, -78).Line(-84, -78).Curve(-96, -34, -54, -26).Curve(-28, -18, -28, 8).Close()), color);
        p.Fill(Shape.Box(Rect.Around(new(15, 82), new(98, 22)), 10), Color.Lerp(color, Color.White, 0.6f));
        p.Fill(Shape.Box(Rect.Around(new(38, 10), new(12, 90)), 6), Color.White.WithAlpha(0.4f));
    });
}
