namespace Tovana.Contents.Coding.C1165;

/// <summary>A star on one cheek, a heart on the other, or both, drawn for a face that is 400 wide.</summary>
internal static class CheekPaint
{
    /// <summary>How far from the middle between nose and jaw it sits, so that it touches neither eye nor mouth.</summary>
    private const float Aside = 34, Down = 42;

    private const float Room = 104;

    private static readonly Color s_edge = Color.Rgb(0xFFFFFF, 0.85f);

    private static readonly Shape s_star = Shape.Star(5, 47, 24);

    private static readonly Shape s_heart = Shape.Draw(static o => o.Move(0, -40).Curve(-56, -3, -45, 37, -19, 35).Curve(-6, 34, 0, 24, 0, 18).Curve(0, 24, 6, 34, 19, 35).Curve(45, 37, 56, -3, 0, -40).Close());

    private static readonly MirrorItem s_right = Paint("star on a cheek", s_star, EPatternType.Center, -1), s_left = Paint("heart on a cheek", s_heart, EPatternType.Repeat, 1);

    /// <summary>For the left cheek, the right one, and both.</summary>
    public static IReadOnlyList<MirrorChoice> Choices { get; } =
    [
        new(Icon(null, s_heart), null, s_left),
        new(Icon(s_star, null), s_right, null),
        new(Icon(s_star, s_heart), s_right, s_left),
    ];

    private static MirrorItem Paint(string name, Shape shape, EPatternType pattern, int side) => new(
        Picture.Draw(name, Room, Room, p => p.Fill(shape, Color.White)),
        Picture.Draw($"{name}, its edge", Room, Room, p => p.Stroke(shape, s_edge, 6)),
        pattern,
        new(side * Aside, -Down));

    /// <summary>A little face that shows where the paint will be.</summary>
    private static Picture Icon(Shape? right, Shape? left)
    {
        var face = Picture.Draw($"cheeks {right is not null} {left is not null}", 100, 100, p =>
        {
            p.Fill(Shape.Circle(48), Color.Rgb(0xF7C79B));
            foreach (var x in new[] { -16, 16 })
                p.Fill(Shape.Circle(new(x, 14), 6), Colors.Ink);
            p.Stroke(Shape.Draw(static o => o.Move(-12, -18).Curve(0, -30, 12, -18)), Colors.Ink, 5);
            Cheek(right, -1, Colors.Yellow);
            Cheek(left, 1, Colors.Pink);

            void Cheek(Shape? paint, int side, Color color)
            {
                if (paint is not null)
                    p.At(Craft.Turned(side * 28, -8, 0, 0.4f), p => p.Fill(paint, color));
            }
        });
        return face.On(Things.Key("", Colors.Purple), new(86));
    }
}
