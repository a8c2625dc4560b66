namespace Tovana.Stock;

/// <summary>Draws the eyes of each mood, with the brows, tears and blushes that go with them.</summary>
internal static class MoodEyes
{
    private static readonly Color s_pupil = new Face().Eyes, s_tear = Color.Rgb(0xDDF3FF), s_wet = Color.Rgb(0x3F9BE0), s_blush = Color.Rgb(0xFF5C7A, 0.5f);

    public static Attachment Open(Face face, Mood mood) => FaceParts.Eyes("open", face, (p, side) => Open(p, face, mood, side), p => Surround(p, face, mood));

    /// <summary>Those of somebody who stays glad: the cheeks push up the lower lids, but nobody keeps the eyes shut for long.</summary>
    public static Attachment Smiling(Face face) => FaceParts.Eyes("open", face, (p, _) =>
        p.Within(Shape.Draw(static o => o.Move(-20, -13).Curve(0, -4, 20, -13).Line(20, 30).Line(-20, 30).Close()), p => FaceParts.Ball(p, face, 26, 32)), p => Surround(p, face, Mood.Glad));

    public static Attachment Closed(Face face, Mood mood) =>
        FaceParts.Eyes("closed", face, (p, _) => FaceParts.Lid(p, face.Lids, mood == Mood.Glad ? 17 : -9), p => Surround(p, face, mood));

    /// <summary>What surrounds the eyes while they look somewhere.</summary>
    public static Attachment Frame(Face face, Mood mood) => FaceParts.Eyes("frame", face, static (_, _) => { }, p => Surround(p, face, mood));

    public static Attachment White(Face face) => HeadParts.Part("white", p => FaceParts.Pair(p, face, (p, _) => White(p, face, 44, 48)));

    public static Attachment Pupils(Face face) => HeadParts.Part("pupils", p => FaceParts.Pair(p, face, static (p, _) => Pupil(p, 22, 27)));

    private static void Open(Painter p, Face face, Mood mood, int side)
    {
        switch (mood)
        {
            case Mood.Glad:
                FaceParts.Lid(p, face.Lids, 17);
                break;
            // Alone, an eye below a slanting lid or brow looks angry.
            case Mood.Sad when face.IsSide:
                FaceParts.Ball(p, face, 25, 30);
                break;
            case Mood.Sad:
                Lidded(p, face, side, 16, 0, p => p.At(0, -3, p => FaceParts.Ball(p, face, 25, 30)));
                break;
            case Mood.Crying:
                FaceParts.Lid(p, face.Lids, -12);
                break;
            case Mood.Angry:
                Lidded(p, face, side, -2, 13, p => FaceParts.Ball(p, face, 26, 30));
                break;
            case Mood.Afraid:
                White(p, face, 42, 48);
                Pupil(p, 12, 14);
                break;
            case Mood.Surprised:
                White(p, face, 42, 48);
                Pupil(p, 24, 29);
                break;
            case Mood.Disgusted:
                p.Stroke(Shape.Draw(o => o.Move(15 * side, 11).Line(-12 * side, 0).Line(15 * side, -11)), face.Lids, 7);
                break;
            case Mood.Shy:
                White(p, face, 38, 38);
                p.At(-7, -7, static p => Pupil(p, 20, 22));
                break;
            case Mood.Proud:
                FaceParts.Lid(p, face.Lids, -10);
                break;
            case Mood.Concerned:
                FaceParts.Ball(p, face, 25, 32);
                break;
            case Mood.Tired:
                Lidded(p, face, side, 0, -3, p => FaceParts.Ball(p, face, 25, 30));
                break;
            default:
                FaceParts.Ball(p, face, 23, 30);
                break;
        }
    }

    /// <summary>How high the inner and outer ends of a brow are above its place, and how far it arches; null leaves it as it is.</summary>
    private static (float Inner, float Outer, float Arch)? BrowOf(Mood mood) => mood switch
    {
        Mood.Glad => (4, 3, 12),
        Mood.Sad => (9, -8, 2),
        Mood.Crying => (9, -10, 0),
        Mood.Angry => (-15, 5, 0),
        Mood.Afraid => (14, -1, 4),
        Mood.Surprised => (12, 10, 12),
        Mood.Disgusted => (-9, -6, 7),
        Mood.Shy => (7, -2, 4),
        Mood.Proud => (5, 5, 12),
        Mood.Tired => (0, -8, 2),
        Mood.Concerned => (10, -1, 5),
        _ => null,
    };

    private static void Surround(Painter p, Face face, Mood mood)
    {
        if (BrowOf(mood) is not { } brow)
            face.Brows?.Draw(p);
        else if (!face.IsSide || mood != Mood.Sad)
            Brow(p, face, brow.Inner, brow.Outer, brow.Arch);
        Each(p, face, p =>
        {
            if (mood == Mood.Crying)
                Stream(p);
            else if (mood == Mood.Shy)
                p.Fill(Shape.Ellipse(Rect.Around(new(14, -32), new(40, 24))), s_blush);
            else if (mood == Mood.Tired)
                p.Stroke(Shape.Draw(static o => o.Move(-13, -21).Curve(0, -28, 13, -21)), face.Lids.WithAlpha(0.45f), 4.5f);
        });
    }

    /// <summary>A brow on each side, turned as if the nose were on the left.</summary>
    public static void Brow(Painter p, Face face, float inner, float outer, float arch) => Each(p, face, p =>
        p.At(0, face.BrowHeight, p => p.Stroke(Shape.Draw(o => o.Move(-17, inner).Curve(0, ((inner + outer) / 2) + arch, 17, outer)), face.Brows?.Color ?? face.Eyes, 7.5f)));

    /// <summary>Draws something at each eye, mirrored at the left one.</summary>
    private static void Each(Painter p, Face face, Action<Painter> draw) =>
        FaceParts.Pair(p, face, (p, side) => p.At(Matrix3x2.CreateScale(side, 1), draw));

    /// <summary>Shows an eye only below its lid, which goes from one height at the nose to another one outside.</summary>
    private static void Lidded(Painter p, Face face, int side, float inner, float outer, Action<Painter> eye)
    {
        var (left, right) = side > 0 ? (inner, outer) : (outer, inner);
        p.Within(Shape.Polygon(new(-20, left), new(20, right), new(20, -30), new(-20, -30)), eye);
        p.Stroke(Shape.Draw(o => o.Move(-17, left).Line(17, right)), face.Lids, 6);
    }

    private static void White(Painter p, Face face, float width, float height)
    {
        var white = Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, height)));
        p.Fill(white, face.Eyes == s_pupil ? Color.White : face.Eyes);
        p.Stroke(white, s_pupil.WithAlpha(0.55f), 3);
    }

    private static void Pupil(Painter p, float width, float height)
    {
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, height))), s_pupil);
        p.Fill(Shape.Circle(new(-width * 0.15f, height * 0.22f), width * 0.2f), Color.White);
    }

    private static void Stream(Painter p)
    {
        var tears = Shape.Draw(static o => o.Move(-7, -12).Curve(-11, -30, -10, -48).Curve(-6, -60, 6, -60, 10, -48).Curve(11, -30, 7, -12).Close());
        p.Fill(tears, s_tear);
        p.Stroke(tears, s_wet, 3.5f);
    }
}
