using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Shows its node and what lies below it only within the node's rectangle.</summary>
public sealed class RectMask : Component, IUiPart, IDisposable
{
    private readonly SKRoundRect _shape = new();

    /// <summary>How far the edges lie inside the rectangle, or outside when below 0: left, bottom, right, top.</summary>
    public Vector4 Insets { get; set; }

    public float CornerRadius { get; set; }

    public UiRect Rect => Node.Rect!;

    internal Rect Area
    {
        get
        {
            var rect = Rect.Rect;
            float left = rect.Left + Insets.X, bottom = rect.Bottom + Insets.Y;
            return Engine.Rect.FromEdges(left, bottom, MathF.Max(left, rect.Right - Insets.Z), MathF.Max(bottom, rect.Top - Insets.W));
        }
    }

    public void Dispose() => _shape.Dispose();

    internal override void OnAttached() => Node.GetOrAdd<UiRect>();

    internal void Clip(Painter painter)
    {
        _shape.SetRect(Area.ToSkia(), CornerRadius, CornerRadius);
        painter.Tracer?.Surround(null, (Area, CornerRadius));
        painter.Canvas.ClipRoundRect(_shape, antialias: true);
    }
}
