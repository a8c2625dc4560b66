namespace Tovana.Contents.Exp.E1361;

/// <summary>Ice that swims, and ice that lies on land.</summary>
internal static class IceField
{
    private const float FloeHeight = 130, StandAt = 12;
    private const int Order = 2;

    /// <param name="feet">Where a penguin stands on all floes of a place.</param>
    /// <param name="side">How far from the middle of the place, in floes.</param>
    public static Node Floe(Node stage, Vector2 feet, float width, float side) =>
        stage.Picture(Things.IceFloe(width), feet + new Vector2(side * width * 0.94f, -StandAt), FloeHeight, Order + (int)(-feet.Y / 100)).Node;

    /// <summary>A thick sheet that goes on beyond the screen.</summary>
    public static Picture Land { get; } = Picture.Draw("thick ice", 1000, 560, static p =>
    {
        var top = Shape.Soft(new(-470, 130), new(-390, 216), new(-230, 236), new(60, 250), new(530, 252), new(530, -300), new(-420, -300), new(-482, -110));
        p.Fill(top.Move(-16, -30), Color.Rgb(0x7FBEDD));
        p.Fill(top.Move(-8, -14), Color.Rgb(0xB5DEF1));
        p.Fill(top, Color.Rgb(0xF4FBFF));
        foreach (var (x, y, width) in new[] { (-300f, 120f, 120f), (-20, 190, 170), (200, 60, 130), (-200, -60, 150), (40, -160, 190) })
            p.Fill(Craft.Box(x, y, width, 12, 6), Color.Rgb(0xCFE8F5));
    });
}
