namespace Tovana.Contents.Exp;

/// <summary>How the tools for junk in space look. They lie to the right of their joint.</summary>
internal static class ToolLooks
{
    private const float TongsMiddle = 84, PadsMiddle = 96;

    public static readonly Color Metal = Color.Rgb(0x9AA4BF), Dark = Color.Rgb(0x4A5078), Pink = Color.Rgb(0xFF7FA8);

    private static readonly Color s_rope = Color.Rgb(0xEFC585), s_claw = Color.Rgb(0x35B8B0);

    /// <summary>All of it in one picture: for a card, or to put it on.</summary>
    public static Picture PictureOf(SpaceTool tool) => tool switch
    {
        SpaceTool.Net => s_net,
        SpaceTool.Tongs => s_tongs,
        _ => s_pads,
    };

    /// <summary>The middle of that picture, seen from the joint.</summary>
    public static Vector2 MiddleOf(SpaceTool tool) => new(tool switch { SpaceTool.Net => 96, SpaceTool.Tongs => TongsMiddle, _ => PadsMiddle }, 0);

    /// <summary>Its pieces, closed and open.</summary>
    public static IReadOnlyList<ToolPiece> Of(SpaceTool tool) => tool switch
    {
        SpaceTool.Net => [new(s_net, new(96, 0)) { Reach = 1.12f, Spread = 1.18f }],
        SpaceTool.Tongs => [.. new[] { 1, -1 }.Select(static side => new ToolPiece(Claw(side), new(80, 34 * side), 0, 30 * side) { Joint = new(14, 0) }), new(s_hinge, new(14, 0))],
        _ => [.. new[] { 0, 1, -1 }.Select(static side => new ToolPiece(Pad, new(82, 0), 34 * side, 44 * side) { Reach = 1.25f }), new(s_hinge, new(14, 0))],
    };

    /// <summary>Where it holds what it has caught.</summary>
    public static Vector2 GripOf(SpaceTool tool) => tool switch
    {
        SpaceTool.Net => new(110, 0),
        SpaceTool.Tongs => new(112, 0),
        _ => new(165, 0),
    };

    /// <summary>A sticky pad on its rod.</summary>
    public static Picture Pad { get; } = Picture.Draw("sticky pad", 170, 80, static p =>
    {
        p.Fill(Craft.Box(-22, 0, 124, 14, 6), Metal);
        p.Solid(Craft.Box(42, 0, 22, 50, 9), Dark, 6);
        p.Solid(Shape.Draw(static o => o.Move(50, 38).Curve(82, 30, 82, -30, 50, -38).Close()), Pink, 7);
        p.Fill(Craft.Box(61, 14, 9, 22, 4), Color.White.WithAlpha(0.6f));
    });

    /// <summary>A bag of ropes behind a round frame that opens to the right.</summary>
    private static readonly Picture s_net = Picture.Draw("net for space", 200, 190, static p =>
    {
        var bag = Shape.Draw(static o => o.Move(62, 80).Curve(-20, 76, -64, 40, -76, 10).Line(-76, -10).Curve(-64, -40, -20, -76, 62, -80).Close());
        p.Fill(bag, s_rope.WithAlpha(0.25f));
        p.Within(bag, static p =>
        {
            for (var i = -8; i <= 8; i++)
            {
                p.Stroke(Shape.Draw(o => o.Move((i * 26) - 100, -100).Line((i * 26) + 100, 100)), s_rope, 5);
                p.Stroke(Shape.Draw(o => o.Move((i * 26) - 100, 100).Line((i * 26) + 100, -100)), s_rope, 5);
            }
        });
        p.Stroke(bag, s_rope.Darker(0.12f), 6);
        p.Stroke(Shape.Ellipse(Rect.Around(new(64, 0), new(40, 166))), Colors.Orange, 13);
        p.Solid(Craft.Box(-84, 0, 24, 44, 8), Dark, 6);
    });

    private static readonly Picture s_hinge = Picture.Draw("hinge of a tool", 52, 52, static p =>
    {
        p.Solid(Shape.Circle(24), Dark, 6);
        p.Fill(Shape.Circle(9), Metal);
    });

    private static readonly Picture s_tongs = Whole(SpaceTool.Tongs, new(200, 176));

    private static readonly Picture s_pads = Whole(SpaceTool.Pads, new(220, 270));

    private static Picture Claw(int side) => Picture.Draw($"claw {side}", 190, 92, p =>
    {
        var claw = Shape.Draw(o => o.Move(-84, -44 * side).Curve(-70, 34 * side, 6, 44 * side, 84, -26 * side).Line(62, -40 * side).Curve(10, 6 * side, -44, 4 * side, -60, -44 * side).Close());
        p.Solid(claw, s_claw, 8);
    });

    /// <summary>Its pieces as they lie when it is closed.</summary>
    private static Picture Whole(SpaceTool tool, Vector2 size) => Picture.Draw($"{tool} for space", size.X, size.Y, p =>
    {
        foreach (var piece in Of(tool))
            p.At(Matrix3x2.CreateTranslation(piece.Middle) * Matrix3x2.CreateRotation(piece.Closed * MathF.PI / 180) * Matrix3x2.CreateTranslation(piece.Joint - MiddleOf(tool)),
                p => p.Draw(piece.Look, Rect.Around(default, piece.Look.Size)));
    });
}
