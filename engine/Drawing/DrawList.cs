using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>All that shows, and the order in which each camera draws it.</summary>
internal sealed class DrawList(Log log, RasterCache rasters) : IDisposable
{
    private static readonly Comparison<Item> s_order = static (a, b) => a.Rank.CompareTo(b.Rank);

    private readonly List<Renderer> _renderers = [];
    private readonly List<Camera> _cameras = [];
    private readonly List<Item> _visible = [];
    private readonly List<Matrix4x4> _places = [];
    private readonly DrawLayers _layers = new();
    private Painter? _painter;

    public IReadOnlyList<Camera> Cameras => _cameras;

    public void Set(Renderer renderer, bool isShown)
    {
        if (isShown)
            _renderers.Add(renderer);
        else
            _renderers.Remove(renderer);
    }

    public void Set(Camera camera, bool isShown)
    {
        if (isShown)
            _cameras.Add(camera);
        else
            _cameras.Remove(camera);
    }

    public void Set(SpriteMask mask, bool isRunning) => _layers.Set(mask, isRunning);

    /// <summary>Draws all cameras by depth, then what lies over them, into an area of pixels counted from the top left.</summary>
    public void DrawAll(SKCanvas canvas, Rect area)
    {
        _cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        // What is drawn into a texture may show on the screen.
        foreach (var camera in _cameras)
            camera.DrawTarget();
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        foreach (var camera in _cameras)
            if (camera.Target is null)
                DrawCamera(canvas, camera, camera.AreaWithin(area));
        var overlay = new View(Matrix4x4.CreateScale(area.Height / Screen.Height, -area.Height / Screen.Height, 1)
            * Matrix4x4.CreateTranslation(area.X, area.Y + area.Height, 0));
        Collect(overlay, area, null);
        DrawVisible(canvas, overlay);
    }

    /// <summary>Draws what one camera sees.</summary>
    public void DrawCamera(SKCanvas canvas, Camera camera, Rect area)
    {
        var view = camera.ViewTo(area);
        Collect(view, area, camera);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(area.ToSkia());
        if (camera.Background is { } background)
            canvas.Clear(background.ToSkia());
        DrawVisible(canvas, view);
        canvas.Restore();
    }

    public void Dispose()
    {
        _painter?.Dispose();
        _layers.Dispose();
    }

    /// <summary>Finds what a camera shows; without one, what lies over all cameras.</summary>
    private void Collect(in View view, Rect area, Camera? camera)
    {
        _visible.Clear();
        _places.Clear();
        var isSorted = true;
        foreach (var renderer in _renderers)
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
            var item = new Item(renderer, DrawRank.Of(node, renderer.SortingKey), _places.Count);
            isSorted &= _visible.Count == 0 || s_order(_visible[^1], item) <= 0;
            _visible.Add(item);
            _places.Add(place);
        }
        if (!isSorted)
            _visible.Sort(s_order);
    }

    private void DrawVisible(SKCanvas canvas, in View view)
    {
        var painter = _painter ??= new Painter(canvas, rasters);
        painter.Canvas = canvas;
        var places = CollectionsMarshal.AsSpan(_places);
        SortingGroup? group = null;
        var saves = canvas.SaveCount;
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(_visible))
        {
            if (item.Rank.Group != group)
            {
                group = item.Rank.Group;
                _layers.Enter(painter, group, view);
                saves = canvas.SaveCount;
            }
            try
            {
                Draw(painter, item.Renderer, places[item.Place], view);
            }
            catch (Exception error)
            {
                log.Exception(error, item.Renderer.Node.Name);
                canvas.RestoreToCount(saves);
            }
        }
        _layers.Enter(painter, null, view);
        canvas.ResetMatrix();
    }

    private void Draw(Painter painter, Renderer renderer, in Matrix4x4 place, in View view)
    {
        if (renderer.Filter is not null || renderer.Masking != Masking.None)
        {
            _layers.Draw(painter, renderer, place, view);
            return;
        }
        if (renderer is SpriteRenderer sprite && sprite.DrawQuickly(painter, place))
            return;
        painter.Canvas.SetMatrix(place.ToSkia());
        painter.Tint = Color.White;
        renderer.Draw(painter);
    }

    /// <summary>What shows, with its rank and the index of its place on the picture.</summary>
    private readonly record struct Item(Renderer Renderer, DrawRank Rank, int Place);
}
