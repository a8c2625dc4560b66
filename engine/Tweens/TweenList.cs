namespace Tovana.Engine;

/// <summary>All running tweens, in the order of their creation.</summary>
public sealed class TweenList
{
    internal void Run() { }

    /// <summary>Lands zero-length tweens that were made since.</summary>
    internal void Arrange() { }
}
