/*
 * Builds a fist as a skeleton that can put up its thumb or hold a flag, with resting poses and the
 * moves between them. The data is made once, on first use. The parts that change are the raised
 * thumb, the folded thumb, the pole and the cloth, and the local function Dress sets all four at
 * time 0 of each animation defined here. So none of these animations depends on which one ran
 * before. The parts are painted white with grey shades, so that a slot's colour tints them and the
 * shading remains.
 */
namespace Tovana.Stock;

public static partial class Things
{
    private static readonly Lazy<SkeletonData> s_fist = new(MakeFist);

    /// <summary>
    /// A fist that puts up its thumb ("fist_touch"), or a flag ("hand_to_flag01"), and takes it back ("fist_touch_reverse", "flag_to_hand01").
    /// It stays so in "thumb01", "flag", "fist01" and "idle01"; "thumb02", "flag02", "fist02" and "idle02" have a bright edge besides.
    /// The slots "skin", "fingers", "thumb", "fold", "sleeve" and "cloth" are white, to be coloured.
    /// </summary>
    public static SkeletonData Fist => s_fist.Value;

    private static SkeletonData MakeFist()
    {
        const string Thumb = "thumb", Fold = "fold", Pole = "pole", Cloth = "cloth";
        var (white, crease) = (Color.White, Color.White.Darker(0.2f));
        // Slots are added from back to front. The raised thumb and the pole come before the
        // fingers, so the fist seems to grip them, and the folded thumb comes last.
        var fist = new SkeletonBuilder("fist")
            .Bone(Rigs.Body)
            .Bone(Thumb, Rigs.Body, -40, 140, 10)
            .Bone(Pole, Rigs.Body, 8, 90, 4)
            .Slot(Rigs.Glow, Rigs.Body)
            .Slot("skin", Rigs.Body, Whole("skin", p => p.Fill(Shape.Box(new(-74, -20, 148, 198), 56), crease)))
            .Slot(Thumb, Thumb, BodyParts.Part(Thumb, 80, 180, new(0.5f, 0.25f), p =>
            {
                p.Fill(Shape.Box(new(-27, -40, 54, 160), 27), white);
                p.Fill(Shape.Box(new(15, -40, 10, 130), 5), white.Darker(0.1f));
                p.Fill(Shape.Box(new(-15, 74, 28, 34), 13), white.Darker(0.06f));
            }))
            .Slot(Pole, Pole, BodyParts.Part(Pole, 40, 440, new(0.5f, 0.25f), static p => p.Solid(Shape.Box(new(-9, -100, 18, 420), 9), Colors.Wood, 6)))
            .Slot(Cloth, Pole, BodyParts.Part(Cloth, 400, 440, new(0.5f, 0.25f), p =>
            {
                // The cloth hangs on the pole's bone and swings along with it. Its edge at -7
                // overlaps the pole, which is 9 wide to each side, so no gap opens between them.
                var cloth = Shape.Draw(static o => o.Move(-7, 312).Curve(-70, 340, -110, 270, -178, 300).Line(-178, 170).Curve(-110, 140, -70, 210, -7, 182).Close());
                p.Fill(cloth, white);
                p.Within(cloth, p => p.Fill(Shape.Box(new(-60, 120, 53, 240)), white.Darker(0.08f)));
            }))
            .Slot("sleeve", Rigs.Body, Whole("sleeve", p =>
            {
                p.Solid(Shape.Box(new(-66, -200, 132, 208), 22), white, 10);
                p.Fill(Shape.Box(new(-66, -16, 132, 14), 7), white.Darker(0.12f));
            }))
            .Slot("fingers", Rigs.Body, Whole("fingers", p =>
            {
                for (var i = 0; i < 4; i++)
                {
                    // The lowest finger is shorter at both ends. The fingers are 41 high but only
                    // 39 apart, and each brings a darker rim of 3, so that every next one draws a
                    // crease over the one below.
                    var finger = new Rect(-58 + (i == 0 ? 12 : 0), 14 + (i * 39), i == 0 ? 122 : 138, 41);
                    p.Fill(Shape.Box(finger.Grow(3), 22), crease);
                    p.Fill(Shape.Box(finger, 20), white);
                }
            }))
            .Slot(Fold, Rigs.Body, Whole(Fold, p =>
            {
                var thumb = Shape.Draw(static o => o.Move(-52, 112).Curve(-30, 152, 34, 140));
                p.Stroke(thumb, crease, 56);
                p.Stroke(thumb, white, 48);
            }));
        // Only "thumb" and "flag" are up, and hasThumb tells which of the two is meant; "fist" and
        // "idle" come out as the same closed fist. The first look of the flag is named "flag"
        // without a number, the second "flag02". The body ends at the stretch it began with, so
        // the pose can repeat without a jolt.
        foreach (var (name, up, hasThumb) in new[] { ("thumb", true, true), ("fist", false, true), ("flag", true, false), ("idle", false, false) })
            for (var look = 1; look <= 2; look++)
                fist.Animation(name == "flag" && look == 1 ? name : $"{name}0{look}", 1.8f, m => Dress(m, up && hasThumb, up && !hasThumb)
                    .Show(Rigs.Glow, (0, look == 2 ? Rigs.Glow : null))
                    .Stretch(Rigs.Body, (0, 1), (0.9f, 1.02f), (1.8f, 1)));
        // Dress puts the final parts in place at once, and the motion then brings them in: the
        // thumb grows from 0.2 of its length, the flag from 0.1 of its size. What goes away
        // vanishes at the first moment, covered only by a short dip of the body. None of these
        // four has a key for the glow.
        fist
            .Animation("fist_touch", 0.5f, static m => Dress(m, hasThumb: true, hasFlag: false).ScaleY(Thumb, (0, 0.2f), (0.3f, 1.2f), (0.5f, 1)).MoveY(Rigs.Body, (0, 0), (0.25f, 26), (0.5f, 0)))
            .Animation("fist_touch_reverse", 0.4f, static m => Dress(m, hasThumb: false, hasFlag: false).MoveY(Rigs.Body, (0, 0), (0.2f, -16), (0.4f, 0)))
            .Animation("hand_to_flag01", 0.7f, static m => Dress(m, hasThumb: false, hasFlag: true).Scale(Pole, (0, 0.1f), (0.35f, 1.12f), (0.5f, 1)).Turn(Pole, (0, 0), (0.3f, 14), (0.5f, -10), (0.7f, 0)))
            .Animation("flag_to_hand01", 0.4f, static m => Dress(m, hasThumb: false, hasFlag: false).MoveY(Rigs.Body, (0, 0), (0.2f, -16), (0.4f, 0)));
        PropMoves.AddTo(fist, 300);
        fist.Data.DefaultSkin.Set(Rigs.Glow, Rigs.Edge);
        // This takes in the fist with its thumb up, which ends near 140 + 120 = 260, below the
        // upper edge at 280. The flag and the lower sleeve reach beyond it.
        fist.Data.Bounds = new Rect(-110, -60, 220, 340);
        UnknownNames.Help(fist.Data);
        return fist.Data;

        // Parts on the body share one size and a pivot in the middle, so their drawings use the
        // same coordinates and fit together without offsets.
        static Attachment Whole(string name, Action<Painter> draw) => BodyParts.Part(name, 200, 440, new(0.5f, 0.5f), draw);

        // A thumb that isn't up lies over the fingers.
        static MovementBuilder Dress(MovementBuilder m, bool hasThumb, bool hasFlag) => m
            .Show(Thumb, (0, hasThumb ? Thumb : null)).Show(Fold, (0, hasThumb ? null : Fold))
            .Show(Pole, (0, hasFlag ? Pole : null)).Show(Cloth, (0, hasFlag ? Cloth : null));
    }
}
