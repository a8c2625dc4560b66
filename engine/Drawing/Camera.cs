namespace Tovana.Engine;

/// <summary>Shows a part of the world on the screen. Several cameras draw one over the other, by depth.</summary>
public sealed class Camera : Component
{
    /// <summary>The tag of the camera that the app means when it names none.</summary>
    public const string MainTag = "MainCamera";

    /// <summary>Half the height of what it sees.</summary>
    public float Size { get; set; } = Screen.Height / 2;

    public float Depth { get; set; }

    /// <summary>The part of the screen that it fills, from (0, 0) at the lower left to (1, 1).</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>What it draws first; null leaves what other cameras drew.</summary>
    public Color? Background { get; set; } = Color.Black;

    /// <summary>The mask of the layers that it shows.</summary>
    public int Layers { get; set; } = -1;

    /// <summary>Draws into this instead of the screen.</summary>
    public Surface? Target { get; set; }

    public float Aspect => Target is { } target ? (float)target.Width / target.Height : Screen.Aspect * Viewport.Width / Viewport.Height;

    private Screen Screen => Game.Screen;

    /// <summary>From a point on the screen to the world, at the distance of the world's origin.</summary>
    public Vector3 ScreenToWorld(Vector2 point, float z = 0)
    {
        Matrix4x4.Invert(WorldToScreenMatrix, out var back);
        var world = Vector2.Transform(point, back);
        return new Vector3(world, z);
    }

    public Vector2 WorldToScreen(Vector3 point)
    {
        var moved = Vector3.Transform(point, WorldToScreenMatrix);
        return new Vector2(moved.X, moved.Y);
    }

    /// <summary>From the world to the camera's own picture: (0, 0) at the lower left, (1, 1) at the upper right.</summary>
    public Vector2 WorldToViewport(Vector3 point)
    {
        var area = ScreenArea;
        return (WorldToScreen(point) - new Vector2(area.X, area.Y)) / area.Size;
    }

    public Vector3 ViewportToWorld(Vector2 point)
    {
        var area = ScreenArea;
        return ScreenToWorld(new Vector2(area.X, area.Y) + (point * area.Size));
    }

    /// <summary>Draws into the target at once.</summary>
    public void Render()
    {
        if (Target is not { } target)
            return;
        Game.Scenes.CountOrder();
        var painter = Screen.Items.PainterFor(target.Canvas, Game);
        Screen.Items.DrawCamera(painter, this, new Rect(0, 0, target.Width, target.Height));
    }

    internal override void OnSwitched(bool isRunning) => Screen.Items.Set(this, isRunning);

    /// <summary>The pixels that it fills within those of the screen, both counted from the top left.</summary>
    internal Rect AreaWithin(Rect screen) => new(
        screen.X + (Viewport.X * screen.Width),
        screen.Y + ((1 - Viewport.Top) * screen.Height),
        Viewport.Width * screen.Width,
        Viewport.Height * screen.Height);

    /// <summary>From the world to pixels, with y downwards.</summary>
    internal Matrix4x4 ViewTo(Rect area) => View(area, -1);

    /// <summary>The part of the screen that it fills.</summary>
    internal Rect ScreenArea => new(Viewport.X * Screen.Width, Viewport.Y * Screen.Height, Viewport.Width * Screen.Width, Viewport.Height * Screen.Height);

    private Matrix4x4 WorldToScreenMatrix => View(ScreenArea, 1);

    private Matrix4x4 View(Rect area, int up)
    {
        var place = Matrix4x4.CreateFromQuaternion(Node.Rotation);
        place.Translation = Node.Position;
        Matrix4x4.Invert(place, out var view);
        var scale = area.Height / (2 * Size);
        return view * Matrix4x4.CreateScale(scale, up * scale, 1) * Matrix4x4.CreateTranslation(area.Center.X, area.Center.Y, 0);
    }
}
