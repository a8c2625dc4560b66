namespace Tovana.Contents.Math.MO509.Script;

/// <summary>
/// A cut through the ground, higher than the screen: two rooms below the grass, a big one in the middle, and two bedrooms at the bottom.
/// Tunnels on both sides lead down from one floor to the next.
/// </summary>
internal static class AntTunnels
{
    public const float AntWidth = 122;

    /// <summary>What the camera looks at when the bedrooms are seen.</summary>
    public const float Below = -440;

    private const float Top = 500, Bottom = -1040, Grass = 372, SideX = 358, PlacesApart = 116, TunnelWidth = 112;
    private const float UpperFloor = 112, MiddleFloor = -206, LowerFloor = -640, SignAbove = 152;

    private static readonly Vector2 s_sideRoom = new(634, 190), s_middleRoom = new(810, 206);

    /// <summary>The ways down, for feet; left and right are alike.</summary>
    private static readonly Vector2[] s_toMiddle = [new(-345, UpperFloor), new(-300, -60), new(-270, MiddleFloor)], s_toBelow = [new(-290, MiddleFloor), new(-322, -420), new(-345, LowerFloor)];

    public static Vector2[] Upper(int side, int count) => Places(side * SideX, UpperFloor, count);

    public static Vector2[] Middle(int count) => Places(0, MiddleFloor, count);

    public static Vector2[] Lower(int side, int count) => Places(side * SideX, LowerFloor, count);

    /// <summary>For the number of those who stand there.</summary>
    public static Vector2 SignOf(Vector2[] places) => ((places[0] + places[^1]) / 2) + new Vector2(0, SignAbove);

    public static Vector2[] WayToMiddle(int side) => Sided(s_toMiddle, side);

    public static Vector2[] WayBelow(int side) => Sided(s_toBelow, side);

    public static void AddTo(Node parent) => AddPicture(parent, s_ground, order: 2);

    /// <summary>The bedrooms, with the ways that lead there.</summary>
    public static Node AddLower(Node parent)
    {
        var rooms = new Node("bedrooms", parent);
        AddPicture(rooms, s_lower, order: 3);
        // Before the big room, whose floor it opens.
        AddPicture(rooms, s_openings, order: 5);
        AddPicture(parent, s_upper, order: 4);
        return rooms;
    }

    private static void AddPicture(Node parent, Picture picture, int order) => parent.Picture(picture, new(0, (Top + Bottom) / 2), order: order);

    private static Vector2[] Places(float x, float floor, int count) => [.. Arrange.Row(count, PlacesApart).Select(at => at + new Vector2(x, floor))];

    private static Vector2[] Sided(Vector2[] leftWay, int side) => [.. leftWay.Select(point => point with { X = -side * point.X })];

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Backdrop.Width, Top - Bottom, p => p.At(0, -(Top + Bottom) / 2, draw));

    private static Rect Room(float x, float floor, Vector2 size) => Rect.Around(new(x, floor - 14 + (size.Y / 2)), size);

    private static Shape[] Both(float fromX, float fromY, float toX, float toY) =>
        [.. new[] { -1, 1 }.Select(side => Shape.Draw(o => o.Move(side * fromX, fromY).Line(side * toX, toY)))];

    private static readonly Picture s_ground = Draw("ground of ants", static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 600, Grass - 10), new(430, 216))), AntEarth.Soil.Lighter(0.12f));
        p.Fill(Shape.Box(Rect.FromEdges(-1200, Bottom, 1200, Grass)), AntEarth.Soil);
        p.Fill(Shape.Box(new(-1200, Grass - 22, 2400, 40), 18), AntEarth.Grass);
        for (var i = 0; i < 34; i++)
            AntEarth.Stone(p, -1160 + (i * 367 % 2320), Bottom + 60 + (i * 251 % 1260), 14 + (i % 4 * 6));
    });

    private static readonly Picture s_upper = Draw("rooms below the grass", static p => AntEarth.Dig(
        p,
        [.. Both(600, Grass + 6, 585, UpperFloor + 60), .. Both(345, UpperFloor + 50, 282, MiddleFloor + 60)],
        TunnelWidth,
        Room(-SideX, UpperFloor, s_sideRoom),
        Room(SideX, UpperFloor, s_sideRoom),
        Room(0, MiddleFloor, s_middleRoom)));

    private static readonly Picture s_lower = Draw("bedrooms of ants", static p =>
        AntEarth.Dig(p, Both(290, MiddleFloor + 60, 345, LowerFloor + 60), TunnelWidth, Room(-SideX, LowerFloor, s_sideRoom), Room(SideX, LowerFloor, s_sideRoom)));

    private static readonly Picture s_openings = Draw("ways to the bedrooms", static p => AntEarth.Open(p, Both(290, MiddleFloor + 50, 302, MiddleFloor - 60), TunnelWidth));
}
