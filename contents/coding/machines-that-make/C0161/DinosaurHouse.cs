namespace Tovana.Contents.Coding.C0161;

/// <summary>A house of three floors without a front, so that one sees who is at home.</summary>
internal static class DinosaurHouse
{
    private const int Floors = 3, RoomsOnFloor = 4;
    private const float Left = -700, RoomWidth = 240, FloorHeight = 205, Ground = -250, Beam = 18, RoofHeight = 62;

    /// <summary>Tails reach far back. Elsewhere that is into the next room, but behind this wall is the garden.</summary>
    private const float FromOuterWall = 42;

    private static readonly Color s_wood = Color.Rgb(0xB97A4B);

    /// <summary>How much room there is above each place.</summary>
    public static Vector2 Room { get; } = new(RoomWidth - 46, FloorHeight - Beam - 14);

    /// <summary>Where feet can be.</summary>
    public static IEnumerable<Vector2> Rooms => Enumerable.Range(0, Floors * RoomsOnFloor)
        .Select(static i => new Vector2(Left + (((i % RoomsOnFloor) + 0.5f) * RoomWidth) + (i % RoomsOnFloor == 0 ? FromOuterWall : 0), Ground + (i / RoomsOnFloor * FloorHeight)));

    public static void AddTo(Node stage, Color walls)
    {
        const float Width = (RoomsOnFloor * RoomWidth) + 80, Height = (Floors * FloorHeight) + RoofHeight + 70;
        var look = Picture.Draw($"dinosaur house {walls}", Width, Height, p => p.At(0, -(Height / 2) + 50, p => Draw(p, walls)));
        stage.Picture(look, new(Left + (RoomsOnFloor * RoomWidth / 2), Ground - 50 + (Height / 2)), Height, order: 2);
    }

    /// <summary>The origin is the middle of the lowest floor.</summary>
    private static void Draw(Painter p, Color walls)
    {
        const float Half = RoomsOnFloor * RoomWidth / 2, Top = Floors * FloorHeight;
        // It stands on stones.
        for (var i = 0; i < 9; i++)
            p.Solid(Craft.Box(-Half + 52 + (i * 107), -30, 112, 38, 16), Color.Rgb(i % 2 == 0 ? 0xB9B2AAu : 0xA9A29B), 7);
        for (var floor = 0; floor < Floors; floor++)
            for (var room = 0; room < RoomsOnFloor; room++)
            {
                var (x, y) = (-Half + ((room + 0.5f) * RoomWidth), (floor + 0.5f) * FloorHeight);
                var paper = (floor + room) % 2 == 0 ? walls : walls.Lighter(0.28f);
                p.Fill(Craft.Box(x, y, RoomWidth, FloorHeight), paper);
                // Skirting, and the shade below the ceiling.
                p.Fill(Craft.Box(x, (floor * FloorHeight) + 12, RoomWidth, 24), paper.Darker(0.1f));
                p.Fill(Craft.Box(x, ((floor + 1) * FloorHeight) - 22, RoomWidth, 26), paper.Darker(0.07f));
                if ((floor + room) % 2 == 0)
                    Window(p, new(x, y + 28));
                else
                    Footprints(p, new(x, y + 16), paper.Darker(0.08f));
            }
        for (var floor = 0; floor <= Floors; floor++)
            p.Solid(Craft.Box(0, (floor * FloorHeight) - (Beam / 2), (Half * 2) + 26, Beam, 7), s_wood, 6);
        for (var wall = 0; wall <= RoomsOnFloor; wall++)
            p.Fill(Craft.Box(-Half + (wall * RoomWidth), Top / 2, wall is 0 or RoomsOnFloor ? 22 : 8, Top, 4), s_wood.Lighter(wall is 0 or RoomsOnFloor ? 0 : 0.25f));
        // Palm leaves on the roof.
        for (var row = 1; row >= 0; row--)
            for (var i = 0; i < 12; i++)
                p.Solid(Shape.Ellipse(Rect.Around(new(-Half + (i * 80) + (row * 40), Top + 18 + (row * 24)), new(104, 56))), Color.Rgb(i % 2 == row ? 0x6DBB63u : 0x5AA854), 8);
    }

    private static void Window(Painter p, Vector2 at)
    {
        p.Fill(Shape.Circle(at, 50), s_wood);
        p.Fill(Shape.Circle(at, 41), Color.Rgb(0xD8F1FB));
        p.Fill(Craft.Box(at.X, at.Y, 7, 82), s_wood);
        p.Fill(Craft.Box(at.X, at.Y, 82, 7), s_wood);
    }

    /// <summary>Wallpaper with the prints of three toes.</summary>
    private static void Footprints(Painter p, Vector2 at, Color color)
    {
        foreach (var (x, y) in new[] { (-62f, 34f), (0, -8), (62, 34) })
        {
            p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(x, y), new(26, 22))), color);
            for (var toe = -1; toe <= 1; toe++)
                p.Fill(Shape.Circle(at + new Vector2(x + (toe * 12), y + 17 - (MathF.Abs(toe) * 4)), 6), color);
        }
    }
}
