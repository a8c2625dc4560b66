namespace Tovana.Common.Utils;

/// <summary>Waits that end with a thing of the scene.</summary>
public static class TrovikTaskUtility
{
    /// <summary>When the thing goes meanwhile, nothing that stands after the wait happens; without one it is over at once.</summary>
    public static Task Delay(float seconds, Node? link) => link.Alive() ? Wait.Seconds(seconds, link.Lifetime.Token) : Task.CompletedTask;
}
