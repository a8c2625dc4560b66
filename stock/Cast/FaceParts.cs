/*
 * Turns a Face into two sets of attachments, its eyes and its mouths, with one attachment for each
 * named expression. Eyes(face) and Mouths(face) choose the shapes; Mouth and the longer Eyes wrap
 * a shape with HeadParts.Part and move the origin to the place the face gives, so that Ball, Lid,
 * Open and Peck can draw around zero, with y upwards. Pair runs an eye shape once for each eye
 * shown and tells it the side. Only fixed colours are kept here, so what differs between figures
 * has to come in through Face.
 */
namespace Tovana.Stock;

/// <summary>Draws eyes and mouths, one for each mood.</summary>
internal static class FaceParts
{
    /// <summary>
    /// The dark colour is read from a default Face, so it equals the eyes of a face that sets no
    /// colour of its own; "wide" relies on that when it compares the two.
    /// </summary>
    private static readonly Color s_dark = new Face().Eyes, s_throat = Color.Rgb(0x7C2F45), s_tongue = Color.Rgb(0xFF7F8E), s_beak = Color.Rgb(0xF7A23B);

    public static Attachment[] Eyes(Face face) =>
    [
        Eyes("open", face, (p, _) => Ball(p, face, 23, 30)),
        Eyes("closed", face, (p, _) => Lid(p, face.Eyes, -8)),
        Eyes("happy", face, (p, _) => Lid(p, face.Eyes, 15)),
        Eyes("wink", face, (p, side) =>
        {
            // In profile Pair passes -1 for the only eye, so without the check of IsSide a wink
            // would leave that eye open.
            if (side > 0 || face.IsSide)
                Lid(p, face.Eyes, 15);
            else
                Ball(p, face, 23, 30);
        }),
        Eyes("wide", face, (p, _) =>
        {
            // Only eyes of the default dark colour get a white behind them. It is 42 by 46 around
            // a ball of 24 by 28, which leaves a rim of 9 on each side.
            if (face.Eyes == s_dark)
                p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(42, 46))), Color.White);
            Ball(p, face, 24, 28);
        }),
        Eyes("sad", face, (p, side) =>
        {
            Ball(p, face, 23, 28);
            // A face without brows gets a short line that falls from 30 at the nose to 20 outside.
            // A face with brows gets MoodEyes.Brow instead, through the last argument.
            if (face.Brows is null)
                p.Stroke(Shape.Draw(o => o.Move(-12 * side, 30).Curve(2 * side, 28, 14 * side, 20)), face.Eyes.WithAlpha(0.7f), 6);
        }, face.Brows is null ? null : p => MoodEyes.Brow(p, face, 8, -5, 2)),
    ];

    /// <summary>
    /// Both lists must offer the same six names. A beak has one shape and differs only in how far
    /// it opens, so its smile and frown are alike.
    /// </summary>
    public static Attachment[] Mouths(Face face) => face.Beak != Beak.None
        ?
        [
            Mouth("smile", face, p => Peck(p, face.Beak, 0)),
            Mouth("talk", face, p => Peck(p, face.Beak, 12)),
            Mouth("laugh", face, p => Peck(p, face.Beak, 20)),
            Mouth("frown", face, p => Peck(p, face.Beak, 0)),
            Mouth("round", face, p => Peck(p, face.Beak, 15)),
            Mouth("chew", face, p => Peck(p, face.Beak, 5)),
        ]
        :
        [
            Mouth("smile", face, p => Smile(p, face.IsPlain)),
            Mouth("talk", face, static p => Open(p, 30, 20)),
            Mouth("laugh", face, static p => Open(p, 46, 30)),
            Mouth("frown", face, static p => p.Stroke(Shape.Draw(static o => o.Move(-15, -10).Curve(0, 4, 15, -10)), s_dark, 5.5f)),
            Mouth("round", face, static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, -8), new(18, 22))), s_throat)),
            Mouth("chew", face, static p => p.Stroke(Shape.Draw(static o => o.Move(-11, -5).Curve(0, -10, 11, -5)), s_dark, 6)),
        ];

    public static Attachment Mouth(string name, Face face, Action<Painter> draw) => HeadParts.Part(name, p => p.At(face.Mouth.X, face.Mouth.Y, draw));

    /// <summary>Eyes with what surrounds them: without anything said, the brows of the face.</summary>
    public static Attachment Eyes(string name, Face face, Action<Painter, int> eye, Action<Painter>? surround = null) => HeadParts.Part(name, p =>
    {
        // Order matters: brows go over the eyes, and glasses over both. A surround replaces the
        // brows of the face, it isn't added to them.
        Pair(p, face, eye);
        (surround ?? face.Brows?.Draw)?.Invoke(p);
        if (!face.HasGlasses)
            return;
        // Half the width of the bridge. With the eye at 41 it ends at 11, just inside the rim of
        // the glass, which begins at 41 - 31 = 10.
        var (frame, bridge) = (Color.Rgb(0x4D4A9C), face.Eye.X - 30);
        foreach (var side in new[] { -1, 1 })
        {
            var glass = Shape.Circle(new(face.Eye.X * side, face.Eye.Y), 31);
            p.Fill(glass, Color.White.WithAlpha(0.22f));
            p.Stroke(glass, frame, 7);
        }
        p.Stroke(Shape.Draw(o => o.Move(-bridge, face.Eye.Y + 4).Curve(0, face.Eye.Y + 11, bridge, face.Eye.Y + 4)), frame, 7);
    });

    /// <summary>Draws something at each eye that the face shows: -1 is the left one, and also the only one of who looks to the right, since its nose is to the right of it.</summary>
    public static void Pair(Painter p, Face face, Action<Painter, int> draw)
    {
        // In profile the eye is still placed at +Eye.X, though draw is told -1: shapes made for a
        // side then turn their inner end to the nose.
        foreach (var side in face.IsSide ? [1] : new[] { -1, 1 })
            p.At(face.Eye.X * side, face.Eye.Y, p => draw(p, face.IsSide ? -1 : side));
    }

    public static void Ball(Painter p, Face face, float width, float height)
    {
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, height))), face.Eyes);
        // The glints move with the height: at 30 the large one is 6.9 above the middle and the
        // small one 6.6 below.
        p.Fill(Shape.Circle(new(-3.5f, height * 0.23f), 5), Color.White);
        p.Fill(Shape.Circle(new(4.5f, -height * 0.22f), 2.6f), Color.White.WithAlpha(0.8f));
    }

    /// <summary>
    /// The sign of bend gives the direction: 15 puts the ends at -4.5 and pulls the middle up, -8
    /// puts them at 2.4 and lets it sag.
    /// </summary>
    public static void Lid(Painter p, Color color, float bend) => p.Stroke(Shape.Draw(o => o.Move(-13, -bend * 0.3f).Curve(0, bend, 13, -bend * 0.3f)), color, 6.5f);

    private static void Smile(Painter p, bool isPlain) => p.Stroke(
        isPlain ? Shape.Draw(static o => o.Move(-20, 3).Curve(0, -17, 20, 3)) : Shape.Draw(static o => o.Move(-18, 0).Curve(-11, -14, 0, -1).Curve(11, -14, 18, 0)), s_dark, 5.5f);

    public static void Open(Painter p, float width, float height)
    {
        var mouth = Shape.Draw(o => o.Move(-width / 2, 2).Curve(0, -4, width / 2, 2).Curve(width / 2, 2 - height, 12, 2 - height, 0, 2 - height).Curve(-12, 2 - height, -width / 2, 2 - height, -width / 2, 2).Close());
        p.Fill(mouth, s_throat);
        // The tongue is centred on the lower edge of the mouth and clipped to it, so only its
        // upper half shows.
        p.Within(mouth, p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 2 - height), new(width * 0.7f, height * 0.7f))), s_tongue));
    }

    public static void Peck(Painter p, Beak beak, float gap)
    {
        if (beak == Beak.Bill)
        {
            // The lower half is drawn first and slides out from under the upper one: its lowest
            // point is 2 when closed and -18 at a gap of 20.
            p.Fill(Shape.Ellipse(new(-34, 2 - gap, 68, 30)), s_beak.Darker(0.25f));
            p.Fill(Shape.Draw(static o => o.Move(-46, 16).Curve(-46, 40, 0, 42).Curve(46, 40, 46, 16).Curve(34, 2, 0, 8).Curve(-34, 2, -46, 16).Close()), s_beak);
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(10 * side, 32), new(6, 4))), s_beak.Darker(0.3f));
            return;
        }
        // A closed beak needs no lower half; otherwise its tip hangs at -gap, below the upper half
        // that is drawn over it next.
        if (gap > 0)
            p.Fill(Shape.Draw(o => o.Move(-18, 14).Curve(-8, 2 - gap, 0, -gap).Curve(8, 2 - gap, 18, 14).Close()), s_beak.Darker(0.25f));
        p.Fill(Shape.Draw(static o => o.Move(-26, 18).Curve(-14, 38, 0, 38).Curve(14, 38, 26, 18).Curve(10, 2, 0, 0).Curve(-10, 2, -26, 18).Close()), s_beak);
        p.Fill(Shape.Ellipse(Rect.Around(new(-7, 25), new(11, 6))), Color.White.WithAlpha(0.3f));
    }
}
