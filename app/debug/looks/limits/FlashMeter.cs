namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// Watches what a game shows for what can bring on a seizure: more than three flashes a second on a quarter of the screen, or more than five
/// pairs of stripes on two fifths of it. A change counts when it is a tenth of white, and its darker side no bright one, or when it is one of pure red.
/// </summary>
public sealed class FlashMeter : IDisposable
{
    /// <summary>Every other frame is looked at, so many a second.</summary>
    private const int Rate = 30;

    private const float MostFlashes = 0.25f, MostStripes = 0.4f;

    /// <summary>Stripes stay for a while: a look each second is enough, but a sharper one.</summary>
    private const int StripeHeight = 270;

    private const int Width = 160, Height = 90;

    private readonly BitmapSurface _surface = new(Width, Height);

    /// <summary>In large cells light changes where something flashes, and hardly where something passes. Pure red is the worst of all colors, and mustn't pass quickly, either.</summary>
    private readonly SeenLight _areas = new(Width / 10, Height / 10, 10), _stripes = new(Width / 2, Height / 2, 2);
    private readonly Flicker _brightness = new(Width * Height / 100, 0.1f, Rate), _redness = new(Width * Height / 4, 1 / 16f, Rate);
    private readonly Game _game;
    private readonly IDisposable _frames;
    private int _frame;

    public FlashMeter(Game game)
    {
        _game = game;
        using var here = game.Enter();
        game.Screen.Surface = _surface;
        _frames = Observable.EveryUpdate(GameFrameProvider.EndOfFrame).Subscribe(_ => Look());
    }

    /// <summary>Told as long as it goes on, with its share of the screen and what that does.</summary>
    public event Action<float, string>? Found;

    public void Dispose()
    {
        _frames.Dispose();
        _game.Screen.Surface = null;
        _surface.Dispose();
    }

    private void Look()
    {
        if (++_frame % 2 != 0)
            return;
        using var picture = _surface.Capture();
        _areas.See(picture);
        _stripes.See(picture);
        _brightness.Follow(_areas.Brightness, _areas.IsNotBright);
        _redness.Follow(_stripes.Redness, _stripes.IsPureRed);
        Tell(MathF.Max(_brightness.Share, _redness.Share), MostFlashes, "flashes more than three times a second");
        if (_frame % (2 * Rate) != 0)
            return;
        using var sharp = _game.Screen.TakePicture(StripeHeight);
        Tell(Stripes.ShareOf(sharp), MostStripes, "is full of stripes");
    }

    private void Tell(float share, float most, string what)
    {
        if (share > most)
            Found?.Invoke(share, what);
    }
}
