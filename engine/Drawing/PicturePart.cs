using SkiaSharp;

namespace Tovana.Engine;

/// <summary>The only pixels of a picture that are drawn now.</summary>
/// <param name="Area">The pixels.</param>
/// <param name="Tracing">The tracing that told what touches them.</param>
/// <param name="Surface">The picture.</param>
internal readonly record struct PicturePart(SKRectI Area, long Tracing, Surface Surface);
