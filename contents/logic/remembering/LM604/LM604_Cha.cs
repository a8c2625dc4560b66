namespace Tovana.Contents.Logic.LM604;

/// <summary>Somebody who takes the bus, or hides in it.</summary>
public sealed class LM604_Cha : Component
{
    private const float InsideSpeed = 520, DuckSeconds = 0.4f, Depth = 330, FarAway = 1250;

    private Vector2 _queue;
    private SkeletonRenderer _chaSpine = null!;

    /// <summary>Comes to the bus stop, and waits.</summary>
    public Task LineUp() => _chaSpine.Go(new Vector3(_queue, 0), Gait.Run, Lifetime.Token);

    /// <summary>Gets on at the rear, behind the bus, and walks past the windows to a seat.</summary>
    public async Task Board(Ride bus, int seat)
    {
        var (rear, place) = (bus.Seats[0].Position.X, bus.Seats[seat].Position.X);
        await _chaSpine.Go(Node.Position with { X = rear }, Gait.Run, Lifetime.Token);
        bus.Take(Node, seat);
        _chaSpine.State.Set(0, "walk", loop: true);
        Node.Position = Node.Position with { X = rear };
        await Node.MoveLocalXTo(0, (place - rear) / InsideSpeed).Ease(Ease.Linear).Finished(Lifetime.Token);
        _chaSpine.State.Set(0, "sit", loop: true);
        _chaSpine.State.PlayOnce("greeting");
    }

    /// <summary>Goes back to where it waited.</summary>
    public async Task GetOff()
    {
        Node.SetParent(Node.FindAbove<LM604_Stage>()!.Node);
        Node.LocalPosition = Node.LocalPosition with { Y = _queue.Y };
        await _chaSpine.Go(new Vector3(_queue, 0), Gait.Run, Lifetime.Token);
    }

    /// <summary>Hides behind the side of the bus.</summary>
    public void Duck() => Node.MoveLocalYTo(-Depth, DuckSeconds).Ease(Ease.InQuad);

    /// <summary>Is seen again.</summary>
    public void Rise() => Node.MoveLocalYTo(0, DuckSeconds).Ease(Ease.OutBack);

    public void Cheer() => _chaSpine.State.Set(0, "clear", loop: true);

    /// <summary>Sees the bus coming.</summary>
    public void Wave() => _chaSpine.State.PlayOnce("greeting");

    /// <summary>Somebody else was asked for.</summary>
    public void Regret() => _chaSpine.State.PlayOnce("wrong");

    protected override void OnCreate()
    {
        (_chaSpine, _queue) = (Node.Get<SkeletonRenderer>()!, Node.LocalPosition.AsVector2());
        Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }
}
