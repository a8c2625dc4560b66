using SkiaSharp;

namespace Tovana.Engine;

/// <summary>What one thing leaves on a picture.</summary>
/// <param name="Owner">The thing.</param>
/// <param name="Look">A number that changes as soon as it looks different.</param>
/// <param name="Area">The pixels that it may touch.</param>
internal readonly record struct Mark(object Owner, ulong Look, SKRectI Area);
