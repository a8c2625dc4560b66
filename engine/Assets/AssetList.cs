namespace Tovana.Engine;

/// <summary>Everything that is loaded by an address, a type or a label.</summary>
public sealed class AssetList
{
    // Registered by the app and its lectures.
}
