using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Skia's filters that multiply an image's colours, one for each colour in use.</summary>
internal sealed class Tints : IDisposable
{
    private const int Most = 256;

    private readonly Dictionary<uint, SKColorFilter> _filters = [];

    public SKColorFilter? Get(Color color)
    {
        var opaque = (uint)(SKColor)color.WithAlpha(1).ToSkia();
        if (opaque == uint.MaxValue)
            return null;
        if (_filters.TryGetValue(opaque, out var filter))
            return filter;
        if (_filters.Count >= Most)
            Dispose();
        return _filters[opaque] = SKColorFilter.CreateBlendMode(opaque, SKBlendMode.Modulate);
    }

    public void Dispose()
    {
        foreach (var filter in _filters.Values)
            filter.Dispose();
        _filters.Clear();
    }
}
