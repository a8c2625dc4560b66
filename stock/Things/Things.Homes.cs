/*
 * Paints homes for animals as still pictures, each with a dark opening in the colour they share.
 * The layers go from back to front, and that order does much of the work: roofs, leaves and flaps
 * hide the raw ends of what was painted before them. Marks that would run over an edge, such as
 * stripes, bark and needles, are clipped to the shape they belong to.
 */
namespace Tovana.Stock;

/// <content>Where animals live.</content>
public static partial class Things
{
    /// <summary>A dog's house, with a bone over its door.</summary>
    public static Picture Kennel(Color? roof = null) => Make(480, 460, p =>
    {
        var (wall, tiles) = (Colors.Wood.Sunny(0.35f), roof ?? Colors.Red);
        p.Solid(Shape.Polygon(new(-160, -215), new(160, -215), new(160, 40), new(0, 170), new(-160, 40)), wall, 12);
        // Five grooves, from -160 to 48. The uppermost is a little wider than the gable at that
        // height, and the roof painted later covers its ends.
        for (var y = -160; y < 60; y += 52)
            p.Fill(Craft.Box(0, y, 318, 5), wall.Darker(0.12f));
        // The circle makes the arch, and the box carries it down to the floor at -215, as wide as
        // the circle's 184.
        p.Fill(Shape.Circle(new(0, -70), 92).Add(Craft.Box(0, -142, 184, 146)), s_hole);
        // The darker stroke is wider and lies 8 lower, so it shows as a shadow along the roof's
        // lower edge.
        p.Stroke(Shape.Draw(static o => o.Move(-205, 10).Line(0, 180).Line(205, 10)), tiles.Darker(0.15f), 50);
        p.Stroke(Shape.Draw(static o => o.Move(-205, 18).Line(0, 188).Line(205, 18)), tiles, 36);
        p.Draw(Pictures.Get("bone"), Rect.Around(new(0, 72), new(84)));
    }, $"{roof}");

    /// <summary>A tent whose flaps are folded back.</summary>
    public static Picture Tent(Color? color = null) => Make(520, 380, p =>
    {
        var cloth = color ?? Colors.Blue;
        p.Stroke(Shape.Draw(static o => o.Move(-14, 176).Line(20, 130).Move(14, 176).Line(-20, 130)), Colors.Wood, 10);
        p.Solid(Shape.Rounded(14, new(-250, -185), new(250, -185), new(0, 165)), cloth, 12);
        // The clip is somewhat smaller than the tent, which keeps the stripes off its outline.
        p.Within(Shape.Polygon(new(-240, -180), new(240, -180), new(0, 155)), p =>
        {
            foreach (var x in new[] { -176, 176 })
                p.Stroke(Shape.Draw(o => o.Move(0, 170).Line(x, -200)), Color.White.WithAlpha(0.55f), 22);
        });
        // The opening comes before the flaps. At the ground it ends at 92, and each flap spans 76
        // to 112, so its edge is hidden. The side, -1 or 1, mirrors one flap into the other.
        p.Fill(Shape.Polygon(new(-92, -180), new(92, -180), new(0, 90)), s_hole);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(0, 96).Curve(30 * side, 0, 62 * side, -60, 112 * side, -180).Line(76 * side, -180).Curve(52 * side, -110, 66 * side, -70, 0, 96).Close()), cloth.Lighter(0.4f));
    }, $"{color}");

    /// <summary>A hive of straw, which bees fly into through its small door.</summary>
    public static Picture Hive(Color? door = null) => Make(340, 356, p =>
    {
        var straw = Color.Rgb(0xEFBF5A);
        for (var ring = 0; ring < 5; ring++)
        {
            // The square makes the hive taper slowly at first and then quickly: 316, 305, 272,
            // 217, 140. Rings are 70 high but 60 apart, so each overlaps the one below by 10.
            var width = 316 - (ring * ring * 11);
            p.Solid(Craft.Box(0, -132 + (ring * 60), width, 70, 34), ring % 2 == 0 ? straw : straw.Darker(0.05f), 9);
        }
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -140), new(92, 64))), door ?? Colors.Orange);
        // The hole is smaller than the coloured door and sits 6 lower, which leaves a rim of 15
        // above and only 3 below.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -146), new(70, 46))), s_hole);
    }, $"{door}");

    /// <summary>An old tree with a hole in its trunk, in which a squirrel fits.</summary>
    public static Picture HollowTree(Color? leaves = null) => Make(460, 620, p =>
    {
        var (bark, leaf) = (Color.Rgb(0xA9714B), leaves ?? Color.Rgb(0x5FB046));
        // These darker leaves lie behind the trunk. The lighter ones at the end lie before it and
        // hide its flat top at 190.
        foreach (var (x, y, radius) in new[] { (-130, 170, 92), (132, 176, 90), (0, 214, 92) })
            p.Fill(Shape.Circle(new(x, y), radius), leaf.Darker(0.08f));
        var trunk = Shape.Draw(static o => o.Move(-150, -306).Curve(-96, -268, -96, -190).Curve(-104, -40, -92, 190).Line(92, 190).Curve(104, -40, 96, -190).Curve(96, -268, 150, -306).Close());
        p.Solid(trunk, bark, 10);
        p.Within(trunk, p =>
        {
            foreach (var (x, y) in new[] { (-50, -230), (30, -180), (-56, 84), (48, 110), (-10, -260) })
                p.Stroke(Shape.Draw(o => o.Move(x - 18, y).Curve(x, y + 18, x + 20, y)), bark.Darker(0.22f), 8);
        });
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -40), new(144, 172))), bark.Darker(0.25f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -44), new(118, 148))), s_hole);
        foreach (var (x, y, radius) in new[] { (-96, 224, 78), (98, 226, 76), (0, 262, 44), (-40, 190, 62), (46, 186, 60) })
            p.Fill(Shape.Circle(new(x, y), radius), leaf);
    }, $"{leaves}");

    /// <summary>A hill of needles and earth with a door for ants.</summary>
    public static Picture Anthill() => Make(460, 300, static p =>
    {
        var earth = Color.Rgb(0xB07A4C);
        var hill = Shape.Draw(static o => o.Move(-224, -146).Curve(-130, -110, -90, 60, 0, 140).Curve(90, 60, 130, -110, 224, -146).Close());
        p.Fill(hill, earth);
        p.Within(hill, p =>
        {
            // The places fill the hill's bounding box, so some fall outside the slope and are
            // clipped. The angle comes from the place itself, and needles above 0 are light, the
            // others dark.
            foreach (var at in Scatter.Over(hill.Bounds, 34))
                p.At(Craft.Turned(at.X, at.Y, at.X * 3), p => p.Fill(Craft.Box(0, 0, 30, 6, 3), at.Y > 0 ? earth.Lighter(0.2f) : earth.Darker(0.18f)));
        });
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -84), new(96, 80))), s_hole);
    }, "");

    private static readonly Color s_hole = Color.Rgb(0x5B3A2A);
}
