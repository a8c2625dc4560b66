namespace Tovana.Contents.Exp.E1163;

/// <summary>What a cableway is made of.</summary>
internal static class CableParts
{
    public const float WheelSize = 160, MotorHeight = 130, SiteHeight = 740;

    /// <summary>Where the wheels turn, and where the motor stands, seen from the middle of the site.</summary>
    public static readonly Vector2 Upper = new(-500, 205), Lower = new(500, 45), Motor = new(500, -150);

    private static readonly Color s_wood = Color.Rgb(0xB9804F), s_rock = Color.Rgb(0x9C948C);

    /// <summary>A big wheel with a groove for the cable.</summary>
    public static Picture Wheel { get; } = Picture.Draw("big wheel", 170, 170, static p =>
    {
        p.Solid(Shape.Circle(82), Colors.Red, 9);
        p.Stroke(Shape.Circle(72), Colors.Red.Darker(0.28f), 7);
        p.Fill(Shape.Circle(60), Colors.Cream);
        foreach (var turn in new[] { 0, 60, 120 })
            p.At(Craft.Turned(0, 0, turn), static p => p.Fill(Craft.Box(0, 0, 14, 128, 5), Colors.Red));
        p.Solid(Shape.Circle(20), Colors.Steel, 5);
    });

    /// <summary>It hums, and turns whatever is put on it.</summary>
    public static Picture ElectricMotor { get; } = Picture.Draw("motor", 230, MotorHeight, static p =>
    {
        foreach (var x in new[] { -60, 60 })
            p.Solid(Craft.Box(x, -54, 46, 18, 6), Colors.Steel.Darker(0.35f), 4);
        p.Solid(Craft.Box(102, 4, 30, 26, 6), Colors.Steel, 5);
        p.Solid(Craft.Box(0, 4, 180, 106, 30), Colors.Blue, 10);
        for (var x = -66; x <= 66; x += 22)
            p.Fill(Craft.Box(x, 44, 9, 20, 4), Colors.Blue.Darker(0.3f));
        p.Draw(Pictures.Get("high voltage"), Rect.Around(new(0, -6), new(72)));
    });

    /// <summary>Two stations with an axle each; one stands on a rock, since the cable goes uphill.</summary>
    public static Picture Site { get; } = Picture.Draw("site of a cableway", 1500, SiteHeight, static p =>
    {
        const float Ground = -SiteHeight / 2;
        p.Solid(Shape.Soft(new(-750, Ground), new(-735, -160), new(-660, -60), new(-500, -46), new(-290, -66), new(-225, -190), new(-180, Ground)), s_rock, 12);
        foreach (var (x, y) in new[] { (-640, -140), (-420, -190), (-560, -260), (-330, -290) })
            p.Stroke(Shape.Draw(o => o.Move(x, y).Line(x + 50, y - 18).Line(x + 74, y + 6)), s_rock.Darker(0.2f), 6);
        p.Fill(Craft.Box(-480, -44, 390, 26, 13), Colors.Green);
        Station(p, Upper, -44, Colors.Orange);
        Station(p, Lower, Ground + 6, Colors.Purple);
    });

    /// <summary>The cable runs round both wheels.</summary>
    public static Picture Cable { get; } = Picture.Draw("cable", 1300, 500, static p =>
    {
        var line = Shape.Draw(static o =>
        {
            var points = Loop();
            o.Move(points[0].X, points[0].Y);
            foreach (var point in points)
                o.Line(point.X, point.Y);
            o.Close();
        });
        p.At(0, -(Upper.Y + Lower.Y) / 2, p =>
        {
            p.Stroke(line, Colors.Ink.WithAlpha(0.25f), 15);
            p.Stroke(line, Colors.Steel.Darker(0.35f), 10);
        });
    });

    /// <summary>From the top of the lower wheel round the upper one, and back below.</summary>
    public static Vector2[] Loop()
    {
        const float Radius = WheelSize / 2;
        var across = Vector2.Normalize(Upper - Lower);
        var up = new Vector2(across.Y, -across.X);
        return
        [
            Lower + (up * Radius),
            .. Enumerable.Range(0, 13).Select(i => Upper + (Turned(up, i * 15) * Radius)),
            Lower - (up * Radius),
        ];
    }

    private static Vector2 Turned(Vector2 way, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new((way.X * cos) - (way.Y * sin), (way.X * sin) + (way.Y * cos));
    }

    private static void Station(Painter p, Vector2 axle, float ground, Color roof)
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(axle.X + (side * 112), (axle.Y + 110 + ground) / 2, 26, axle.Y + 110 - ground, 8), s_wood, 6);
        p.Solid(Craft.Box(axle.X, axle.Y, 240, 24, 8), s_wood.Darker(0.12f), 5);
        p.Fill(Shape.Circle(new(axle.X, axle.Y), 20), Colors.Steel.Darker(0.2f));
        p.Solid(Craft.Box(axle.X, ground + 10, 290, 22, 8), s_wood.Darker(0.25f), 5);
        p.Solid(Shape.Rounded(14, new(axle.X, axle.Y + 172), new(axle.X + 160, axle.Y + 100), new(axle.X - 160, axle.Y + 100)), roof, 8);
    }
}
