namespace Tovana.Modules.UIViewSystem;

/// <summary>A view by its name, and whether it is to be seen now.</summary>
public readonly record struct KeyViewStatePair(string Key, EViewState ViewState);
