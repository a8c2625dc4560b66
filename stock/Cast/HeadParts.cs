namespace Tovana.Stock;

/// <summary>Draws heads and the parts that move in them. The origin is the neck.</summary>
internal static class HeadParts
{
    public const float Width = 250, Height = 300;

    private const float Radius = 82, Middle = 78, EyeX = 34, EyeY = 88;
    private static readonly Color s_dark = Color.Rgb(0x3A2B3C);

    /// <summary>A picture of a head's size whose origin lies on the neck.</summary>
    public static Attachment Part(string name, Action<Painter> draw) =>
        new(name, new Sprite(Picture.Draw(name, Width, Height, p => p.At(0, -Height / 2 + 20, draw))) { Pivot = new Vector2(0.5f, 20 / Height) });

    public static void Head(Painter p, Look look)
    {
        DrawEars(p, look);
        var skull = Shape.Ellipse(new(-Radius - 8, Middle - Radius + 2, (Radius + 8) * 2, (Radius * 2) - 6));
        p.Fill(skull, look.Fur);
        p.Within(skull, p => p.Fill(Shape.Ellipse(new(-Radius - 30, Middle - Radius - 40, (Radius + 30) * 2, 70)), look.Fur.Darker(0.08f)));
        if (look.Patches is { } patches)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new((EyeX + 2) * side, EyeY - 2), new(44, 52))), patches);
        if (look.HasBeak)
            p.Fill(Shape.Draw(o => o.Move(-22, 62).Curve(0, 78, 22, 62).Curve(12, 40, 0, 36).Curve(-12, 40, -22, 62).Close()), Color.Rgb(0xF7A23B));
        else
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 48), new(84, 60))), look.Muzzle);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 64), new(30, 20))), look.Nose);
            p.Fill(Shape.Ellipse(Rect.Around(new(-5, 68), new(10, 5))), Color.White.WithAlpha(0.5f));
        }
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(64 * side, 58), new(26, 16))), Color.Rgb(0xFF8F8F, 0.5f));
    }

    public static void OpenEyes(Painter p, Look look) => BothEyes(p, look, static (p, x) =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(x, EyeY), new(22, 29))), s_dark);
        p.Fill(Shape.Circle(new(x - 4, EyeY + 7), 5), Color.White);
        p.Fill(Shape.Circle(new(x + 5, EyeY - 6), 2.5f), Color.White.WithAlpha(0.8f));
    });

    public static void WideEyes(Painter p, Look look) => BothEyes(p, look, static (p, x) =>
    {
        p.Fill(Shape.Circle(new(x, EyeY + 2), 20), Color.White);
        p.Fill(Shape.Circle(new(x, EyeY + 2), 11), s_dark);
        p.Fill(Shape.Circle(new(x - 3, EyeY + 6), 4), Color.White);
    });

    public static void ClosedEyes(Painter p, Look look) => Lids(p, look, 8);

    public static void HappyEyes(Painter p, Look look) => Lids(p, look, -13);

    public static void SadEyes(Painter p, Look look)
    {
        OpenEyes(p, look);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move((EyeX - 12) * side, EyeY + 30).Line((EyeX + 13) * side, EyeY + 22)), s_dark.WithAlpha(0.75f), 6);
    }

    public static void Smile(Painter p, Look look) => Line(p, look, 10);

    public static void Frown(Painter p, Look look) => Line(p, look, -9);

    public static void Talk(Painter p, Look look) => Mouth(p, look, 30, 18);

    public static void Laugh(Painter p, Look look) => Mouth(p, look, 44, 28);

    public static void Round(Painter p, Look look)
    {
        if (!look.HasBeak)
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 34), new(17, 21))), Color.Rgb(0x7C2F45));
    }

    private static void BothEyes(Painter p, Look look, Action<Painter, float> eye)
    {
        eye(p, -EyeX);
        eye(p, EyeX);
        Glasses(p, look);
    }

    private static void Lids(Painter p, Look look, float bend) => BothEyes(p, look, (p, x) =>
        p.Stroke(Shape.Draw(o => o.Move(x - 13, EyeY).Curve(x, EyeY - bend - (bend < 0 ? -6 : 6), x + 13, EyeY)), s_dark, 6));

    private static void Glasses(Painter p, Look look)
    {
        if (!look.HasGlasses)
            return;
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Circle(new(EyeX * side, EyeY), 27), Color.Rgb(0x4D5BA8), 6);
        p.Stroke(Shape.Draw(static o => o.Move(-8, EyeY + 4).Curve(0, EyeY + 10, 8, EyeY + 4)), Color.Rgb(0x4D5BA8), 6);
    }

    private static void Line(Painter p, Look look, float bend)
    {
        var y = look.HasBeak ? 34f : 40;
        if (!look.HasBeak)
            p.Stroke(Shape.Draw(o => o.Move(-17, y).Curve(-9, y - bend, 0, y).Curve(9, y - bend, 17, y)), s_dark, 5);
    }

    private static void Mouth(Painter p, Look look, float width, float height)
    {
        if (look.HasBeak)
        {
            p.Fill(Shape.Draw(o => o.Move(-15, 46).Curve(0, 46 - height, 15, 46).Close()), Color.Rgb(0xD97B1F));
            return;
        }
        var mouth = Shape.Draw(o => o.Move(-width / 2, 44).Line(width / 2, 44).Curve(width / 2, 44 - height, 0, 44 - height).Curve(-width / 2, 44 - height, -width / 2, 44).Close());
        p.Fill(mouth, Color.Rgb(0x7C2F45));
        p.Within(mouth, p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 46 - height), new(width * 0.7f, 16))), Color.Rgb(0xFF7F8E)));
    }

    private static void DrawEars(Painter p, Look look)
    {
        foreach (var side in new[] { -1, 1 })
            switch (look.Ears)
            {
                case Ears.Round:
                    p.Fill(Shape.Circle(new(62 * side, 144), 31), look.Fur);
                    p.Fill(Shape.Circle(new(62 * side, 142), 18), look.InnerEar);
                    break;
                case Ears.Pointed:
                    p.Fill(Shape.Draw(o => o.Move(26 * side, 146).Curve(52 * side, 214, 78 * side, 206).Curve(96 * side, 160, 86 * side, 104).Close()), look.Fur);
                    p.Fill(Shape.Draw(o => o.Move(46 * side, 146).Curve(60 * side, 186, 73 * side, 182).Curve(82 * side, 150, 74 * side, 122).Close()), look.InnerEar);
                    break;
                case Ears.Long:
                    p.At(Matrix3x2.CreateRotation(-0.16f * side) * Matrix3x2.CreateTranslation(38 * side, 136), p =>
                    {
                        p.Fill(Shape.Ellipse(new(-22, -10, 44, 136)), look.Fur);
                        p.Fill(Shape.Ellipse(new(-11, 8, 22, 102)), look.InnerEar);
                    });
                    break;
                case Ears.Floppy:
                    p.Fill(Shape.Draw(o => o.Move(48 * side, 148).Curve(108 * side, 168, 112 * side, 96).Curve(112 * side, 46, 88 * side, 52).Curve(74 * side, 70, 72 * side, 110).Close()), look.Fur.Darker(0.22f));
                    break;
            }
        switch (look.Ears)
        {
            case Ears.Tuft:
                foreach (var turn in new[] { -0.5f, 0, 0.5f })
                    p.At(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(0, 150), p => p.Fill(Shape.Ellipse(new(-9, -6, 18, 46)), look.Fur.Darker(0.08f)));
                break;
            case Ears.Spikes:
                for (var i = -2; i < 3; i++)
                    p.At(Matrix3x2.CreateRotation(-i * 0.42f) * Matrix3x2.CreateTranslation(0, Middle), p => p.Fill(Shape.Draw(static o => o.Move(-17, 72).Curve(-4, 116, 0, 116).Curve(4, 116, 17, 72).Close()), look.InnerEar));
                break;
            case Ears.Antenna:
                p.Stroke(Shape.Draw(static o => o.Move(0, 150).Curve(4, 176, -2, 196)), look.Fur.Darker(0.25f), 8);
                p.Fill(Shape.Star(5, 26, 13).Move(-2, 212), Color.Rgb(0xFFD447));
                break;
        }
    }
}
