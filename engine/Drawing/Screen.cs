namespace Tovana.Engine;

/// <summary>
/// The picture that a player sees: always 1080 units high, however large the window is.
/// Positions on it count from the lower left.
/// </summary>
public sealed class Screen : IDisposable
{
    public const float Height = 1080;

    /// <summary>Width by height of the screens for which scenes are laid out.</summary>
    public const float StandardAspect = 16f / 9;

    private readonly Game _game;
    private readonly List<TaskCompletionSource<Texture>> _captures = [];
    private float? _fixedAspect;
    private float _windowAspect = StandardAspect;

    internal Screen(Game game, RasterCache? rasters)
    {
        (_game, Rasters) = (game, rasters ?? new RasterCache(game.Work));
        Items = new DrawList(game.Log, Rasters);
    }

    /// <summary>Where the frames go. Without one nothing is drawn but captures.</summary>
    public Surface? Surface { get; set; }

    /// <summary>Width by height. It follows the window unless it is set; then the window shows bars beside the picture.</summary>
    public float Aspect => _fixedAspect ?? _windowAspect;

    public float Width => Height * Aspect;
    public Vector2 Size => new(Width, Height);

    /// <summary>The part that no rounded corner or camera hole covers.</summary>
    public Rect SafeArea { get => field == default ? new Rect(0, 0, Width, Height) : field; set; }

    /// <summary>Units in an inch of the real screen.</summary>
    public float DotsPerInch { get; set; } = 160;

    /// <summary>Frames a second that the display shows.</summary>
    public float RefreshRate { get; set; } = 60;

    /// <summary>The camera with the tag of the main one, else the first; null when there is none.</summary>
    public Camera? MainCamera
    {
        get
        {
            var cameras = Items.Cameras;
            for (var i = 0; i < cameras.Count; i++)
                if (cameras[i].Node.Tag == Camera.MainTag)
                    return cameras[i];
            return cameras.Count > 0 ? cameras[0] : null;
        }
    }

    /// <summary>All cameras with the tag of the main one.</summary>
    public IEnumerable<Camera> MainCameras => Items.Cameras.Where(static camera => camera.Node.Tag == Camera.MainTag);

    internal DrawList Items { get; }
    internal RasterCache Rasters { get; }

    /// <summary>Tells how large the window is, in any measure.</summary>
    public void SetWindow(float width, float height) => _windowAspect = width > 0 && height > 0 ? width / height : StandardAspect;

    /// <summary>Keeps this shape of picture whatever the window does; null follows it again.</summary>
    public void FixAspect(float? aspect) => _fixedAspect = aspect;

    /// <summary>The picture of this frame, once it is drawn.</summary>
    public Task<Texture> Capture()
    {
        var capture = new TaskCompletionSource<Texture>();
        _captures.Add(capture);
        return capture.Task;
    }

    /// <summary>Draws the scene as it is now into a picture of this height.</summary>
    public Texture TakePicture(int pixelHeight = (int)Height)
    {
        using var surface = new BitmapSurface((int)MathF.Round(pixelHeight * Aspect), pixelHeight);
        using (Rasters.Exactly())
            DrawOn(surface);
        return surface.Capture();
    }

    /// <summary>Gives back the memory of all pictures that don't show now: another scene begins.</summary>
    public void Tidy() => Rasters.Tidy();

    /// <summary>From a point in the window, counted in its own pixels from the top left, to a point on the screen.</summary>
    public Vector2 FromWindow(Vector2 point, Vector2 windowSize)
    {
        var area = PictureArea(windowSize);
        var scale = Height / area.Height;
        return new Vector2((point.X - area.X) * scale, Height - ((point.Y - area.Y) * scale));
    }

    public void Dispose() => Items.Dispose();

    internal void Draw()
    {
        if (Surface is { } surface)
            DrawOn(surface, surface.KeepsPicture);
        // Whoever gets a picture may ask for the next one.
        for (var rest = _captures.Count; rest > 0; rest--)
        {
            var capture = _captures[0];
            _captures.RemoveAt(0);
            capture.SetResult(TakePicture());
        }
    }

    /// <summary>What the surface shows after the last frame, but drawn whole: it has to look the same.</summary>
    internal Texture DrawWhole()
    {
        using var surface = new BitmapSurface(Surface!.Width, Surface.Height);
        Items.DrawAll(surface.Canvas, PictureArea(new Vector2(surface.Width, surface.Height)));
        return surface.Capture();
    }

    private void DrawOn(Surface surface, bool onlyChanges = false)
    {
        _game.Scenes.CountOrder();
        Rasters.BeginFrame(Surface ?? surface);
        var area = PictureArea(new Vector2(surface.Width, surface.Height));
        if (onlyChanges)
            Items.DrawChanges(surface, area);
        else
            Items.DrawAll(surface.Canvas, area);
        if (!onlyChanges || surface.HasChanged)
            surface.Present();
    }

    /// <summary>The part of a window that the picture fills, from the top left.</summary>
    private Rect PictureArea(Vector2 window)
    {
        var height = MathF.Min(window.Y, window.X / Aspect);
        var size = new Vector2(height * Aspect, height);
        return new Rect((window.X - size.X) / 2, (window.Y - size.Y) / 2, size.X, size.Y);
    }
}
