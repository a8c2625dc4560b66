/*
 * Wraps waits as functions that a Routine calls with its own stop token, so time counts from when
 * the routine reaches the yield, not from when the value was made.
 */
namespace Tovana.Engine;

/// <summary>What a routine may wait for, besides the next frame.</summary>
public static class Yield
{
    public static object Seconds(float seconds) => Of(token => Wait.Seconds(seconds, token));
    public static object RealSeconds(float seconds) => Of(token => Wait.RealSeconds(seconds, token));
    public static object EndOfFrame { get; } = Of(Wait.EndOfFrame);
    public static object FixedStep { get; } = Of(Wait.FixedStep);
    public static object Until(Func<bool> condition) => Of(token => Wait.Until(condition, token));
    public static object While(Func<bool> condition) => Of(token => Wait.While(condition, token));

    /// <summary>
    /// Gives lambdas and method groups the one delegate type that Routine matches.
    /// </summary>
    private static Func<CancellationToken, Task> Of(Func<CancellationToken, Task> wait) => wait;
}
