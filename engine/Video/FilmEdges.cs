namespace Tovana.Engine;

/// <summary>What lies beside a film that is narrower or lower than its place: sky, sand or water go on there, softly and without what stands before them.</summary>
internal sealed class FilmEdges : IDisposable
{
    /// <summary>So few pixels are soft when they are spread.</summary>
    private const int Width = 48, Height = 27;

    /// <summary>How often they follow the film. Nobody sees that they come a little late.</summary>
    private const int PerSecond = 4;

    private Texture? _picture;
    private (VideoPlayer, string?, int) _moment;

    public void Draw(Painter painter, VideoPlayer player, Rect film, Rect area)
    {
        var picture = Follow(player);
        painter.Tracer?.Enter(this);
        // Only the middle of the outermost pixels: the next ones may show something else.
        var (x, y) = (0.25f / Width, 0.25f / Height);
        if (film.Height < area.Height - 1)
        {
            painter.Draw(picture, new Rect(0, 1 - (3 * y), 1, 2 * y), Rect.FromEdges(film.Left, film.Top - 1, film.Right, area.Top));
            painter.Draw(picture, new Rect(0, y, 1, 2 * y), Rect.FromEdges(film.Left, area.Bottom, film.Right, film.Bottom + 1));
        }
        else
        {
            painter.Draw(picture, new Rect(x, 0, 2 * x, 1), Rect.FromEdges(area.Left, film.Bottom, film.Left + 1, film.Top));
            painter.Draw(picture, new Rect(1 - (3 * x), 0, 2 * x, 1), Rect.FromEdges(film.Right - 1, film.Bottom, area.Right, film.Top));
        }
    }

    public void Dispose() => _picture?.Dispose();

    private Texture Follow(VideoPlayer player)
    {
        var moment = (player, player.Name, (int)(player.Time * PerSecond));
        if (_picture is not null && _moment == moment)
            return _picture;
        _moment = moment;
        var picture = player.Film?.DrawSmall(Width, Height) ?? player.Texture!.Resize(Width, Height);
        // As long as it looks the same nothing has to be drawn anew.
        if (_picture is not null && picture.GetPixels().AsSpan().SequenceEqual(_picture.GetPixels()))
            picture.Dispose();
        else if (_picture is null)
            _picture = picture;
        else
            _picture.Take(picture);
        return _picture;
    }
}
