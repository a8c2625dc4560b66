using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Draws what changes its look as a whole on layers of its own: groups, and what is filtered or masked.</summary>
internal sealed class DrawLayers : IDisposable
{
    private readonly List<SpriteMask> _masks = [];
    private readonly Stack<int> _saves = [];
    private readonly SKPaint _inside = new() { BlendMode = SKBlendMode.DstIn }, _outside = new() { BlendMode = SKBlendMode.DstOut };
    private SortingGroup? _group;

    public void Set(SpriteMask mask, bool isRunning)
    {
        if (isRunning)
            _masks.Add(mask);
        else
            _masks.Remove(mask);
    }

    /// <summary>What is drawn from now on belongs to the group of this thing; null for none.</summary>
    public void Enter(Painter painter, Shot shot, int? item)
    {
        var group = item is { } next ? shot.GroupOf(next) : null;
        while (_group is not null && !_group.Holds(group))
        {
            painter.Canvas.RestoreToCount(_saves.Pop());
            _group = _group.Outer;
        }
        if (group != _group)
            Open(painter, group!, shot, item!.Value);
    }

    /// <summary>Takes down how the groups around something change its look.</summary>
    public static void Trace(Tracer tracer, SortingGroup? group, in View view)
    {
        for (; group is not null; group = group.Outer)
        {
            if (group.Filter is not null && view.TryPlace(group.Node.World, out var place))
                tracer.Canvas.SetMatrix(place.ToSkia());
            tracer.Surround(group.Filter, (group.Alpha, RuntimeHelpers.GetHashCode(group)), group.Filter?.Reach ?? 0);
        }
    }

    /// <summary>Draws something that is filtered or masked.</summary>
    public void Draw(Painter painter, Renderer renderer, in Matrix4x4 place, in View view)
    {
        var canvas = painter.Canvas;
        var before = canvas.Save();
        canvas.SetMatrix(place.ToSkia());
        painter.Tracer?.Surround(renderer.Filter, (int)renderer.Masking, renderer.Filter?.Reach ?? 0);
        if (renderer.Masking != Masking.None)
            painter.BeginLayer(null);
        var unfiltered = canvas.SaveCount;
        if (renderer.Filter is { } filter)
            painter.BeginLayer(filter.Layer);
        painter.Tint = Color.White;
        renderer.Draw(painter);
        canvas.RestoreToCount(unfiltered);
        if (renderer.Masking != Masking.None)
        {
            canvas.SaveLayer(renderer.Masking == Masking.Inside ? _inside : _outside);
            var covered = painter.Tracer?.Covered ?? default;
            DrawMasks(painter, renderer.Node.Group, view);
            // However large a mask is, it only takes away from what was drawn.
            painter.Tracer?.Covered = covered;
        }
        canvas.RestoreToCount(before);
    }

    public void Dispose()
    {
        _inside.Dispose();
        _outside.Dispose();
    }

    /// <summary>Begins the layers of a group whose first thing comes next.</summary>
    private void Open(Painter painter, SortingGroup group, Shot shot, int first)
    {
        if (group.Outer is { } outer && outer != _group)
            Open(painter, outer, shot, first);
        _group = group;
        _saves.Push(painter.Canvas.Save());
        // What was drawn last may have shrunk to nothing: a layer begun in its place would hold nothing, either.
        painter.Canvas.ResetMatrix();
        painter.Room = painter.Part is null ? null : shot.AreaOf(group, first);
        if (group.Alpha < 1)
            painter.Fade(MathF.Max(0, group.Alpha));
        if (group.Filter is not { } filter || !shot.View.TryPlace(group.Node.World, out var place))
            return;
        painter.Canvas.SetMatrix(place.ToSkia());
        painter.BeginLayer(filter.Layer);
    }

    private void DrawMasks(Painter painter, SortingGroup? group, in View view)
    {
        painter.Tint = Color.White;
        foreach (var mask in _masks)
        {
            if (mask.IsDoomed || mask.Node.IsDoomed || mask.Node.Group?.Holds(group) == false || !view.TryPlace(mask.Node.World, out var place))
                continue;
            painter.Canvas.SetMatrix(place.ToSkia());
            mask.Draw(painter);
        }
    }
}
