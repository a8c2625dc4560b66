namespace Tovana.Contents.Logic.Railways;

/// <summary>What rails look like, and how they lead on. Their sleepers show which side is below.</summary>
public static class Rails
{
    public const float Length = 300, Rise = 100;

    private const float Bump = 74, Thickness = 46, SleepersApart = 42;

    /// <summary>How much higher the right end lies than the left one.</summary>
    public static float Climb(this RailKind kind) => kind switch { RailKind.Up => Rise, RailKind.Down => -Rise, _ => 0 };

    /// <summary>The middle of its picture, seen from its left end.</summary>
    public static Vector2 Middle(this RailKind kind) => new(Length / 2, (Bulge(kind) - Thickness) / 2);

    /// <summary>The way on it from its left end: after each point the two control points that bend the way there.</summary>
    public static IEnumerable<Vector2> Way(this RailKind kind, Vector2 start)
    {
        var bump = kind switch { RailKind.Hill => Bump, RailKind.Dip => -Bump, _ => 0 };
        return bump == 0
            ? Slope(start, new(Length, kind.Climb()))
            : [.. Slope(start, new(Length / 2, bump)), .. Slope(start + new Vector2(Length / 2, bump), new(Length / 2, -bump))];
    }

    /// <summary>The same way as a line to draw along.</summary>
    public static Shape Line(this RailKind kind, Vector2 start) => Shape.Draw(o =>
    {
        o.Move(start.X, start.Y);
        foreach (var part in kind.Way(start).Chunk(3))
            o.Curve(part[1].X, part[1].Y, part[2].X, part[2].Y, part[0].X, part[0].Y);
    });

    /// <summary>One rail, held by its middle.</summary>
    public static Picture Draw(this RailKind kind, Color girder)
    {
        var size = new Vector2(Length, MathF.Abs(Bulge(kind)) + Thickness);
        return Picture.Draw($"rail {kind} {girder}", size.X, size.Y, p =>
        {
            var start = -kind.Middle();
            var line = kind.Line(start);
            var way = Route.Bent([.. kind.Way(start).Select(static point => new Vector3(point, 0))]).From(new(start, 0));
            p.Within(Shape.Box(Rect.Around(Vector2.Zero, size)), p =>
            {
                p.Stroke(line.Move(0, -34), girder.Darker(0.18f), 20);
                p.Stroke(line.Move(0, -31), girder, 14);
                for (var at = SleepersApart / 2; at < way.Length; at += SleepersApart)
                {
                    var (place, heading) = way.At(at);
                    var turn = MathF.Atan2(heading.Y, heading.X) * 180 / MathF.PI;
                    p.At(Craft.Turned(place.X, place.Y, turn), static p => p.Fill(Craft.Box(0, -17, 24, 13, 3), Color.Rgb(0x7A4B2E)));
                }
                p.Stroke(line.Move(0, -6), Color.Rgb(0x5F6B85), 11);
                p.Stroke(line.Move(0, -4), Color.Rgb(0xB9C4D6), 4);
            });
        });
    }

    /// <summary>How far it leaves the height of its left end.</summary>
    private static float Bulge(RailKind kind) => kind switch { RailKind.Hill => Bump, RailKind.Dip => -Bump, _ => kind.Climb() };

    private static Vector2[] Slope(Vector2 start, Vector2 way) =>
        [start + way, start + new Vector2(way.X / 2, 0), start + new Vector2(way.X / 2, way.Y)];
}
