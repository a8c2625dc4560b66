namespace Tovana.Contents.Logic.LM604;

/// <summary>Somebody who takes the bus, or hides in it.</summary>
public sealed class LM604_Cha : Component
{
    private const float HopHeight = 260, HopSeconds = 0.8f, DuckSeconds = 0.4f, Depth = 330;

    private Vector2 _queue;
    private SkeletonRenderer _chaSpine = null!;

    /// <summary>Hops onto a seat.</summary>
    public async Task Board(Ride bus, int seat)
    {
        await Hop(bus.Seats[seat].Position);
        bus.Take(Node, seat);
        _chaSpine.State.PlayOnce("greeting");
    }

    /// <summary>Hops back to where it waited.</summary>
    public async Task GetOff()
    {
        Node.SetParent(Node.FindAbove<LM604_Stage>()!.Node);
        await Hop(new(_queue, 0));
        _chaSpine.State.Set(0, "idle", loop: true);
    }

    /// <summary>Hides behind the side of the bus.</summary>
    public void Duck() => Node.MoveLocalYTo(-Depth, DuckSeconds).Ease(Ease.InQuad);

    /// <summary>Is seen again.</summary>
    public void Rise() => Node.MoveLocalYTo(0, DuckSeconds).Ease(Ease.OutBack);

    public void Cheer() => _chaSpine.State.Set(0, "clear", loop: true);

    protected override void OnCreate() => (_chaSpine, _queue) = (Node.Get<SkeletonRenderer>()!, Node.LocalPosition.AsVector2());

    private Task Hop(Vector3 to) => Node.JumpTo(to, HopHeight, HopSeconds).Finished(Lifetime.Token);
}
