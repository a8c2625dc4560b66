namespace Tovana.Engine;

/// <summary>Shows a part of the world on the screen. Several cameras draw one over the other, by depth.</summary>
public sealed class Camera : Component
{
    /// <summary>The tag of the camera that the app means when it names none.</summary>
    public const string MainTag = "MainCamera";

    // Without a field of view it sees also what lies nearer than itself.
    private const float Reach = 1e5f;

    /// <summary>Half the height of what it sees.</summary>
    public float Size { get; set; } = Screen.Height / 2;

    /// <summary>
    /// The angle from the lowest to the highest thing that it sees, in degrees: far things then look smaller, and the size does not count.
    /// Without one all things look as large as they are, near or far.
    /// </summary>
    public float? FieldOfView { get; set; }

    public float Depth { get; set; }

    /// <summary>The part of the screen that it fills, from (0, 0) at the lower left to (1, 1).</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>What it draws first; null leaves what other cameras drew.</summary>
    public Color? Background { get; set; } = Color.Black;

    /// <summary>The mask of the layers that it shows.</summary>
    public int Layers { get; set; } = -1;

    /// <summary>
    /// Draws into this instead of the screen, in every frame that someone looks at.
    /// However many pixels it has, it counts as a screen of its own that is 1080 units high.
    /// </summary>
    public Surface? Target { get; set; }

    /// <summary>The part of the screen that it fills.</summary>
    public Rect ScreenArea
    {
        get
        {
            var width = Screen.Height * (Target is { } target ? (float)target.Width / target.Height : Game.Screen.Aspect);
            return new Rect(Viewport.X * width, Viewport.Y * Screen.Height, Viewport.Width * width, Viewport.Height * Screen.Height);
        }
    }

    public float Aspect => ScreenArea.Width / ScreenArea.Height;

    /// <summary>How much of the world's height it shows at a depth.</summary>
    public float HeightAt(float z = 0) => FieldOfView is { } angle ? 2 * MathF.Abs(z - Node.Position.Z) * TanOfHalf(angle) : 2 * Size;

    /// <summary>From a point on the screen to the world at a depth; the origin when the camera does not see that far.</summary>
    public Vector3 ScreenToWorld(Vector2 point, float z = 0) => RayThrough(point).AtDepth(z) ?? Vector3.Zero;

    /// <summary>All that lies behind a point on the screen.</summary>
    public Ray RayThrough(Vector2 point)
    {
        Matrix4x4.Invert(View(ScreenArea, 1).Matrix, out var back);
        var across = Vector4.Transform(new Vector4(point, 0, 1), back).AsVector3();
        var forward = Vector4.Transform(Vector4.UnitZ, back).AsVector3();
        return FieldOfView is null ? new Ray(across - (forward * Reach), forward) : new Ray(forward, across);
    }

    public Vector2 WorldToScreen(Vector3 point) => View(ScreenArea, 1).Place(point);

    /// <summary>From the screen to the camera's own picture: (0, 0) at the lower left, (1, 1) at the upper right.</summary>
    public Vector2 ScreenToViewport(Vector2 point) => (point - new Vector2(ScreenArea.X, ScreenArea.Y)) / ScreenArea.Size;

    public Vector2 ViewportToScreen(Vector2 point) => new Vector2(ScreenArea.X, ScreenArea.Y) + (point * ScreenArea.Size);

    public Vector2 WorldToViewport(Vector3 point) => ScreenToViewport(WorldToScreen(point));

    public Vector3 ViewportToWorld(Vector2 point, float z = 0) => ScreenToWorld(ViewportToScreen(point), z);

    /// <summary>Draws into the target at once, as sharp as a picture that is kept.</summary>
    public void Render()
    {
        Game.Scenes.CountOrder();
        if (Target is { IsAlive: true } target)
            using (Game.Screen.Rasters.Exactly())
                Game.Screen.Items.DrawTarget(this, target);
    }

    /// <summary>A picture of all that it sees, as many pixels high as this.</summary>
    public Texture TakePicture(int pixelHeight = (int)Screen.Height) => TakePicture((int)MathF.Round(pixelHeight * Aspect), pixelHeight);

    /// <summary>A picture of another shape shows more or less at its sides.</summary>
    public Texture TakePicture(int pixelWidth, int pixelHeight)
    {
        var (target, viewport) = (Target, Viewport);
        using var surface = new BitmapSurface(pixelWidth, pixelHeight);
        (Target, Viewport) = (surface, new Rect(0, 0, 1, 1));
        Render();
        (Target, Viewport) = (target, viewport);
        return surface.Capture();
    }

    internal override void OnSwitched(bool isRunning) => Game.Screen.Items.Set(this, isRunning);

    /// <summary>The pixels that it fills within those of the screen, both counted from the top left.</summary>
    internal Rect AreaWithin(Rect screen) => new(
        screen.X + (Viewport.X * screen.Width),
        screen.Y + ((1 - Viewport.Top) * screen.Height),
        Viewport.Width * screen.Width,
        Viewport.Height * screen.Height);

    /// <summary>From the world to pixels, with y downwards.</summary>
    internal View ViewTo(Rect area) => View(area, -1);

    private static float TanOfHalf(float angle) => MathF.Tan(angle * MathF.PI / 360);

    private View View(Rect area, int up)
    {
        var place = Matrix4x4.CreateFromQuaternion(Node.Rotation);
        place.Translation = Node.Position;
        Matrix4x4.Invert(place, out var view);
        if (FieldOfView is not { } angle)
        {
            var scale = area.Height / (2 * Size);
            return new View(view * Matrix4x4.CreateScale(scale, up * scale, 1) * Matrix4x4.CreateTranslation(area.Center.X, area.Center.Y, 0));
        }
        var near = area.Height / (2 * TanOfHalf(angle));
        return new View(IsDeep: true, Matrix: view * new Matrix4x4(
            near, 0, 0, 0,
            0, up * near, 0, 0,
            area.Center.X, area.Center.Y, 0, 1,
            0, 0, 1, 0));
    }
}
