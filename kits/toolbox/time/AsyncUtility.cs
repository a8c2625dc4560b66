/*
 * Hands waits on to Wait, to tweens and to the length of a sound, with overloads for a token or
 * for its source. Where the source may be null, the call ends in the first delay method, which
 * decides what a missing source means.
 */
namespace Tovana.Modules.Common.Selk;

/// <summary>Waits that answer true when they were cancelled, and never throw for it.</summary>
public static class AsyncUtility
{
    /// <summary>
    /// A missing source counts as cancelled: the answer is true at once. Asking before Token is
    /// read also covers a source that was cancelled and then disposed, whose Token would throw.
    /// </summary>
    public static Task<bool> DelaySecondsAsync(float seconds, CancellationTokenSource? source) =>
        source is { IsCancellationRequested: false } ? DelaySecondsAsync(seconds, source.Token) : Task.FromResult(true);

    public static Task<bool> DelaySecondsAsync(float seconds, CancellationToken token) => Wait.Seconds(seconds, token);

    public static Task<bool> WaitWhileAsync(Func<bool> condition, CancellationToken token) => Wait.While(condition, token);

    public static Task<bool> WaitWhileAsync(Func<bool> condition, CancellationTokenSource source) => Wait.While(condition, source.Token);

    public static Task<bool> WaitUntilAsync(Func<bool> condition, CancellationToken token) => Wait.Until(condition, token);

    public static Task<bool> WaitUntilAsync(Func<bool> condition, CancellationTokenSource source) => Wait.Until(condition, source.Token);

    /// <summary>Ends with the tween; cancelling ends both.</summary>
    public static Task<bool> ToUniTaskWithCancelAwait(this Tween tween, CancellationToken token) => tween.Finished(token);

    public static Task<bool> ToUniTaskWithCancelAwait(this Tween tween, CancellationTokenSource source) => tween.ToUniTaskWithCancelAwait(source.Token);

    /// <summary>Plays a sound to its end.</summary>
    public static Task<bool> PlayFromKeyAsync(string soundKey, CancellationTokenSource? source) => DelaySecondsAsync(SoundLoader.PlayFromKey(soundKey), source);

    /// <summary>
    /// The action runs before the source is looked at, so true can come back at once although the
    /// action has run.
    /// </summary>
    public static Task<bool> ToAsync(Action? action, CancellationTokenSource? source, float seconds)
    {
        action?.Invoke();
        return DelaySecondsAsync(seconds, source);
    }

    /// <summary>
    /// The condition is first asked after the action, so it may depend on what that starts.
    /// </summary>
    public static Task<bool> ToAsync(Action? action, CancellationTokenSource source, Func<bool> condition)
    {
        action?.Invoke();
        return WaitWhileAsync(condition, source);
    }
}
