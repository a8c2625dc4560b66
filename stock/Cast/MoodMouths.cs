namespace Tovana.Stock;

/// <summary>Draws the mouths and beaks of each mood: at rest, and open to talk.</summary>
internal static class MoodMouths
{
    private static readonly Color s_dark = new Face().Eyes, s_throat = Color.Rgb(0x7C2F45), s_tongue = Color.Rgb(0xFF7F8E);

    public static Attachment Rest(Face face, Mood mood) => FaceParts.Mouth("smile", face, p =>
    {
        if (face.Beak != Beak.None)
            Peck(p, face, mood, mood switch { Mood.Glad => 18, Mood.Crying => 20, Mood.Surprised => 22, Mood.Afraid => 8, Mood.Disgusted => 8, _ => 0 });
        else
            Rest(p, mood);
    });

    public static Attachment Talk(Face face, Mood mood, float width, float height) => FaceParts.Mouth("talk", face, p =>
    {
        if (face.Beak != Beak.None)
            Peck(p, face, mood, height * 0.8f);
        else if (BendOf(mood) < 0)
            Wail(p, width, height);
        else
            FaceParts.Open(p, width, height);
    });

    /// <summary>How far the corners of the mouth are up.</summary>
    private static float BendOf(Mood mood) => mood switch
    {
        Mood.Glad or Mood.Proud => 1,
        Mood.Shy => 0.5f,
        Mood.Sad or Mood.Crying => -1,
        Mood.Angry or Mood.Disgusted or Mood.Afraid => -0.7f,
        Mood.Tired or Mood.Concerned => -0.4f,
        _ => 0,
    };

    private static void Rest(Painter p, Mood mood)
    {
        switch (mood)
        {
            case Mood.Glad:
                FaceParts.Open(p, 54, 32);
                break;
            case Mood.Sad:
                Line(p, 6.5f, static o => o.Move(-20, -13).Curve(0, 9, 20, -13));
                break;
            case Mood.Crying:
                Wail(p, 44, 28);
                break;
            case Mood.Angry:
                var teeth = Shape.Draw(static o => o.Move(-23, -17).Curve(-20, 1, 0, 1).Curve(20, 1, 23, -17).Curve(0, -12, -23, -17).Close());
                p.Fill(teeth, Color.White);
                p.Within(teeth, static p => p.Stroke(Shape.Draw(static o => o.Move(-11, 4).Line(-11, -20).Move(0, 4).Line(0, -20).Move(11, 4).Line(11, -20)), s_dark, 3));
                p.Stroke(teeth, s_dark, 5);
                break;
            case Mood.Afraid:
                Line(p, 6, static o => o.Move(-24, -10).Curve(-18, 4, -12, -6).Curve(-6, -16, 0, -6).Curve(6, 4, 12, -6).Curve(18, -16, 24, -6));
                break;
            case Mood.Surprised:
                var round = Shape.Ellipse(Rect.Around(new(0, -9), new(25, 32)));
                p.Fill(round, s_throat);
                p.Stroke(round, s_dark, 4.5f);
                break;
            case Mood.Disgusted:
                p.Fill(Shape.Draw(static o => o.Move(-4, -3).Curve(-6, -28, 6, -30).Curve(20, -30, 16, -6).Close()), s_tongue);
                Line(p, 6, static o => o.Move(-22, -12).Curve(-4, 8, 22, -8));
                break;
            case Mood.Shy:
                Line(p, 5.5f, static o => o.Move(-10, -4).Curve(2, -13, 10, -1));
                break;
            case Mood.Concerned:
                Wail(p, 25, 15);
                break;
            case Mood.Proud:
                Line(p, 6, static o => o.Move(-25, 2).Curve(2, -26, 25, 6));
                break;
            default:
                Line(p, 5.5f, static o => o.Move(-14, -9).Curve(-4, -2, 14, -8));
                break;
        }
    }

    private static void Line(Painter p, float width, Action<Outline> draw) => p.Stroke(Shape.Draw(draw), s_dark, width);

    /// <summary>An open mouth whose corners hang.</summary>
    private static void Wail(Painter p, float width, float height)
    {
        var (half, low) = (width / 2, 1 - height);
        var mouth = Shape.Draw(o => o.Move(-half, low).Curve(-half, 3, half, 3, half, low).Curve(0, low + (height * 0.25f), -half, low).Close());
        p.Fill(mouth, s_throat);
        p.Within(mouth, p => p.Fill(Shape.Ellipse(Rect.Around(new(0, low), new(width * 0.6f, height * 0.7f))), s_tongue));
        p.Stroke(mouth, s_dark, 3.5f);
    }

    private static void Peck(Painter p, Face face, Mood mood, float gap)
    {
        var (bend, width, height) = (BendOf(mood) * 10, face.Beak == Beak.Bill ? 52 : 33, face.Beak == Beak.Bill ? 16 : 17);
        // Of a smile only its corners are seen beside the beak.
        if (bend <= 0)
            FaceParts.Peck(p, face.Beak, gap);
        if (bend != 0)
            p.Stroke(Shape.Draw(o => o.Move(-width, height + bend).Curve(-width * 0.4f, height - bend, 0, height - (bend * 0.8f)).Curve(width * 0.4f, height - bend, width, height + bend)), s_dark, 5);
        if (bend > 0)
            FaceParts.Peck(p, face.Beak, gap);
    }
}
