namespace Tovana.Contents.Exp.E0761;

/// <summary>An unseen cloth under the child's finger: one sweep wipes all that it goes over.</summary>
public sealed class E0761_Wiper : PlavoDraggableObject, IKnowsNextMoves
{
    private const int Sweeps = 4;

    private static readonly Picture s_nothing = Picture.Draw("wiper", 100, 100, static _ => { });

    private Vector3 _home;

    protected override bool IsCarried => false;

    /// <summary>To and fro over all that lies there, and not from one thing to the next.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact.Above(Node) is { CanInteractAndNotInteracting: false })
            return [];
        var room = Node.Get<Collider>()!.Bounds;
        return [new Move.Trace([.. Enumerable.Range(0, Sweeps + 1).Select(i => new Vector3(room.Center.X + (room.Width * (i % 2 == 0 ? 0.25f : -0.25f)), room.Center.Y, 0))])];
    }

    /// <param name="room">Where the child may begin to wipe.</param>
    public static E0761_Wiper Add(Node layer, Rect room)
    {
        // Before all that it wipes.
        var node = layer.Picture(s_nothing, room.Center, order: 5).Node;
        node.Area(room.Size);
        return node.Add<E0761_Wiper>(wiper => wiper._home = node.LocalPosition);
    }

    protected override void BeginDrag(PointerEvent data)
    {
        base.BeginDrag(data);
        Node.Position = data.PressWorldPosition;
    }

    protected override void Drag(PointerEvent data) => Node.Position = data.WorldPosition;

    protected override void EndDrag(PointerEvent data)
    {
        base.EndDrag(data);
        Node.LocalPosition = _home;
    }
}
