namespace Tovana.Contents.Exp.E0661;

/// <summary>Coral from very near: one of the tiny animals of which it is made, what they sit on, and what they eat.</summary>
internal static class CoralPolyp
{
    private const int Arms = 8;

    private static readonly Color s_color = Color.Rgb(0xFF8A73), s_mouth = Color.Rgb(0xFFD98A);

    public static Picture Picture { get; } = Picture.Draw("coral polyp", 260, 300, static p =>
    {
        for (var i = 0; i < Arms; i++)
        {
            var lean = (i - ((Arms - 1) / 2f)) / ((Arms - 1) / 2f);
            var tip = new Vector2(lean * 108, 122 - (lean * lean * 74));
            p.Stroke(Shape.Draw(o => o.Move(lean * 44, 10).Curve(lean * 96, 30, tip.X, tip.Y)), i % 2 == 0 ? s_color.Lighter(0.25f) : s_color.Lighter(0.4f), 22);
            p.Fill(Shape.Circle(tip, 13), Color.White.WithAlpha(0.85f));
        }
        p.Solid(Shape.Draw(static o => o.Move(-62, -146).Curve(-34, -80, -74, -30, -66, 16).Line(66, 16).Curve(74, -30, 34, -80, 62, -146).Close()), s_color, 14);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 16), new(134, 46))), s_color.Lighter(0.3f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 16), new(62, 22))), s_mouth);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 15), new(34, 11))), s_color.Darker(0.45f));
    });

    public static Picture Ground { get; } = Picture.Draw("coral from near", 2300, 400, static p =>
    {
        var hill = Shape.Draw(static o => o.Move(-1150, -200).Line(-1150, -40).Curve(-700, 60, -300, 190, 0, 190).Curve(300, 190, 700, 60, 1150, -40).Line(1150, -200).Close());
        p.Solid(hill, s_color.Darker(0.12f), 16);
        p.Within(hill, static p =>
        {
            for (var i = 0; i < 60; i++)
            {
                var (x, y) = (-1100 + (i * 431 % 2200), -190 + (i * 97 % 340));
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(44, 26))), i % 3 == 0 ? s_color.Darker(0.24f) : s_color.Lighter(0.12f));
            }
        });
    });

    public static Picture Food { get; } = Picture.Draw("food for coral", 60, 60, static p =>
    {
        p.Solid(Shape.Circle(24), Color.Rgb(0xB8E06C), 6);
        p.Fill(Shape.Circle(new(-7, 7), 6), Color.White.WithAlpha(0.8f));
    });
}
