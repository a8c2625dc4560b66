namespace Tovana.Contents.Math.MM409;

/// <summary>A frame of two poles, and what makes a scarecrow of it: three looks of each kind.</summary>
internal static class StrawParts
{
    private static readonly Color s_straw = Color.Rgb(0xF2C75C), s_pole = Color.Rgb(0x8A5F45), s_sack = Color.Rgb(0xE8CFA0), s_ink = Color.Rgb(0x4A3527);

    /// <summary>Two poles, tied together with string.</summary>
    public static Picture Frame { get; } = Draw("frame of a scarecrow", 300, 360, static p =>
    {
        p.Solid(Craft.Box(0, -6, 22, 344, 8), s_pole, 6);
        p.Solid(Craft.Box(0, 26, 280, 20, 8), s_pole.Lighter(0.14f), 6);
        foreach (var turn in new[] { -45, 45 })
            p.At(Craft.Turned(0, 26, turn), static p => p.Fill(Craft.Box(0, 0, 12, 44, 5), Colors.Cream));
    });

    public static PartLook[] All { get; } = [.. Looks().Select(static (part, i) => new PartLook((int)EMM409_ObjectType.FirstPart + i, (int)part.Kind, part.Picture, part.At) { InTray = part.Kind == EPartType.Arm ? PartLook.Narrow(part.Picture, 190) : part.Picture })];

    public static IEnumerable<PartLook> Of(EPartType kind) => All.Where(look => look.Kind == (int)kind);

    /// <summary>Where a part belongs, seen from the foot of the frame.</summary>
    public static Vector2 PlaceOf(EPartType part) => new(0, part switch { EPartType.Head => 286, EPartType.Hat => 330, EPartType.Arm => 202, _ => 150 });

    /// <summary>A scarecrow that has everything.</summary>
    public static Picture Finished { get; } = Draw("scarecrow in all its clothes", 360, 430, static p =>
    {
        foreach (var kind in new[] { EPartType.Arm, EPartType.Body, EPartType.Head, EPartType.Hat })
            p.At(Matrix3x2.CreateTranslation(PlaceOf(kind) + Of(kind).First().At - new Vector2(0, 200)), Of(kind).First().Picture.Draw);
    });

    private static IEnumerable<(EPartType Kind, Picture Picture, Vector2 At)> Looks() =>
    [
        (EPartType.Head, Draw("head out of a sack", 140, 150, SackHead), default),
        (EPartType.Head, Draw("pumpkin head", 160, 140, PumpkinHead), default),
        (EPartType.Head, Draw("head of straw", 150, 150, StrawHead), default),
        (EPartType.Hat, Draw("straw hat", 220, 100, static p => Hat(p, s_straw, Colors.Red, 100)), new(0, 16)),
        (EPartType.Hat, Draw("green hat", 200, 110, static p => Hat(p, Colors.Green, Colors.Yellow, 88)), new(0, 18)),
        (EPartType.Hat, Draw("pointed hat", 190, 150, PointedHat), new(0, 38)),
        (EPartType.Body, Draw("dungarees", 190, 210, Dungarees), default),
        (EPartType.Body, Draw("coat with patches", 190, 210, static p => Coat(p, Colors.Purple)), default),
        (EPartType.Body, Draw("dress with dots", 210, 210, Dress), default),
        (EPartType.Arm, Draw("red sleeves", 350, 96, static p => Sleeves(p, Colors.Red, true)), default),
        (EPartType.Arm, Draw("green sleeves", 350, 96, static p => Sleeves(p, Colors.Green, false)), default),
        (EPartType.Arm, Draw("yellow sleeves", 350, 96, static p => Sleeves(p, Colors.Yellow, true)), default),
    ];

    private static Picture Draw(string name, float width, float height, Action<Painter> draw) => Picture.Draw(name, width, height, draw);

    private static void Face(Painter p, Color nose)
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 24, 12), 9), s_ink);
            p.Fill(Shape.Circle(new((side * 24) - 3, 15), 3), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 40, -10), new(22, 14))), Colors.Pink.WithAlpha(0.7f));
        }
        p.Fill(Shape.Polygon(new(-8, 2), new(8, 2), new(0, -12)), nose);
        p.Stroke(Shape.Draw(static o => o.Move(-24, -20).Curve(0, -42, 24, -20)), s_ink, 6);
    }

    private static void SackHead(Painter p)
    {
        p.Solid(Shape.Rounded(6, new(-34, -72), new(34, -72), new(20, -40), new(-20, -40)), s_sack.Darker(0.1f), 5);
        p.Solid(Shape.Soft(new(0, 64), new(-54, 48), new(-62, 0), new(-40, -46), new(40, -46), new(62, 0), new(54, 48)), s_sack, 8);
        p.Fill(Craft.Box(0, -46, 62, 10, 5), Colors.Red);
        Face(p, Colors.Orange);
    }

    private static void PumpkinHead(Painter p)
    {
        var orange = Color.Rgb(0xF98F2E);
        foreach (var (x, shade) in new[] { (-38f, 0.12f), (38, 0.12f), (0, 0) })
            p.Solid(Shape.Ellipse(Rect.Around(new(x, -2), new(76, 112))), orange.Darker(shade), 7);
        p.Fill(Craft.Box(0, 56, 16, 20, 5), Colors.Green.Darker(0.2f));
        Face(p, Color.Rgb(0xFFDB5E));
    }

    private static void StrawHead(Painter p)
    {
        for (var i = 0; i < 14; i++)
            p.At(Craft.Turned(0, 0, i * 360 / 14f), static p => p.Fill(Shape.Polygon(new(-9, 44), new(9, 44), new(2, 72)), s_straw.Darker(0.1f)));
        p.Solid(Shape.Circle(56), s_straw, 7);
        Face(p, Colors.Red);
    }

    private static void Hat(Painter p, Color color, Color band, float width)
    {
        p.Solid(Shape.Draw(o => o.Move(-width / 2, -24).Curve(-width * 0.48f, 44, 0, 44).Curve(width * 0.48f, 44, width / 2, -24).Close()), color, 6);
        p.Fill(Craft.Box(0, -14, width, 16, 3), band);
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -28), new(width * 1.95f, 34))), color.Lighter(0.1f), 7);
    }

    private static void PointedHat(Painter p)
    {
        p.Solid(Shape.Rounded(12, new(-50, -46), new(-14, 30), new(30, 66), new(24, 24), new(50, -46)), Colors.Blue, 7);
        p.Fill(Craft.Box(0, -36, 96, 16, 3), Colors.Yellow);
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -50), new(178, 32))), Colors.Blue.Lighter(0.12f), 7);
    }

    private static void Dungarees(Painter p)
    {
        p.Solid(Shape.Rounded(10, new(-62, 92), new(62, 92), new(56, -20), new(-56, -20)), Colors.Yellow, 7);
        p.Solid(Shape.Rounded(10, new(-64, 34), new(64, 34), new(70, -96), new(10, -96), new(0, -44), new(-10, -96), new(-70, -96)), Colors.Blue, 8);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * 36, 62, 18, 66, 5), Colors.Blue);
            p.Fill(Shape.Circle(new(side * 36, 34), 9), Colors.Cream);
        }
        p.Solid(Craft.Box(-2, -4, 54, 40, 6), Colors.Red, 5);
    }

    private static void Coat(Painter p, Color color)
    {
        p.Solid(Shape.Rounded(14, new(-62, 92), new(62, 92), new(82, -92), new(-82, -92)), color, 9);
        p.Fill(Craft.Box(0, 0, 6, 180, 3), color.Darker(0.2f));
        for (var y = 58; y > -60; y -= 44)
            p.Fill(Shape.Circle(new(16, y), 9), Colors.Yellow);
        p.At(Craft.Turned(-40, -34, 12), static p => p.Solid(Craft.Box(0, 0, 44, 44, 5), Colors.Green, 5));
        p.At(Craft.Turned(48, -56, -10), static p => p.Solid(Craft.Box(0, 0, 36, 36, 5), Colors.Orange, 5));
    }

    private static void Dress(Painter p)
    {
        var dress = Shape.Rounded(14, new(-56, 92), new(56, 92), new(48, 20), new(96, -92), new(-96, -92), new(-48, 20));
        p.Solid(dress, Colors.Pink, 9);
        p.Within(dress, static p =>
        {
            for (var i = 0; i < 24; i++)
                p.Fill(Shape.Circle(new(((i % 6) * 36) - 90 + (i / 6 % 2 * 18), 70 - (i / 6 * 44)), 8), Color.White);
        });
        p.Fill(Craft.Box(0, 20, 100, 16, 6), Colors.Red);
    }

    private static void Sleeves(Painter p, Color color, bool isChecked)
    {
        foreach (var side in new[] { -1, 1 })
            for (var i = -2; i <= 2; i++)
                p.At(Craft.Turned(side * 138, 0, (-90 * side) + (i * 16)), static p => p.Fill(Craft.Box(0, 16, 7, 36, 3), s_straw));
        var sleeves = Shape.Rounded(16, new(-144, 28), new(144, 28), new(144, -32), new(70, -40), new(-70, -40), new(-144, -32));
        p.Solid(sleeves, color, 8);
        p.Within(sleeves, p =>
        {
            for (var x = -126; x <= 126; x += 36)
                p.Fill(Craft.Box(x, 0, isChecked ? 9 : 18, 90), color.Darker(0.16f));
            if (isChecked)
                p.Fill(Craft.Box(0, -4, 300, 9), color.Darker(0.16f));
        });
    }
}
