using SkiaSharp;

namespace Tovana.Engine;

/// <summary>The world of a film that plays: a game within the game, which always stands at an exact time.</summary>
internal sealed class FilmWorld(Game host, Film film) : IDisposable
{
    public const int Width = 1920, Height = 1080;

    /// <summary>Sums of frame times round; so small a difference is none.</summary>
    private const double Tolerance = 1e-6;

    private Game? _game;

    public Game? Game => _game;

    /// <summary>Lets the world run up to this time. To go back it begins anew.</summary>
    public void GoTo(double time)
    {
        if (_game is null || time < _game.Clock.RealTime - Tolerance)
            Begin();
        for (var rest = time - _game!.Clock.RealTime; rest > Tolerance; rest = time - _game.Clock.RealTime)
            _game.Step((float)Math.Min(rest, Clock.LongestStep));
    }

    /// <summary>What it shows now, as a picture. Nothing is painted before somebody looks at it.</summary>
    public SKImage Draw()
    {
        using var recorder = new SKPictureRecorder();
        Draw(recorder.BeginRecording(new SKRect(0, 0, Width, Height)), Width, Height);
        using var picture = recorder.EndRecording();
        return SKImage.FromPicture(picture, new SKSizeI(Width, Height));
    }

    /// <summary>The same in a few pixels, painted at once.</summary>
    public Texture DrawSmall(int width, int height)
    {
        using var surface = new BitmapSurface(width, height);
        Draw(surface.Canvas, width, height);
        return surface.Capture();
    }

    /// <summary>Draws the same straight into an area of another picture: as sharp as that is, and only where it changes.</summary>
    public void Draw(Painter painter, Rect area)
    {
        painter.Tracer?.Film = _game;
        var pixels = painter.Canvas.TotalMatrix.MapRect(area.ToSkia());
        using var before = painter.Save();
        painter.Canvas.ResetMatrix();
        using var here = _game!.Enter();
        _game.Scenes.CountOrder();
        _game.Screen.Items.DrawWithin(painter, new Rect(pixels.Left, pixels.Top, pixels.Width, pixels.Height));
    }

    public void Dispose()
    {
        _game?.Dispose();
        _game = null;
    }

    private void Draw(SKCanvas canvas, int width, int height)
    {
        using var here = _game!.Enter();
        _game.Scenes.CountOrder();
        _game.Screen.Items.DrawAll(canvas, new Rect(0, 0, width, height));
    }

    /// <summary>Sets up the first picture, as things are now.</summary>
    public void Begin()
    {
        Dispose();
        _game = new Game(host);
        using var here = _game.Enter();
        film.Build();
        // So that all that was built takes its place.
        _game.Step(0);
    }
}
