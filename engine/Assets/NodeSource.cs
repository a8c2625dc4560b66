namespace Tovana.Engine;

/// <summary>Something that can be put into scenes again and again: builds it on an empty node.</summary>
public sealed record NodeSource(string Name, Action<Node> Build);
