namespace Tovana.Desktop;

/// <summary>
/// How much sound is made before it is heard: as little as this computer gets by with, so that a touch is heard at once, and more where it ran dry.
/// </summary>
/// <param name="fetched">The seconds that the device takes at once.</param>
internal sealed class SoundReserve(float fetched)
{
    /// <summary>What a usual thread may come too late, and the most that a child doesn't notice between a touch and its sound.</summary>
    private const float Delay = 0.01f, Most = 0.2f;

    private const float Growth = 1.5f;

    /// <summary>After so many seconds of sound it is known how much of the reserve was never needed.</summary>
    private const float Trial = 20;

    private readonly float _least = fetched + Delay;
    private float _unused = float.MaxValue, _tried;

    public float Seconds { get; private set; } = fetched + Delay;

    /// <summary>How many seconds are to be made now, when so many are left.</summary>
    /// <param name="left">What the device hasn't taken yet.</param>
    /// <param name="isHeard">Whether anything sounds: nobody hears a hole in silence.</param>
    public float Follow(float left, bool isHeard)
    {
        var missing = MathF.Max(0, Seconds - left);
        if (left <= 0 && isHeard)
        {
            Seconds = MathF.Min(Most, Seconds * Growth);
            (_unused, _tried) = (float.MaxValue, 0);
            return Seconds;
        }
        _unused = MathF.Min(_unused, left);
        _tried += missing;
        if (_tried < Trial)
            return missing;
        // Half of it stays for a worse moment.
        Seconds = MathF.Max(_least, Seconds - (MathF.Max(0, _unused - Delay) / 2));
        (_unused, _tried) = (float.MaxValue, 0);
        return missing;
    }
}
