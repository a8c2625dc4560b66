namespace Tovana.Engine;

/// <summary>Plays all sound sources together.</summary>
public sealed class Mixer
{
    /// <summary>Moves all sources on, in a simulated run.</summary>
    internal void Advance(float seconds) { }
}
