namespace Tovana.Engine;

/// <summary>All that plays animations: skeletons, clips, timelines.</summary>
public sealed class AnimationList
{
    internal void Advance(float seconds) { }

    /// <summary>Poses what was set or woken since.</summary>
    internal void Arrange() { }
}
