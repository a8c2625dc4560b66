namespace Tovana.Contents.Exp.E1362;

/// <summary>A frame that the child pushes over cars while they drive. In it one sees what makes them go.</summary>
public sealed class XRayFrame : Component
{
    private const float Width = 330, Height = 330, Rim = 50, Hover = 150;

    /// <summary>So far along its way the whole engine of the last car is seen.</summary>
    private const float EngineInSight = 0.9f;

    private const int Over = 30;

    private static readonly Picture s_glass = Picture.Draw("glass of an X-ray frame", Width, Height, static p => p.Fill(Craft.Box(0, 0, Width - 20, Height - 20, 34), Color.White));

    private static readonly Picture s_frame = Picture.Draw("X-ray frame", Width + 30, Height + 30, static p =>
    {
        p.Stroke(Craft.Box(0, 0, Width - 8, Height - 8, 42), Color.Rgb(0xFF9A2E), 24);
        p.Stroke(Craft.Box(0, 3, Width - 8, Height - 8, 42), Color.Rgb(0xFFC36B), 7);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Polygon(new(side * ((Width / 2) - 4), 0), new(side * ((Width / 2) - 24), 18), new(side * ((Width / 2) - 24), -18)), Color.White);
    });

    /// <summary>So far the land passes by in a second.</summary>
    public float speed = 620;

    private Panorama _land = null!;
    private Node? _engine;
    private bool _isHushed;

    /// <summary>The way of the frame, from left to right, and back for whoever likes to look again.</summary>
    public TraceInput Way { get; private set; } = null!;

    /// <summary>Whether it is over the last car. The child needn't push it to the very end.</summary>
    public bool IsThere => Way.Progress >= EngineInSight;

    /// <param name="land">Passes by.</param>
    /// <param name="cars">They drive on the road.</param>
    internal static XRayFrame Add(Node stage, Panorama land, float road, (float From, float To) way, params IReadOnlyList<(CarInside Car, float X)> cars)
    {
        var frame = new Node("cars", stage).Add<XRayFrame>();
        frame._land = land;
        foreach (var (car, x) in cars)
            car.AddTo(frame.Node, new(x, road), Over);
        frame.Way = frame.Node.Rail(new(way.From, road + Hover), Route.Straight(new Vector3(way.To, road + Hover, 0)), s_frame, Height + 30, Over + 10);
        frame.Way.canMoveTwoWays = true;
        // Most take it by its rim.
        frame.Way.TracePainter.BrushObject.Area(new(Width + Rim, Height + Rim));
        new Node("glass", frame.Way.TracePainter.BrushObject).Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_glass));
        return frame;
    }

    /// <summary>As long as the cars are seen, one hears them.</summary>
    protected override void OnUpdate()
    {
        if (!_isHushed)
            _engine ??= SoundLoader.PlaySfxLoopFromKey(E1362_SoundKey.Engine);
        _land.Way += speed * Game.Clock.Step;
    }

    /// <summary>Whoever goes on still sees the cars drive, and hears them no more.</summary>
    public void Hush()
    {
        _isHushed = true;
        _engine?.Destroy();
    }

    protected override void OnDisable()
    {
        _engine?.Destroy();
        _engine = null;
    }
}
