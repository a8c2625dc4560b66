namespace Tovana.Contents.Exp.E0162;

/// <summary>A tree that lies across the way, seen from its end, and the boards that lead over it.</summary>
/// <param name="Half">From its foot to its top.</param>
internal sealed record FallenTree(float Half)
{
    public const float Height = 170;

    private const float Thick = 22;

    /// <summary>A long, gentle way, and a short, steep one.</summary>
    public static FallenTree Gentle { get; } = new(500);
    public static FallenTree Steep { get; } = new(185);

    public static Picture Trunk { get; } = Picture.Draw("fallen tree", 260, Height, static p =>
    {
        const float Radius = (Height / 2) - 4;
        foreach (var (x, y, turn) in new[] { (-96f, -50f, 50f), (96, -46, -50), (-84, 30, 20), (88, 34, -24) })
            p.At(Craft.Turned(x, y, turn), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(30, 62))), Color.Rgb(0xD98A3C)));
        p.Solid(Shape.Circle(new(0, -2), Radius), Color.Rgb(0x8A5B3C), 10);
        p.Fill(Shape.Circle(new(0, -2), Radius - 14), Color.Rgb(0xE9C592));
        foreach (var ring in new[] { 50, 34, 18 })
            p.Stroke(Shape.Circle(new(4, -4), ring), Color.Rgb(0xC9985F), 5);
    });

    /// <summary>How high one stands on it, so far from the middle of the tree.</summary>
    public float HeightAt(float x) => MathF.Max(0, 1 - (MathF.Abs(x) / Half)) * (Height + Thick);

    /// <summary>The boards, with their feet on the lower edge of the picture.</summary>
    public Picture Boards => Picture.Draw($"ramp {Half}", (Half + 20) * 2, Height + 40, p =>
    {
        var (wood, foot, top) = (Color.Rgb(0xD9A05B), -(Height + 40) / 2, ((Height + 40) / 2) - 18);
        foreach (var side in new[] { -1, 1 })
        {
            var board = Shape.Polygon(new(side * Half, foot), new(0, top), new(0, top - Thick - 6), new(side * (Half - (Thick * 2)), foot));
            p.Fill(board, side < 0 ? wood : wood.Darker(0.1f));
            p.Stroke(Shape.Draw(o => o.Move(side * Half, foot + 3).Line(0, top)), wood.Lighter(0.35f), 5);
            for (var share = 0.2f; share < 0.95f; share += 70 / Half)
                p.Stroke(Shape.Draw(o => o.Move(side * Half * (1 - share), foot + (share * (top - foot))).Line(side * ((Half * (1 - share)) - 10), foot + (share * (top - foot)) - Thick)), wood.Darker(0.3f), 4);
        }
    });

    /// <summary>Both ways over the tree look alike on their cards, but for what counts.</summary>
    public static Picture OnCard(float half, float height) => Picture.Draw($"way over a tree {half}", 440, 300, p =>
    {
        const float Foot = -70;
        var wood = Color.Rgb(0xC98F4E);
        p.Fill(Craft.Box(0, Foot - 16, 420, 24, 12), Color.Rgb(0x8CBF5A));
        p.Draw(Trunk, Rect.Around(new(0, Foot + (height / 2)), Trunk.Size * (height / Height)));
        p.Stroke(Shape.Draw(o => o.Move(-half, Foot + 6).Line(0, Foot + height + 10).Line(half, Foot + 6)), wood, 22);
        p.Stroke(Shape.Draw(o => o.Move(-half, Foot + 11).Line(0, Foot + height + 15).Line(half, Foot + 11)), wood.Lighter(0.4f), 6);
    });
}
