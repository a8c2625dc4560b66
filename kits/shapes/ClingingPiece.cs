namespace Tovana.Modules.Shapes;

/// <summary>It clings to its board like a drop, and only stretches, until it is pulled upwards far enough.</summary>
public sealed class ClingingPiece : LoosePiece
{
    private const float FarEnough = 100, Stretch = 0.3f, Seconds = 0.15f;

    private Vector3 _size;

    /// <summary>How much larger it is in the hand.</summary>
    public float SizeInHand { get; set; } = 1;

    /// <summary>Whether the child has it in hand, and it clings no more.</summary>
    public bool IsInHand => IsDragging && IsLifted;

    /// <summary>How far it is pulled to the side while it clings.</summary>
    public float Pull { get; private set; }

    /// <summary>Whether it is no answer to let go of it over its row.</summary>
    internal bool MayComeBack { private get; set; } = true;

    private bool IsLifted { get; set; }

    /// <summary>Whoever puts it back among the others has chosen nothing.</summary>
    protected override bool IsStuck => MayComeBack && Node.LocalPosition.Y < Home.Y + FarEnough;

    protected override void OnCreate()
    {
        base.OnCreate();
        _size = Node.LocalScale;
    }

    /// <summary>Who pulls too little learns how far it has to go.</summary>
    protected override bool IsTap(PointerEvent pointer) => (MayComeBack && !(IsLifted || IsPulledOff(pointer))) || base.IsTap(pointer);

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        IsLifted = false;
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var way = pointer.WorldPosition - pointer.PressWorldPosition;
        if (!IsLifted && !IsPulledOff(pointer))
        {
            Pull = way.X;
            Node.LocalScale = _size * new Vector3(1, 1 + (Stretch * MathF.Max(0, way.Y / FarEnough)), 1);
            return;
        }
        if (!IsLifted)
        {
            (IsLifted, Pull, Node.LocalScale) = (true, 0, _size);
            if (SizeInHand != 1)
                Node.ScaleTo(_size * SizeInHand, Seconds);
        }
        base.OnDragContents(pointer);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        Pull = 0;
        // The place that takes it may have a size for it.
        if (Node.LocalScale != _size)
            Node.ScaleTo(_size, Seconds);
    }

    /// <summary>Whoever has touched it, and then its place, has pulled it that far, too.</summary>
    private static bool IsPulledOff(PointerEvent pointer) => (pointer.WorldPosition - pointer.PressWorldPosition).Y > FarEnough;
}
