namespace Tovana.Contents.Math.MS405.Scripts;

/// <summary>What somebody wants, and the keys of what is said about it.</summary>
/// <param name="Look">The wish itself.</param>
/// <param name="First">When the first one has come.</param>
/// <param name="Smile">When all are there.</param>
/// <param name="Reasons">Why things of the other kinds are wrong.</param>
public sealed record MS405_Wish(ToyKind Kind, string Look, string First, string Smile, Dictionary<ToyKind, string> Reasons);
