namespace Tovana.Contents.Math.SolidShapes;

/// <summary>The keys of what is heard while somebody looks for things.</summary>
/// <param name="Wish">Said when the solid is seen, and <paramref name="Mark"/>, by which one knows it, while the things come.</param>
public sealed record HuntLines(string Hello, string Plea, string Wish, string Mark, string Task, string Wrong, string Thanks);
