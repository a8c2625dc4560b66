/*
 * Paints the inside of a space station: a wall and a floor that span the full width, and fittings
 * placed upon them. HullWall fills the whole backdrop, so it has to come before anything else
 * here. Wall and floor share the panel width, which keeps the grip's brackets in line with the
 * middles of the panels. Porthole borrows Earth for its view.
 */
namespace Tovana.Stock;

/// <summary>What a house high above the earth has inside. All of it is held fast, or it would float away.</summary>
internal static class Stations
{
    /// <summary>
    /// Panel is the width of a wall panel with its gap, and Top the lower edge of the band that
    /// holds the lamps.
    /// </summary>
    private const float Panel = 300, Top = 415;

    private static readonly Color s_wall = Color.Rgb(0xA7B6DC), s_panel = Color.Rgb(0xBDCAE8), s_floor = Color.Rgb(0x7886B4), s_grip = Color.Rgb(0xF7B25A);

    /// <summary>Panels with bolts, and lamps above them.</summary>
    public static void HullWall(this Scenery s)
    {
        s.Fill(Shape.Box(Skies.All), s_wall.Lighter(0.1f), s_wall.Darker(0.06f));
        for (var x = -1200f; x < 1200; x += Panel)
            foreach (var (y, height) in new[] { (-205f, 170f), (-25, 425) })
            {
                s.Fill(Shape.Box(new(x + 8, y, Panel - 16, height), 26), s_panel.Lighter(0.16f), s_panel);
                // Offsets count from the cell and not from the panel, which starts 8 further in;
                // so bolts sit 18 inside the panel at either side.
                foreach (var (side, up) in new[] { (26f, 22f), (Panel - 26, 22), (26, height - 22), (Panel - 26, height - 22) })
                    s.Circle(x + side, y + up, 5, s_wall.Darker(0.1f));
            }
        s.Box(-1200, Top, 2400, 130, 0, s_floor.Lighter(0.1f));
        // Every second seam gets a lamp: -900, -300, 300 and 900.
        for (var x = -900f; x < 1200; x += 2 * Panel)
        {
            s.Halo(x, Top + 34, 250, Color.Rgb(0xFFFDF0, 0.4f));
            s.Glow(Shape.Box(new(x - 190, Top + 18, 380, 34), 17), Color.Rgb(0xFFFDF0));
        }
    }

    /// <summary>Dark plates, and a long grip above them to pull oneself along.</summary>
    public static void HullFloor(this Scenery s)
    {
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, -540, 1200, -240))), s_floor.Lighter(0.14f), s_floor);
        // Seams are 150 apart at the far edge and 210 at the near one, which gives the floor its
        // depth.
        for (var i = -8; i <= 8; i++)
            s.Line(s_floor.Darker(0.1f), 6, new(i * 150, -240), new(i * 210, -550));
        foreach (var y in new[] { -312f, -420 })
            s.Box(-1200, y, 2400, 6, 0, s_floor.Darker(0.1f));
        s.Box(-1200, -250, 2400, 22, 0, s_floor.Darker(0.18f));
        // Begins half a panel in, so each bracket is under the middle of a panel. The grip is
        // painted afterwards and covers the bracket tops.
        for (var x = -1050f; x < 1200; x += Panel)
            s.Box(x - 9, -168, 18, 34, 6, s_floor);
        s.Box(-1200, -142, 2400, 20, 0, s_grip);
        s.Box(-1200, -128, 2400, 6, 0, s_grip.Lighter(0.35f));
    }

    /// <summary>A round window with the earth, or only the stars, behind it.</summary>
    public static void Porthole(this Scenery s, float x, float y, float radius, bool showsEarth = false)
    {
        s.Circle(x, y - 8, radius + 34, Palette.Navy.WithAlpha(0.12f));
        s.Circle(x, y, radius + 32, s_floor.Lighter(0.5f));
        s.Circle(x, y, radius + 8, s_floor);
        for (var i = 0; i < 8; i++)
        {
            // The half step puts bolts at 22.5, 67.5 degrees and so on, with none straight above
            // or beside the glass. Their distance, radius + 20, is the middle of the frame's ring.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 4);
            s.Circle(x + (cos * (radius + 20)), y + (sin * (radius + 20)), 6, s_floor);
        }
        s.Within(Shape.Circle(new(x, y), radius), s =>
        {
            s.Glow(Shape.Circle(new(x, y), radius), Paint.Linear(new(0, y + radius), new(0, y - radius), Color.Rgb(0x1A1646), Color.Rgb(0x453A86)));
            foreach (var at in Scatter.Over(Rect.Around(new(x, y), new(radius * 2)), 24))
                s.Glow(Shape.Circle(at, 2.6f), Color.Rgb(0xFFF8E2, 0.85f));
            if (showsEarth)
                s.Earth(x + (radius * 0.3f), y - (radius * 1.3f), radius * 1.75f);
            s.Glow(Shape.Ellipse(Rect.Around(new(x - (radius * 0.45f), y + (radius * 0.5f)), new(radius * 0.5f, radius * 0.24f))), Color.White.WithAlpha(0.16f));
        });
    }

    /// <summary>A box on the wall with a handle and a stripe of its colour.</summary>
    public static void Locker(this Scenery s, float x, float y, float width, float height, Color color)
    {
        // Here x and y are the lower left corner; for Monitor they are the centre.
        s.Box(x - 5, y - 12, width + 10, height + 12, 22, Palette.Navy.WithAlpha(0.1f));
        s.Fill(Shape.Box(new(x, y, width, height), 20), Palette.Mist, Palette.Mist.Darker(0.07f));
        s.Box(x, y + height - 52, width, 22, 0, color);
        s.Box(x + (width / 2) - 34, y + (height / 2) - 24, 68, 18, 9, s_floor);
    }

    /// <summary>A screen that shows a heart beating.</summary>
    public static void Monitor(this Scenery s, float x, float y, Color color)
    {
        s.Box(x - 92, y - 66, 184, 132, 22, s_floor);
        s.Glow(Shape.Box(new(x - 78, y - 52, 156, 104), 12), Color.Rgb(0x2B3566));
        // One closed outline: out along the lower edge of the trace, then back along the upper
        // one, 6 higher on the flat stretches.
        s.Glow(Shape.Draw(o => o.Move(x - 66, y).Line(x - 30, y).Line(x - 16, y + 32).Line(x + 6, y - 32).Line(x + 20, y).Line(x + 66, y).Line(x + 66, y + 6).Line(x + 16, y + 6).Line(x + 6, y - 14)
            .Line(x - 15, y + 48).Line(x - 34, y + 6).Line(x - 66, y + 6).Close()), color);
    }
}
