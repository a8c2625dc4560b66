/*
 * Makes heads out of two drawings, the skull and what lies on the face, together with a Face that
 * says where eyes and mouth belong. The eyes and mouths themselves are not drawn here, so features
 * must leave room for them at those places. Ghost and Snowman share Round, which adds the cheeks
 * and the Face; the others build their OwnHead themselves, and Bearded also gives it a back.
 * Coordinates start at the neck, with y upwards, and pairs are drawn by multiplying x by -1 and 1.
 */
namespace Tovana.Stock;

/// <summary>The heads of those who are neither people nor animals.</summary>
internal static class FancyHeads
{
    /// <summary>
    /// Half transparent, so that the same pink takes on some of the colour of the head below.
    /// </summary>
    private static readonly Color s_cheek = Color.Rgb(0xFF8FA3, 0.5f);

    /// <summary>
    /// A ghost has no nose, so it passes a drawing that does nothing; Round calls it without a
    /// check, and null would fail.
    /// </summary>
    public static IHead Ghost(Color sheet) => Round(p => p.Fill(Shape.Draw(static o => o.Move(0, 172).Curve(64, 172, 94, 128, 94, 76).Line(88, 0).Line(-88, 0).Line(-94, 76).Curve(-94, 128, -64, 172, 0, 172).Close()), sheet), static _ => { });

    /// <summary>With a carrot in the middle of the face.</summary>
    public static IHead Snowman(Color snow) => Round(p =>
    {
        p.Fill(Shape.Circle(new(0, 84), 86), snow);
        // The white disc is moved 16 right and 16 up and clipped to the head, which leaves a
        // crescent of the snow colour at the lower left, about 20 at its widest.
        p.Within(Shape.Circle(new(0, 84), 86), static p => p.Fill(Shape.Circle(new(16, 100), 88), Color.White));
    }, static p => p.Fill(Shape.Draw(static o => o.Move(-8, 72).Curve(20, 74, 52, 58).Curve(20, 46, -8, 52).Curve(-16, 62, -8, 72).Close()), Colors.Orange));

    /// <summary>An old man with a long white beard.</summary>
    public static IHead Bearded(Color skin) => new OwnHead(p =>
    {
        // Ears come before the skull, which covers their inner part: they reach 109 and the skull
        // about 91, so some 18 remain to be seen.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * 90, 74), 19), skin.Darker(0.08f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 84), new(184, 172))), skin);
    }, p =>
    {
        var beard = Shape.Draw(static o => o.Move(-96, 100).Curve(-74, 74, -66, 52, -40, 54).Curve(-14, 60, 14, 60, 40, 54).Curve(66, 52, 74, 74, 96, 100).Curve(108, 20, 74, -44, 0, -66).Curve(-74, -44, -108, 20, -96, 100).Close());
        p.Fill(beard, Color.Rgb(0xEDEFF6));
        // Clipped to the beard and smaller than it, so the greyer white stays visible as a rim.
        p.Within(beard, static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 22), new(176, 156))), Color.White));
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(62 * side, 70), new(34, 22))), s_cheek);
            // Half of the moustache; both halves meet at x = 0, between 42 and 56.
            p.Fill(Shape.Draw(o => o.Move(0, 56).Curve(20 * side, 66, 52 * side, 56, 62 * side, 34).Curve(40 * side, 28, 12 * side, 30, 0, 42).Close()), Color.Rgb(0xDDE1EC));
        }
        // Has to be last: it reaches down to 48.5 and so covers the upper part of the seam in the
        // moustache.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 62), new(36, 27))), skin.Darker(0.14f));
    })
    {
        Back = OwnHead.Draw("back", p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(side * 94, 70), 19), skin.Darker(0.08f));
            // The neck is seen below the hair, or that would look like a beard, and the whole like a face without eyes.
            p.Fill(Craft.Box(0, 14, 92, 70, 20), skin.Darker(0.08f));
            var hair = Shape.Draw(static o => o.Move(-95, 98).Curve(-95, 70, -84, 50, -62, 42).Curve(-36, 32, 36, 32, 62, 42).Curve(84, 50, 95, 70, 95, 98).Curve(95, 180, -95, 180, -95, 96).Close());
            p.Fill(hair, Color.Rgb(0xEDEFF6));
            // Five strands that spread downwards: the outer ones go from 32 to 66, while the
            // middle one is straight, as all its x are 0.
            for (var i = -2; i <= 2; i++)
                p.Stroke(Shape.Draw(o => o.Move(i * 16, 116).Curve(i * 30, 90, i * 34, 66, i * 33, 46)), Color.Rgb(0xD3D8E6), 5);
        }),
        Face = new Face { Eye = new(34, 92), Mouth = new(0, 22), IsPlain = true },
        Top = 148,
    };

    /// <summary>A pale face with a dark stripe from each eye down to its side, and a smile that never ends.</summary>
    public static IHead Sloth(Color fur, Color face, Color stripes) => new OwnHead(p =>
    {
        // Its hair is never combed.
        foreach (var (x, y, turn) in new[] { (-26f, 152f, 0.5f), (4, 160, 0), (32, 150, -0.6f) })
            p.At(Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(x, y), p => p.Fill(Shape.Soft(new(-17, -12), new(-4, 26), new(4, 30), new(17, -12)), fur.Darker(0.06f)));
        // Hides the lower ends of the tufts. The skull ends at 164 and the middle tuft at 190, so
        // about 26 of it sticks out.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 82), new(196, 164))), fur);
    }, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(0, 128).Curve(30, 142, 74, 126, 74, 82).Curve(74, 36, 42, 12, 0, 12).Curve(-42, 12, -74, 36, -74, 82).Curve(-74, 126, -30, 142, 0, 128).Close()), face);
        foreach (var side in new[] { -1, 1 })
        {
            // The eyes, at 38 and 88, lie on these stripes, so a change to one must keep the other
            // in step.
            p.Fill(Shape.Soft(new(20 * side, 96), new(34 * side, 110), new(54 * side, 98), new(74 * side, 60), new(64 * side, 50), new(40 * side, 68)), stripes);
            p.Fill(Shape.Ellipse(Rect.Around(new(50 * side, 42), new(28, 17))), s_cheek);
        }
        p.Fill(Shape.Draw(static o => o.Move(0, 76).Curve(22, 78, 25, 64, 15, 57).Curve(6, 50, -6, 50, -15, 57).Curve(-25, 64, -22, 78, 0, 76).Close()), stripes.Darker(0.3f));
        p.Fill(Shape.Ellipse(Rect.Around(new(-6, 70), new(11, 5))), Color.White.WithAlpha(0.45f));
    })
    {
        // Lids take the pale colour of the face because they lie on the dark stripes. Left out,
        // they would fall back to the colour of the eyes and hardly show.
        Face = new Face { Eye = new(38, 88), Mouth = new(0, 38), IsPlain = true, Lids = face },
        Top = 154,
    };

    /// <summary>A dial without hands and numbers, which hang on it.</summary>
    public static IHead Clock(Color rim) => new OwnHead(p =>
    {
        // The two knobs come first, so that the dial covers their lower edge.
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Circle(new(side * 52, 178), 17), rim.Darker(0.2f), 3);
        // Middle and radius come from LivingClocks, so that the dial stays in line with whatever
        // else is placed by them; the lighter disc is 9 smaller and leaves the rim.
        p.Solid(Shape.Circle(new(0, LivingClocks.Middle), LivingClocks.Radius), rim, 5);
        p.Fill(Shape.Circle(new(0, LivingClocks.Middle), LivingClocks.Radius - 9), Color.Rgb(0xFFFCF2));
    }, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(46 * side, 80), new(20, 12))), s_cheek);
    })
    {
        Face = new Face { Eye = new(27, 112), Mouth = new(0, 66), IsPlain = true },
        Top = 190,
    };

    /// <summary>
    /// The nose is drawn after the cheeks and so lies over them. Eyes, mouth and Top are set here
    /// for both round heads, so moving them for one moves them for the other.
    /// </summary>
    private static OwnHead Round(Action<Painter> skull, Action<Painter> nose) => new(skull, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(60 * side, 50), new(30, 19))), s_cheek);
        nose(p);
    })
    {
        Face = new Face { Eye = new(36, 86), Mouth = new(0, 36), IsPlain = true },
        Top = 160,
    };
}
