namespace Tovana.Contents.Coding.C0664;

/// <summary>What lies on a window: drops, spots or foam. Where a tool has passed, from the left side on, one sees what it leaves behind.</summary>
public sealed class GlassCoat : Renderer
{
    private Picture? _before, _after;

    /// <summary>How far the tool has come, from 0 to 1.</summary>
    public float Share { get; set; }

    public override Rect LocalBounds => Rect.Around(Vector2.Zero, TowerPictures.Glass);

    /// <summary>All of the window looks like this; null is clean.</summary>
    public void Show(Picture? look) => (_before, _after, Share) = (look, look, 0);

    /// <summary>A tool begins at the left side, and leaves this behind.</summary>
    public void Begin(Picture? after) => (_after, Share) = (after, 0);

    protected override void Draw(Painter painter)
    {
        var (all, done) = (LocalBounds, LocalBounds.Width * Share);
        Draw(painter, _after, new(all.Left, all.Bottom, done, all.Height));
        Draw(painter, _before, new(all.Left + done, all.Bottom, all.Width - done, all.Height));
    }

    private void Draw(Painter painter, Picture? look, Rect part)
    {
        if (look is not null && part.Width > 0)
            painter.Within(Shape.Box(part), painter => painter.Draw(look, LocalBounds));
    }
}
