namespace Tovana.Stock;

/// <summary>Shows a solid that turns and opens.</summary>
public sealed class SolidRenderer : Renderer
{
    /// <summary>Kept until something changes: new shapes count as a change, and the screen would be drawn anew for ever.</summary>
    private SolidView? _view;

    public Solid Solid { get; set => Change(ref field, value); } = null!;

    /// <summary>How it is turned. As it is made, it stands upright.</summary>
    public Quaternion Turn { get; set => Change(ref field, value); } = Quaternion.Identity;

    /// <summary>How far it is open: 0 is closed, 1 is the flat net.</summary>
    public float Open { get; set => Change(ref field, Math.Clamp(value, 0, 1)); }

    public override Rect LocalBounds => View.Bounds;

    private SolidView View => _view ??= new(Solid, Turn, Open);

    protected override void Draw(Painter painter)
    {
        painter.Tint = Color;
        View.Draw(painter);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        (field, _view) = (value, null);
    }
}
