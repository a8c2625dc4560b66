namespace Tovana.Engine;

/// <summary>Shows something in the world. Cameras draw by layer, order, distance, then order in the hierarchy.</summary>
public abstract class Renderer : Component, IColored
{
    [Setting] private string _sortingLayer = SortingLayers.Default;
    [Setting] private int _layerIndex;

    public string SortingLayer
    {
        get => _sortingLayer;
        set => (_sortingLayer, _layerIndex) = (value, SortingLayers.IndexOf(value));
    }

    /// <summary>The place within the layer, from -32768 to 32767.</summary>
    public int SortingOrder { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Changes how it looks: grey, with an outline, or all in one colour.</summary>
    public PictureFilter? Filter { get; set; }

    /// <summary>What the masks of the scene do to it.</summary>
    public Masking Masking { get; set; }

    /// <summary>What the renderer covers, in the space in which it draws: as a rule the node's own.</summary>
    public abstract Rect LocalBounds { get; }

    /// <summary>What it covers in the world.</summary>
    public Rect Bounds => LocalBounds.Transform(Place);

    /// <summary>What one sees of it in the world: letters as they are written, and pictures without their empty edges.</summary>
    public Rect SeenBounds => SeenLocalBounds.Transform(Place);

    protected virtual Rect SeenLocalBounds => LocalBounds;

    /// <summary>Where the space in which it draws lies in the world.</summary>
    internal virtual Matrix4x4 Place => Node.World;

    internal int SortingKey => SortingLayers.KeyOf(_layerIndex, SortingOrder);

    /// <summary>Whether a camera shows it; none stands for what lies over all cameras, in the space of the screen.</summary>
    internal virtual bool IsSeenBy(Camera? camera) => camera is not null;

    /// <summary>Whether it is drawn without asking for its bounds.</summary>
    internal virtual bool IsAlwaysVisible => false;

    /// <summary>Draws in the node's own space.</summary>
    protected internal abstract void Draw(Painter painter);

    internal override void OnSwitched(bool isRunning) => Game.Screen.Items.Set(this, isRunning);
}
