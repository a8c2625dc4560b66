namespace Tovana.Modules.Common.Holvan;

/// <summary>What is seen of a unit: it trails behind it, and leans towards the finger.</summary>
public sealed class DragUnitImage : Component
{
    private const float Lean = 0.5f;

    public DragUnit dragUnit = null!;

    /// <summary>How fast it follows, turns and grows: the part of the way that it goes in a second; 0 for at once.</summary>
    public float translationSpeed = 12, rotationSpeed = 12, resizeSpeed = 12;

    /// <summary>How far it leans while it is dragged, in degrees.</summary>
    public float rotateToPointerMaxAngle = 20;

    private DragCanvas _canvas = null!;

    protected override void OnStart()
    {
        _canvas = dragUnit.Node.FindAbove<DragCanvas>()!;
        dragUnit.DragUnitImage = this;
        Node.Parent = _canvas.canvasImages;
        (Node.Position, Node.Rect!.Size) = (dragUnit.Node.Position, dragUnit.Node.Rect!.Size);
    }

    protected override void OnLateUpdate()
    {
        var (unit, rect) = (dragUnit.Node, Node.Rect!);
        var layer = dragUnit.IsBeingDragged ? _canvas.canvasOnDrag : _canvas.canvasImages;
        if (Node.Parent != layer)
            Node.Parent = layer;
        var way = unit.Position - Node.Position;
        var lean = dragUnit.IsBeingDragged ? Math.Clamp(-way.X * Lean, -rotateToPointerMaxAngle, rotateToPointerMaxAngle) : 0;
        Node.Position += way * Share(translationSpeed);
        Node.Rotation = Quaternion.Lerp(Node.Rotation, unit.Rotation * Angles.ToRotation(new(0, 0, lean)), Share(rotationSpeed));
        rect.Size = Vector2.Lerp(rect.Size, unit.Rect!.Size, Share(resizeSpeed));
    }

    private float Share(float speed) => speed == 0 ? 1 : Math.Clamp(Game.Clock.Step * speed, 0, 1);
}
