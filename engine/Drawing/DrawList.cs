using SkiaSharp;

namespace Tovana.Engine;

/// <summary>All that shows, and how the cameras draw it: whole, or only where a picture has changed.</summary>
internal sealed class DrawList(Log log, RasterCache rasters) : IDisposable
{
    private readonly List<Renderer> _renderers = [];
    private readonly List<Camera> _cameras = [];
    private readonly ShotList _shots = new();
    private readonly DrawLayers _layers = new();
    private readonly Tracer _tracer = new();
    private Painter? _painter, _tracingPainter;
    private StillGround? _ground;

    /// <summary>What was taken down last for another picture: the shots, how many marks lay behind it, and how many of its things lie at rest.</summary>
    private (long Tracing, Rect Area) _within;
    private int _taken, _firstMark, _still;
    private long _followed;

    public IReadOnlyList<Camera> Cameras => _cameras;

    public void Set(Renderer renderer, bool isShown) => Set(_renderers, renderer, isShown);

    public void Set(Camera camera, bool isShown) => Set(_cameras, camera, isShown);

    public void Set(SpriteMask mask, bool isRunning) => _layers.Set(mask, isRunning);

    /// <summary>Draws all cameras by depth, then what lies over them, into an area of pixels counted from the top left.</summary>
    public void DrawAll(SKCanvas canvas, Rect area)
    {
        DrawTargets();
        DrawWhole(canvas, _shots.TakeScreen(_cameras, _renderers, area));
    }

    /// <summary>Does the same with a surface that still shows the last frame: only what differs is drawn.</summary>
    public void DrawChanges(Surface surface, Rect area)
    {
        DrawTargets();
        DrawChanges(surface, _shots.TakeScreen(_cameras, _renderers, area));
    }

    /// <summary>
    /// Draws the same into an area of another picture. Where only parts of that are drawn anew, it is first taken down what would be drawn, as with
    /// all else there.
    /// </summary>
    public void DrawWithin(Painter painter, Rect area)
    {
        if (painter.Part is { } part && _within == (part.Tracing, area))
        {
            DrawWithin(painter.Canvas, part);
            return;
        }
        DrawTargets();
        var shots = _shots.TakeScreen(_cameras, _renderers, area);
        if (painter.Tracer is { } tracer)
        {
            tracer.Leave();
            (_within, _firstMark, _taken) = ((tracer.Number, area), tracer.Marks.Count, shots);
            Trace(tracer, painter, shots);
            return;
        }
        DrawBehind(painter.Canvas, area, 0);
        for (var i = 0; i < shots; i++)
            Draw(painter.Canvas, _shots[i], null);
        Forget(shots);
        _within = default;
    }

    /// <summary>Draws into a camera's target what that camera sees.</summary>
    public void DrawTarget(Camera camera, Surface target)
    {
        target.Forget();
        DrawWhole(target.Canvas, _shots.Take(0, camera, new Rect(0, 0, target.Width, target.Height), _renderers));
        target.Present();
    }

    public void Dispose()
    {
        _painter?.Dispose();
        _tracingPainter?.Dispose();
        _tracer.Dispose();
        _layers.Dispose();
        _ground?.Dispose();
    }

    private static void Set<T>(List<T> all, T one, bool isShown)
    {
        if (isShown)
            all.Add(one);
        else
            all.Remove(one);
    }

    /// <summary>What is drawn into a texture may show on the screen.</summary>
    private void DrawTargets()
    {
        _cameras.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
        foreach (var camera in _cameras)
        {
            if (camera.Target is not { IsAlive: true } target || IsTaken(target, camera))
                continue;
            var count = 0;
            foreach (var other in _cameras)
                if (other.Target == target)
                    count = _shots.Take(count, other, new Rect(0, 0, target.Width, target.Height), _renderers);
            if (DrawChanges(target, count))
                target.Present();
        }
    }

    /// <summary>Whether a camera before this one draws into the same target: then both do it together.</summary>
    private bool IsTaken(Surface target, Camera camera)
    {
        foreach (var other in _cameras)
            if (other.Target == target)
                return other != camera;
        return false;
    }

    private void DrawWhole(SKCanvas canvas, int shots)
    {
        canvas.ResetMatrix();
        if (_shots[0].Camera?.Target is null)
            canvas.Clear(SKColors.Black);
        for (var i = 0; i < shots; i++)
            Draw(canvas, _shots[i], null);
        Forget(shots);
    }

    /// <summary>What goes from the scene may not be held by the picture of it.</summary>
    private void Forget(int shots)
    {
        _shots.Clear(shots);
        _tracer.Clear();
    }

    /// <summary>False when nothing has changed.</summary>
    private bool DrawChanges(Surface surface, int shots)
    {
        _tracer.Begin(surface.Width, surface.Height);
        var painter = _tracingPainter ??= new Painter(_tracer.Canvas, rasters, _tracer);
        painter.Canvas = _tracer.Canvas;
        Trace(_tracer, painter, shots);
        surface.ChangedAreas = surface.Finder.Find(_tracer, new(0, 0, surface.Width, surface.Height));
        var (canvas, isTarget) = (surface.Canvas, _shots[0].Camera?.Target is not null);
        surface.Film = _tracer.Film;
        var ground = isTarget ? 0 : FollowGround(surface, surface.Finder.Same);
        surface.HasStillGround = ground > 0;
        for (var area = 0; area < surface.ChangedAreas.Count; area++)
        {
            var part = new PicturePart(surface.ChangedAreas[area], _tracer.Number, surface);
            canvas.Save();
            canvas.ResetMatrix();
            canvas.ClipRect(part.Area);
            if (ground > 0)
                _ground!.Draw(canvas);
            else if (!isTarget)
                canvas.Clear(SKColors.Black);
            for (var i = 0; i < shots; i++)
                Draw(canvas, _shots[i], part, i == 0 ? ground : 0);
            canvas.Restore();
        }
        Forget(shots);
        return surface.HasChanged;
    }

    private void DrawWithin(SKCanvas canvas, PicturePart part)
    {
        if (_followed != part.Tracing)
            _still = FollowGround(part.Surface, part.Surface.Finder.Same - _firstMark);
        _followed = part.Tracing;
        DrawBehind(canvas, _within.Area, _still);
        for (var i = 0; i < _taken; i++)
            Draw(canvas, _shots[i], part, i == 0 ? _still : 0);
    }

    /// <summary>Draws what is kept of so many things, or what shows where nothing is.</summary>
    private void DrawBehind(SKCanvas canvas, Rect area, int ground)
    {
        canvas.Save();
        canvas.ClipRect(area.ToSkia());
        if (ground > 0)
            _ground!.Draw(canvas);
        else
            canvas.Clear(SKColors.Black);
        canvas.Restore();
    }

    /// <summary>How many things lie at rest behind all that moves and are kept as one picture, when so many marks are the same as in the last frame.</summary>
    private int FollowGround(Surface surface, int same)
    {
        // A graphics card draws a landscape as quickly as it copies one.
        if (surface is not BitmapSurface)
            return 0;
        _ground ??= new StillGround(DrawGround);
        _ground.Follow(surface, _shots[0].MarksOf(_shots[0].CountWithin(same)));
        return _shots[0].CountWithin(_ground.Marks);
    }

    /// <summary>Draws what left the first marks.</summary>
    private void DrawGround(SKCanvas canvas, int marks)
    {
        canvas.Clear(SKColors.Black);
        Draw(canvas, _shots[0], null, 0, _shots[0].CountWithin(marks));
    }

    /// <summary>Takes down what all these shots would draw.</summary>
    private void Trace(Tracer tracer, Painter painter, int shots)
    {
        var canvas = painter.Canvas;
        var (before, hidden) = (tracer.Marks.Count, tracer.Hidden);
        for (var i = 0; i < shots; i++)
        {
            var shot = _shots[i];
            var saves = canvas.Save();
            canvas.ClipRect(shot.Area.ToSkia());
            tracer.Reset();
            tracer.Enter(shot.Camera ?? (object)this);
            if (shot.Camera is null or { Background: not null })
                tracer.Draw(null, shot.Area.ToSkia(), shot.Camera?.Background ?? Color.Clear);
            for (var item = 0; item < shot.Count; item++)
            {
                var first = tracer.Marks.Count;
                var saved = canvas.Save();
                tracer.Reset();
                tracer.Hidden = default;
                DrawLayers.Trace(tracer, shot.GroupOf(item), shot.View);
                tracer.Enter(shot[item]);
                Draw(painter, shot, item);
                tracer.Leave();
                canvas.RestoreToCount(saved);
                shot.Cover(tracer.AreaSince(first), tracer.Hidden, tracer.Marks.Count - before);
            }
            canvas.RestoreToCount(saves);
        }
        // What hides something in a film may fade together with that.
        tracer.Hidden = hidden;
    }

    /// <summary>Draws what one camera sees, or as much of it as lies in a part of the picture, from one thing to another.</summary>
    private void Draw(SKCanvas canvas, Shot shot, PicturePart? part, int from = 0, int to = int.MaxValue)
    {
        var painter = _painter ??= new Painter(canvas, rasters);
        painter.Canvas = canvas;
        painter.Part = part;
        var before = canvas.Save();
        if (part is { } pixels)
            from = Math.Max(from, shot.FirstSeen(pixels.Area));
        if (shot.Camera is { } camera)
        {
            canvas.ClipRect(shot.Area.ToSkia());
            if (from == 0 && camera.Background is { } background)
                canvas.Clear(background.ToSkia());
        }
        SortingGroup? group = null;
        for (var i = from; i < Math.Min(to, shot.Count); i++)
        {
            if (!shot.Touches(i, part?.Area))
                continue;
            if (shot.GroupOf(i) != group)
            {
                _layers.Enter(painter, shot, i);
                group = shot.GroupOf(i);
            }
            painter.Room = part is null ? null : shot.AreaOf(i);
            Draw(painter, shot, i);
        }
        _layers.Enter(painter, shot, null);
        canvas.RestoreToCount(before);
    }

    private void Draw(Painter painter, Shot shot, int item)
    {
        var saves = painter.Canvas.SaveCount;
        var renderer = shot[item];
        try
        {
            ref readonly var place = ref shot.PlaceOf(item);
            if (renderer.Filter is not null || renderer.Masking != Masking.None)
            {
                _layers.Draw(painter, renderer, place, shot.View);
                return;
            }
            if (renderer is SpriteRenderer sprite && sprite.DrawQuickly(painter, place))
                return;
            painter.Canvas.SetMatrix(place.ToSkia());
            painter.Tint = Color.White;
            renderer.Draw(painter);
        }
        catch (Exception error)
        {
            log.Exception(error, renderer.Node.Name);
            painter.Canvas.RestoreToCount(saves);
        }
    }
}
