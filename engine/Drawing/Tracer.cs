using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>
/// Takes down what a painter would draw instead of drawing it. Two frames with the same marks are the same picture, and where marks
/// differ, it has to be drawn again.
/// </summary>
internal sealed class Tracer : IDisposable
{
    private readonly List<Mark> _marks = [];
    private readonly List<SKRect> _parts = [];
    private readonly List<Range> _partsOfMarks = [];
    private SKCanvas _canvas = new SKNoDrawCanvas(1, 1);
    private SKSizeI _size, _room;
    private object? _owner;
    private ulong _look;
    private SKRect _area;
    private float _reach;
    private int _firstPart;

    /// <summary>Keeps place and clip as a real one does, but has no pixels.</summary>
    public SKCanvas Canvas => _canvas;

    public IReadOnlyList<Mark> Marks => _marks;

    /// <summary>Tells this tracing from all before it.</summary>
    public long Number { get; private set; }

    /// <summary>Where each thing was drawn that left a mark: all parts of a figure.</summary>
    public ReadOnlySpan<SKRect> Parts => CollectionsMarshal.AsSpan(_parts);

    /// <summary>Which of the parts belong to each mark.</summary>
    public ReadOnlySpan<Range> PartsOfMarks => CollectionsMarshal.AsSpan(_partsOfMarks);

    /// <summary>The world of a film that would be drawn.</summary>
    public Game? Film { get; set; }

    /// <summary>What lies around that is drawn now and changes its look: whatever fades, cuts or filters it.</summary>
    public ulong Surroundings { get; set; }

    /// <summary>The pixels that whatever is drawn now may touch.</summary>
    public SKRect Covered { get => _area; set => _area = value; }

    /// <summary>The pixels in which nothing shows of what lies below whatever is drawn now.</summary>
    public SKRectI Hidden { get; set; }

    /// <summary>Begins a picture of this size.</summary>
    public void Begin(int width, int height)
    {
        Clear();
        Film = null;
        Number++;
        _size = new(width, height);
        if (width <= _room.Width && height <= _room.Height)
            return;
        _room = new(Math.Max(width, _room.Width), Math.Max(height, _room.Height));
        _canvas.Dispose();
        _canvas = new SKNoDrawCanvas(_room.Width, _room.Height);
    }

    public void Clear()
    {
        _marks.Clear();
        _parts.Clear();
        _partsOfMarks.Clear();
    }

    /// <summary>What is drawn from now on belongs to this.</summary>
    public void Enter(object owner)
    {
        Leave();
        (_owner, _look, _area, _firstPart) = (owner, 0, SKRect.Empty, _parts.Count);
    }

    /// <summary>Completes the mark of whatever was drawn last.</summary>
    public void Leave()
    {
        if (_owner is { } owner && !_area.IsEmpty)
        {
            _partsOfMarks.Add(_firstPart.._parts.Count);
            // A soft edge may touch one more pixel.
            var area = SKRectI.Intersect(SKRectI.Inflate(SKRectI.Ceiling(_area, outwards: true), 1, 1), new(0, 0, _size.Width, _size.Height));
            _marks.Add(new Mark(owner, _look, area));
            (owner as Graphic)?.Cover(area, Number);
        }
        _owner = null;
    }

    /// <summary>The pixels that the marks from this one on may touch.</summary>
    public SKRectI AreaSince(int first)
    {
        var area = SKRectI.Empty;
        for (var i = first; i < _marks.Count; i++)
            area = area.IsEmpty ? _marks[i].Area : SKRectI.Union(area, _marks[i].Area);
        return area;
    }

    /// <summary>Begins something new whose surroundings are not yet known.</summary>
    public void Reset() => (Surroundings, _reach) = (0, 0);

    /// <summary>Something is drawn: what, where in the present space, and all else that its look depends on.</summary>
    public void Draw<T>(object? what, in SKRect area, in T details) where T : unmanaged => Draw(what, area, _canvas.TotalMatrix, details);

    public void Draw<T>(object? what, in SKRect area, in SKMatrix place, in T details) where T : unmanaged
    {
        _look = Mix(Mix(Mix(Mix(Mix(_look, Surroundings), IdentityOf(what)), area), place), details);
        var part = Map(place, area);
        _parts.Add(part);
        var covered = SKRect.Intersect(Grow(part, _reach), _canvas.DeviceClipBounds);
        if (!covered.IsEmpty)
            _area = _area.IsEmpty ? covered : SKRect.Union(_area, covered);
    }

    /// <summary>This area is filled with an opaque colour. Where something fades or cuts it, that hides nothing for sure.</summary>
    public void Hide(in SKRect area)
    {
        var place = _canvas.TotalMatrix;
        if (Surroundings != 0 || place is not { SkewX: 0, SkewY: 0 })
            return;
        // Sizes round: what lacks so little of a pixel fills it.
        var hidden = SKRectI.Intersect(SKRectI.Floor(SKRect.Inflate(Map(place, area), 0.01f, 0.01f), inwards: true), _canvas.DeviceClipBounds);
        if ((long)hidden.Width * hidden.Height > (long)Hidden.Width * Hidden.Height)
            Hidden = hidden;
    }

    /// <summary>From now on something changes the look of all that is drawn; it may also reach beyond it, by this much in the present space.</summary>
    public void Surround<T>(object? by, in T details, float reach = 0) where T : unmanaged
    {
        var place = _canvas.TotalMatrix;
        Surroundings = Mix(Mix(Mix(Surroundings, IdentityOf(by)), details), place);
        if (reach > 0)
            _reach += reach * MathF.Max(new Vector2(place.ScaleX, place.SkewY).Length(), new Vector2(place.SkewX, place.ScaleY).Length());
    }

    public void Dispose() => _canvas.Dispose();

    private static SKRect Grow(SKRect area, float by) => SKRect.Inflate(area, by, by);

    private static SKRect Map(in SKMatrix place, in SKRect area)
    {
        var (x, y) = ((place.ScaleX * area.MidX) + (place.SkewX * area.MidY) + place.TransX, (place.SkewY * area.MidX) + (place.ScaleY * area.MidY) + place.TransY);
        var width = (MathF.Abs(place.ScaleX) * area.Width) + (MathF.Abs(place.SkewX) * area.Height);
        var height = (MathF.Abs(place.SkewY) * area.Width) + (MathF.Abs(place.ScaleY) * area.Height);
        return new(x - (width / 2), y - (height / 2), x + (width / 2), y + (height / 2));
    }

    private static ulong IdentityOf(object? what) => (ulong)RuntimeHelpers.GetHashCode(what);

    private static ulong Mix<T>(ulong look, in T details) where T : unmanaged
    {
        foreach (var part in MemoryMarshal.Cast<T, uint>(new ReadOnlySpan<T>(in details)))
            look = Mix(look, (ulong)part);
        return look;
    }

    private static ulong Mix(ulong look, ulong value)
    {
        look = (look ^ value) * 0x9E3779B97F4A7C15;
        return look ^ (look >> 32);
    }
}
