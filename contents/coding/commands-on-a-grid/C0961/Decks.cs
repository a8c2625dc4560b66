/*
 * Draws the two kinds of decks on which the vehicles stand, and tells where the places on them
 * are. AddCarPark and AddFerry each add the backdrop, then the building through Draw, then the
 * pavement in front of it; both share Floor for the three storeys. Places is in the stage's
 * coordinates, while the painting counts from the middle of the lowest floor. Both come from the
 * same constants, so vehicles and painted bays move together when one of these is changed.
 */
namespace Tovana.Contents.Coding.C0961;

/// <summary>Three floors full of vehicles, without a front: a car park, or a ferry at its quay.</summary>
internal static class Decks
{
    /// <summary>Where one stands before them.</summary>
    public const float Pavement = -492;

    private const int Floors = 3, PlacesOnFloor = 4;
    /// <summary>
    /// Half is 480, Middle -220 and Top 588. Place 5 of the 12 is the second on the middle floor: x
    /// = -700 + 1.5 * 240 = -340, y = -262 + 196 = -66, as 5 / 4 is a whole-number division.
    /// </summary>
    private const float Left = -700, Apart = 240, FloorHeight = 196, Ground = -262, Slab = 26, Half = PlacesOnFloor * Apart / 2, Middle = Left + Half, Top = Floors * FloorHeight;

    private static readonly Color s_concrete = Color.Rgb(0xC9CDD8), s_white = Color.Rgb(0xFBF7F2);

    /// <summary>How much room there is above each place.</summary>
    public static Vector2 Room { get; } = new(204, 152);

    /// <summary>Where wheels can be.</summary>
    public static IEnumerable<Vector2> Places => Enumerable.Range(0, Floors * PlacesOnFloor)
        .Select(static i => new Vector2(Left + (((i % PlacesOnFloor) + 0.5f) * Apart), Ground + (i / PlacesOnFloor * FloorHeight)));

    public static void AddCarPark(Node stage, Backdrop place, Color walls)
    {
        place.AddTo(stage);
        Draw(stage, $"car park {walls}", p =>
        {
            p.Fill(Craft.Box(0, -70, (2 * Half) + 60, 140), s_concrete.Darker(0.12f));
            Floor(p, walls);
            // The roof, with the sign that tells what this is.
            p.Solid(Craft.Box(0, Top, (2 * Half) + 70, Slab + 8, 8), s_concrete, 8);
            // Its lower edge, at Top + 16, meets the upper edge of the roof at Top + 17, so the
            // sign stands on it.
            p.Solid(Craft.Box(-Half + 90, Top + 72, 112, 112, 20), Colors.Blue, 8);
            p.Draw(Things.Numeral("P", Color.White), Rect.Around(new(-Half + 90, Top + 72), new(84, 84)));
        });
        AddPavement(stage, s_concrete.Lighter(0.3f));
    }

    public static void AddFerry(Node stage, Backdrop sea, Color hull)
    {
        // The hull is painted before the floors, which then hide the part of its top edge that
        // rises to 8 behind them.
        sea.AddTo(stage);
        Draw(stage, $"ferry {hull}", p =>
        {
            // The bow points to the right.
            p.Solid(Shape.Draw(static o => o.Move(-Half - 46, 8).Line(Half + 110, 8).Curve(Half + 60, -120, Half - 20, -250).Line(-Half - 10, -250).Close()), hull, 12);
            p.Fill(Craft.Box(10, -34, (2 * Half) + 60, 16), s_white);
            // Nine portholes, from x = -420 to 428, so within the 480 on either side that the
            // floors take up.
            for (var i = 0; i < 9; i++)
                p.Fill(Shape.Circle(new(-Half + 60 + (i * 106), -84), 17), hull.Darker(0.35f));
            Floor(p, s_white.Darker(0.06f));
            p.Solid(Craft.Box(0, Top, (2 * Half) + 50, Slab, 8), s_white, 8);
            // The bridge and the funnel.
            p.Solid(Shape.Rounded(16, new(-Half + 210, Top + 12), new(-Half + 210, Top + 92), new(-Half + 420, Top + 92), new(-Half + 450, Top + 12)), s_white, 8);
            for (var i = 0; i < 3; i++)
                p.Fill(Craft.Box(-Half + 258 + (i * 62), Top + 58, 46, 38, 8), Color.Rgb(0x7FC8E8));
            p.Solid(Shape.Polygon(new(-Half + 60, Top + 12), new(-Half + 70, Top + 120), new(-Half + 140, Top + 120), new(-Half + 150, Top + 12)), hull, 8);
            p.Fill(Craft.Box(-Half + 105, Top + 92, 78, 22), s_white);
        });
        AddPavement(stage, Color.Rgb(0xD9B07C));
    }

    /// <summary>The origin is the middle of the lowest floor.</summary>
    private static void Draw(Node stage, string name, Action<Painter> draw)
    {
        // Foot is the room below the origin, and 748 remain above it. The hull goes down to 250
        // and the sign up to 716, so anything lower or higher needs other numbers here.
        const float Width = (2 * Half) + 260, Height = Top + 420, Foot = 260;
        var look = Picture.Draw(name, Width, Height, p => p.At(0, Foot - (Height / 2), draw));
        // Undoes the shift of the painting: the picture's middle lies at -262 - 260 + 504 = -18,
        // and the origin 244 below that, at Ground again.
        stage.Picture(look, new(Middle, Ground - Foot + (Height / 2)), Height, order: 2);
    }

    private static void Floor(Painter p, Color walls)
    {
        for (var floor = 0; floor < Floors; floor++)
        {
            var y = floor * FloorHeight;
            // Only the middle floor is darker, as floor % 2 is 0 for the other two.
            var paper = walls.Darker(floor % 2 * 0.05f);
            p.Fill(Craft.Box(0, y + (FloorHeight / 2), 2 * Half, FloorHeight), paper);
            // A shadow under the ceiling. The next slab, or the roof, covers its upper part from
            // about y + 170 on, which is why the floors are painted from the bottom up.
            p.Fill(Craft.Box(0, y + FloorHeight - 26, 2 * Half, 28), paper.Darker(0.12f));
            for (var place = 0; place < PlacesOnFloor; place++)
            {
                var x = -Half + ((place + 0.5f) * Apart);
                // A lamp, its light, and a rail against which nobody bumps.
                p.Fill(Shape.Polygon(new(x - 34, y + FloorHeight - 34), new(x + 34, y + FloorHeight - 34), new(x + 96, y), new(x - 96, y)), Color.White.WithAlpha(0.28f));
                // Reaches up to y + 170, just where the slab above begins.
                p.Fill(Craft.Box(x, y + FloorHeight - 32, 84, 12, 6), Color.Rgb(0xFFF6CC));
                p.Fill(Craft.Box(x, y + 52, Apart, 12), s_white.Darker(0.1f));
            }
            // One post more than there are places, from -480 to 480. They come after the rails,
            // and cover the joints between them.
            for (var wall = 0; wall <= PlacesOnFloor; wall++)
            {
                var x = -Half + (wall * Apart);
                p.Fill(Craft.Box(x, y + (FloorHeight / 2), 20, FloorHeight), s_concrete);
                for (var stripe = 0; stripe < 3; stripe++)
                    p.Fill(Craft.Box(x, y + 26 + (stripe * 20), 20, 10), Colors.Yellow);
            }
            // The slab's upper edge is at y, the height of Places, so wheels stand on it and not
            // in it.
            p.Solid(Craft.Box(0, y - (Slab / 2), (2 * Half) + 40, Slab, 7), s_concrete, 7);
        }
    }

    private static void AddPavement(Node stage, Color stone)
    {
        const float Height = 110;
        var look = Picture.Draw($"pavement {stone}", Backdrop.Width, Height, p =>
        {
            p.Fill(Craft.Box(0, 0, Backdrop.Width, Height), stone);
            p.Fill(Craft.Box(0, (Height / 2) - 8, Backdrop.Width, 16), stone.Lighter(0.3f));
            // Joints from -1140 to 1140. Each ends at 35, a little below the light kerb, which
            // begins at 39.
            for (var x = -1140; x < 1200; x += 120)
                p.Fill(Craft.Box(x, -10, 5, Height - 20), stone.Darker(0.1f));
        });
        // Lies on the backdrop's lower edge, and with order 4 in front of the building, which has
        // 2.
        stage.Picture(look, new(0, -(Backdrop.Height / 2) + (Height / 2)), Height, order: 4);
    }
}
