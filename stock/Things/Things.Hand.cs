/*
 * Makes the pointing hand that shows what to do, as a still picture and as a skeleton with taps, a
 * press and a release. Everything turns on the fingertip: the picture's pivot, the hand's bone and
 * the ring's bone lie on that one point, so the finger stays on its target while the hand changes
 * size.
 */
namespace Tovana.Stock;

public static partial class Things
{
    private const float HandSize = 290, HandTurn = 26, HandScale = 1.3f;

    /// <summary>
    /// Measured from the picture's middle, with the hand already shifted, turned and scaled;
    /// whoever changes those values must find this point again. It has to stand above Fingertip,
    /// since static initializers run in the order of the text. Fingertip becomes about (0.21,
    /// 0.83).
    /// </summary>
    private static readonly Vector2 s_fingertip = new(-85, 96);

    private static readonly Lazy<SkeletonData> s_handFigure = new(MakeHandFigure);

    /// <summary>The pivot that puts the hand's fingertip on a place.</summary>
    public static Vector2 Fingertip { get; } = new Vector2(0.5f) + (s_fingertip / HandSize);

    /// <summary>The hand that shows a child what to do.</summary>
    public static Picture Hand() => Make(HandSize, HandSize, static p => p.At(Craft.Turned(-18, 2, HandTurn, HandScale), static p =>
    {
        // The white halo goes first, and the hand itself is drawn over it.
        p.Filtered(PictureFilter.Halo(Color.White, 5), Pictures.BackhandIndexPointingUp.Draw);
        Pictures.BackhandIndexPointingUp.Draw(p);
    }), "");

    /// <summary>The hand as a figure that taps, presses and lets go. Its first two animations are taps.</summary>
    public static SkeletonData HandFigure => s_handFigure.Value;

    private static SkeletonData MakeHandFigure()
    {
        // Pivot and bone offset cancel out, so at rest the hand lies just as in the still picture,
        // centred on the root.
        var hand = new Sprite(Hand()) { Pivot = Fingertip };
        var ring = new Sprite(Picture.Draw("ring", 200, 200, static p => p.Stroke(Shape.Circle(88), Color.White, 14)));
        var builder = new SkeletonBuilder("hand")
            .Bone("root")
            .Bone("ring", "root", s_fingertip.X, s_fingertip.Y)
            .Bone("hand", "root", s_fingertip.X, s_fingertip.Y)
            .Slot("ring", "ring", new Attachment("ring", ring))
            .Slot("hand", "hand", new Attachment("hand", hand))
            .Animation("tap", 0.8f, static m => Taps(m, 1))
            .Animation("taps", 1.2f, static m => Taps(m, 2))
            .Animation("press", 0.6f, static m => m.Scale("hand", (0, 1), (0.2f, 1.06f), (0.45f, 0.86f), (0.6f, 0.88f)).Fade("ring", (0, 0)))
            .Animation("release", 0.6f, static m => m.Scale("hand", (0, 0.88f), (0.3f, 1.06f), (0.6f, 1)).Fade("ring", (0, 0)))
            .Animation("idle", 1.2f, static m => m.MoveX("hand", (0, 0), (0.6f, 10), (1.2f, 0)).MoveY("hand", (0, 0), (0.6f, -12), (1.2f, 0)).Fade("ring", (0, 0)));
        builder.Data.Bounds = Rect.Around(Vector2.Zero, Hand().Size);
        return builder.Data;
    }

    /// <summary>Lifts the finger, taps, and lets a ring spread from where it touched.</summary>
    private static void Taps(MovementBuilder m, int count)
    {
        // Two taps in 1.2 seconds get 0.6 each, and the second touches at 0.6 + 0.27 = 0.87. The
        // ring appears at that touch and is gone by 0.99 of the tap, before the next one begins.
        // It shrinks back to 0.2 unseen, while its fade is 0. The count must be at least 1.
        var length = m.Length / count;
        var (lift, size, fade) = (new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>());
        for (var i = 0; i < count; i++)
        {
            var start = i * length;
            lift.AddRange([(start, 1), (start + (length * 0.25f), 1.1f), (start + (length * 0.45f), 0.86f), (start + (length * 0.8f), 1)]);
            size.AddRange([(start + (length * 0.45f), 0.2f), (start + (length * 0.99f), 1.1f)]);
            fade.AddRange([(start, 0), (start + (length * 0.44f), 0), (start + (length * 0.46f), 0.9f), (start + (length * 0.99f), 0)]);
        }
        m.Scale("hand", [.. lift]).Scale("ring", [.. size]).Fade("ring", [.. fade]);
    }
}
