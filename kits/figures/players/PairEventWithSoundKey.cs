namespace Tovana.Modules.Common.Selk;

/// <summary>What is heard at a moment of an animation: a foot touches the ground, say.</summary>
/// <param name="animationName">The animation.</param>
/// <param name="eventTime">The moment, in seconds.</param>
/// <param name="soundKey">The sound's key.</param>
public sealed record PairEventWithSoundKey(string animationName, float eventTime, string soundKey)
{
    public ECheckEventMode checkEventMode { get; init; } = ECheckEventMode.Repeat;

    /// <summary>It is heard each so many times.</summary>
    public int checkCount { get; init; } = 1;

    /// <summary>Whether it is heard the first time, too.</summary>
    public bool forcePlayOnFirstEvent { get; init; }

    /// <param name="count">How many times the moment has come, with this one.</param>
    internal bool IsHeard(int count) => checkEventMode == ECheckEventMode.Once ? count == 1 : count % Math.Max(1, checkCount) == 0 || (forcePlayOnFirstEvent && count == 1);
}
