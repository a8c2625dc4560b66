/*
 * Paints a stage: cloth behind, boards below, a beam of light and curtains around. Backcloth
 * covers everything, so it must be drawn first. The scene's Light.Character picks the colours of
 * cloth and curtains by index, so scenes with equal values there look alike.
 */
namespace Tovana.Stock;

internal static class Theatre
{
    /// <summary>What hangs behind the players: in each lecture one of these.</summary>
    private static readonly (uint Top, uint Bottom)[] s_backcloths = [(0x5B4FA6, 0x8F7BD0), (0x46609F, 0x7B98D0), (0x81498F, 0xB57FC4), (0x3D7590, 0x74A9C4)];

    /// <summary>
    /// Indexed by Character.Colors, which therefore has to stay within 0 to 4.
    /// </summary>
    private static readonly Color[] s_curtains = [Palette.Brick, Palette.Pine, Palette.Coral, Color.Rgb(0xC9527F), Palette.Plum];

    /// <summary>A large cloth full of small stars.</summary>
    public static void Backcloth(this Scenery s)
    {
        // Hour must be 0 to 3, one for each pair of colours.
        var (top, bottom) = s_backcloths[s.Light.Character.Hour];
        s.Fill(Shape.Box(Skies.All), Color.Rgb(top), Color.Rgb(bottom));
        s.Pattern(Shape.Star(5, 16, 8), Palette.Lilac.WithAlpha(0.3f), 170);
    }

    /// <summary>Boards that run towards the eye.</summary>
    public static void Boards(this Scenery s, float top, Color color)
    {
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, -540, 1200, top))), color.Darker(0.12f), color);
        // The gaps widen from 92 at the back to 142 at the front, so the boards seem to come
        // nearer.
        for (var i = -14; i <= 14; i++)
            s.Line(color.Darker(0.22f), 4, new(i * 92, top), new(i * 142, -545));
        s.Box(-1200, top - 8, 2400, 10, 0, color.Darker(0.3f));
    }

    /// <summary>A beam from above, and where it falls.</summary>
    public static void Spotlight(this Scenery s, float x, float floorX, float floorY, Color color)
    {
        // The beam widens from 52 to 380 and fades to nothing at floorY; the ellipse below then
        // marks where it lands.
        s.Glow(Shape.Polygon(new(x - 26, 560), new(x + 26, 560), new(floorX + 190, floorY), new(floorX - 190, floorY)), Paint.Linear(new(0, 540), new(0, floorY), color.WithAlpha(0.4f), color.WithAlpha(0)));
        s.Glow(Shape.Ellipse(Rect.Around(new(floorX, floorY), new(390, 76))), color.WithAlpha(0.26f));
    }

    /// <summary>Curtains drawn to both sides, with a valance above.</summary>
    public static void StageCurtains(this Scenery s)
    {
        var color = s_curtains[s.Light.Character.Colors];
        foreach (var side in new[] { -1, 1 })
        {
            // Each fold reaches out to the side of the stage, so the innermost, 4, goes first;
            // painted last it would hide the others.
            for (var fold = 4; fold >= 0; fold--)
            {
                // For fold 4 the cloth hangs at 740 from the middle at the top and is gathered to
                // 856 at the tie.
                float outer = side * (1200 - (fold * 92)), inner = side * (1108 - (fold * 92)), drawn = side * (1136 - (fold * 70));
                var cloth = Shape.Draw(o => o.Move(side * 1210, 540).Line(inner, 540).Curve(inner + (side * 10), 60, drawn, -120).Curve(drawn + (side * 26), -300, drawn - (side * 10), -545).Line(side * 1210, -545).Close());
                s.Fill(cloth, fold % 2 == 0 ? color : color.Darker(0.1f));
                s.Line(color.Lighter(0.14f), 8, Shape.Draw(o => o.Move(inner + (side * 22), 540).Curve(inner + (side * 32), 60, drawn + (side * 22), -110)));
            }
            s.Box((side * 1010) - 200, -136, 400, 26, 13, Palette.Honey);
            s.Circle(side * 830, -123, 22, Palette.Sun);
        }
        for (var i = 0; i < 12; i++)
        {
            var x = -1100 + (i * 200);
            // A honey ellipse 14 lower at its foot than the cloth painted over it, which leaves a
            // fringe. Scallops are 210 wide but 200 apart, so no gap opens.
            s.Fill(Shape.Ellipse(Rect.Around(new(x, 500), new(210, 190))), Palette.Honey);
            s.Fill(Shape.Ellipse(Rect.Around(new(x, 512), new(206, 186))), i % 2 == 0 ? color : color.Darker(0.07f));
        }
        s.Box(-1200, 500, 2400, 50, 0, color.Darker(0.16f));
        s.Box(-1200, 494, 2400, 14, 0, Palette.Honey);
    }
}
