namespace Tovana.Engine;

/// <summary>Pointers, keys and tilt: what the window or a test puts in, and who hears of it.</summary>
public sealed class Input
{
    /// <summary>Takes over what came in since the last frame.</summary>
    internal void Begin() { }

    /// <summary>Tells the scene of it, in the order of arrival.</summary>
    internal void Dispatch() { }
}
