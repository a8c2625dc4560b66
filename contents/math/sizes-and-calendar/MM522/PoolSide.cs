using Tovana.Contents.Math.MM522.Scripts;

namespace Tovana.Contents.Math.MM522;

/// <summary>Two pools side by side, seen from the front as if their wall were glass: the water is equally high, the floor isn't.</summary>
internal static class PoolSide
{
    /// <summary>Where friends stand who wait behind the pools.</summary>
    public const float Edge = -122;

    private const float Top = -100, Bottom = -540, Surface = -165, ShallowFloor = -250, DeepFloor = -408, PoolX = 365, PoolWidth = 630, Apart = 240;

    /// <summary>How far above the water somebody may be let go.</summary>
    private const float Above = 90;

    /// <summary>How far from the middle of the picture somebody may be let go above the water: who only steps aside between the pools doesn't want to go in yet.</summary>
    private const float Between = 150;

    /// <summary>How far the dry ground between the pools reaches, and where that beside them begins and ends, seen from the middle of the picture.</summary>
    private const float Narrow = 20, Beside = 770, Far = 1300;

    private const int GroundOrder = 2, WaterOrder = 30;

    private static readonly Color s_tile = Color.Rgb(0xF6E7CC), s_back = Color.Rgb(0xBDE9FA), s_water = Color.Rgb(0x3FB4F2, 0.36f);

    /// <param name="side">Where the deep pool lies: 1 on the right, -1 on the left.</param>
    public static void Build(Node stage, int side)
    {
        stage.Picture(s_ground, new(0, (Top + Bottom) / 2), Top - Bottom, GroundOrder).FlipX = side < 0;
        Dry(0, 2 * Narrow);
        foreach (var end in new[] { -1, 1 })
            Dry(end * (Beside + Far) / 2, Far - Beside);

        // Whoever is set down there doesn't slide into the water nearby.
        void Dry(float x, float width) => new Node("dry ground", stage) { LocalPosition = new(x, (Surface + Above + Bottom) / 2, 0) }
            .Area(new(width, Surface + Above - Bottom)).Node.Add<DropPlace>(static place => place.Takes = static _ => false);
    }

    /// <param name="room">How many stand in it at once.</param>
    public static MM522_Pool Add(Node stage, bool isDeep, int side, int room)
    {
        var (x, floor) = (isDeep ? side * PoolX : -side * PoolX, isDeep ? DeepFloor : ShallowFloor);
        var node = new Node(isDeep ? "deep pool" : "shallow pool", stage) { LocalPosition = new(x, floor, 0) };
        var inside = new Node("inside", node);
        const float Begin = PoolX - (PoolWidth / 2), End = PoolX + (PoolWidth / 2) + 30;
        Vector2[] corners = [new(Begin, Bottom), new(End, Bottom), new(End, Surface + Above), new(Between, Surface + Above), new(Between, Surface), new(Begin, Surface)];
        inside.Add<PolygonCollider>(area => (area.Points, area.IsTrigger) = ([.. corners.Select(corner => new Vector2((MathF.Sign(x) * corner.X) - x, corner.Y - floor))], true));
        var water = Water(Surface - floor);
        node.Picture(water, new(0, (Surface - floor) / 2), order: WaterOrder);
        // Where two stand, a tail needs room on the left.
        Vector2[] spots = [.. Arrange.Row(room, Apart).Select(at => at + new Vector2((room - 1) * 45, 0))];
        return inside.Add<MM522_Pool>(pool =>
        {
            // Never full: whoever wants the other water hears just that.
            (pool.isDeep, pool.Room, pool.Spot) = (isDeep, room + 1, i => spots[System.Math.Min(i, room - 1)]);
            pool.free = [.. spots];
            pool.wave = node.Picture(s_waves, new(0, Surface - floor), order: WaterOrder + 1).Node;
            pool.particle = stage.Effect(Particles.Splash);
        });
    }

    private static readonly Picture s_ground = Picture.Draw("ground with two pools", Backdrop.Width, Top - Bottom, static p => p.At(0, -(Top + Bottom) / 2, static p =>
    {
        p.Fill(Shape.Box(new(-Backdrop.Width / 2, Bottom, Backdrop.Width, Top - Bottom)), s_tile);
        for (var (y, row) = (Bottom, 0); y < Surface; y += 62, row++)
            for (var x = (-Backdrop.Width / 2) + (row % 2 * 62); x < Backdrop.Width / 2; x += 124)
                p.Fill(Shape.Box(new(x + 3, y + 3, 118, 56), 8), s_tile.Darker(0.05f));
        p.Fill(Shape.Box(new(-Backdrop.Width / 2, Surface + 12, Backdrop.Width, Top - Surface - 12)), Color.Rgb(0xFFF6E6));
        foreach (var (x, floor) in new[] { (-PoolX, ShallowFloor), (PoolX, DeepFloor) })
        {
            p.Fill(Craft.Box(x, (Surface + 12 + floor - 14) / 2, PoolWidth + 28, Surface + 12 - floor + 14, 14), Color.Rgb(0x5DB7C4));
            p.Fill(Craft.Box(x, (Surface + 12 + floor) / 2, PoolWidth, Surface + 12 - floor, 4), s_back);
        }
    }));

    private static readonly Picture s_waves = Picture.Draw("waves", PoolWidth, 36, static p =>
    {
        for (var x = -PoolWidth / 2; x < PoolWidth / 2; x += 70)
            p.Stroke(Shape.Draw(o => o.Move(x + 4, 0).Curve(x + 18, 14, x + 52, 14, x + 66, 0)), Color.White.WithAlpha(0.85f), 7);
    });

    /// <summary>The deeper, the darker.</summary>
    private static Picture Water(float depth) => Picture.Draw($"water {depth}", PoolWidth, depth, p =>
    {
        p.Fill(Shape.Box(new(-PoolWidth / 2, -depth / 2, PoolWidth, depth)), s_water);
        for (var below = 90f; below < depth; below += 70)
            p.Fill(Shape.Box(new(-PoolWidth / 2, -depth / 2, PoolWidth, depth - below)), Color.Rgb(0x2A86DA, 0.1f));
    });
}
