namespace Tovana.Stock;

/// <summary>Sea horses: they stand in the water, and hold on to things with their tails.</summary>
internal static class SeaHorses
{
    private const int StepsBetween = 14;

    /// <summary>From the head to the tip of the tail: where the body is, and how thick.</summary>
    private static readonly (Vector2 Place, float Radius)[] s_spine =
    [
        (new(20, 82), 31), (new(-12, 70), 25), (new(-20, 36), 29), (new(-2, 0), 41), (new(-2, -42), 31),
        (new(-20, -80), 19), (new(-8, -116), 13), (new(24, -124), 10), (new(42, -102), 8), (new(28, -84), 6), (new(14, -94), 5),
    ];

    public static Dictionary<string, Func<Animal>> All { get; } = new()
    {
        ["sea horse"] = static () => Make(Color.Rgb(0xF9B13F), Color.Rgb(0xF0803C)),
        ["pink sea horse"] = static () => Make(Color.Rgb(0xF58BB5), Color.Rgb(0x9C6BE0)),
        ["green sea horse"] = static () => Make(Color.Rgb(0x5FC9A8), Color.Rgb(0x2F9C93)),
    };

    private static Animal Make(Color skin, Color fins) => new Swimmer(
        SeaAnimals.Side(new(0, 50), new(34, 22), 12), skin,
        BodyParts.Part(Rigs.Body, 260, 320, new(0.5f, 0.5f), p =>
        {
            // A crown, and a snout like a trumpet.
            foreach (var (x, y) in new[] { (-6f, 112f), (12, 120), (30, 114) })
                p.Fill(Shape.Circle(new(x, y), 9), fins);
            p.Stroke(Shape.Draw(static o => o.Move(34, 74).Line(84, 60)), skin, 21);
            p.Fill(Shape.Ellipse(Rect.Around(new(88, 59), new(18, 32))), skin.Darker(0.08f));
            var body = Body().ToArray();
            foreach (var (place, radius) in body)
                p.Fill(Shape.Circle(place, radius), skin);
            // Rings around the belly.
            foreach (var (place, radius) in body.Where(static (_, i) => i is > 28 and < 76 && i % 8 == 0))
                p.Stroke(Shape.Draw(o => o.Move(place.X + (radius * 0.1f), place.Y + 3).Line(place.X + (radius * 0.8f), place.Y - 3)), skin.Lighter(0.45f), 7);
        }),
        new(-66, -138, 168, 270),
        FinPart.Of("dorsal", -40, 6, p => p.Fill(Shape.Draw(static o => o.Move(14, 30).Curve(-24, 40, -44, 16, -36, -10).Curve(-30, -30, -2, -34, 14, -22).Close()), fins)) with { Turn = 9, IsBehind = true },
        FinPart.Of("fin", -12, 40, p => p.Fill(Shape.Draw(static o => o.Move(8, 8).Curve(-12, 18, -34, 6, -30, -12).Curve(-14, -20, 8, -10, 8, 8).Close()), fins)) with { Turn = 18, Delay = 0.3f })
    {
        FacePlace = new(22, 44),
        FaceSize = 0.9f,
        Size = 0.8f,
        Pace = 0.9f,
    };

    /// <summary>Circle by circle along the spine, so close that one sees a smooth body.</summary>
    private static IEnumerable<(Vector2 Place, float Radius)> Body()
    {
        for (var i = 0; i < s_spine.Length - 1; i++)
        {
            var (before, from, to, after) = (s_spine[Math.Max(0, i - 1)], s_spine[i], s_spine[i + 1], s_spine[Math.Min(s_spine.Length - 1, i + 2)]);
            for (var step = 0; step < StepsBetween; step++)
            {
                var share = (float)step / StepsBetween;
                yield return (Bend(before.Place, from.Place, to.Place, after.Place, share), float.Lerp(from.Radius, to.Radius, share));
            }
        }
    }

    /// <summary>A soft curve through all points.</summary>
    private static Vector2 Bend(Vector2 before, Vector2 from, Vector2 to, Vector2 after, float share)
    {
        var (square, cube) = (share * share, share * share * share);
        return 0.5f * ((2 * from) + ((to - before) * share) + (((2 * before) - (5 * from) + (4 * to) - after) * square) + (((3 * from) - before - (3 * to) + after) * cube));
    }
}
