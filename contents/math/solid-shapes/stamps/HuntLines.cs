namespace Tovana.Contents.Math.SolidShapes;

/// <summary>The keys of what is heard while somebody looks for things.</summary>
public sealed record HuntLines(string Hello, string Wish, string Task, string Wrong, string Thanks);
