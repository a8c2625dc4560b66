namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>The tick shines from the first thing on. Whoever only wants to know what it does hears that there is more to do, and can still go on.</summary>
/// <param name="moreKey">The key of what it hears.</param>
public sealed class EarlyTick(string moreKey)
{
    /// <summary>Whoever pushes it again sooner hasn't listened yet.</summary>
    private const float SecondsToHear = 2;

    /// <summary>When the child has heard it, if it has done nothing since.</summary>
    private double? _toldAt;

    /// <summary>The child has done more.</summary>
    public void GoOn() => _toldAt = null;

    /// <summary>Whether the child, which has pushed the tick, wants to stop.</summary>
    public bool IsMeant()
    {
        var now = Game.Current.Clock.Time;
        if (_toldAt is { } toldAt)
            return now > toldAt + SecondsToHear;
        _toldAt = now;
        SoundLoader.PlayFromKey(moreKey);
        return false;
    }
}
