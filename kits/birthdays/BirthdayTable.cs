namespace Tovana.Modules.Birthdays;

/// <summary>The table of a birthday: a cake with room for candles, and the box from which they come.</summary>
public static class BirthdayTable
{
    public const float CakeWidth = 720, CakeHeight = 420, Top = 150;

    private const float TableWidth = 2400;

    /// <summary>Two rows of candles on the icing, from the middle of the cake. None stands behind another: a child counts them all.</summary>
    public static Vector2[] Candles(int count) =>
        [.. Arrange.Rows(count, 2, new(108, 62)).Select(at => at + new Vector2(count % 2 == 0 ? MathF.Sign(at.Y) * 27 : 0, Top))];

    public static Picture Cake(Color icing) => Picture.Draw($"cake {icing}", CakeWidth, CakeHeight, p =>
    {
        var sponge = Color.Rgb(0xF5D9A8);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -150), new(CakeWidth - 10, 110))), Color.Rgb(0xE9EEF6));
        p.Fill(Shape.Draw(static o => o.Move(-310, 120).Line(-310, -120).Curve(-200, -190, 200, -190, 310, -120).Line(310, 120).Close()), sponge);
        p.Fill(Shape.Draw(static o => o.Move(-310, -20).Curve(-200, -80, 200, -80, 310, -20).Line(310, -62).Curve(200, -124, -200, -124, -310, -62).Close()), icing.Lighter(0.3f));
        p.Fill(Shape.Draw(static o =>
        {
            o.Move(-314, 130);
            o.Line(-314, 40);
            for (var i = 0; i < 7; i++)
            {
                var x = -314 + (i * 90);
                var low = (i % 2 == 0 ? -26 : 4) - (30 * MathF.Sin((i + 0.5f) / 7 * MathF.PI));
                o.Curve(x + 10, low, x + 70, low, x + 90, 30 - (30 * MathF.Sin((i + 1f) / 7 * MathF.PI)));
            }
            o.Line(316, 130);
            o.Close();
        }), icing);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 128), new(628, 146))), icing.Lighter(0.25f));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 128), new(590, 122))), Color.White.WithAlpha(0.5f), 6);
    });

    public static Picture Cloth(Color color) => Picture.Draw($"cloth {color}", TableWidth, 360, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(TableWidth, 360))), color);
        p.Fill(Shape.Box(Rect.Around(new(0, 160), new(TableWidth, 40))), color.Lighter(0.3f));
        for (var i = 0; i < 24; i++)
            p.Fill(Shape.Circle(new(-1150 + (i * 100), i % 2 * -110), 20), Color.White.WithAlpha(0.4f));
    });

    /// <summary>A balloon that tells how old somebody is today.</summary>
    public static Picture Balloon(Color color) => Picture.Draw($"balloon {color}", 250, 290, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-20, -140).Line(0, -108).Line(20, -140).Close()), color.Darker(0.1f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 18), new(246, 252))), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 20), new(208, 212))), Color.White.WithAlpha(0.88f));
    });

    /// <summary>It ties the balloon to the table.</summary>
    public static Picture Ribbon { get; } = Picture.Draw("ribbon", 60, 330, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(0, 165).Curve(40, 60, -40, -60, 0, -165)), Color.White.Darker(0.1f), 7));

    public static Picture CandleBox { get; } = Picture.Draw("candle box", 300, 190, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -8), new(292, 168)), 26), Color.Rgb(0x7A5BB5));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(292, 160)), 26), Color.Rgb(0x9B7BE0));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(236, 96)), 20), Color.Rgb(0xFFF3D6));
    });
}
