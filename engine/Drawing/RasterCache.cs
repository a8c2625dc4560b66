using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Pictures as pixels, drawn once for each size in use and kept within a bound.
/// While something grows or shrinks, a neighbouring size serves; once it rests, it becomes sharp.
/// What belongs to a picture goes with it: scenes draw many of their own.
/// </summary>
internal sealed class RasterCache : IDisposable
{
    private const long Bound = 256L << 20;
    private const int SizesPerDoubling = 4;
    private const int FramesOfRest = 6;
    private const int LargestSide = 8192;

    private readonly ConditionalWeakTable<Picture, List<Raster>> _rasters = [];
    private long _bytes;
    private long _frame;

    // Many sprites in a row often show the same picture.
    private (Picture? Picture, int Step, long Frame, SKImage? Image) _last;

    private bool _isExact;

    /// <summary>Until the result is disposed no neighbouring size serves: for a picture that is kept.</summary>
    public ExactTime Exactly() => new(this);

    public void BeginFrame()
    {
        _frame++;
        if (_bytes > Bound)
            Shrink();
    }

    /// <summary>The picture for a scale of pixels to units; null when it would be too large to keep.</summary>
    public SKImage? Get(Picture picture, float scale)
    {
        if (MathF.Max(picture.Size.X, picture.Size.Y) * scale > LargestSide)
            return null;
        var step = scale <= 0 ? -32 : (int)MathF.Ceiling((SizesPerDoubling * MathF.Log2(scale)) - 0.01f);
        if (picture == _last.Picture && step == _last.Step && _frame == _last.Frame)
            return _last.Image;
        var sizes = _rasters.GetOrCreateValue(picture);
        var image = Find(picture, sizes, step);
        _last = (picture, step, _frame, image);
        return image;
    }

    private SKImage Find(Picture picture, List<Raster> sizes, int step)
    {
        Raster? raster = null;
        foreach (var size in sizes)
            if (size.Step == step)
                raster = size;
        if (raster is null)
            sizes.Add(raster = new Raster(step) { FirstUse = _frame });
        else if (raster.LastUse < _frame - 1)
            raster.FirstUse = _frame;
        raster.LastUse = _frame;
        if (raster.Image is not null)
            return raster.Image;
        if (!_isExact && _frame - raster.FirstUse < FramesOfRest && Neighbour(sizes, step) is { } neighbour)
            return neighbour;
        raster.Image = Draw(picture, MathF.Pow(2, (float)step / SizesPerDoubling));
        _bytes += raster.Bytes;
        return raster.Image;
    }

    public void Dispose()
    {
        foreach (var (_, sizes) in _rasters)
            foreach (var raster in sizes)
                raster.Image?.Dispose();
        _rasters.Clear();
        _bytes = 0;
    }

    private static SKImage? Neighbour(List<Raster> sizes, int step)
    {
        Raster? best = null;
        foreach (var size in sizes)
            if (size.Image is not null && (best is null || Math.Abs(size.Step - step) < Math.Abs(best.Step - step)))
                best = size;
        return best?.Image;
    }

    public static SKImage Draw(Picture picture, float scale)
    {
        var width = Math.Max(1, (int)MathF.Ceiling(picture.Size.X * scale));
        var height = Math.Max(1, (int)MathF.Ceiling(picture.Size.Y * scale));
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var painter = new Painter(surface.Canvas);
        surface.Canvas.Translate(width / 2f, height / 2f);
        surface.Canvas.Scale(width / picture.Size.X, -height / picture.Size.Y);
        picture.Draw(painter);
        return surface.Snapshot();
    }

    /// <summary>Gives up what the last frame did not show.</summary>
    private void Shrink()
    {
        // Some of what was counted has gone with its picture.
        _bytes = _rasters.Sum(static entry => entry.Value.Sum(static raster => raster.Bytes));
        if (_bytes <= Bound)
            return;
        foreach (var (_, sizes) in _rasters)
            for (var i = sizes.Count - 1; i >= 0; i--)
            {
                if (sizes[i].LastUse >= _frame - 1)
                    continue;
                _bytes -= sizes[i].Bytes;
                sizes[i].Image?.Dispose();
                sizes.RemoveAt(i);
            }
    }

    public readonly struct ExactTime : IDisposable
    {
        private readonly RasterCache _cache;
        private readonly bool _before;

        public ExactTime(RasterCache cache) => (_cache, _before, cache._isExact) = (cache, cache._isExact, true);

        public void Dispose() => _cache._isExact = _before;
    }

    private sealed class Raster(int step)
    {
        public int Step { get; } = step;
        public SKImage? Image { get; set; }
        public long Bytes => Image?.Info.BytesSize64 ?? 0;
        public long FirstUse { get; set; }
        public long LastUse { get; set; }
    }
}
