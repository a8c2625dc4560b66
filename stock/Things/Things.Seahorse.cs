namespace Tovana.Stock;

/// <content>A seahorse, whose body gets thinner along a line that ends in a curl.</content>
public static partial class Things
{
    private const int SeahorseSteps = 40;

    /// <summary>From the neck to the tip of the tail: curves, each of which goes on where the one before ends.</summary>
    private static readonly Vector2[] s_seahorseLine =
    [
        new(2, 96), new(38, 92), new(34, 58), new(10, 22), new(-8, -6), new(4, -40), new(20, -66),
        new(40, -98), new(20, -134), new(-12, -128), new(-44, -122), new(-40, -82), new(-14, -88),
    ];

    /// <summary>It looks to the left.</summary>
    public static Picture Seahorse() => Make(210, 320, static p =>
    {
        var (skin, dark) = (Color.Rgb(0xFFB02E), Color.Rgb(0xF0862A));
        p.Fill(Shape.Draw(static o => o.Move(34, 44).Curve(88, 56, 92, -6, 34, -18).Close()), dark);
        p.Fill(Shape.Rounded(5, new(-16, 118), new(-10, 152), new(5, 134), new(20, 150), new(26, 118)), dark);
        p.Fill(SeahorsePart(0, 1, -1, 1), skin);
        p.Fill(Shape.Circle(SeahorseAt(1).Place, SeahorseAt(1).Width), skin);
        p.Fill(SeahorsePart(0.16f, 0.62f, 0.06f, 0.9f), skin.Lighter(0.6f));
        foreach (var share in new[] { 0.3f, 0.37f, 0.44f, 0.51f, 0.58f, 0.66f, 0.74f })
        {
            var (place, aside, width) = SeahorseAt(share);
            var (from, to) = (place - (aside * width * 0.2f), place - (aside * width * 0.78f));
            p.Stroke(Shape.Draw(o => o.Move(from.X, from.Y).Line(to.X, to.Y)), dark, 6);
        }
        p.Stroke(Shape.Draw(static o => o.Move(-14, 98).Line(-58, 82)), skin, 24);
        p.Stroke(Shape.Draw(static o => o.Move(-62, 88).Line(-56, 72)), skin, 14);
        p.Fill(Shape.Circle(new(0, 104), 32), skin);
        p.Fill(Shape.Circle(new(-6, 110), 11), Color.White);
        p.Fill(Shape.Circle(new(-8, 110), 7), Colors.Ink);
        p.Fill(Shape.Circle(new(14, 92), 9), Color.Rgb(0xFF8A7A));
    }, "");

    /// <summary>A strip of its body.</summary>
    /// <param name="from">Where it begins, from 0 at the neck to 1.</param>
    /// <param name="back">Its edge towards the back, from -1 there to 1 at the belly.</param>
    private static Shape SeahorsePart(float from, float to, float back, float belly)
    {
        Vector2[] Edge(float side) => [.. Enumerable.Range(0, SeahorseSteps + 1).Select(i =>
        {
            var (place, aside, width) = SeahorseAt(from + ((to - from) * i / SeahorseSteps));
            return place + (aside * width * side);
        })];
        return Shape.Polygon([.. Edge(back), .. Edge(belly).Reverse()]);
    }

    /// <summary>A place on the line, the direction from there to the belly, and half the width of the body.</summary>
    private static (Vector2 Place, Vector2 Aside, float Width) SeahorseAt(float share)
    {
        const int Curves = 4;
        const float Widest = 0.34f, Neck = 20, Belly = 37, Tip = 6;
        var curve = Math.Min((int)(share * Curves), Curves - 1);
        var t = (share * Curves) - curve;
        var line = s_seahorseLine.AsSpan(curve * 3, 4);
        var place = Vector2.Lerp(Half(line[0], line[1], line[2]), Half(line[1], line[2], line[3]), t);
        var way = Vector2.Normalize(Half(line[1], line[2], line[3]) - Half(line[0], line[1], line[2]));
        var width = share < Widest
            ? Neck + ((Belly - Neck) * MathF.Pow(MathF.Sin(share / Widest * MathF.PI / 2), 1.5f))
            : Belly - ((Belly - Tip) * MathF.Pow((share - Widest) / (1 - Widest), 0.75f));
        return (place, new(way.Y, -way.X), width);

        Vector2 Half(Vector2 a, Vector2 b, Vector2 c) => Vector2.Lerp(Vector2.Lerp(a, b, t), Vector2.Lerp(b, c, t), t);
    }
}
