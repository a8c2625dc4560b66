namespace Tovana.Engine;

/// <summary>Holds an interface: everything below it is drawn in the order of the hierarchy, as one thing among the others of the scene.</summary>
public sealed class Canvas : Renderer
{
    private CanvasMode _mode;

    public CanvasMode Mode
    {
        get => _mode;
        set
        {
            _mode = value;
            if (IsAttached)
                FitScreen();
        }
    }

    /// <summary>The camera that shows it; the main one unless it is set.</summary>
    public Camera? Camera { get; set; }

    public override Rect LocalBounds => Rect.Rect;

    public UiRect Rect => Node.Rect!;

    internal override bool IsOverlay => Mode == CanvasMode.Overlay;
    internal override bool IsAlwaysVisible => true;

    internal override void OnAttached()
    {
        Node.GetOrAdd<UiRect>();
        FitScreen();
    }

    internal override void OnSwitched(bool isRunning)
    {
        base.OnSwitched(isRunning);
        Game.Layout.Set(this, isRunning);
        if (isRunning)
            FitScreen();
    }

    /// <summary>Takes the screen's size, unless it has one of its own or stands in another canvas.</summary>
    internal void FitScreen()
    {
        if (Mode == CanvasMode.World || Node.Parent?.FindAbove<Canvas>() is not null)
            return;
        Rect.SizeDelta = Game.Screen.Size;
        if (Mode == CanvasMode.Overlay)
            Node.Position = new Vector3(Game.Screen.Size / 2, 0);
    }

    protected internal override void Draw(Painter painter) => GraphicTree.Draw(painter, Node, Color.A);
}
