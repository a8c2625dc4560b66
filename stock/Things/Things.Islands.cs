/*
 * Draws islands, a parachute and a cloud as layered shapes around an origin in the middle of the
 * picture, with y growing upwards. Island and SkyIsland paint their own ground first and then hand
 * the painter to Land, which lays grass, sand or snow on top and sets one picture from s_onIslands
 * upon it. Darker copies a little lower, painted first, serve as shaded edges.
 */
namespace Tovana.Stock;

public static partial class Things
{
    private static readonly Color s_grass = Color.Rgb(0x7CC463), s_sand = Color.Rgb(0xF2C98A), s_snow = Color.Rgb(0xF4FAFF);

    /// <summary>
    /// The colours must be declared above this table, since static fields are initialised in the
    /// order of the text. A thing stands at y 0 in a picture 400 high, so 200, the palm tree's
    /// height, just reaches the upper edge.
    /// </summary>
    private static readonly (string Picture, float Height, Color Ground)[] s_onIslands =
    [
        ("palm tree", 200, s_grass), ("evergreen tree", 180, s_grass), ("tent", 130, s_grass), ("cactus", 150, s_sand), ("mushroom", 120, s_grass), ("castle", 170, s_grass), ("sunflower", 150, s_grass),
        ("hut", 150, s_grass), ("rock", 100, s_grass), ("volcano", 160, s_sand), ("snowman", 150, s_snow), ("umbrella on ground", 160, s_sand), ("moai", 150, s_grass), ("house", 150, s_grass),
    ];

    /// <summary>The look of an island with nothing on it.</summary>
    public const int BareIsland = -1;

    /// <summary>How many kinds of islands there are.</summary>
    public static int IslandLooks => s_onIslands.Length;

    /// <summary>A small island in the sea with something on it, and room for a number on its shore.</summary>
    public static Picture Island(int look = 0) => Make(440, 400, p =>
    {
        p.Fill(Shape.Ellipse(new(-212, -186, 424, 150)), Color.White.WithAlpha(0.5f));
        p.Fill(Shape.Ellipse(new(-196, -172, 392, 132)), Color.Rgb(0x7ED3F0));
        p.Fill(Shape.Draw(static o => o.Move(-176, -96).Curve(-150, -168, 0, -168).Curve(150, -168, 176, -96).Curve(120, -20, 0, -14).Curve(-120, -20, -176, -96).Close()), Color.Rgb(0xE4B872));
        p.Fill(Shape.Draw(static o => o.Move(-176, -90).Curve(-150, -152, 0, -152).Curve(150, -152, 176, -90).Curve(120, -14, 0, -8).Curve(-120, -14, -176, -90).Close()), Color.Rgb(0xF9DFA6));
        // The look is taken modulo the 14 entries, in Land and in the text below, so 14 gives the
        // palm tree again. BareIsland stays -1 and keeps a text of its own; other looks should be
        // zero or more, as a negative remainder is no index.
        p.Land(look, Shape.Draw(static o => o.Move(-146, -50).Curve(-110, -86, 0, -84).Curve(110, -86, 146, -50).Curve(110, 26, 10, 30).Curve(-100, 30, -146, -50).Close()));
    }, $"{look % s_onIslands.Length}");

    /// <summary>The same in the air, with room for a number on its rock.</summary>
    public static Picture SkyIsland(int look = 0) => Make(440, 400, p =>
    {
        var rock = Shape.Draw(static o => o.Move(-184, 0).Curve(-176, -84, -128, -96).Curve(-104, -104, -84, -138).Curve(-62, -176, -30, -164).Curve(-4, -154, 16, -180).Curve(40, -204, 66, -156)
            .Curve(84, -116, 122, -102).Curve(174, -84, 184, 0).Close());
        p.Fill(rock.Move(0, -8), Color.Rgb(0xB98556));
        p.Fill(rock, Color.Rgb(0xE9BE8A));
        p.Within(rock, static p =>
        {
            p.Fill(Shape.Ellipse(new(-190, -40, 380, 54)), Color.Rgb(0xCE9C66));
            foreach (var (x, y) in new[] { (-140f, -62f), (136, -58), (-56, -142), (34, -160) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(34, 18))), Color.Rgb(0xD5A670));
        });
        p.Land(look, Shape.Ellipse(new(-196, -24, 392, 62)));
    }, $"{look % s_onIslands.Length}");

    /// <summary>A striped parachute; its strings meet in the middle of the lower edge.</summary>
    public static Picture Parachute(Color color) => Make(330, 330, p =>
    {
        var canopy = Shape.Draw(static o => o.Move(-160, 20).Curve(-150, 160, 0, 160).Curve(150, 160, 160, 20).Curve(120, 52, 80, 20).Curve(40, 52, 0, 20).Curve(-40, 52, -80, 20).Curve(-120, 52, -160, 20).Close());
        // The strings go first, so that the canopy hides their upper ends at y 24.
        foreach (var x in new[] { -158, -80, 0, 80, 158 })
            p.Stroke(Shape.Draw(o => o.Move(x, 24).Line(0, -154)), Color.White, 5);
        p.Fill(canopy, color);
        p.Within(canopy, p =>
        {
            // Each white stripe starts at y 0, below the canopy, and relies on the clipping to end
            // at the scalloped edge.
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Draw(o => o.Move(side * 80, 0).Line(side * 80, 24).Curve(side * 74, 130, 0, 164).Curve(side * 26, 110, 0, 24).Line(0, 0).Close()), Color.White);
        });
    }, $"{color}");

    private static void Land(this Painter p, int look, Shape land)
    {
        if (look == BareIsland)
        {
            p.Fill(land, s_grass);
            return;
        }
        var (name, height, ground) = s_onIslands[look % s_onIslands.Length];
        p.Fill(land, ground);
        var picture = Pictures.Get(name);
        // Keeps the picture's proportions: one of 200 by 100 with a height of 150 becomes 300
        // wide.
        var width = height * picture.Size.X / picture.Size.Y;
        // Centred on x -52, left of the middle, which leaves the right side of the land free.
        p.Draw(picture, new(-52 - (width / 2), 0, width, height));
    }

    /// <summary>A thick cloud that hides what lies behind it.</summary>
    public static Picture Fog() => Make(460, 330, static p =>
    {
        // The circles and the box are joined into one shape, so the shadow, the fill and the
        // clipping share one outline.
        var cloud = Shape.Circle(new(-130, -40), 84).Add(Shape.Circle(new(-50, 40), 104)).Add(Shape.Circle(new(66, 32), 96)).Add(Shape.Circle(new(142, -42), 78)).Add(Shape.Box(new(-190, -130, 384, 110), 55));
        p.Fill(cloud.Move(0, -8), Color.Rgb(0xB9D4E8));
        p.Fill(cloud, Color.Rgb(0xFBFDFF));
        p.Within(cloud, static p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-120, -30).Curve(-90, 16, -40, 0)), Color.Rgb(0xDCEAF5), 14);
            p.Stroke(Shape.Draw(static o => o.Move(30, -50).Curve(70, -10, 116, -40)), Color.Rgb(0xDCEAF5), 14);
        });
    }, "");
}
