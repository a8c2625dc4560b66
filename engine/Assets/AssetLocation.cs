namespace Tovana.Engine;

/// <summary>Where something that can be loaded is found: its address, its type, and the labels under which it is grouped.</summary>
public sealed record AssetLocation(string Address, Type Type, IReadOnlySet<string> Labels)
{
    /// <summary>The files that have to be fetched first; none for what comes with the app.</summary>
    public IReadOnlyList<ContentFile> Files { get; init; } = [];

    /// <summary>Whether a key names it, as its address or as one of its labels.</summary>
    public bool Matches(string key) => Address == key || Labels.Contains(key);
}
