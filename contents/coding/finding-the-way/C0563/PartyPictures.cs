namespace Tovana.Contents.Coding.C0563;

/// <summary>What a garden looks like to somebody as small as a bee.</summary>
internal static class PartyPictures
{
    /// <summary>How high the moss is.</summary>
    public const float Ground = -120;

    private static readonly Color s_moss = Color.Rgb(0x3F7D5C), s_string = Color.Rgb(0x4B3F66);

    public static Picture Moss { get; } = Picture.Draw("moss", Backdrop.Width, 560, static p => p.At(0, 230, static p =>
    {
        var hills = Shape.Draw(static o =>
        {
            o.Move(-1200, -520).Line(-1200, -8);
            for (var x = -1200; x < 1200; x += 160)
                o.Curve(x + 80, x % 320 == 0 ? 34 : 20, x + 160, -8);
            o.Line(1200, -520).Close();
        });
        p.Fill(hills, s_moss);
        p.Within(hills, static p =>
        {
            for (var i = 0; i < 60; i++)
                p.Fill(Shape.Ellipse(Rect.Around(new(-1180 + (i * 40), -40 - (i * 53 % 150)), new(74, 26))), i % 2 == 0 ? s_moss.Lighter(0.1f) : s_moss.Darker(0.1f));
        });
    }));

    /// <summary>On which all that tastes good stands.</summary>
    public static Picture Blanket { get; } = Picture.Draw("party blanket", 1240, 270, static p =>
    {
        var cloth = Shape.Rounded(26, new(-550, 124), new(550, 124), new(612, -124), new(-612, -124));
        p.Fill(cloth, Color.Rgb(0x8C79C4));
        p.Fill(Shape.Rounded(20, new(-528, 108), new(528, 108), new(580, -104), new(-580, -104)), Color.Rgb(0xB9A6E6), ShapePattern.Dots);
    });

    /// <summary>A whole bow, from cloud to cloud.</summary>
    public static Picture Rainbow { get; } = Picture.Draw("rainbow between clouds", 620, 330, static p =>
    {
        foreach (var (i, color) in new[] { Colors.Red, Colors.Orange, Colors.Yellow, Colors.Green, Colors.Blue, Colors.Purple }.Index())
            p.Stroke(Shape.Draw(o => o.Arc(Rect.Around(new(0, -110), new(2 * (240 - (i * 19)))), 0, 180)), color, 20);
        foreach (var x in new[] { -192, 192 })
            p.Draw(Pictures.Get("cloud"), Rect.Around(new(x, -105), new(190)));
    });

    /// <summary>Vezo as large as this, and a sign for what becomes of him.</summary>
    public static Picture Change(float height, Symbol sign, Color color)
    {
        var vezo = BlockPictures.Pose(Cast.WingedVezo, "idle", 0.5f);
        return Picture.Draw($"change {sign}", 300, 300, p =>
        {
            p.Draw(vezo, Rect.Around(new(-36, 10), new(height)));
            p.Draw(Things.Button(sign, color, 120), Rect.Around(new(84, -84), new(132)));
        });
    }

    /// <summary>Vezo on his way along a lying eight.</summary>
    public static Picture Infinity { get; } = Picture.Draw("fly infinity", 300, 300, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, -30).Curve(70, 70, 140, 40, 140, -30).Curve(140, -100, 70, -130, 0, -30).Curve(-70, 70, -140, 40, -140, -30).Curve(-140, -100, -70, -130, 0, -30)), Colors.Blue, 20);
        p.Draw(BlockPictures.Pose(Cast.WingedVezo, "idle", 0.5f), Rect.Around(new(0, 62), new(200)));
    });

    /// <summary>A string with coloured lanterns, which shine.</summary>
    public static Picture Lanterns { get; } = Picture.Draw("string of lanterns", Backdrop.Width, 260, static p =>
    {
        const float Apart = 300;
        for (var i = -4; i < 4; i++)
        {
            var left = i * Apart;
            p.Stroke(Shape.Draw(o => o.Move(left, 110).Curve(left + (Apart / 2), 10, left + Apart, 110)), s_string, 7);
            foreach (var (share, drop) in new[] { (0.25f, 72f), (0.5f, 60), (0.75f, 72) })
            {
                var (at, color) = (new Vector2(left + (Apart * share), drop - 36), Colors.Eight[((i + 4) * 3 + (int)(share * 4)) % 6]);
                p.Fill(Shape.Circle(at, 56), color.Lighter(0.6f).WithAlpha(0.22f));
                p.Fill(Shape.Ellipse(Rect.Around(at, new(46, 54))), color.Lighter(0.25f));
                p.Fill(Shape.Ellipse(Rect.Around(at, new(22, 46))), color.Lighter(0.6f));
                p.Fill(Craft.Box(at.X, at.Y + 28, 24, 8, 3), s_string);
            }
        }
    });
}
