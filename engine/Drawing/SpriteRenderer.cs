namespace Tovana.Engine;

/// <summary>Shows a sprite in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    private Vector2? _size;

    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>How the sprite fills a size other than its own.</summary>
    public SpriteMode Mode { get; set; }

    /// <summary>The size in units; the sprite's own unless it is set.</summary>
    public Vector2 Size { get => _size ?? Sprite?.Size ?? Vector2.Zero; set => _size = value; }

    public override Rect LocalBounds
    {
        get
        {
            var size = Size;
            var pivot = Sprite?.Pivot ?? new Vector2(0.5f);
            return new Rect(
                -size.X * (FlipX ? 1 - pivot.X : pivot.X),
                -size.Y * (FlipY ? 1 - pivot.Y : pivot.Y),
                size.X,
                size.Y);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is not { } sprite || Color.A <= 0)
            return;
        painter.Tint = Color;
        painter.Draw(sprite, LocalBounds, Mode, FlipX, FlipY);
    }
}
