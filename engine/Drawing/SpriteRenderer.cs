namespace Tovana.Engine;

/// <summary>Shows a sprite in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    [Setting] private Vector2? _size;

    public Sprite? Sprite { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>How the sprite fills a size other than its own.</summary>
    public SpriteMode Mode { get; set; }

    /// <summary>The size in units; the sprite's own unless it is set.</summary>
    public Vector2 Size { get => _size ?? Sprite?.Size ?? Vector2.Zero; set => _size = value; }

    /// <summary>Shows a sprite of an atlas, as soon as the app has loaded it.</summary>
    public void Show(string atlas, string sprite) => Game.Atlases.Request(atlas, found =>
    {
        if (IsAlive)
            Sprite = found.Get(sprite);
    });

    public override Rect LocalBounds
    {
        get
        {
            var area = Sprite?.AreaFor(Size) ?? Rect.Around(Vector2.Zero, Size);
            return area with { X = FlipX ? -area.Right : area.X, Y = FlipY ? -area.Top : area.Y };
        }
    }

    protected override Rect SeenLocalBounds
    {
        get
        {
            var all = LocalBounds;
            if (Sprite?.Picture is not { Seen: var seen } picture || Mode != SpriteMode.Simple)
                return all;
            var (size, from) = (all.Size / picture.Size, new Vector2(FlipX ? -seen.Right : seen.Left, FlipY ? -seen.Top : seen.Bottom));
            var corner = all.Center + (from * size);
            return new(corner.X, corner.Y, seen.Width * size.X, seen.Height * size.Y);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (Sprite is not { } sprite || Color.A <= 0)
            return;
        painter.Tint = Color;
        painter.Draw(sprite, LocalBounds, Mode, FlipX, FlipY);
    }

    /// <summary>The short way for most sprites: one picture, stretched as a whole. False when it takes the long one.</summary>
    internal bool DrawQuickly(Painter painter, in Matrix4x4 place)
    {
        if (Sprite is not { Picture: { } picture } sprite || Mode != SpriteMode.Simple || sprite.Area.Size != picture.Size)
            return false;
        if (Color.A <= 0)
            return true;
        var area = LocalBounds;
        var scale = MathF.Max(new Vector2(place.M11, place.M12).Length() * area.Width / picture.Size.X, new Vector2(place.M21, place.M22).Length() * area.Height / picture.Size.Y);
        if (painter.Rasters?.Get(picture, scale) is not { } image)
            return false;
        // From the image's pixels, whose rows run downwards, straight to the screen's.
        var (x, y) = (area.Width / image.Width, -area.Height / image.Height);
        var (left, top) = (area.Left, area.Top);
        if (FlipX)
            (x, left) = (-x, area.Right);
        if (FlipY)
            (y, top) = (-y, area.Bottom);
        painter.Tint = Color;
        painter.DrawImage(image, new Matrix3x2(
            x * place.M11, x * place.M12,
            y * place.M21, y * place.M22,
            (left * place.M11) + (top * place.M21) + place.M41, (left * place.M12) + (top * place.M22) + place.M42));
        return true;
    }
}
