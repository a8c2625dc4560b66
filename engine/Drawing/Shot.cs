using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>What a camera shows in a frame, in the order in which it is drawn; without a camera, what lies over all of them.</summary>
internal sealed class Shot
{
    private static readonly Comparison<Part> s_order = static (a, b) => a.Rank.CompareTo(b.Rank);

    private readonly List<Part> _items = [];
    private readonly List<Matrix4x4> _places = [];
    private readonly List<SKRectI> _covered = [], _hidden = [];
    private readonly List<int> _marks = [];

    public Camera? Camera { get; private set; }
    public View View { get; private set; }

    /// <summary>The pixels that it fills.</summary>
    public Rect Area { get; private set; }

    /// <summary>How many things it shows.</summary>
    public int Count => _items.Count;

    public Renderer this[int index] => _items[index].Renderer;

    /// <summary>Finds all that the camera sees.</summary>
    public void Take(Camera? camera, in View view, Rect area, List<Renderer> renderers)
    {
        Clear();
        (Camera, View, Area) = (camera, view, area);
        var isSorted = true;
        foreach (var renderer in renderers)
        {
            var node = renderer.Node;
            if (node.IsDoomed || renderer.IsDoomed || !renderer.IsSeenBy(camera))
                continue;
            if (camera is not null && (camera.Layers & (1 << node.Layer)) == 0)
                continue;
            if (!view.TryPlace(renderer.Place, out var place))
                continue;
            if (!renderer.IsAlwaysVisible && !renderer.LocalBounds.Transform(place).Overlaps(area))
                continue;
            var item = new Part(renderer, DrawRank.Of(node, renderer.SortingKey), _places.Count);
            isSorted &= _items.Count == 0 || s_order(_items[^1], item) <= 0;
            _items.Add(item);
            _places.Add(place);
        }
        if (!isSorted)
            _items.Sort(s_order);
    }

    public void Clear()
    {
        Camera = null;
        _items.Clear();
        _places.Clear();
        _covered.Clear();
        _hidden.Clear();
        _marks.Clear();
    }

    public ref readonly Matrix4x4 PlaceOf(int index) => ref CollectionsMarshal.AsSpan(_places)[_items[index].Place];

    public SortingGroup? GroupOf(int index) => _items[index].Rank.Group;

    /// <summary>Tells which pixels the next of its things may touch, in which of them it hides all that lies below it, and how many marks there are with its own.</summary>
    public void Cover(SKRectI area, SKRectI hidden, int marks)
    {
        _covered.Add(area);
        _hidden.Add(hidden);
        _marks.Add(marks);
    }

    /// <summary>How many things, from the back, lie within so many marks. Only plain ones count: the others are drawn on layers.</summary>
    public int CountWithin(int marks)
    {
        var count = 0;
        while (count < Count && _marks[count] <= marks && GroupOf(count) is null && this[count] is { Filter: null, Masking: Masking.None })
            count++;
        return count;
    }

    /// <summary>How many marks there are with those of so many things.</summary>
    public int MarksOf(int count) => count == 0 ? 0 : _marks[count - 1];

    /// <summary>The pixels that something may touch.</summary>
    public SKRectI AreaOf(int index) => _covered[index];

    /// <summary>The pixels that a group may touch whose things begin here.</summary>
    public SKRectI AreaOf(SortingGroup group, int first)
    {
        var area = SKRectI.Empty;
        for (var i = first; i < Count && group.Holds(GroupOf(i)); i++)
            if (!_covered[i].IsEmpty)
                area = area.IsEmpty ? _covered[i] : SKRectI.Union(area, _covered[i]);
        return area;
    }

    /// <summary>The first thing, from the back, of which something may be seen in these pixels: below a film nothing is.</summary>
    public int FirstSeen(SKRectI part) => Math.Max(0, _hidden.FindLastIndex(hidden => hidden.Contains(part)));

    /// <summary>Whether something may touch these pixels.</summary>
    public bool Touches(int index, SKRectI? part) => part is not { } area || _covered[index].IntersectsWith(area);

    /// <summary>What shows, with its rank and the index of its place on the picture.</summary>
    private readonly record struct Part(Renderer Renderer, DrawRank Rank, int Place);
}
