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

    /// <summary>What it shows now. Nothing is painted before somebody looks at it.</summary>
    public SKImage Draw()
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, Width, Height));
        using (_game!.Enter())
        {
            _game.Scenes.CountOrder();
            _game.Screen.Items.DrawAll(canvas, new Rect(0, 0, Width, Height));
        }
        using var picture = recorder.EndRecording();
        return SKImage.FromPicture(picture, new SKSizeI(Width, Height));
    }

    public void Dispose()
    {
        _game?.Dispose();
        _game = null;
    }

    private void Begin()
    {
        Dispose();
        _game = new Game(host);
        using var here = _game.Enter();
        film.Build();
        // So that all that was built takes its place.
        _game.Step(0);
    }
}
