namespace Tovana.Modules.Circuits;

/// <summary>Square pieces of wire. Those that lie side by side join.</summary>
public static class WireTile
{
    /// <summary>How wide a tile is.</summary>
    public const float Size = 140;

    /// <summary>How far the ends of a quarter of a circle pull at it, as on a road line.</summary>
    private const float Roundness = 0.5523f;

    private const float Half = Size / 2, CableWidth = 30, CopperWidth = 14;

    internal static Color Rubber { get; } = Color.Rgb(0x39415E);
    internal static Color Copper { get; } = Color.Rgb(0xD98E55);

    /// <summary>Only the wire, as it lies on a board.</summary>
    public static Picture Bare(Sides sides) => Picture.Draw($"wire {sides}", Size + 2, Size + 2, p => Draw(p, sides, Size + 2));

    /// <summary>A piece to take in hand.</summary>
    public static Picture Loose(Sides sides, Color color) => Picture.Draw($"piece of wire {sides} {color}", Size + 6, Size + 6, p =>
    {
        var tile = Craft.Box(0, 0, Size - 4, Size - 4, 22);
        p.Solid(tile, color, 9);
        p.Fill(Craft.Box(0, 3, Size - 26, Size - 30, 14), color.Lighter(0.28f));
        Draw(p, sides, Size - 4);
    });

    /// <summary>Where a piece is missing.</summary>
    public static Picture Gap { get; } = Picture.Draw("gap in a wire", Size, Size, static p =>
    {
        p.Fill(Craft.Box(0, 0, Size - 8, Size - 8, 20), Color.White.WithAlpha(0.92f));
        p.Stroke(Craft.Box(0, 0, Size - 20, Size - 20, 14), Color.Rgb(0xFFB52E), 7);
    });

    /// <summary>Straight on, or round a bend; else from the middle to each side.</summary>
    private static void Draw(Painter p, Sides sides, float width) => p.Within(Craft.Box(0, 0, width, width), p =>
    {
        Vector2[] ends = [.. new[] { Sides.Left, Sides.Up, Sides.Right, Sides.Down }.Where(side => sides.HasFlag(side)).Select(static side => side.Step() * (Half + 4))];
        var way = ends is [var from, var to]
            ? Shape.Draw(o => o.Move(from.X, from.Y).Curve(from.X * (1 - Roundness), from.Y * (1 - Roundness), to.X * (1 - Roundness), to.Y * (1 - Roundness), to.X, to.Y))
            : Shape.Draw(o =>
            {
                foreach (var end in ends)
                    o.Move(0, 0).Line(end.X, end.Y);
            });
        p.Stroke(way, Rubber, CableWidth);
        p.Stroke(way, Copper, CopperWidth);
    });
}
