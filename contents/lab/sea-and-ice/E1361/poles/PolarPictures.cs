namespace Tovana.Contents.Exp.E1361;

/// <summary>What there is at the poles, from far and from near.</summary>
internal static class PolarPictures
{
    private static readonly Color s_snow = Color.Rgb(0xF7FCFF), s_ice = Color.Rgb(0xBFE2F3), s_sea = Color.Rgb(0x3F8FC4);

    /// <summary>Coloured lights in a winter night.</summary>
    public static Picture NorthernLights { get; } = Picture.Draw("northern lights", 900, 340, static p => Lights(p, 20));

    /// <summary>The same from near, with stars between them.</summary>
    public static Picture DancingLights { get; } = Picture.Draw("dancing lights", 420, 420, static p =>
    {
        p.Fill(Craft.Box(0, 0, 420, 420), Color.Rgb(0x27235E));
        foreach (var (x, y) in new[] { (-130, 130), (-30, 160), (90, 140), (150, 60), (-160, 20) })
            p.Fill(Shape.Star(4, 13, 5).Move(x, y), Color.White);
        Lights(p, 10);
        p.Fill(Craft.Box(0, -180, 420, 90), Color.Rgb(0x8FA6DD));
    });

    /// <summary>Somebody who lives there, from near.</summary>
    public static Picture Animal(string name) => Picture.Draw($"{name} from near", 420, 420, p =>
    {
        var animal = Animals.Get(name).ToPicture("idle");
        p.Fill(Craft.Box(0, 0, 420, 420), Color.Rgb(0xCDEBFA));
        p.Fill(Craft.Box(0, -160, 420, 160), s_snow);
        p.Draw(animal, Rect.Around(new(0, -10), animal.Size * (290 / MathF.Max(animal.Size.X, animal.Size.Y))));
    });

    /// <summary>Most of an iceberg is below the water.</summary>
    public static Picture Iceberg { get; } = Picture.Draw("floating ice", 420, 420, static p =>
    {
        p.Fill(Craft.Box(0, 0, 420, 420), Color.Rgb(0xCDEBFA));
        p.Fill(Shape.Polygon(new(-80, 60), new(-30, 130), new(20, 100), new(60, 160), new(110, 60)), s_snow);
        p.Fill(Craft.Box(0, -80, 420, 280), s_sea);
        p.Fill(Shape.Polygon(new(-130, 60), new(-150, -20), new(-90, -120), new(10, -180), new(110, -110), new(160, -10), new(140, 60)), s_ice.WithAlpha(0.85f));
        p.Fill(Craft.Box(0, 60, 420, 8), Color.White.WithAlpha(0.8f));
    });

    /// <summary>A block that was cut out: ice, and land below it.</summary>
    public static Picture LandUnderIce { get; } = Picture.Draw("land under ice", 420, 420, static p =>
    {
        p.Solid(Craft.Box(0, 0, 400, 400, 30), Color.Rgb(0x9A7353), 14);
        p.Within(Craft.Box(0, 0, 400, 400, 30), static p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-210, 210).Line(210, 210).Line(210, -60).Curve(120, -10, 80, -120, 0, -90).Curve(-80, -60, -120, -130, -210, -80).Close()), s_ice);
            p.Fill(Craft.Box(0, 178, 420, 60), s_snow);
            foreach (var (x, y) in new[] { (-120, 60), (60, 30), (-20, 110), (130, 90) })
                p.Fill(Craft.Box(x, y, 70, 10, 5), Color.White.WithAlpha(0.8f));
            foreach (var (x, y) in new[] { (-110, -160), (30, -150), (120, -170) })
                p.Fill(Shape.Circle(new(x, y), 14), Color.Rgb(0x7C5A3F));
        });
    });

    /// <summary>One of them, as it swims: straight, and pale.</summary>
    private static readonly Picture s_krill = Picture.Draw("one of the krill", 120, 60, static p =>
    {
        var shell = Color.Rgb(0xFFC4BC);
        for (var x = -24; x <= 24; x += 12)
            p.Stroke(Shape.Draw(o => o.Move(x, -6).Line(x - 9, -24)), shell.Darker(0.14f), 4);
        foreach (var y in new[] { 18, 26 })
            p.Stroke(Shape.Draw(o => o.Move(38, 8).Curve(46, y, 56, y)), shell.Darker(0.14f), 3);
        p.Fill(Shape.Polygon(new(-34, 2), new(-57, 13), new(-52, 1), new(-57, -11)), shell.Darker(0.08f));
        p.Fill(Shape.Draw(static o => o.Move(-42, 1).Curve(-14, 22, 30, 20, 50, 4).Curve(34, -16, -10, -14, -42, 1).Close()), shell);
        for (var x = -22; x <= 10; x += 11)
            p.Stroke(Shape.Draw(o => o.Move(x, 11).Line(x + 3, -8)), shell.Darker(0.1f), 3);
        p.Fill(Shape.Circle(new(36, 6), 5), Colors.Ink);
    });

    /// <summary>A hole in the ice, in which something small swims.</summary>
    public static Picture IceHole { get; } = Picture.Draw("hole in the ice", 300, 130, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(296, 126))), s_ice);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -6), new(264, 98))), s_sea);
        foreach (var (x, y) in new[] { (-70, 4), (0, -20), (64, 8) })
            p.Draw(s_krill, Rect.Around(new(x, y), s_krill.Size * 0.55f));
    });

    public static Picture Krill { get; } = Picture.Draw("krill", 420, 420, static p =>
    {
        p.Fill(Craft.Box(0, 0, 420, 420), s_sea);
        foreach (var (i, at) in new Vector2[] { new(-110, 90), new(30, 120), new(120, 20), new(-20, 0), new(-130, -60), new(70, -110), new(-40, -130) }.Index())
            p.At(Craft.Turned(at.X, at.Y, (i * 47) - 90), static p => p.Draw(s_krill, Rect.Around(default, s_krill.Size)));
    });

    /// <summary>A cloud that blows.</summary>
    public static Picture WindyCloud { get; } = Picture.Draw("windy cloud", 420, 260, static p =>
    {
        var cloud = Shape.Ellipse(Rect.Around(new(-20, -30), new(330, 130))).Add(Shape.Circle(new(-90, 20), 76)).Add(Shape.Circle(new(10, 44), 84)).Add(Shape.Circle(new(86, 0), 60));
        p.Solid(cloud, Color.Rgb(0xDCE9F6), 10);
        foreach (var x in new[] { -60, 10 })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 22), new(20, 28))), Colors.Ink);
        p.Fill(Shape.Ellipse(Rect.Around(new(-26, -26), new(34, 40))), Color.Rgb(0x5E7FA8));
        foreach (var (y, way) in new[] { (-60, 60), (-86, 110), (-110, 40) })
            p.Stroke(Shape.Draw(o => o.Move(-20 + (way / 3), y).Curve(40, y + 16, 90, y - 16, 110 + way, y + 6)), Color.Rgb(0x8FB6DE), 9);
    });

    public static Picture Wind { get; } = Picture.Draw("icy wind", 420, 420, static p =>
    {
        p.Fill(Craft.Box(0, 0, 420, 420), Color.Rgb(0xA9D4EE));
        p.Draw(WindyCloud, Rect.Around(new(0, 60), new(330, 204)));
        foreach (var (x, y, size) in new[] { (-130f, -80f, 66f), (-30, -130, 56), (80, -90, 74), (140, -20, 50) })
            p.Draw(Pictures.Get("snowflake"), Rect.Around(new(x, y), new(size)));
    });

    /// <summary>How cold it is.</summary>
    public static Picture Measuring { get; } = Picture.Draw("measuring the cold", 420, 420, static p =>
    {
        p.Fill(Craft.Box(0, 0, 420, 420), Color.Rgb(0xCDEBFA));
        p.Fill(Craft.Box(0, -170, 420, 110), s_snow);
        p.Draw(Pictures.Get("thermometer"), Rect.Around(new(0, 10), new(270)));
    });

    /// <summary>Curtains of light that fade upwards, and at both ends.</summary>
    private static void Lights(Painter p, float y)
    {
        const int Folds = 40, Steps = 8;
        const float Width = 22, Rise = 22;
        foreach (var (up, color) in new[] { (10, Color.Rgb(0xB07CF2)), (-30, Color.Rgb(0x4FE0C0)), (-90, Color.Rgb(0x8CFFA6)) })
            for (var i = 0; i < Folds; i++)
            {
                var (x, foot) = ((i - (Folds / 2)) * Width, y + up + (34 * MathF.Sin((i * 0.32f) + (up / 40f))));
                var glow = MathF.Sin((i + 0.5f) * MathF.PI / Folds) * (0.75f + (0.25f * MathF.Sin(i * 1.9f)));
                for (var step = 0; step < Steps; step++)
                    p.Fill(Shape.Box(new(x, foot + (step * Rise), Width, Rise)), color.WithAlpha(0.5f * glow * (1 - ((float)step / Steps))));
            }
    }
}
