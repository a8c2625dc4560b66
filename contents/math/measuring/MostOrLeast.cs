namespace Tovana.Contents.Math.Measuring;

/// <summary>The keys of two lines: one for when the most is asked for, and one for the least.</summary>
public readonly record struct MostOrLeast(string Most, string Least);
