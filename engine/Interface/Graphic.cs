using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Shows something on a canvas, within its node's rectangle.</summary>
public abstract class Graphic : Component, IUiPart, IColored
{
    private (SKRectI Area, long Tracing) _covered;

    public Color Color { get; set; } = Color.White;

    /// <summary>Whether pointers touch it; also an invisible one is touched.</summary>
    public bool IsTarget { get; set; } = true;

    public UiRect Rect => Node.Rect!;

    /// <summary>The canvas that it is drawn on.</summary>
    public Canvas? Canvas => Node.FindAbove<Canvas>();

    /// <summary>The size that it would like to have.</summary>
    public virtual Vector2 NaturalSize => Rect.Size;

    /// <summary>Takes the size that it would like to have.</summary>
    public void SetNaturalSize() => Rect.Size = NaturalSize;

    /// <summary>Remembers which pixels it touches; a canvas may be seen by several cameras.</summary>
    internal void Cover(SKRectI area, long tracing) => _covered = (_covered.Tracing == tracing ? SKRectI.Union(_covered.Area, area) : area, tracing);

    /// <summary>Whether it shows within these pixels, so far as is known.</summary>
    internal bool Touches(PicturePart? part) => part is not { } pixels || (_covered.Tracing == pixels.Tracing && _covered.Area.IntersectsWith(pixels.Area));

    internal override void OnAttached() => Node.GetOrAdd<UiRect>();

    /// <summary>What it shows has changed, and with it perhaps the size that it would like to have.</summary>
    protected void FollowContent()
    {
        if (IsAttached && Node.Get<LayoutElement>() is { IsNatural: true })
            Game.Layout.MarkParent(Node);
    }

    /// <summary>Whether it covers a point of its node's own space.</summary>
    protected internal virtual bool Covers(Vector2 point) => Rect.Rect.Contains(point);

    /// <summary>Draws in the node's own space; the painter already has its colour.</summary>
    protected internal abstract void Draw(Painter painter, Rect area);
}
