namespace Tovana.Stock;

/// <summary>Hats that the pictures lack. Any other picture can be worn as well.</summary>
public static class Hats
{
    private static readonly Color s_gold = Color.Rgb(0xFFC93C);

    public static Picture Cook { get; } = Picture.Draw("cook's hat", 200, 170, static p =>
    {
        var cloth = Color.Rgb(0xFDFBFF);
        foreach (var (x, y, size) in new[] { (-46f, 22f, 42f), (46, 22, 42), (0, 38, 46) })
            p.Fill(Shape.Circle(new(x, y), size), cloth.Darker(x == 0 ? 0 : 0.05f));
        p.Fill(Shape.Box(new(-62, -66, 124, 92), 16), cloth);
        p.Fill(Shape.Box(new(-66, -70, 132, 34), 14), cloth.Darker(0.1f));
    });

    /// <summary>With a wide brim and a red ribbon, for a day in the fields.</summary>
    public static Picture Straw { get; } = Picture.Draw("straw hat", 300, 150, static p =>
    {
        var straw = Color.Rgb(0xF2C968);
        p.Fill(Shape.Ellipse(new(-146, -70, 292, 66)), straw.Darker(0.1f));
        p.Fill(Shape.Ellipse(new(-146, -62, 292, 62)), straw);
        p.Fill(Shape.Draw(static o => o.Move(-78, -38).Curve(-76, 40, -50, 68, 0, 68).Curve(50, 68, 76, 40, 78, -38).Curve(40, -56, -40, -56, -78, -38).Close()), straw.Lighter(0.12f));
        p.Fill(Shape.Draw(static o => o.Move(-78, -38).Line(-77, -8).Curve(-40, -26, 40, -26, 77, -8).Line(78, -38).Curve(40, -56, -40, -56, -78, -38).Close()), Colors.Red);
        for (var x = -40; x <= 40; x += 27)
            p.Stroke(Shape.Draw(o => o.Move(x * 1.3f, -6).Curve(x * 1.2f, 24, x * 0.7f, 48)), straw.Darker(0.12f), 5);
    });

    /// <summary>A knitted one with a bobble, for cold days.</summary>
    public static Picture Woolly { get; } = Picture.Draw("woolly hat", 220, 190, static p =>
    {
        var wool = Color.Rgb(0x56B88A);
        p.Fill(Shape.Draw(static o => o.Move(-88, -50).Curve(-84, 66, 84, 66, 88, -50).Close()), wool);
        foreach (var x in new[] { -44, 0, 44 })
            p.Stroke(Shape.Draw(o => o.Move(x, -50).Line(x * 0.6f, 26)), wool.Darker(0.15f), 7);
        p.Fill(Shape.Box(new(-98, -76, 196, 42), 20), Colors.Cream);
        p.Fill(Shape.Circle(new(0, 52), 32), Colors.Cream);
    });

    /// <summary>A flat blue cap with a badge and a peak.</summary>
    public static Picture Police { get; } = Picture.Draw("police cap", 220, 130, static p =>
    {
        var cloth = Color.Rgb(0x3B63C4);
        p.Fill(Shape.Draw(static o => o.Move(-66, -34).Curve(-112, 0, -104, 44, -60, 46).Curve(-20, 62, 20, 62, 60, 46).Curve(104, 44, 112, 0, 66, -34).Close()), cloth);
        p.Fill(Craft.Box(0, -26, 140, 26, 8), cloth.Darker(0.25f));
        p.Fill(Shape.Draw(static o => o.Move(-72, -34).Curve(-40, -62, 40, -62, 72, -34).Curve(30, -44, -30, -44, -72, -34).Close()), Color.Rgb(0x26304F));
        p.Fill(Shape.Star(5, 22, 10).Move(0, 14), s_gold);
    });

    /// <summary>A checked cap with a peak before and behind, whose flaps are tied on top.</summary>
    public static Picture Detective { get; } = Picture.Draw("detective's cap", 260, 170, static p =>
    {
        var cloth = Color.Rgb(0xB98B5E);
        var crown = Shape.Draw(static o => o.Move(-84, -42).Curve(-88, 30, -50, 62, 0, 62).Curve(50, 62, 88, 30, 84, -42).Curve(40, -56, -40, -56, -84, -42).Close());
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(side * 60, -30).Curve(side * 96, -34, side * 122, -48, side * 124, -62).Curve(side * 100, -66, side * 74, -62, side * 56, -56).Close()), cloth.Darker(0.22f));
        p.Fill(crown, cloth);
        p.Within(crown, p =>
        {
            for (var i = -3; i <= 3; i++)
            {
                p.Stroke(Shape.Draw(o => o.Move(i * 30, -64).Line(i * 24, 70)), cloth.Darker(0.14f), 9);
                p.Stroke(Shape.Draw(o => o.Move(-100, i * 30).Line(100, i * 30)), cloth.Lighter(0.25f), 6);
            }
        });
        p.Fill(Shape.Draw(static o => o.Move(-70, -40).Curve(-62, -78, 62, -78, 70, -40).Curve(30, -54, -30, -54, -70, -40).Close()), cloth.Darker(0.22f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(0, 62).Curve(side * 16, 84, side * 44, 88, side * 46, 70).Curve(side * 46, 50, side * 18, 48, 0, 62).Close()), Colors.Red);
        p.Fill(Shape.Circle(new(0, 63), 10), Colors.Red.Darker(0.15f));
    });

    /// <summary>A red cap with a white rim, whose tip hangs down.</summary>
    public static Picture Santa { get; } = Picture.Draw("santa's hat", 300, 240, static p =>
    {
        var red = Color.Rgb(0xE23B3B);
        p.Fill(Shape.Draw(static o => o.Move(-88, -72).Curve(-84, 30, -40, 92, 22, 92).Curve(74, 92, 112, 50, 122, 2).Curve(100, 22, 84, 24, 74, 10).Curve(82, -20, 88, -46, 88, -72).Close()), red);
        p.Fill(Shape.Draw(static o => o.Move(22, 92).Curve(74, 92, 112, 50, 122, 2).Curve(100, 22, 84, 24, 74, 10).Curve(74, 40, 56, 72, 22, 92).Close()), red.Darker(0.16f));
        p.Fill(Shape.Circle(new(118, -6), 25), Color.White);
        p.Fill(Shape.Box(new(-104, -96, 208, 46), 23), Color.White);
        p.Fill(Shape.Box(new(-96, -94, 192, 14), 7), Color.Rgb(0xE3E7F2));
    });

    /// <summary>A tall soft cone with a bent tip, a brim and a buckle.</summary>
    public static Picture Pointed(Color color) => Picture.Draw($"pointed hat {color}", 260, 230, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-70, -66).Curve(-44, 20, -26, 66, 0, 96).Curve(24, 112, 52, 104, 66, 84).Curve(44, 84, 40, 66, 44, 44).Curve(52, 0, 62, -40, 70, -66).Close()), color);
        p.Fill(Shape.Ellipse(new(-118, -92, 236, 46)), color.Darker(0.12f));
        p.Fill(Shape.Draw(static o => o.Move(-70, -66).Curve(-30, -80, 30, -80, 70, -66).Curve(66, -52, 62, -40, 58, -34).Curve(24, -46, -24, -46, -58, -34).Close()), s_gold);
    });

    /// <summary>A little striped cone of paper with a bobble on top.</summary>
    public static Picture Party(Color color) => Picture.Draw($"party hat {color}", 130, 140, p =>
    {
        var cone = Shape.Draw(static o => o.Move(-52, -48).Line(0, 52).Line(52, -48).Curve(28, -62, -28, -62, -52, -48).Close());
        p.Fill(cone, color);
        p.Within(cone, static p =>
        {
            foreach (var y in new[] { -30, 4, 34 })
                p.Stroke(Shape.Draw(o => o.Move(-60, y + 14).Line(60, y - 14)), s_gold, 13);
        });
        p.Fill(Shape.Circle(new(0, 50), 17), s_gold);
    });

    /// <summary>What an insect has on its head: two thin feelers.</summary>
    public static Picture Feelers(Color color) => Picture.Draw($"feelers {color}", 240, 200, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 24, -62).Curve(side * 34, 10, side * 64, 46)), color, 10);
            p.Fill(Shape.Circle(new(side * 66, 50), 17), color);
            p.Fill(Shape.Circle(new((side * 66) - 5, 56), 5), color.Lighter(0.5f));
        }
    });

    /// <summary>A snail's shell.</summary>
    public static Picture Shell(Color color) => Picture.Draw($"shell hat {color}", 240, 220, p =>
    {
        p.Solid(Shape.Ellipse(new(-86, -82, 172, 168)), color, 10);
        p.Stroke(Shape.Draw(static o =>
        {
            o.Move(0, 0);
            for (var turn = 1; turn <= 40; turn++)
            {
                var (sin, cos) = MathF.SinCos(turn * 0.34f);
                o.Line(cos * turn * 1.75f, sin * turn * 1.75f);
            }
        }), color.Darker(0.28f), 10);
        p.Fill(Craft.Box(0, -80, 196, 24, 12), color.Lighter(0.3f));
    });
}
