namespace Tovana.Engine;

/// <summary>Shows something on a canvas, within its node's rectangle.</summary>
public abstract class Graphic : Component, IUiPart, IColored
{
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
