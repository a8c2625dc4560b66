namespace Tovana.Contents.Logic.LR610;

/// <summary>So many equal things of this height.</summary>
public readonly record struct Heap(int Count, float Height);

/// <summary>A row of heaps by a rule.</summary>
/// <param name="Heaps">From left to right; the last one is missing.</param>
/// <param name="Other">What else could be taken for it.</param>
/// <param name="Told">How the row goes.</param>
/// <param name="Fail">Why the other heap doesn't fit.</param>
/// <param name="Done">By which rule it goes.</param>
public sealed record LR610_Round(Backdrop Where, string Thing, Heap[] Heaps, Heap Other, string Told, string Fail, string Done);
