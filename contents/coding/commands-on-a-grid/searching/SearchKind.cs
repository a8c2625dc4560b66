namespace Tovana.Contents.Coding.Searching;

/// <summary>Equal things on a way.</summary>
/// <param name="Color">Its colour in a chart.</param>
public sealed record SearchKind(Picture Thing, Color Color, int Count);
