/*
 * Draws a cartoon hand in two ways: as a skeleton whose fingers rise, fold and wave, and as a
 * still picture that shows a number. Both rest on one SkeletonData, built from the table of
 * fingers on first use and shared from then on. The picture poses a skeleton of its own over that
 * data and empties the slots it doesn't want. A finger has two slots, "finger" for the raised one
 * and "curl" for the folded one, so a pose or an animation must show one and hide the other.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The fingers from the thumb on: where each begins, how it leans, and how long it is.</summary>
    private static readonly (Vector2 At, float Turn, float Length)[] s_fingers =
        [(new(-62, 96), 46, 112), (new(-54, 196), 13, 124), (new(-18, 208), 3, 142), (new(20, 203), -7, 128), (new(55, 184), -19, 102)];

    private static readonly Color s_skin = Color.Rgb(0xFFC83D);

    private static readonly Lazy<SkeletonData> s_fingerHand = new(MakeFingerHand);

    /// <summary>
    /// A raised hand that counts. "up1" to "up5" raise a finger, from the thumb on, "down1" to "down5" fold it, "wiggle1" to "wiggle5" let it wave.
    /// The bones "tip1" to "tip5" are the fingertips, and the slot "sleeve" is white, to be coloured.
    /// </summary>
    public static SkeletonData FingerHand => s_fingerHand.Value;

    /// <summary>A number up to ten as raised fingers: on one hand, or on two.</summary>
    public static Picture Fingers(int count) => Make(count > 5 ? 580 : 350, 430, p =>
    {
        // One hand is enough up to 5, and 0 folds all its fingers. Above that the first hand is
        // full and the second shows the rest: 7 gives 5 and 2. Beyond 10 the second hand is full
        // too, so the drawing stays at ten.
        if (count <= 5)
        {
            Raised(p, 0, count, 1);
            return;
        }
        Raised(p, -112, 5, 1);
        Raised(p, 112, count - 5, -1);
    }, $"{count}");

    private static void Raised(Painter p, float x, int count, int side)
    {
        var hand = new Skeleton(FingerHand) { ScaleX = side };
        for (var finger = 1; finger <= s_fingers.Length; finger++)
        {
            // The thumb comes last.
            var isUp = (finger == 1 ? s_fingers.Length : finger - 1) <= count;
            // Both slots start filled, so the one that doesn't apply is emptied. The thumb ranks
            // fifth and the others move up by one: for a count of 3, fingers 2, 3 and 4 rank 1 to
            // 3 and stay up, while finger 5 and the thumb are folded.
            hand.SetAttachment(isUp ? $"curl{finger}" : $"finger{finger}", null);
        }
        hand.FindSlot("sleeve")!.Color = Colors.Blue;
        p.At(x, -165, p => hand.Draw(p, Color.White));
    }

    private static SkeletonData MakeFingerHand()
    {
        var hand = new SkeletonBuilder("finger hand").Bone(Rigs.Body);
        hand.Slot(Rigs.Glow, Rigs.Body);
        for (var i = 0; i < s_fingers.Length; i++)
        {
            var (at, turn, length) = s_fingers[i];
            var (name, width) = ($"finger{i + 1}", i == 0 ? 46f : 40);
            // The finger turns about its knuckle, and the tip's bone sits in the centre of the
            // round end, at 124 - 20 = 104 for the second finger. The pivot lies 36 above the
            // part's lower edge, because the finger reaches 30 below its knuckle, where the palm
            // covers it.
            hand.Bone(name, Rigs.Body, at.X, at.Y, turn).Bone($"tip{i + 1}", name, 0, length - (width / 2)).Slot(name, name, BodyParts.Part(name, width + 8, length + 40, new(0.5f, 36 / (length + 40)), p =>
            {
                p.Fill(Shape.Box(new(-width / 2, -30, width, length + 30), width / 2), s_skin);
                p.Fill(Shape.Box(new((width / 2) - 8, -30, 8, length + 10), 4), s_skin.Darker(0.1f));
                if (length > 110)
                    p.Fill(Craft.Box(-3, length * 0.42f, width * 0.5f, 5, 2), s_skin.Darker(0.16f));
            }));
        }
        // This slot stays empty here. Its place in the order puts whatever it gets in front of the
        // raised fingers and behind the palm.
        hand.Slot(Biped.Held, Rigs.Body).Slot("palm", Rigs.Body, BodyParts.Part("palm", 190, 280, new(0.5f, 0.16f), static p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-44, -10).Line(-46, 40).Curve(-86, 70, -84, 120).Line(-76, 196).Curve(-72, 226, -40, 226).Line(40, 224).Curve(76, 220, 78, 180).Line(74, 90).Curve(66, 50, 46, 40).Line(44, -10).Close()), s_skin);
            p.Stroke(Shape.Draw(static o => o.Move(-48, 168).Curve(-8, 138, 46, 158)), s_skin.Darker(0.14f), 6);
            p.Stroke(Shape.Draw(static o => o.Move(-34, 146).Curve(-10, 110, -22, 64)), s_skin.Darker(0.14f), 6);
        }));
        hand.Slot("sleeve", Rigs.Body, BodyParts.Part("sleeve", 190, 280, new(0.5f, 0.16f), static p =>
        {
            p.Solid(Shape.Box(new(-60, -42, 120, 62), 18), Color.White, 10);
            p.Fill(Shape.Box(new(-60, 4, 120, 12), 6), Colors.Ink.WithAlpha(0.16f));
        }));
        for (var i = 1; i < s_fingers.Length; i++)
            hand.Slot($"curl{i + 1}", Rigs.Body, Curl(i));
        // The folded thumb comes after the other curls, so that it lies across them.
        hand.Slot("curl1", Rigs.Body, BodyParts.Part("curl1", 200, 280, new(0.5f, 0.16f), static p =>
        {
            var thumb = Shape.Draw(static o => o.Move(-66, 70).Curve(-40, 128, 12, 124));
            p.Stroke(thumb, s_skin.Darker(0.2f), 54);
            p.Stroke(thumb, s_skin, 44);
        }));
        for (var i = 1; i <= s_fingers.Length; i++)
        {
            var (finger, curl) = ($"finger{i}", $"curl{i}");
            // Finger and curl change places at the same moment, while the finger is squeezed to
            // 0.3 of its length, which hides the jump.
            hand
                .Animation($"up{i}", 0.4f, m => m.Show(curl, (0, curl), (0.1f, null)).Show(finger, (0, null), (0.1f, finger)).ScaleY(finger, (0, 0.2f), (0.1f, 0.3f), (0.28f, 1.12f), (0.4f, 1)))
                .Animation($"down{i}", 0.3f, m => m.Show(finger, (0, finger), (0.2f, null)).Show(curl, (0, null), (0.2f, curl)).ScaleY(finger, (0, 1), (0.2f, 0.3f), (0.3f, 0.2f)))
                .Animation($"wiggle{i}", 0.6f, m => m.Show(curl, (0, null)).Show(finger, (0, finger)).Turn(finger, (0, 0), (0.15f, 13), (0.35f, -11), (0.5f, 5), (0.6f, 0)));
        }
        PropMoves.AddTo(hand, 360);
        hand.Data.DefaultSkin.Set(Rigs.Glow, Rigs.Edge);
        hand.Data.Bounds = new Rect(-130, -42, 260, 400);
        UnknownNames.Help(hand.Data);
        return hand.Data;
    }

    /// <summary>A finger that is folded over the palm.</summary>
    private static Attachment Curl(int finger)
    {
        // The index counts from 0 and the slot names from 1. A longer finger folds into a longer
        // curl: index 1 reaches from 220 down to 196 - 24 - 37.2 = 134.8.
        var (at, _, length) = s_fingers[finger];
        return BodyParts.Part($"curl{finger + 1}", 200, 280, new(0.5f, 0.16f), p =>
        {
            var area = Rect.FromEdges(at.X - 19, at.Y - 24 - (length * 0.3f), at.X + 19, at.Y + 24);
            p.Fill(Shape.Box(area.Grow(3), 20), s_skin.Darker(0.2f));
            p.Fill(Shape.Box(area, 18), s_skin);
            p.Fill(Craft.Box(area.Center.X, area.Top - 14, 20, 6, 3), Color.White.WithAlpha(0.3f));
        });
    }
}
