namespace Tovana.Engine;

/// <summary>
/// Says how many frames a second are worth their work. What a finger moves gets all that the display shows, friends who breathe only as many
/// as it takes to see it, and films those of a film.
/// </summary>
public sealed class Pace(Game game)
{
    /// <summary>From so many seconds after the last touch on fewer frames will do.</summary>
    private const float CalmAfter = 1;

    /// <summary>Where more of the picture changes, it is a flight or a ride.</summary>
    private const float CalmShare = 0.25f;

    private const float CalmRate = 30, LeastRate = 8;

    /// <summary>Nobody sees a jump that is this part of the picture's height.</summary>
    private const float SmallestWay = 1 / 480f;

    /// <summary>By how much the rate may fall in a second: whoever waves stands still between two waves.</summary>
    private const float Fall = 30;

    private float _rate = CalmRate;

    /// <summary>How many frames a second it should be now; call it after each frame.</summary>
    public float Follow()
    {
        var (screen, clock) = (game.Screen, game.Clock);
        if (screen.Surface is not { } surface || IsTouched || (surface is { HasStillGround: false, Film: null } && surface.ChangedShare >= CalmShare))
            return _rate = screen.RefreshRate;
        var most = MathF.Min(CalmRate, screen.RefreshRate);
        var needed = game.Tweens.IsAnyOnItsWay || surface.Film?.Tweens.IsAnyOnItsWay == true ? most : surface.LongestWay / (SmallestWay * surface.Height * MathF.Max(clock.RealStep, 0.001f));
        return _rate = Math.Clamp(MathF.Max(needed, _rate - (Fall * clock.RealStep)), LeastRate, most);
    }

    /// <summary>Whether few frames would be too few for the next touch.</summary>
    public bool IsTouched => game.Input.Silence.TotalSeconds <= CalmAfter;
}
