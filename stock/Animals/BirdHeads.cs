namespace Tovana.Stock;

/// <summary>The heads of birds.</summary>
internal static class BirdHeads
{
    private static readonly Shape s_skull = Shape.Ellipse(new(-84, 0, 168, 160));
    private static readonly Color s_red = Color.Rgb(0xEE4B43), s_cheeks = Color.Rgb(0xFF7F7F, 0.42f);

    /// <summary>Round, with a few feathers on the top.</summary>
    public static IHead Round(Color fur, Color? brow = null, Beak beak = Beak.Pointed) => Make(beak, p =>
    {
        p.Fill(s_skull, fur);
        if (brow is { } color)
            p.Within(s_skull, p => p.Fill(Shape.Ellipse(new(-70, -50, 140, 110)), color));
    }, p => Cheeks(p, beak == Beak.Bill ? 0 : 55), new(38, 84), beak == Beak.Bill ? null : Tuft(fur.Darker(0.08f)));

    /// <summary>With a comb, or a ball of feathers instead, and red lobes below the beak.</summary>
    /// <param name="face">What is around the eyes of dark ones.</param>
    public static IHead Chicken(Color fur, Color? face = null, Color? crest = null) => Make(Beak.Pointed, p =>
    {
        p.Fill(s_skull, fur);
        if (face is { } color)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(37 * side, 80), new(68, 80))), color);
    }, static p =>
    {
        Cheeks(p, 55);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(10 * side, 18), new(22, 38))), s_red);
    }, new(40, 88), crest is { } feathers ? Crest(feathers) : Comb());

    /// <summary>Dark, with a white face.</summary>
    public static IHead Penguin(Color fur) => Make(Beak.Pointed, p =>
    {
        p.Fill(s_skull, fur);
        p.Within(s_skull, static p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(36 * side, 68), new(78, 108))), Color.White);
        });
    }, static p => Cheeks(p, 54), new(36, 80), null);

    /// <summary>Seen from its side, with a long beak and a pouch below it.</summary>
    public static IHead Pelican(Color fur) => new OwnHead(p => p.Fill(Shape.Ellipse(new(-66, 14, 136, 130)), fur), static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(30, 66).Curve(44, -34, 96, -40, 132, -10).Curve(160, 12, 184, 30, 200, 44).Line(40, 76).Close()), Color.Rgb(0xF59A42));
        p.Fill(Shape.Draw(static o => o.Move(32, 96).Curve(96, 88, 160, 70, 198, 60).Curve(212, 54, 210, 36, 200, 30).Curve(196, 42, 186, 46, 176, 48).Curve(120, 58, 80, 66, 36, 68).Close()), Color.Rgb(0xFFC55A));
        p.Fill(Shape.Ellipse(Rect.Around(new(4, 62), new(28, 18))), s_cheeks);
    })
    {
        Face = new Face { Eye = new(16, 96), Mouth = new(84, 34), IsPlain = true, IsSide = true },
        Top = 142,
        Loose = [Tuft(fur.Darker(0.08f))],
    };

    /// <summary>Two large discs around the eyes, and ears of feathers.</summary>
    public static IHead Owl(Color fur, Color discs) => Make(Beak.Pointed, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-88, 166).Curve(-50, 144, 0, 144).Curve(50, 144, 88, 166).Curve(98, 120, 92, 76).Curve(84, 0, 0, 0).Curve(-84, 0, -92, 76).Curve(-98, 120, -88, 166).Close()), fur);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(40 * side, 86), 45), discs);
            p.Fill(Shape.Circle(new(40 * side, 86), 30), Color.White);
        }
    }, static _ => { }, new(40, 86), null);

    /// <summary>Round, with dark flecks on the brow.</summary>
    public static IHead SnowyOwl(Color fur, Color flecks) => Make(Beak.Pointed, p =>
    {
        p.Fill(Shape.Ellipse(new(-90, 0, 180, 158)), fur.Darker(0.04f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(38 * side, 80), 44), fur);
        foreach (var (x, y) in new[] { (-40f, 134f), (-14, 144), (14, 144), (40, 134), (0, 128), (-70, 116), (70, 116) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(15, 8))), flecks);
    }, static _ => { }, new(40, 84), null);

    private static OwnHead Make(Beak beak, Action<Painter> skull, Action<Painter> muzzle, Vector2 eye, LoosePart? top) => new(skull, muzzle)
    {
        Face = new Face { Eye = eye, Mouth = new(0, beak == Beak.Bill ? 26 : 36), Beak = beak },
        Top = 152,
        Loose = top is null ? [] : [top],
    };

    private static void Cheeks(Painter p, float x)
    {
        foreach (var side in x > 0 ? new[] { -1, 1 } : [])
            p.Fill(Shape.Ellipse(Rect.Around(new(x * side, 52), new(28, 18))), s_cheeks);
    }

    private static LoosePart Comb() => new("top", new(0, 146), new(0, 34), BodyParts.Part("comb", 160, 120, new(0.5f, 0.3f), static p =>
    {
        foreach (var (x, y, size) in new[] { (-28f, 10f, 17f), (0, 20, 21), (28, 10, 17) })
            p.Fill(Shape.Circle(new(x, y), size), s_red);
        p.Fill(Shape.Box(new(-40, -20, 80, 34), 14), s_red);
    }));

    private static LoosePart Crest(Color color) => new("top", new(0, 138), new(0, 44), BodyParts.Part("crest", 240, 200, new(0.5f, 0.3f), p =>
    {
        foreach (var (i, (x, y, size)) in new[] { (-52f, 0f, 30f), (52, 0, 30), (-38, 32, 32), (38, 32, 32), (0, 48, 36), (0, 14, 44) }.Index())
            p.Fill(Shape.Circle(new(x, y), size), color.Darker(i % 3 == 1 ? 0.06f : 0));
    }));

    private static LoosePart Tuft(Color color) => new("top", new(0, 150), new(0, 40), BodyParts.Part("tuft", 120, 120, new(0.5f, 0.3f), p =>
    {
        foreach (var turn in new[] { -0.6f, 0.6f, 0 })
            p.At(Matrix3x2.CreateRotation(turn), p => p.Fill(Shape.Ellipse(new(-9, -12, 18, 46)), color.Darker(turn == 0 ? 0 : 0.06f)));
    }));
}
