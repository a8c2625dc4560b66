namespace Tovana.Contents.Exp;

/// <summary>
/// A space station that the child pulls up and down. Friends look out of its round windows, and with a <see cref="Tool"/> at its nose it catches what
/// comes from the right.
/// </summary>
public sealed class SpaceStation : Component
{
    private const float WindowSize = 128;
    private const int ToolOrder = 4, WindowOrder = 2;

    private static readonly Vector2[] s_windows = [new(78, -6), new(-58, -6)];
    private static readonly Vector2 s_nose = new(196, -6);

    private int _order;

    /// <summary>From its middle to its edges, for whatever may hit it.</summary>
    public static Vector2 Half => new(200, 84);

    public CodingDraggableObject Grip { get; private set; } = null!;

    /// <summary>Null while it has none.</summary>
    public CatchingTool? Tool { get; private set; }

    /// <param name="crew">Who looks out, the first one nearest to the nose.</param>
    /// <param name="lowest">How deep the child can pull it.</param>
    /// <param name="highest">How high.</param>
    public static SpaceStation Add(Node parent, Vector2 at, float lowest, float highest, int order, params IEnumerable<SkeletonData> crew)
    {
        var node = new Node("Station", parent) { LocalPosition = new(at, 0) };
        node.Area((Half * 2) + new Vector2(60));
        node.Picture(Look, default, order: order);
        foreach (var (friend, window) in crew.Zip(s_windows))
            SpeakerWindow.Add(node, friend, Color.Rgb(0xFFE2A8), window, WindowSize, order + WindowOrder);
        return node.Add<SpaceStation>(station =>
        {
            station._order = order;
            station.Grip = node.Add<CodingDraggableObject>();
            station.Grip.SetDragBoundary(new(at.X, lowest, 0, highest - lowest));
        });
    }

    /// <summary>Puts on another tool.</summary>
    public void Take(SpaceTool kind)
    {
        if (Tool?.Kind == kind)
            return;
        Tool?.Node.Destroy();
        Tool = CatchingTool.Add(Node, kind, s_nose, 0.9f, _order + ToolOrder);
    }

    /// <summary>With empty windows.</summary>
    public static Picture Look { get; } = Picture.Draw("space station", 440, 250, static p =>
    {
        var (white, glass, line) = (Color.Rgb(0xF4F6FB), Color.Rgb(0x2F5FA8), Color.Rgb(0xA9C8F0));
        // Solar panels lie flat over its back, and a dish listens to the earth.
        p.Solid(Craft.Box(-104, 84, 14, 46, 4), ToolLooks.Metal, 5);
        var panel = Shape.Rounded(6, new(-208, 92), new(-12, 92), new(-2, 120), new(-198, 120));
        p.Fill(panel, glass);
        p.Within(panel, p =>
        {
            for (var x = -170; x < 0; x += 40)
                p.Fill(Craft.Box(x, 106, 5, 40), line);
        });
        p.Stroke(panel, ToolLooks.Metal, 6);
        p.Solid(Craft.Box(96, 80, 12, 40, 4), ToolLooks.Metal, 5);
        p.Solid(Shape.Draw(static o => o.Move(62, 118).Curve(70, 84, 122, 84, 130, 118).Close()), white, 7);
        var hull = Shape.Draw(static o => o.Move(-160, 72).Line(110, 72).Curve(168, 66, 180, 24).Line(180, -36).Curve(168, -78, 110, -84).Line(-160, -84).Close());
        p.Solid(Craft.Box(-172, -6, 56, 116, 14), ToolLooks.Dark, 8);
        p.Solid(hull, white, 13);
        p.Within(hull, static p =>
        {
            p.Fill(Craft.Box(10, -6, 20, 200), Colors.Orange);
            p.Fill(Craft.Box(-138, -6, 12, 200), Colors.Orange);
        });
        p.Solid(Craft.Box(190, -6, 30, 74, 9), ToolLooks.Metal, 7);
        foreach (var window in s_windows)
        {
            p.Fill(Shape.Circle(window, WindowSize / 2), Color.White);
            p.Fill(Shape.Circle(window, (WindowSize / 2) - 12), Color.Rgb(0xFFE2A8));
        }
    });
}
