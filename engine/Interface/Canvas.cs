namespace Tovana.Engine;

/// <summary>
/// Holds an interface: everything below it is drawn in the order of the hierarchy, as one thing among the others of the scene.
/// A canvas within a canvas lies where its parent puts it, but has an order of its own, and no mask of the outer one cuts it.
/// </summary>
public sealed class Canvas : Renderer, IUiPart
{
    public CanvasMode Mode { get; set => Change(ref field, value); }

    /// <summary>The camera that shows it; the main one unless it is set.</summary>
    public Camera? Camera { get; set; }

    /// <summary>How large one of its units is on the screen: at 2 it has half as much room, and all on it is twice as large.</summary>
    public float ScaleFactor { get; set => Change(ref field, value); } = 1;

    public override Rect LocalBounds => Rect.Rect;

    public UiRect Rect => Node.Rect!;

    /// <summary>The outermost canvas around this one.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var node = Node.Parent; node is not null; node = node.Parent)
                root = node.Get<Canvas>() ?? root;
            return root;
        }
    }

    /// <summary>Whether it lies over all cameras, in the space of the screen.</summary>
    internal bool IsOverlay => Root.Mode == CanvasMode.Overlay;

    /// <summary>The camera through which one sees and touches it; null for an overlay, and where there is no camera.</summary>
    internal Camera? ShownBy
    {
        get
        {
            var root = Root;
            return root.Mode == CanvasMode.Overlay ? null : root.Camera.Alive() ? root.Camera : Game.Screen.MainCamera;
        }
    }

    internal override bool IsAlwaysVisible => true;

    internal override bool IsSeenBy(Camera? camera) => Root.Mode switch
    {
        CanvasMode.Overlay => camera is null,
        CanvasMode.Camera => camera is not null && camera == ShownBy,
        _ => camera is not null,
    };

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

    /// <summary>Covers the screen, or what its camera sees, unless it has a size of its own or stands in another canvas.</summary>
    internal void FitScreen()
    {
        if (Mode == CanvasMode.World || Root != this)
            return;
        var screen = Game.Screen.Size;
        if (Mode == CanvasMode.Overlay)
            Cover(screen, new Vector3(screen / 2, 0), Quaternion.Identity, 1);
        else if (ShownBy is { } camera)
        {
            // Between bars above and below it has as much room as without them, so that all that lies on it stays in the picture.
            var area = camera.ScreenArea.Size;
            Cover(area * (Screen.Height / area.Y), camera.Node.Position with { Z = Node.Position.Z }, camera.Node.Rotation, camera.HeightAt(Node.Position.Z) / Screen.Height);
        }
        else
            Cover(screen, new Vector3(0, 0, Node.Position.Z), Quaternion.Identity, 1);
    }

    protected internal override void Draw(Painter painter)
    {
        var before = painter.Canvas.Save();
        GraphicTree.Draw(painter, Node, Color.A * GraphicTree.AlphaAbove(Node));
        painter.Canvas.RestoreToCount(before);
    }

    private void Cover(Vector2 size, Vector3 middle, Quaternion turn, float unit)
    {
        var layout = Game.Layout;
        layout.BeginChange();
        Rect.SizeDelta = size / ScaleFactor;
        var scale = new Vector3(unit * ScaleFactor);
        if (Node.LocalScale != scale)
            Node.LocalScale = scale;
        if (Node.Rotation != turn)
            Node.Rotation = turn;
        if (Node.Position != middle)
            Node.Position = middle;
        layout.EndChange();
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        if (IsAttached)
            FitScreen();
    }
}
