using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>All that shows, and the order in which each camera draws it.</summary>
internal sealed class DrawList
{
    private static readonly Comparison<Item> s_order = static (a, b) =>
        a.Key != b.Key ? a.Key.CompareTo(b.Key)
        : a.Z != b.Z ? b.Z.CompareTo(a.Z)
        : a.Tree.CompareTo(b.Tree);

    private readonly List<Renderer> _renderers = [];
    private readonly List<Camera> _cameras = [];
    private readonly List<Item> _visible = [];
    private readonly List<Matrix4x4> _places = [];
    private Painter? _painter;

    public IReadOnlyList<Renderer> Renderers => _renderers;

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

    /// <summary>Draws all cameras by depth, then what lies over them, into an area of pixels counted from the top left.</summary>
    public void DrawCameras(Game game, SKCanvas canvas, Rect area)
    {
        var painter = PainterFor(canvas, game);
        game.Scenes.CountOrder();
        _cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        foreach (var camera in _cameras)
            if (camera.Target is null)
                DrawCamera(painter, camera, camera.AreaWithin(area));
        var overlay = Matrix4x4.CreateScale(area.Height / Screen.Height, -area.Height / Screen.Height, 1)
            * Matrix4x4.CreateTranslation(area.X, area.Y + area.Height, 0);
        Collect(overlay, area, null);
        DrawVisible(painter);
    }

    /// <summary>Draws what one camera sees.</summary>
    public void DrawCamera(Painter painter, Camera camera, Rect area)
    {
        var view = camera.ViewTo(area);
        Collect(view, area, camera);
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(area.ToSkia());
        if (camera.Background is { } background)
            canvas.Clear(background.ToSkia());
        DrawVisible(painter);
        canvas.Restore();
    }

    public Painter PainterFor(SKCanvas canvas, Game game)
    {
        game.Screen.Rasters.BeginFrame();
        _painter ??= new Painter(canvas, game.Screen.Rasters);
        _painter.Canvas = canvas;
        return _painter;
    }

    /// <summary>Finds what a camera shows; without one, what lies over all cameras.</summary>
    private void Collect(in Matrix4x4 view, Rect area, Camera? camera)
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
            var place = node.World * view;
            if (!renderer.IsAlwaysVisible && !renderer.LocalBounds.Transform(place).Overlaps(area))
                continue;
            var item = new Item(renderer, renderer.SortingKey, node.World.M43, node.TreeIndex, _places.Count);
            isSorted &= _visible.Count == 0 || s_order(_visible[^1], item) <= 0;
            _visible.Add(item);
            _places.Add(place);
        }
        if (!isSorted)
            _visible.Sort(s_order);
    }

    private void DrawVisible(Painter painter)
    {
        var places = CollectionsMarshal.AsSpan(_places);
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(_visible))
        {
            ref readonly var place = ref places[item.Place];
            if (item.Renderer is SpriteRenderer sprite && sprite.DrawQuickly(painter, place))
                continue;
            painter.Canvas.SetMatrix(place.ToSkia());
            painter.Tint = Color.White;
            item.Renderer.Draw(painter);
        }
        painter.Canvas.ResetMatrix();
    }

    /// <summary>What shows, with its rank and the index of its place on the picture.</summary>
    private readonly record struct Item(Renderer Renderer, int Key, float Z, int Tree, int Place);
}
