namespace Tovana.Stock;

/// <summary>Draws heads. The origin is the neck.</summary>
internal static class HeadParts
{
    public const float Top = 166;

    /// <summary>How far below the seat of a hat the rim of a helmet is.</summary>
    private const float HelmetRim = 38;

    private static readonly Shape s_skull = Shape.Draw(static o => o.Move(0, Top)
        .Curve(60, Top, 97, 130, 97, 78).Curve(97, 28, 56, 2, 0, 2)
        .Curve(-56, 2, -97, 28, -97, 78).Curve(-97, 130, -60, Top, 0, Top).Close());

    public static Attachment Skull(Look look) => Part("head", p => p.Fill(s_skull, look.Fur));

    /// <summary>What moves with the face when the character looks around: muzzle, nose, cheeks.</summary>
    public static Attachment Muzzle(Look look) => Part("muzzle", p => p.Within(s_skull, p =>
    {
        var eye = new Face().Eye;
        if (look.Patches is { } patches)
            foreach (var side in new[] { -1, 1 })
                p.At(Matrix3x2.CreateRotation(0.35f * side) * Matrix3x2.CreateTranslation((eye.X + 1) * side, eye.Y - 2), p =>
                    p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(46, 56))), patches));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(68 * side, 48), new(30, 19))), look.Cheeks);
        if (look.HasBeak)
            return;
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 42), new(88, 62))), look.Muzzle);
        p.Fill(Shape.Draw(static o => o.Move(0, 68).Curve(18, 70, 20, 60, 13, 54).Curve(6, 46, -6, 46, -13, 54).Curve(-20, 60, -18, 70, 0, 68).Close()), look.Nose);
        p.Fill(Shape.Ellipse(Rect.Around(new(-5, 63), new(9, 4.5f))), Color.White.WithAlpha(0.45f));
    }));

    /// <summary>Something that sits on the head; its lower edge goes around it.</summary>
    public static Attachment Hat(Picture hat, float? width = null) =>
        new(hat.Name, new Sprite(hat) { PixelsPerUnit = width is { } own ? hat.Size.X / own : 1, Pivot = new(0.5f, 0.2f) });

    /// <summary>It comes down to the forehead, and its strap goes around the chin.</summary>
    /// <param name="seat">How high above the neck hats sit.</param>
    public static Attachment Helmet(Picture helmet, float seat) => new(helmet.Name, new Sprite(Things.ShellOf(helmet)) { Pivot = new(0.5f, 0.5f) })
    {
        Over = BodyParts.Part("chin strap", 230, 2 * seat, new(0.5f, 1), p => p.At(0, -HelmetRim, p => Things.ChinStrap(p, seat - HelmetRim - 4))),
    };

    /// <summary>A picture as large as a head, whose origin is the neck.</summary>
    public static Attachment Part(string name, Action<Painter> draw) => BodyParts.Part(name, 230, 200, new(0.5f, 0.1f), draw);
}
