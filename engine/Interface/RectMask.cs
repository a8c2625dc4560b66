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

    /// <summary>Cuts all that is drawn from now on; false when nothing of it can show.</summary>
    internal bool Clip(Painter painter)
    {
        var area = Area.ToSkia();
        var open = painter.Canvas.LocalClipBounds;
        if (!open.IntersectsWith(area))
            return false;
        // Round edges are dear. Most often what is drawn anew lies well within them.
        if (painter.Tracer is null && IsWithin(open, area))
            return true;
        _shape.SetRect(area, CornerRadius, CornerRadius);
        painter.Tracer?.Surround(null, (Area, CornerRadius));
        painter.Canvas.ClipRoundRect(_shape, antialias: true);
        return true;
    }

    /// <summary>Whether an area touches neither an edge nor a round corner of another one.</summary>
    private bool IsWithin(in SKRect area, in SKRect whole) =>
        SKRect.Inflate(whole, -CornerRadius, 0).Contains(area) || SKRect.Inflate(whole, 0, -CornerRadius).Contains(area);
}
