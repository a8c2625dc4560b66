namespace Tovana.Engine;

/// <summary>One pointer from its press to the end of its drag: always the same object, so receivers can tell fingers apart.</summary>
public sealed class PointerEvent
{
    /// <summary>-1 for the mouse, from 0 on for fingers.</summary>
    public int Pointer { get; init; }

    /// <summary>Where it is on the screen: from the lower left, 1080 high.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Where it is in the world, as the camera shows it through which the press came.</summary>
    public Vector3 WorldPosition => InWorld(Position);

    public Vector2 PressPosition { get; set; }

    /// <summary>Where it was pressed, in the world.</summary>
    public Vector3 PressWorldPosition => InWorld(PressPosition);

    /// <summary>All places in the world where it has been since the last frame, up to the present one: for what a finger paints.</summary>
    public IEnumerable<Vector3> Way => Passed.Append(Position).Select(InWorld);

    /// <summary>The movement since the last frame.</summary>
    public Vector2 Delta { get; set; }
    public Vector2 Scroll { get; set; }
    public PointerButton Button { get; set; }
    public bool IsDragging { get; set; }

    /// <summary>Whether it has never been farther from where it was pressed than a finger trembles.</summary>
    public bool IsTap { get; internal set; } = true;

    /// <summary>The camera through which the pressed object was hit; null on an overlay.</summary>
    public Camera? PressCamera { get; set; }
    public Node? Pressed { get; set; }
    public Node? Dragged { get; set; }

    /// <summary>What lies under the pointer now.</summary>
    public Node? Hit { get; set; }

    internal IReadOnlyList<Vector2> Passed { get; set; } = [];

    /// <summary>As it is now, for whoever judges it later: a mouse moves on.</summary>
    public PointerEvent Copy() => (PointerEvent)MemberwiseClone();

    private Vector3 InWorld(Vector2 point) => PressCamera.Alive() ? PressCamera.ScreenToWorld(point) : new Vector3(point, 0);
}
