using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Remembers what a picture shows, and finds where the next frame differs.</summary>
internal sealed class ChangeFinder
{
    /// <summary>So many areas at most; more of them cost more than drawing what lies between.</summary>
    private const int MostAreas = 8;

    private readonly Dictionary<object, int> _places = [];
    private readonly List<SKRectI> _areas = [];
    private readonly Motion _motion = new();
    private Mark[] _before = [];
    private int _count = -1;

    /// <summary>How many marks, from the back, were the same in the last two frames.</summary>
    public int Same { get; private set; }

    /// <summary>How far the quickest thing has moved since the last frame, in pixels.</summary>
    public float Way => _motion.Way;

    /// <summary>The picture holds something else now: all of it will be drawn.</summary>
    public void Forget() => _count = -1;

    /// <summary>The areas in which this frame looks different, none of them overlapping; they hold until the next call.</summary>
    public IReadOnlyList<SKRectI> Find(Tracer tracer, SKRectI whole)
    {
        var marks = tracer.Marks;
        _areas.Clear();
        _motion.Begin();
        Same = 0;
        if (_count < 0)
            _areas.Add(whole);
        else
            Compare(tracer);
        if (_before.Length < marks.Count)
            _before = new Mark[marks.Count * 2];
        Array.Clear(_before);
        for (var i = 0; i < marks.Count; i++)
            _before[i] = marks[i];
        _count = marks.Count;
        _motion.Keep(tracer);
        return _areas;
    }

    /// <summary>What is the same, in the same order, looks the same wherever nothing else lies on it.</summary>
    private void Compare(Tracer tracer)
    {
        var marks = tracer.Marks;
        var before = _before.AsSpan(0, _count);
        var (start, end) = (0, 0);
        while (start < _count && start < marks.Count && before[start] == marks[start])
            start++;
        while (end < _count - start && end < marks.Count - start && before[^(end + 1)] == marks[marks.Count - 1 - end])
            end++;
        Same = start;
        before = before[start..^end];
        _places.Clear();
        for (var i = before.Length - 1; i >= 0; i--)
            _places[before[i].Owner] = i;
        var next = 0;
        for (var i = start; i < marks.Count - end; i++)
        {
            var mark = marks[i];
            if (!_places.TryGetValue(mark.Owner, out var place) || place < next)
            {
                Add(mark.Area);
                continue;
            }
            while (next < place)
                Add(before[next++].Area);
            if (before[next] != mark)
            {
                _motion.Compare(start + next, tracer, i);
                Add(before[next].Area);
                Add(mark.Area);
            }
            next++;
        }
        while (next < before.Length)
            Add(before[next++].Area);
        _places.Clear();
    }

    /// <summary>Areas that touch become one, and so do the two that waste least when there are too many.</summary>
    private void Add(SKRectI area)
    {
        if (area.IsEmpty)
            return;
        for (var i = _areas.Count - 1; i >= 0; i--)
        {
            if (!_areas[i].IntersectsWith(area))
                continue;
            area = SKRectI.Union(area, _areas[i]);
            _areas.RemoveAt(i);
            i = _areas.Count;
        }
        _areas.Add(area);
        if (_areas.Count <= MostAreas)
            return;
        var (least, first, second) = (long.MaxValue, 0, 0);
        for (var a = 0; a < _areas.Count; a++)
            for (var b = a + 1; b < _areas.Count; b++)
                if (Size(SKRectI.Union(_areas[a], _areas[b])) - Size(_areas[a]) - Size(_areas[b]) is var waste && waste < least)
                    (least, first, second) = (waste, a, b);
        area = SKRectI.Union(_areas[first], _areas[second]);
        _areas.RemoveAt(second);
        _areas.RemoveAt(first);
        Add(area);
    }

    private static long Size(SKRectI area) => (long)area.Width * area.Height;
}
