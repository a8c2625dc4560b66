namespace Tovana.Modules.DigitSums;

/// <summary>
/// Shows the way of a walk from behind whoever walks it: all that stands and lies there comes nearer. How far away something is counts in
/// distances from the eye to the friends: they are at 1.
/// </summary>
public sealed class WalkGround : Renderer
{
    /// <summary>Where the land ends, and how far below it the friends' feet are.</summary>
    private const float Horizon = 170, Depth = 430, Bottom = -600;

    private const float Nearest = 0.4f, Step = 0.6f, FirstWay = 0.15f, PathWidth = 230, BesidePath = 172, FartherOut = 2.2f, MarkWidth = 76, MarkHeight = 26, SkyLift = 250, Corner = 44;
    private const int Steps = 14;

    private static readonly Shape s_land = Shape.Box(Rect.FromEdges(-Backdrop.Width / 2, Bottom, Backdrop.Width / 2, Horizon));

    private Sprite? _sky, _mark, _edge;
    private (Sprite Sprite, Vector2 Size)[] _beside = [];
    private Paint _landColor = Color.White, _pathColor = Color.White;
    private Shape _path = s_land;

    /// <summary>How far one has gone.</summary>
    private float _way = FirstWay;

    public WalkPlace Place
    {
        get;
        set
        {
            field = value;
            (_sky, _mark, _edge) = (new(value.Sky.Layers[0]!), new(value.Mark), value.Edge is { } edge ? new(edge) : null);
            (_landColor, _pathColor) = (Falling(value.Ground), Falling(value.Path));
            _beside = [.. value.Beside.Select(static thing => (new Sprite(thing.Picture), thing.Picture.Size * (thing.Height / thing.Picture.Size.Y)))];
        }
    } = null!;

    /// <summary>The part of the world that is shown.</summary>
    public Shape Window { get; private set; } = s_land;

    /// <summary>How near everything looks.</summary>
    public float Closeness { get; private set; } = 1;

    /// <summary>How fast it comes nearer, in a second.</summary>
    public float Speed { get; set; }

    public override Rect LocalBounds => Window.Bounds;

    /// <summary>The height at which something stands that is so far away.</summary>
    public static float HeightAt(float distance) => Horizon - (Depth / distance);

    /// <summary>Shows a part of the world, so near.</summary>
    public void Show(Rect window, float closeness)
    {
        (Window, Closeness) = (Shape.Box(window, Corner), closeness);
        var half = PathWidth / 2 * closeness * (Horizon - Bottom) / Depth;
        _path = Shape.Polygon(new(-2, Horizon), new(2, Horizon), new(half, Bottom), new(-half, Bottom));
    }

    protected override void OnUpdate() => _way += Speed * Game.Clock.Step;

    protected override void Draw(Painter painter)
    {
        painter.Tint = Color.White;
        painter.Within(Window, DrawWorld);
    }

    private static Paint Falling(Color color) => Paint.Linear(new(0, Horizon), new(0, Bottom), color.Lighter(0.28f), color);

    private void DrawWorld(Painter painter)
    {
        painter.Draw(_sky!, Rect.Around(new(0, SkyLift), new(Backdrop.Width, Backdrop.Height)));
        if (_edge is { } edge)
            painter.Draw(edge, Rect.Around(new(0, Horizon), edge.Size));
        painter.Fill(s_land, _landColor);
        painter.Fill(_path, _pathColor);
        var first = (int)MathF.Floor(_way / Step);
        for (var i = first + Steps; i >= first; i--)
            if (Nearest + (i * Step) - _way is var distance && distance > Nearest)
                DrawAt(painter, i, distance);
    }

    /// <summary>What comes with a step of the way: a mark on it, and something to see on each side, near the path and farther out.</summary>
    private void DrawAt(Painter painter, int step, float distance)
    {
        // Marks lie between the things beside the path.
        var far = distance + (Step / 2);
        painter.Draw(_mark!, Rect.Around(new(0, HeightAt(far)), new Vector2(MarkWidth, MarkHeight / far) * Closeness / far));
        for (var i = 0; i < 4; i++)
            if (i < 2)
                Stand(painter, (step * 2) + i + 3, (i - 0.5f) * 2 * FartherOut, far);
            else
                Stand(painter, (step * 2) + i, (i - 2.5f) * 2, distance);
    }

    private void Stand(Painter painter, int number, float side, float distance)
    {
        var (sprite, whole) = _beside[number % _beside.Length];
        var size = Closeness / distance;
        var (x, width) = (side * BesidePath * size, whole.X * size);
        if (MathF.Abs(x) - (width / 2) < Window.Bounds.Width / 2)
            painter.Draw(sprite, new Rect(x - (width / 2), HeightAt(distance), width, whole.Y * size));
    }
}
