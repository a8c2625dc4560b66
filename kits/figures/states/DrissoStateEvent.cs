namespace Tovana.Modules.Common.Wendo;

/// <summary>Something that happens again and again while a figure is in a state: a little sound, say.</summary>
/// <param name="call">What happens.</param>
/// <param name="minCycleTime">The least seconds between two times.</param>
/// <param name="maxCycleTime">The most seconds.</param>
/// <param name="isInvokeStart">Whether it happens at the beginning, too.</param>
public sealed record DrissoStateEvent(Action call, float minCycleTime, float maxCycleTime = 0, bool isInvokeStart = true)
{
    internal float NextTime => Game.Current.Random.Range(Math.Max(0, minCycleTime), Math.Max(Math.Max(0, minCycleTime), maxCycleTime));
}
