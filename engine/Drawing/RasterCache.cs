using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Pictures as pixels, drawn once for each size in use and kept within a bound that follows from the size of the screen.
/// While something grows or shrinks, one that is a little larger serves, never a smaller one, which would look blurred; at rest it gets
/// its own. What is so large that the game would stutter is drawn beside it, and for these moments the nearest size serves.
/// What belongs to a picture goes with it: scenes draw many of their own.
/// </summary>
internal sealed class RasterCache(BackgroundWork work) : IDisposable
{
    /// <summary>How many screens full of pictures are kept, and the bytes within which that must lie.</summary>
    private const int Screens = 12;
    private const long LeastBound = 32L << 20, LargestBound = 192L << 20;

    private const int SizesPerDoubling = 4;
    private const int FramesOfRest = 6;

    /// <summary>What wasn't shown for so many frames belongs to another scene.</summary>
    private const int LongestWait = 600;

    private const int LargestSide = 8192;

    /// <summary>The pixels that are drawn within a frame when another size can serve meanwhile.</summary>
    private const float LargestAtOnce = 1 << 18;

    private readonly ConditionalWeakTable<Picture, List<Raster>> _rasters = [];
    private readonly ConditionalWeakTable<SKImage, StrongBox<SKRect>> _used = [];
    private long _bytes;
    private long _bound = LeastBound;
    private long _frame;

    // Many sprites in a row often show the same picture.
    private (Picture? Picture, int Step, long Frame, SKImage? Image) _last;

    private bool _isExact;

    /// <summary>Until the result is disposed no neighbouring size serves: for a picture that is kept.</summary>
    public ExactTime Exactly() => new(this);

    public void BeginFrame(Surface screen)
    {
        _frame++;
        _bound = Math.Clamp(Screens * sizeof(uint) * (long)screen.Width * screen.Height, LeastBound, LargestBound);
        if (_bytes > _bound || _frame % LongestWait == 0)
            Shrink(_bound, LongestWait);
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

    /// <summary>The part of an image outside of which nothing shows: most of a face's smile is air, which needn't be drawn.</summary>
    public SKRect PartOf(SKImage image) => _used.TryGetValue(image, out var used) ? used.Value : new SKRect(0, 0, image.Width, image.Height);

    private SKImage Find(Picture picture, List<Raster> sizes, int step)
    {
        Raster? raster = null;
        foreach (var size in sizes)
        {
            // Within a frame a picture keeps its pixels: what was traced is what is drawn.
            if (size.Drawing is { IsCompleted: true } && !sizes.Exists(one => one.LastUse == _frame))
                Take(size);
            if (size.Step == step)
                raster = size;
        }
        if (raster is null)
            sizes.Add(raster = new Raster(step) { FirstUse = _frame });
        else if (raster.LastUse < _frame - 1)
            raster.FirstUse = _frame;
        raster.LastUse = _frame;
        if (raster.Image is not null)
            return raster.Image;
        if (_isExact || !sizes.Exists(size => size.Image is not null && size.LastUse >= _frame - 1))
            return Fill(picture, raster);
        var isAtRest = _frame - raster.FirstUse >= FramesOfRest;
        var larger = LargerOne(sizes, step);
        if (!isAtRest && larger is not null)
            return Use(larger);
        var isLarge = picture.Size.X * picture.Size.Y * raster.Scale * raster.Scale > LargestAtOnce;
        if (isLarge && (larger ?? SmallerOne(sizes, step)) is { } meanwhile)
        {
            if (!sizes.Exists(static size => size.Drawing is not null))
                raster.Drawing = DrawAside(picture, raster.Scale);
            return Use(meanwhile);
        }
        return isAtRest || isLarge ? Fill(picture, raster) : Grow(picture, sizes, (int)MathF.Ceiling((step + 1f) / SizesPerDoubling) * SizesPerDoubling);
    }

    private SKImage Use(Raster raster)
    {
        raster.LastUse = _frame;
        return raster.Image!;
    }

    /// <summary>One that is large enough for a while saves drawing it anew in every frame.</summary>
    private SKImage Grow(Picture picture, List<Raster> sizes, int step)
    {
        if (sizes.Find(size => size.Step == step) is not { } roomy)
            sizes.Add(roomy = new Raster(step));
        roomy.LastUse = _frame;
        return Fill(picture, roomy);
    }

    private SKImage Fill(Picture picture, Raster raster)
    {
        var image = Draw(picture, raster.Scale);
        Keep(raster, image, UsedPart.Of(image));
        return image;
    }

    private void Keep(Raster raster, SKImage image, SKRect used)
    {
        raster.Image = image;
        _used.Add(image, new(used));
        _bytes += raster.Bytes;
    }

    private Task<(SKImage Image, SKRect Used)> DrawAside(Picture picture, float scale)
    {
        var draw = Record(picture, scale);
        return work.Run(() =>
        {
            var image = draw();
            return (image, UsedPart.Of(image));
        });
    }

    private void Take(Raster raster)
    {
        var drawing = raster.Drawing!;
        raster.Drawing = null;
        var (image, used) = drawing.GetAwaiter().GetResult();
        // A picture that was taken meanwhile had to be exact at once.
        if (raster.Image is null)
            Keep(raster, image, used);
        else
            image.Dispose();
    }

    public void Dispose()
    {
        foreach (var (_, sizes) in _rasters)
            foreach (var raster in sizes)
                raster.Image?.Dispose();
        _rasters.Clear();
        _bytes = 0;
    }

    /// <summary>The smallest one above a size, unless it is more than twice as large.</summary>
    private static Raster? LargerOne(List<Raster> sizes, int step)
    {
        Raster? best = null;
        foreach (var size in sizes)
            if (size.Image is not null && size.Step > step && size.Step <= step + SizesPerDoubling && (best is null || size.Step < best.Step))
                best = size;
        return best;
    }

    /// <summary>The largest one below a size, unless it is less than half as large.</summary>
    private static Raster? SmallerOne(List<Raster> sizes, int step) =>
        sizes.Where(size => size.Image is not null && size.Step < step && size.Step >= step - SizesPerDoubling).MaxBy(static size => size.Step);

    public static SKImage Draw(Picture picture, float scale)
    {
        var size = SizeOf(picture, scale);
        return Draw(size, canvas => Paint(canvas, picture, size));
    }

    /// <summary>What is drawn may ask the game for something, so it is only written down here; the result makes the pixels, once and on any thread.</summary>
    public static Func<SKImage> Record(Picture picture, float scale)
    {
        var size = SizeOf(picture, scale);
        using var recorder = new SKPictureRecorder();
        Paint(recorder.BeginRecording(SKRect.Create(size.Width, size.Height)), picture, size);
        var recorded = recorder.EndRecording();
        return () =>
        {
            using (recorded)
                return Draw(size, canvas => canvas.DrawPicture(recorded));
        };
    }

    private static SKImage Draw(SKSizeI size, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        paint(surface.Canvas);
        return surface.Snapshot();
    }

    private static void Paint(SKCanvas canvas, Picture picture, SKSizeI size)
    {
        using var painter = new Painter(canvas);
        canvas.Translate(size.Width / 2f, size.Height / 2f);
        canvas.Scale(size.Width / picture.Size.X, -size.Height / picture.Size.Y);
        picture.Draw(painter);
    }

    private static SKSizeI SizeOf(Picture picture, float scale) =>
        new(Math.Max(1, (int)MathF.Ceiling(picture.Size.X * scale)), Math.Max(1, (int)MathF.Ceiling(picture.Size.Y * scale)));

    /// <summary>Forgets all that the last frame didn't show.</summary>
    public void Tidy() => Shrink(0, 0);

    /// <summary>Gives up what wasn't shown for long, and as much of what the last frame didn't show as it takes to keep the bound.</summary>
    private void Shrink(long bound, int longestWait)
    {
        // Some of what was counted has gone with its picture.
        _bytes = _rasters.Sum(static entry => entry.Value.Sum(static raster => raster.Bytes));
        var unseen = _rasters.SelectMany(static entry => entry.Value.Select(raster => (Sizes: entry.Value, Raster: raster)))
            .Where(one => one.Raster.LastUse < _frame - 1).OrderBy(static one => one.Raster.LastUse).ToArray();
        foreach (var (sizes, raster) in unseen)
        {
            if (_bytes <= bound && raster.LastUse > _frame - longestWait)
                return;
            _bytes -= raster.Bytes;
            raster.Image?.Dispose();
            sizes.Remove(raster);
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

        /// <summary>Pixels in a unit.</summary>
        public float Scale { get; } = MathF.Pow(2, (float)step / SizesPerDoubling);

        public SKImage? Image { get; set; }

        /// <summary>Set while another thread draws it.</summary>
        public Task<(SKImage Image, SKRect Used)>? Drawing { get; set; }

        public long Bytes => Image?.Info.BytesSize64 ?? 0;
        public long FirstUse { get; set; }
        public long LastUse { get; set; }
    }
}
