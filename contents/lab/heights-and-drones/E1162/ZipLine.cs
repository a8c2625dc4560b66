namespace Tovana.Contents.Exp.E1162;

/// <summary>What a zip line is made of.</summary>
internal static class ZipLine
{
    public const float PostHeight = 300, PulleyHeight = 150, SeatHeight = 250;

    /// <summary>How far below the rope somebody sits.</summary>
    public const float SeatDepth = 300;

    private static readonly Color s_wood = Color.Rgb(0xB97F4D), s_rope = Color.Rgb(0xD8B06A);

    /// <summary>A strong post; its rope goes over the wheel at its top.</summary>
    public static Picture Post { get; } = Picture.Draw("post", 90, PostHeight, static p =>
    {
        p.Solid(Craft.Box(0, -14, 50, PostHeight - 30, 12), s_wood, 8);
        foreach (var y in new[] { -90, 20 })
            p.Stroke(Shape.Draw(o => o.Move(-10, y).Curve(-4, y + 26, -12, y + 52)), s_wood.Darker(0.2f), 5);
        p.Solid(Craft.Box(0, 124, 82, 34, 12), Colors.Red, 6);
        p.Fill(Shape.Circle(new(0, 124), 8), Color.White);
    });

    /// <summary>Lifts a post, and is hardly wider than that.</summary>
    public static Picture Block { get; } = Picture.Draw("block of wood", 84, SlothOnARope.Raised, static p =>
    {
        p.Solid(Craft.Box(0, 0, 80, SlothOnARope.Raised, 8), s_wood.Darker(0.15f), 8);
        foreach (var x in new[] { -20, 6, 24 })
            p.Stroke(Shape.Draw(o => o.Move(x, -56).Curve(x + 6, -20, x - 6, 20, x, 56)), s_wood.Darker(0.3f), 4);
    });

    /// <summary>A wheel with a groove, and a hook below it.</summary>
    public static Picture Pulley { get; } = Picture.Draw("pulley", 120, PulleyHeight, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, -28).Line(0, -44).Curve(0, -72, 22, -66)), Colors.Steel.Darker(0.2f), 13);
        p.Solid(Shape.Circle(new(0, 22), 50), Colors.Orange, 8);
        p.Stroke(Shape.Circle(new(0, 22), 38), Colors.Orange.Darker(0.25f), 6);
        p.Solid(Craft.Box(0, -6, 26, 70, 12), Colors.Steel, 4);
        p.Fill(Shape.Circle(new(0, 22), 9), Color.White);
    });

    /// <summary>For whoever rides.</summary>
    public static Picture Helmet { get; } = Things.Helmet(Colors.Red);

    /// <summary>A belt between both ropes of the seat, and where its middle is, seen from that of the seat.</summary>
    public static Picture Belt { get; } = Picture.Draw("belt of a seat", 170, 30, static p =>
    {
        p.Fill(Craft.Box(0, 0, 164, 17, 6), Colors.Ink.Lighter(0.15f));
        p.Solid(Craft.Box(0, 0, 28, 26, 6), Colors.Yellow, 4);
    });

    public static Vector2 BeltAt { get; } = new(0, -38);

    /// <summary>The same from the feet of whoever sits on it.</summary>
    public static Vector2 BeltOverFeet => BeltAt + new Vector2(0, SeatDepth - 16 - 55 - (SeatHeight / 2));

    /// <summary>A board on two ropes, to sit on.</summary>
    public static Picture Seat { get; } = Picture.Draw("seat", 240, SeatHeight, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(0, 116).Line(side * 100, -96)), s_rope, 10);
        p.Stroke(Shape.Circle(new(0, 110), 11), s_rope.Darker(0.2f), 8);
        p.Solid(Craft.Box(0, -104, 232, 34, 14), Colors.Red, 6);
    });

    /// <summary>A piece of rope between two places, hung up by its left end.</summary>
    public static Picture Rope(Vector2 way) => Picture.Draw($"rope {way}", MathF.Abs(way.X) + 20, MathF.Abs(way.Y) + 20, p =>
    {
        var line = Shape.Draw(o => o.Move(-way.X / 2, -way.Y / 2).Line(way.X / 2, way.Y / 2));
        p.Stroke(line, s_rope.Darker(0.35f), 16);
        p.Stroke(line, s_rope, 10);
    });

    public static Picture Knot { get; } = Picture.Draw("knot", 60, 60, static p =>
    {
        p.Solid(Shape.Circle(24), s_rope, 6);
        p.Stroke(Shape.Draw(static o => o.Move(-18, 10).Curve(0, -10, 20, 8)), s_rope.Darker(0.3f), 5);
    });

    /// <summary>Where the sloth itself is what a finger takes along.</summary>
    public static Picture NoHandle { get; } = Picture.Draw("nothing", 200, 200, static _ => { });

    /// <summary>Puts pulley, seat and sloth below a node that lies on the rope.</summary>
    public static SkeletonRenderer Ride(Node wheels, Node hanger, int order)
    {
        wheels.Picture(Pulley, new(0, -14), PulleyHeight * 0.7f, order);
        hanger.Picture(Seat, new(0, -55 - (SeatHeight / 2)), SeatHeight, order);
        var sloth = hanger.Figure(SlothTrees.Sloth, new(0, -SeatDepth + 16), 0.8f, order + 1);
        sloth.Wear(Helmet);
        sloth.State.Set(0, "sit", loop: true);
        hanger.Picture(Belt, BeltAt - new Vector2(0, 55 + (SeatHeight / 2)), order: order + 2);
        return sloth;
    }
}
