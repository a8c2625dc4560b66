namespace Tovana.Modules.Ulvi.Contents;

/// <summary>A plain part of a thing that the child builds. One key names it when it lies in its place, the other tells after a wrong choice where it belongs.</summary>
public sealed record BuiltPart(Shape Shape, Color Color, string Name, string Hint);
