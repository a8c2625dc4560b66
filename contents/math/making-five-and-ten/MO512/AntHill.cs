namespace Tovana.Contents.Math.MO512.Script;

/// <summary>A cut through the ground: a hill with a door, a tunnel, and a room with five places.</summary>
internal static class AntHill
{
    public const int Places = 5;

    /// <summary>How high the grass is, and the floor of the room.</summary>
    public const float Grass = 165, Floor = -215;

    private const float PlacesApart = 185, RoomX = 120;

    /// <summary>From the door to the beginning of the room, for feet.</summary>
    public static Vector2[] Tunnel { get; } = [new(-520, Grass + 8), new(-500, -20), new(-430, Floor)];

    public static void AddTo(Node stage) => stage.Picture(s_ground, default, order: 3);

    public static Vector2 Place(int index) => new(RoomX + ((index - 2) * PlacesApart), Floor);

    private static readonly Picture s_ground = Picture.Draw("ant hill", Backdrop.Width, 1080, static p =>
    {
        var hill = Shape.Draw(static o => o.Move(-860, Grass - 20).Curve(-700, Grass + 20, -640, Grass + 110).Curve(-520, Grass + 190, -400, Grass + 110).Curve(-340, Grass + 20, -180, Grass - 20).Close());
        p.Fill(hill, AntEarth.Soil.Lighter(0.12f));
        p.Fill(Shape.Box(new(-1200, -540, 2400, 540 + Grass)), AntEarth.Soil);
        p.Fill(Shape.Box(new(-1200, Grass - 26, 540, 40), 18), AntEarth.Grass);
        p.Fill(Shape.Box(new(-330, Grass - 26, 1530, 40), 18), AntEarth.Grass);
        foreach (var (x, y, size) in new[] { (-980f, -60f, 30f), (-820, -330, 22), (-700, -480, 34), (860, -440, 30), (920, 60, 24), (760, 90, 16), (-260, 90, 18), (300, 100, 22), (1040, -200, 34) })
            AntEarth.Stone(p, x, y, size);
        AntEarth.Dig(p, [Shape.Draw(static o => o.Move(-520, Grass + 34).Curve(-550, 0, -430, Floor + 62))], 136, Rect.Around(new(60, -112), new(1132, 268)));
    });
}
