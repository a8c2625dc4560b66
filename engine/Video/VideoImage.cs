using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Shows what a video player plays on a canvas, as large as it fits. It rather loses a narrow edge than to stand between bars; where they
/// would be wide, the film's outermost colours go on. Another player can take over at any time.
/// </summary>
public sealed class VideoImage : Graphic, IDisposable
{
    /// <summary>How much larger than its place it may become: enough to fill a usual screen less the window's title.</summary>
    private const float MostOverlap = 1.12f;

    private readonly FilmEdges _edges = new();

    public VideoPlayer? Player { get; set; }

    /// <summary>What shows before the first picture; without it there is nothing.</summary>
    public Sprite? Default { get; set; }

    public void Dispose() => _edges.Dispose();

    protected internal override void Draw(Painter painter, Rect area)
    {
        using var before = painter.Save();
        painter.Canvas.ClipRect(area.ToSkia(), SKClipOperation.Intersect, antialias: true);
        if (!Player.Alive() || (Player.Film is null && Player.Texture is null))
        {
            if (Default is { } sprite)
                painter.Draw(sprite, Fit(area, sprite.Size));
            return;
        }
        var place = Fit(area, new(FilmWorld.Width, FilmWorld.Height));
        // What lies around it, as when all of it fades, changes everything here. Else the film's things and its edges do so one by one.
        painter.Tracer?.Draw(this, area.ToSkia(), 0);
        if (place.Width < area.Width - 1 || place.Height < area.Height - 1)
            _edges.Draw(painter, Player, place, area);
        if (Player.Film is { } film)
            film.Draw(painter, place);
        else
            painter.Draw(Player.Texture!, new Rect(0, 0, 1, 1), place);
    }

    private static Rect Fit(Rect area, Vector2 size)
    {
        var (wide, high) = (area.Width / size.X, area.Height / size.Y);
        return Engine.Rect.Around(area.Center, size * MathF.Min(MathF.Max(wide, high), MathF.Min(wide, high) * MostOverlap));
    }
}
