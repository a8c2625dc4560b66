/*
 * Builds five fruits and vegetables as pictures whose parts are plain shapes, such as a ring, a
 * moon or a triangle. Each Make method places its parts around the middle of the picture, with y
 * pointing up, and cuts a shape by its neighbour where their edges have to fit. A part carries the
 * key of its shape's name and of a hint, and a last function paints seeds, stripes and glints.
 * Those details repeat numbers from the parts, so moving a part means moving its details as well.
 */
namespace Tovana.Contents.Logic.LS411;

/// <summary>Fruit and vegetables, made of plain shapes.</summary>
internal static class Fruits
{
    /// <summary>
    /// Has to stay above the properties: static initializers run from top to bottom, and the Make
    /// methods already read these colours.
    /// </summary>
    private static readonly Color s_green = Color.Rgb(0x4FAE4E), s_orange = Color.Rgb(0xFF9233), s_yellow = Color.Rgb(0xFFC93C), s_violet = Color.Rgb(0x8E5BD0);

    public static BuiltPicture Watermelon { get; } = MakeWatermelon();

    public static BuiltPicture Kiwi { get; } = MakeKiwi();

    public static BuiltPicture Carrot { get; } = MakeCarrot();

    public static BuiltPicture Pineapple { get; } = MakePineapple();

    public static BuiltPicture Grapes { get; } = MakeGrapes();

    private static BuiltPicture MakeWatermelon()
    {
        // Shares its middle with the rind, which is the larger half circle with this one cut out.
        // That leaves a bow 230 - 160 = 70 thick.
        var flesh = Shape.Pie(new(0, 120), 160, 180, 180);
        return new("watermelon", new(470, 250),
        [
            new(flesh, Color.Rgb(0xF2524B), LS411_SoundKey.half_circle, LS411_SoundKey.half_circle_hint),
            new(Shape.Pie(new(0, 120), 230, 180, 180).Cut(flesh), s_green, LS411_SoundKey.bow, LS411_SoundKey.bow_hint),
        ], static p =>
        {
            // A curve doesn't reach its control points: at -110 they pull the stripe down only to
            // -53 in the middle, between the flesh, which ends at -40, and the outer edge at -110.
            p.Stroke(Shape.Draw(static o => o.Move(-172, 118).Curve(-172, -110, 172, -110, 172, 118)), Color.Rgb(0xD7F2B8), 14);
            foreach (var (x, y) in new[] { (-95, 70), (-35, 75), (35, 75), (95, 70), (-62, 20), (0, 15), (62, 20), (0, -22) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(14, 22))), Colors.Ink);
        });
    }

    private static BuiltPicture MakeKiwi()
    {
        // The slice lies in front of the whole fruit. The ring is the slice without its middle,
        // and the moon is what the slice leaves of the fruit behind it.
        var (whole, slice, middle) = (new Vector2(75, 35), new Vector2(-65, -20), Shape.Circle(new(-65, -20), 52));
        return new("kiwi", new(410, 330),
        [
            new(Shape.Circle(slice, 132).Cut(middle), Color.Rgb(0x8CCB3F), LS411_SoundKey.ring, LS411_SoundKey.ring_hint),
            new(middle, Color.Rgb(0xF4F7D2), LS411_SoundKey.circle, LS411_SoundKey.circle_hint),
            new(Shape.Circle(whole, 128).Cut(Shape.Circle(slice, 132)), Color.Rgb(0x9C7142), LS411_SoundKey.moon, LS411_SoundKey.moon_hint),
        ], p =>
        {
            for (var i = 0; i < 14; i++)
            {
                // Spreads 14 seeds evenly around the slice, the first at (9, -20). At a distance
                // of 74 and with radius 8 they cover 66 to 82, well within the ring from 52 to
                // 132.
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                p.Fill(Shape.Circle(slice + (new Vector2(cos, sin) * 74), 8), Colors.Ink);
            }
        });
    }

    /// <summary>
    /// The leaves are a wedge from 45 to 135 degrees, cut off below 105, where the carrot begins.
    /// Its two parts meet at -35, both 200 wide there.
    /// </summary>
    private static BuiltPicture MakeCarrot() => new("carrot", new(330, 460),
    [
        new(Shape.Pie(new(0, 85), 140, 45, 90).Cut(Craft.Box(0, 55, 300, 100)), s_green, LS411_SoundKey.leaves, LS411_SoundKey.leaves_hint),
        new(Shape.Polygon(new(-150, 105), new(150, 105), new(100, -35), new(-100, -35)), s_orange, LS411_SoundKey.four_corners, LS411_SoundKey.four_corners_hint),
        new(Shape.Polygon(new(-100, -35), new(100, -35), new(0, -225)), s_orange, LS411_SoundKey.triangle, LS411_SoundKey.triangle_hint),
    ], static p =>
    {
        // The stalks spread out, and the outer ones are shorter: 0 goes straight up to 205, while
        // 60 goes from (18, 122) to (60, 181).
        foreach (var x in new[] { -60, -30, 0, 30, 60 })
            p.Stroke(Shape.Draw(o => o.Move(x * 0.3f, 122).Line(x, 205 - (MathF.Abs(x) * 0.4f))), Color.Rgb(0x2F8A3A), 8);
        // Here x is the left end, but Craft.Box wants the middle. The division is one of whole
        // numbers, so an odd length would shift the line by half a unit.
        foreach (var (x, y, length) in new[] { (-118, 72, 60), (60, 40, 62), (-86, 0, 46), (30, -70, 42), (-50, -105, 34) })
            p.Fill(Craft.Box(x + (length / 2), y, length, 9, 4), Color.Rgb(0xD96F1B));
    });

    private static BuiltPicture MakePineapple()
    {
        // The fruit is a stack with seams at -20 and -110. The crown starts at 90, below the top
        // of this half at 110, and is cut to its curve. Both halves share the name of their shape,
        // and only the hints tell them apart.
        var upper = Shape.Pie(new(0, -20), 130, 0, 180);
        return new("pineapple", new(300, 480),
        [
            new(Shape.Polygon(new(-62, 90), new(-130, 195), new(-50, 165), new(0, 235), new(50, 165), new(130, 195), new(62, 90)).Cut(upper), s_green, LS411_SoundKey.crown, LS411_SoundKey.crown_hint),
            new(upper, s_yellow, LS411_SoundKey.half_circle, LS411_SoundKey.half_up_hint),
            new(Craft.Box(0, -65, 260, 90), Color.Rgb(0xFFB52E), LS411_SoundKey.rectangle, LS411_SoundKey.rectangle_hint),
            new(Shape.Pie(new(0, -110), 130, 180, 180), s_yellow, LS411_SoundKey.half_circle, LS411_SoundKey.half_down_hint),
        ], static p =>
        {
            foreach (var (x, y) in new[] { (-60, 35), (0, 55), (60, 35), (-85, -65), (-28, -65), (28, -65), (85, -65), (-60, -150), (0, -165), (60, -150) })
                p.Fill(Shape.Polygon(new(x - 14, y), new(x, y + 14), new(x + 14, y), new(x, y - 14)), Color.Rgb(0xD98A1B));
        });
    }

    /// <summary>
    /// The stem stands on the big grape, whose top is 60 + 66 = 126, and its right edge at 17 meets
    /// the corner of the leaf.
    /// </summary>
    private static BuiltPicture MakeGrapes()
    {
        // Those that hang on already are nobody's task.
        BuiltPart Grape(float x, float y, float radius, string name = "", string hint = "") => new(Shape.Circle(new(x, y), radius), s_violet, name, hint);
        // The five parts with a name and a hint come first, at 0 to 4. The four grapes after them
        // have neither, so their indices don't belong among the loose pieces.
        return new("grapes", new(420, 480),
        [
            Grape(0, 60, 66, LS411_SoundKey.big_circle, LS411_SoundKey.big_circle_hint),
            Grape(-52, -52, 50, LS411_SoundKey.middle_circle, LS411_SoundKey.middle_circle_hint),
            Grape(0, -188, 34, LS411_SoundKey.small_circle, LS411_SoundKey.small_circle_hint),
            new(Shape.Polygon(new(17, 175), new(105, 235), new(193, 175), new(105, 122)), s_green, LS411_SoundKey.diamond, LS411_SoundKey.diamond_hint),
            new(Craft.Box(-20, 178, 74, 104), Color.Rgb(0x9C6B4A), LS411_SoundKey.rectangle, LS411_SoundKey.stem_hint),
            Grape(-132, 60, 66),
            Grape(132, 60, 66),
            Grape(52, -52, 50),
            Grape(0, -122, 34),
        ], static p =>
        {
            // Repeats the middle and radius of all seven grapes, so a grape that is moved or
            // resized above needs the same change here.
            foreach (var (x, y, size) in new[] { (0, 60, 66), (-132, 60, 66), (132, 60, 66), (-52, -52, 50), (52, -52, 50), (0, -122, 34), (0, -188, 34) })
                p.Fill(Shape.Circle(new(x - (size * 0.35f), y + (size * 0.35f)), size * 0.2f), Color.White.WithAlpha(0.55f));
            p.Stroke(Shape.Draw(static o => o.Move(40, 175).Line(165, 175)), Color.Rgb(0x2F8A3A), 7);
        });
    }
}
