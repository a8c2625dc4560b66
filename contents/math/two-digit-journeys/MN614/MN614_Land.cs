namespace Tovana.Contents.Math.MN614.Scripts;

/// <summary>Draws the ground with a road on it, as on a map.</summary>
internal static class MN614_Land
{
    private const float RoadWidth = 150, Seam = 420;

    /// <param name="ground">Its colour.</param>
    /// <param name="before">The colour of the land from which one comes.</param>
    /// <param name="paving">The colour of the road.</param>
    /// <param name="road">The corners.</param>
    /// <param name="plants">What stands where there is room.</param>
    public static Picture Draw(Color ground, Color before, Color paving, Vector2[] road, string[] plants) => Engine.Picture.Draw($"land {ground}", Backdrop.Width, Backdrop.Height, p =>
    {
        var (left, low) = (-Backdrop.Width / 2, -Backdrop.Height / 2);
        p.Fill(Shape.Box(new(left, low, Backdrop.Width, Backdrop.Height)), ground);
        p.Fill(Shape.Box(new(left, low, Seam, Backdrop.Height)), Paint.Linear(new(left, 0), new(left + Seam, 0), before, ground));
        for (var i = 0; i < 16; i++)
            p.Fill(Shape.Ellipse(Rect.Around(new(-900 + (i * 733 % 2000), -460 + (i * 397 % 960)), new(300 + (i % 4 * 60), 110))), ground.Darker(0.05f));
        var way = Shape.Draw(o =>
        {
            o.Move(road[0].X, road[0].Y);
            foreach (var corner in road.Skip(1))
                o.Line(corner.X, corner.Y);
        });
        p.Stroke(way.Move(0, -8), ground.Darker(0.2f), RoadWidth + 14);
        p.Stroke(way, paving.Lighter(0.5f), RoadWidth);
        p.Stroke(way, paving, RoadWidth - 30);
        var taken = new List<(Vector2 At, float Size)>();
        var random = new GameRandom(plants.Length + (int)road[1].Y);
        foreach (var (size, tries) in new[] { (190f, 60), (84f, 160) })
            for (var i = 0; i < tries; i++)
            {
                var at = new Vector2(random.Range(left + 80, -left - 80), random.Range(low + 70, -low - 70));
                var isFree = road.Zip(road.Skip(1)).All(part => Distance(at, part.First, part.Second) > (RoadWidth + size) / 2) && taken.TrueForAll(other => Vector2.Distance(at, other.At) > (size + other.Size) * 0.6f);
                if (isFree)
                    taken.Add((at, size));
            }
        // What is nearer lies before what is farther.
        foreach (var (i, (at, size)) in taken.OrderByDescending(static one => one.At.Y).Index())
            Plant(p, size > 100 ? plants[0] : plants[1 + (i % (plants.Length - 1))], at, size);
    });

    private static void Plant(Painter p, string name, Vector2 at, float size)
    {
        p.Fill(Shape.Ellipse(Rect.Around(at - new Vector2(0, size * 0.46f), new(size * 0.7f, size * 0.14f))), Color.Black.WithAlpha(0.1f));
        p.Draw(Pictures.Get(name), Rect.Around(at, new(size)));
    }

    private static float Distance(Vector2 at, Vector2 from, Vector2 to)
    {
        var way = to - from;
        return Vector2.Distance(at, from + (way * System.Math.Clamp(Vector2.Dot(at - from, way) / way.LengthSquared(), 0, 1)));
    }
}
