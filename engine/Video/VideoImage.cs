using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Shows what a video player plays on a canvas, as large as it fits. It rather loses a narrow edge than to stand between bars; where they
/// would be wide, its own picture lies there, softly. Another player can take over at any time.
/// </summary>
public sealed class VideoImage : Graphic
{
    /// <summary>How much larger than its place it may become: enough to fill a usual screen less the window's title.</summary>
    private const float MostOverlap = 1.12f;

    /// <summary>So few pixels are soft when they are spread.</summary>
    private const int SoftWidth = 48, SoftHeight = 27;

    private Texture? _soft;
    private SKImage? _softened;

    public VideoPlayer? Player { get; set; }

    /// <summary>What shows before the first picture; without it there is nothing.</summary>
    public Sprite? Default { get; set; }

    protected internal override void Draw(Painter painter, Rect area) => painter.Within(Shape.Box(area), painter =>
    {
        if (Player.Alive() && Player.Texture is { } texture)
        {
            var place = Fit(area, new(texture.Width, texture.Height));
            if (place.Width < area.Width - 1 || place.Height < area.Height - 1)
                painter.Draw(Soften(texture), new Rect(0, 0, 1, 1), area);
            painter.Draw(texture, new Rect(0, 0, 1, 1), place);
        }
        else if (Default is { } sprite)
            painter.Draw(sprite, Fit(area, sprite.Size));
    });

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _soft?.Dispose();
    }

    /// <summary>That takes longer than all else here, so it is done once for each picture of the film.</summary>
    private Texture Soften(Texture film)
    {
        if (_soft is not null && _softened == film.Image)
            return _soft;
        _softened = film.Image;
        var soft = film.Resize(SoftWidth, SoftHeight);
        if (_soft is null)
            _soft = soft;
        else
            _soft.Take(soft);
        return _soft;
    }

    private static Rect Fit(Rect area, Vector2 size)
    {
        var (wide, high) = (area.Width / size.X, area.Height / size.Y);
        return Engine.Rect.Around(area.Center, size * MathF.Min(MathF.Max(wide, high), MathF.Min(wide, high) * MostOverlap));
    }
}
