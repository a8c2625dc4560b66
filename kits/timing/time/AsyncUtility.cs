/*
 * Offers waits for a time, a condition, a tween or a sound, each cancellable through a token or
 * its source. The overloads that take a source mostly hand its token on to their twins or to Wait;
 * only the delay in seconds, and what is built on it, accepts a null source.
 */
namespace Tovana.Modules.Common.Selk;

/// <summary>Waits that end with a source. One that is missing counts as cancelled.</summary>
public static class AsyncUtility
{
    /// <summary>
    /// A source already cancelled is answered before its Token is read, since that getter throws
    /// once the source is disposed.
    /// </summary>
    public static Task DelaySecondsAsync(float seconds, CancellationTokenSource? source) =>
        source is { IsCancellationRequested: false } ? DelaySecondsAsync(seconds, source.Token) : Task.FromCanceled(new(canceled: true));

    public static Task DelaySecondsAsync(float seconds, CancellationToken token) => Wait.Seconds(seconds, token);

    public static Task WaitWhileAsync(Func<bool> condition, CancellationToken token) => Wait.While(condition, token);

    public static Task WaitWhileAsync(Func<bool> condition, CancellationTokenSource source) => Wait.While(condition, source.Token);

    public static Task WaitUntilAsync(Func<bool> condition, CancellationToken token) => Wait.Until(condition, token);

    public static Task WaitUntilAsync(Func<bool> condition, CancellationTokenSource source) => Wait.Until(condition, source.Token);

    /// <summary>Ends with the tween; cancelling ends both.</summary>
    public static Task ToUniTaskWithCancelAwait(this Tween tween, CancellationToken token) => tween.Finished(token);

    public static Task ToUniTaskWithCancelAwait(this Tween tween, CancellationTokenSource source) => tween.ToUniTaskWithCancelAwait(source.Token);

    /// <summary>Plays a sound to its end.</summary>
    public static Task PlayFromKeyAsync(string soundKey, CancellationTokenSource? source) => DelaySecondsAsync(SoundLoader.PlayFromKey(soundKey), source);

    /// <summary>
    /// The action runs even when the source is null or cancelled; only the wait after it is
    /// cancelled then.
    /// </summary>
    public static Task ToAsync(Action? action, CancellationTokenSource? source, float seconds)
    {
        action?.Invoke();
        return DelaySecondsAsync(seconds, source);
    }

    /// <summary>
    /// The condition keeps the wait going: it ends once this gives false.
    /// </summary>
    public static Task ToAsync(Action? action, CancellationTokenSource source, Func<bool> condition)
    {
        action?.Invoke();
        return WaitWhileAsync(condition, source);
    }
}
