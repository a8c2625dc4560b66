namespace Tovana.Stock;

/// <summary>The heads of those who eat grass and leaves: long faces, ears to the sides, horns.</summary>
internal static class GrazerHeads
{
    private static readonly Color s_dark = Color.Rgb(0x4A3440);

    public static IHead Horse(Color fur, Color mane, Color muzzle, Color? stripes = null) => new OwnHead(
        p =>
        {
            var skull = Long(62, 52, 186);
            p.Fill(skull, fur);
            if (stripes is { } color)
                p.Within(skull, p =>
                {
                    foreach (var side in new[] { -1, 1 })
                        for (var i = 0; i < 4; i++)
                            p.Fill(Shape.Draw(o => o.Move(70 * side, 152 - (i * 30)).Curve(40 * side, 150 - (i * 30), 26 * side, 134 - (i * 28)).Curve(44 * side, 138 - (i * 30), 70 * side, 138 - (i * 30)).Close()), color);
                });
            p.Fill(Shape.Draw(static o => o.Move(-30, 180).Curve(-6, 204, 30, 186).Curve(34, 160, 6, 122).Curve(6, 140, -6, 148).Curve(-16, 150, -30, 180).Close()), mane);
        },
        p =>
        {
            p.Fill(Shape.Ellipse(new(-58, -8, 116, 74)), muzzle);
            Nostrils(p, 24, 44, s_dark.WithAlpha(0.55f));
        })
    {
        Face = new Face { Eye = new(40, 104), Mouth = new(0, 22), IsPlain = true },
        Top = 182,
        Loose = OwnHead.Pair("ear", new(42, 166), new(10, 44), p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-18, -10).Curve(-14, 42, 10, 56).Curve(28, 30, 18, -14).Close()), fur);
            p.Fill(Shape.Draw(static o => o.Move(-8, -2).Curve(-6, 28, 8, 40).Curve(16, 22, 10, -6).Close()), fur.Darker(0.25f));
        }),
    };

    public static IHead Sheep(Color wool, Color face, Color? horns = null) => new OwnHead(
        p =>
        {
            p.Fill(Long(66, 54, 150), face);
            foreach (var (x, y, size) in new[] { (-58f, 122f, 30f), (58, 122, 30), (-34, 148, 36), (34, 148, 36), (0, 158, 40), (0, 132, 36), (-76, 94, 20), (76, 94, 20) })
                p.Fill(Shape.Circle(new(x, y), size), wool);
        },
        p => p.Fill(Shape.Draw(static o => o.Move(0, 38).Curve(15, 54, 13, 58).Curve(0, 64, -13, 58).Curve(-15, 54, 0, 38).Close()), s_dark.WithAlpha(0.8f)))
    {
        Face = new Face { Eye = new(34, 84), Mouth = new(0, 32) },
        Top = 176,
        Loose = [.. Sideways(face.Darker(0.1f), new(64, 96)), .. horns is { } color ? Curled(color) : []],
    };

    public static IHead Goat(Color fur, Color horns) => new OwnHead(
        p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-18, 14).Curve(-16, -30, 4, -46).Curve(18, -24, 18, 14).Close()), fur.Lighter(0.55f));
            p.Fill(Long(60, 46, 168), fur);
            p.Fill(Shape.Draw(static o => o.Move(-14, 168).Curve(-20, 110, -9, 66).Curve(0, 58, 9, 66).Curve(20, 110, 14, 168).Close()), fur.Lighter(0.55f));
        },
        p =>
        {
            p.Fill(Shape.Ellipse(new(-42, 0, 84, 62)), fur.Lighter(0.55f));
            Nostrils(p, 12, 48, s_dark.WithAlpha(0.7f));
        })
    {
        Face = new Face { Eye = new(38, 96), Mouth = new(0, 28) },
        Top = 164,
        Loose = [.. Sideways(fur.Darker(0.14f), new(54, 116)), .. Horns(new(28, 152), p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(4, 62, 50, 70)), horns, 20);
            p.Stroke(Shape.Draw(static o => o.Move(50, 70).Curve(58, 70, 62, 64)), horns, 11);
        })],
    };

    /// <summary>With heavy horns that bend back in a bow, and a tuft between them.</summary>
    public static IHead MountainGoat(Color fur, Color horns) => new OwnHead(
        p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-22, 16).Curve(-20, -26, 2, -38).Curve(20, -22, 22, 16).Close()), fur.Lighter(0.6f));
            p.Fill(Long(64, 50, 166), fur);
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(38 * side, 96), new(50, 58))), fur.Lighter(0.55f));
            p.Fill(Shape.Soft(new(-34, 150), new(-20, 178), new(0, 166), new(20, 180), new(34, 150), new(12, 128), new(0, 112), new(-12, 128)), fur.Darker(0.18f));
        },
        p =>
        {
            p.Fill(Shape.Ellipse(new(-46, 0, 92, 66)), fur.Lighter(0.6f));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 54), new(34, 22))), s_dark.WithAlpha(0.85f));
        })
    {
        Face = new Face { Eye = new(38, 96), Mouth = new(0, 26) },
        Top = 168,
        Loose = [.. Sideways(fur.Darker(0.14f), new(56, 112)), .. Horns(new(30, 150), p =>
        {
            var horn = Shape.Draw(static o => o.Move(-20, -6).Curve(-18, 70, 30, 118, 96, 96).Curve(100, 92, 98, 86, 92, 86).Curve(50, 92, 24, 50, 20, -6).Close());
            p.Fill(horn, horns);
            p.Within(horn, p =>
            {
                foreach (var (x, y, turn) in new[] { (0f, 14f, 4f), (4, 36, 14), (14, 58, 28), (30, 76, 46), (50, 90, 66) })
                    p.At(Matrix3x2.CreateRotation(float.DegreesToRadians(-turn)) * Matrix3x2.CreateTranslation(x, y), p => p.Fill(Craft.Box(0, 0, 60, 6, 3), horns.Darker(0.24f)));
            });
        })],
    };

    /// <summary>With antlers.</summary>
    public static IHead Reindeer(Color fur, Color antlers) => new OwnHead(
        p => p.Fill(Long(62, 50, 164), fur),
        p =>
        {
            p.Fill(Shape.Ellipse(new(-50, -4, 100, 72)), fur.Lighter(0.5f));
            p.Fill(Shape.Ellipse(new(-22, 36, 44, 36)), fur.Darker(0.6f));
            p.Fill(Shape.Ellipse(new(-12, 55, 14, 9)), Color.White.WithAlpha(0.55f));
        })
    {
        Face = new Face { Eye = new(38, 98), Mouth = new(0, 22) },
        Top = 158,
        Loose = [.. Sideways(fur.Darker(0.14f), new(56, 118)), .. Horns(new(28, 148), p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(10, 44, 44, 58).Curve(66, 70, 58, 112)), antlers, 15);
            p.Stroke(Shape.Draw(static o => o.Move(26, 46).Curve(18, 66, 22, 88)), antlers, 13);
            p.Stroke(Shape.Draw(static o => o.Move(54, 66).Curve(78, 70, 86, 90)), antlers, 13);
        })],
    };

    public static IHead Giraffe(Color fur, Color marks) => new OwnHead(
        p => p.Fill(Long(58, 48, 160), fur),
        p =>
        {
            p.Fill(Shape.Ellipse(new(-54, -8, 108, 72)), fur.Lighter(0.5f));
            Nostrils(p, 20, 46, marks);
        })
    {
        Face = new Face { Eye = new(38, 98), Mouth = new(0, 22), IsPlain = true },
        Top = 154,
        Loose = [.. Sideways(fur.Darker(0.12f), new(50, 122)), .. Horns(new(24, 146), p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(4, 36)), fur.Darker(0.12f), 13);
            p.Fill(Shape.Circle(new(5, 42), 13), marks);
        })],
    };

    /// <summary>With a trunk that swings and large ears.</summary>
    public static IHead Elephant(Color fur) => new OwnHead(
        p => p.Fill(Shape.Draw(static o => o.Move(0, 170).Curve(70, 172, 92, 130, 86, 84).Curve(80, 30, 50, 4, 0, 4).Curve(-50, 4, -80, 30, -86, 84).Curve(-92, 130, -70, 172, 0, 170).Close()), fur),
        static _ => { })
    {
        Face = new Face { Eye = new(46, 100), Mouth = new(-32, 30), IsPlain = true },
        Top = 162,
        Loose =
        [
            .. OwnHead.Pair("ear", new(66, 116), new(80, -16), p =>
            {
                p.Fill(Shape.Soft(new(-24, 46), new(40, 74), new(106, 52), new(104, -34), new(52, -92), new(-4, -64), new(-20, -10)), fur.Darker(0.1f));
                p.Fill(Shape.Soft(new(0, 26), new(40, 48), new(82, 34), new(80, -22), new(46, -62), new(10, -42)), Color.Rgb(0xF2B7BE));
            }),
            new LoosePart("trunk", new(6, 78), new(14, -80), BodyParts.Part("trunk", 260, 300, new(0.5f, 0.6f), p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Curve(-6, -64, 14, -88).Curve(38, -112, 64, -84)), fur.Darker(0.05f), 40);
                for (var i = 0; i < 3; i++)
                    p.Stroke(Shape.Draw(o => o.Move(-12, -22 - (i * 20)).Curve(0, -27 - (i * 20), 12, -22 - (i * 20))), fur.Darker(0.17f), 4);
                p.Fill(Shape.Ellipse(Rect.Around(new(73, -76), new(14, 19))), Color.Rgb(0xF2B7BE));
            })) { IsInFront = true, Swings = 1.3f },
        ],
    };

    /// <summary>Wider at the brow than at the chin, which is the origin.</summary>
    private static Shape Long(float brow, float chin, float height) => Shape.Draw(o => o.Move(0, height)
        .Curve(brow * 0.9f, height, brow * 1.2f, height * 0.72f, brow, height * 0.46f)
        .Curve(chin * 1.1f, height * 0.2f, chin, 0, 0, 0)
        .Curve(-chin, 0, -chin * 1.1f, height * 0.2f, -brow, height * 0.46f)
        .Curve(-brow * 1.2f, height * 0.72f, -brow * 0.9f, height, 0, height).Close());

    private static void Nostrils(Painter p, float x, float y, Color color)
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(x * side, y), new(11, 14))), color);
    }

    private static IReadOnlyList<LoosePart> Sideways(Color color, Vector2 joint) => OwnHead.Pair("ear", joint, new(60, -16), p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-12, 14).Curve(30, 34, 74, 2).Curve(56, -34, -10, -18).Close()), color);
        p.Fill(Shape.Draw(static o => o.Move(6, 6).Curve(32, 18, 58, 0).Curve(42, -18, 6, -8).Close()), Color.Rgb(0xF4B3AE));
    });

    /// <summary>Horns like the house of a snail, beside the ears.</summary>
    private static IEnumerable<LoosePart> Curled(Color color) => Horns(new(52, 138), p =>
    {
        var horn = Shape.Draw(static o => o.Move(-6, 0).Curve(20, 44, 72, 30, 70, -14).Curve(68, -50, 22, -52, 22, -20).Curve(24, -2, 44, -4, 42, -18));
        p.Stroke(horn, color.Darker(0.2f), 27);
        p.Stroke(horn, color, 20);
    });

    /// <summary>Horns hardly swing.</summary>
    private static IEnumerable<LoosePart> Horns(Vector2 joint, Action<Painter> draw) => OwnHead.Pair("horn", joint, new(20, 60), draw).Select(static horn => horn with { Swings = 9 });
}
