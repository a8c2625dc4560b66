namespace Tovana.Contents.Math.SidesAndMirrors;

/// <summary>A lever that the child pulls down. Whoever lets go of it too early sees it go up again.</summary>
public sealed class Lever : Component
{
    private const float Height = 350, Way = 190, KnobSize = 120, FallSeconds = 0.5f, SpringSeconds = 0.3f, Calling = 1.3f, Tapped = 0.12f;

    private static readonly Color s_steel = Color.Rgb(0x9AA9BF);

    /// <summary>Whether whoever only taps it has pulled it, too.</summary>
    public bool isTapEnough;

    private TraceInput _handle = null!;

    /// <summary>Told how far it is down, from 0 to 1, whenever that changes.</summary>
    public event Action<float>? Moved;

    /// <summary>Told when it is all the way down.</summary>
    public event Action? Pulled;

    /// <summary>Told when the child has let go of it on the way.</summary>
    public event Action? Slipped;

    /// <summary>Its box, with a rod to the left that carries its turning to a thing there.</summary>
    public static Lever Add(Node parent, Vector2 at, float rod, int order)
    {
        var node = new Node("lever", parent) { LocalPosition = new(at, 0) };
        node.Picture(Rod(rod), new(-rod / 2, 0), 40, order);
        node.Picture(Box, default, Height, order + 2);
        var lever = node.Add<Lever>();
        lever._handle = node.Rail(new(0, Way / 2), Route.Straight(new Vector3(0, -Way / 2, 0)), Knob, KnobSize);
        return lever;
    }

    /// <summary>Goes there by itself.</summary>
    public void GoTo(float progress, float seconds = FallSeconds) => Tween.Between(_handle.Progress, progress, seconds, reached =>
    {
        _handle.Progress = reached;
        Moved?.Invoke(reached);
    }).On(Node);

    /// <summary>Draws the child's eye.</summary>
    public void Call() => _handle.TracePainter.BrushObject.Pulse(Calling);

    protected override void OnCreate()
    {
        _handle.OnProgress += progress => Moved?.Invoke(progress);
        _handle.OnAllGeometryFinish += () => Pulled?.Invoke();
        _handle.OnGeometryCancel += () => LetGo().Forget();
    }

    private async Task LetGo()
    {
        if (!Node.IsActive || Interact.Above(Node) is { CanInteract: false })
            return;
        var isTapped = _handle.Progress < Tapped;
        var isPulled = isTapped && isTapEnough;
        var seconds = isPulled ? FallSeconds : SpringSeconds;
        if (!isTapped)
            Slipped?.Invoke();
        if (!isPulled)
            SoundLoader.PlayFromKeyIfNonePlaying(Lever_SoundKey.KeepPulling);
        _handle.Enabled = false;
        GoTo(isPulled ? 1 : 0, seconds);
        await Wait.Seconds(seconds, Lifetime.Token);
        _handle.Enabled = true;
        if (isPulled)
            Pulled?.Invoke();
        else
        {
            Call();
            Interact.Above(Node)?.Stray();
        }
    }

    private static Picture Box { get; } = Picture.Draw("lever box", 170, Height, static p =>
    {
        var box = Craft.Box(0, 0, 160, Height - 10, 36);
        p.Lift(box);
        p.Solid(box, Color.Rgb(0x4BB58A), 12);
        p.Fill(Craft.Box(0, 4, 30, Height - 130, 15), Colors.Ink);
        p.Fill(Shape.Polygon(new(-52, -20), new(-30, -20), new(-41, -44)), Color.White);
        p.Fill(Shape.Polygon(new(30, -20), new(52, -20), new(41, -44)), Color.White);
    });

    private static Picture Knob { get; } = Picture.Draw("lever", KnobSize, KnobSize, static p =>
    {
        p.Lift(Shape.Circle(52));
        p.Solid(Shape.Circle(52), Colors.Red, 8);
        p.Fill(Shape.Ellipse(new(-26, 10, 34, 22)), Color.White.WithAlpha(0.5f));
    });

    private static Picture Rod(float length) => Picture.Draw("rod", length, 40, p =>
    {
        p.Solid(Craft.Box(0, 0, length, 18, 6), s_steel, 5);
        p.Solid(Craft.Box((-length / 2) + 14, 0, 28, 40, 8), s_steel.Darker(0.25f), 5);
    });
}
