namespace Tovana.Stock;

/// <summary>Draws eyes and mouths, one for each mood. The origin is the neck.</summary>
internal static class FaceParts
{
    public const float EyeX = 41, EyeY = 80;

    private static readonly Color s_dark = Color.Rgb(0x3A2B3C), s_throat = Color.Rgb(0x7C2F45), s_tongue = Color.Rgb(0xFF7F8E), s_beak = Color.Rgb(0xF7A23B);

    public static Attachment[] Eyes(Look look) =>
    [
        Part("open", look, static (p, _) => Ball(p, 23, 30)),
        Part("closed", look, static (p, _) => Lid(p, -8)),
        Part("happy", look, static (p, _) => Lid(p, 15)),
        Part("wide", look, static (p, _) =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(42, 46))), Color.White);
            Ball(p, 22, 26);
        }),
        Part("sad", look, static (p, side) =>
        {
            Ball(p, 23, 28);
            p.Stroke(Shape.Draw(o => o.Move(-12 * side, 30).Curve(2 * side, 28, 14 * side, 20)), s_dark.WithAlpha(0.7f), 6);
        }),
    ];

    public static Attachment[] Mouths(Look look) => look.HasBeak
        ?
        [
            HeadParts.Part("smile", static p => Beak(p, 0)),
            HeadParts.Part("talk", static p => Beak(p, 12)),
            HeadParts.Part("laugh", static p => Beak(p, 20)),
            HeadParts.Part("frown", static p => Beak(p, 0)),
            HeadParts.Part("round", static p => Beak(p, 15)),
            HeadParts.Part("chew", static p => Beak(p, 5)),
        ]
        :
        [
            HeadParts.Part("smile", static p => Line(p, 11)),
            HeadParts.Part("talk", static p => Open(p, 30, 20)),
            HeadParts.Part("laugh", static p => Open(p, 46, 30)),
            HeadParts.Part("frown", static p => p.Stroke(Shape.Draw(static o => o.Move(-15, 28).Curve(0, 42, 15, 28)), s_dark, 5.5f)),
            HeadParts.Part("round", static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 30), new(18, 22))), s_throat)),
            HeadParts.Part("chew", static p => p.Stroke(Shape.Draw(static o => o.Move(-11, 33).Curve(0, 28, 11, 33)), s_dark, 6)),
        ];

    private static Attachment Part(string name, Look look, Action<Painter, int> eye) => HeadParts.Part(name, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.At(EyeX * side, EyeY, p => eye(p, side));
        if (!look.HasGlasses)
            return;
        var frame = Color.Rgb(0x4D4A9C);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(EyeX * side, EyeY), 31), Color.White.WithAlpha(0.22f));
            p.Stroke(Shape.Circle(new(EyeX * side, EyeY), 31), frame, 7);
        }
        p.Stroke(Shape.Draw(static o => o.Move(-11, EyeY + 4).Curve(0, EyeY + 11, 11, EyeY + 4)), frame, 7);
    });

    private static void Ball(Painter p, float width, float height)
    {
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, height))), s_dark);
        p.Fill(Shape.Circle(new(-3.5f, height * 0.23f), 5), Color.White);
        p.Fill(Shape.Circle(new(4.5f, -height * 0.22f), 2.6f), Color.White.WithAlpha(0.8f));
    }

    private static void Lid(Painter p, float bend) => p.Stroke(Shape.Draw(o => o.Move(-13, -bend * 0.3f).Curve(0, bend, 13, -bend * 0.3f)), s_dark, 6.5f);

    private static void Line(Painter p, float depth) => p.Stroke(
        Shape.Draw(o => o.Move(-18, 38).Curve(-11, 38 - depth - 3, 0, 37).Curve(11, 38 - depth - 3, 18, 38)), s_dark, 5.5f);

    private static void Open(Painter p, float width, float height)
    {
        var mouth = Shape.Draw(o => o.Move(-width / 2, 40).Curve(0, 34, width / 2, 40).Curve(width / 2, 40 - height, 12, 40 - height, 0, 40 - height).Curve(-12, 40 - height, -width / 2, 40 - height, -width / 2, 40).Close());
        p.Fill(mouth, s_throat);
        p.Within(mouth, p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 40 - height), new(width * 0.7f, height * 0.7f))), s_tongue));
    }

    private static void Beak(Painter p, float gap)
    {
        if (gap > 0)
            p.Fill(Shape.Draw(o => o.Move(-18, 52).Curve(-8, 40 - gap, 0, 38 - gap).Curve(8, 40 - gap, 18, 52).Close()), s_beak.Darker(0.25f));
        p.Fill(Shape.Draw(static o => o.Move(-26, 56).Curve(-14, 76, 0, 76).Curve(14, 76, 26, 56).Curve(10, 40, 0, 38).Curve(-10, 40, -26, 56).Close()), s_beak);
        p.Fill(Shape.Ellipse(Rect.Around(new(-7, 63), new(11, 6))), Color.White.WithAlpha(0.3f));
    }
}
