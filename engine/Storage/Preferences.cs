namespace Tovana.Engine;

/// <summary>Small values kept by name.</summary>
public sealed class Preferences
{
    /// <summary>Saves what changed in this frame.</summary>
    internal void Save() { }
}
