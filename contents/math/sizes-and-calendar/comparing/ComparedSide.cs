namespace Tovana.Contents.Math.Comparing;

/// <summary>One of two sides that are compared.</summary>
/// <param name="Number">How many, how long or how high it is now.</param>
/// <param name="Things">What swells when it is meant.</param>
public sealed record ComparedSide(Func<int> Number, Func<IEnumerable<Node>> Things);
