namespace Tovana.Contents.Logic.LC402;

/// <summary>A cart, and somebody who pushes it from left to right. What has jumped in rides along.</summary>
public sealed class PushedCart : Component
{
    private const float Size = 1.5f, Way = 1600, RollSeconds = 2, JumpHeight = 330, JumpSeconds = 0.8f, ThingHeight = 165;

    /// <summary>Where things lie, side by side behind the front.</summary>
    private const float FirstSpot = -138, SpotsApart = 104, SpotHeight = 312;

    private const int InCart = 2, InFront = 10;

    private int _order, _load;

    /// <summary>Who pushes.</summary>
    public SkeletonRenderer Pusher { get; private set; } = null!;

    /// <param name="at">The ground below its middle.</param>
    public static PushedCart Add(Node parent, SkeletonData pusher, Color color, Vector2 at, int order)
    {
        const float WheelsBelow = 104 * Size;
        var cart = new Node("cart", parent) { LocalPosition = new(at, 0) }.Add<PushedCart>();
        cart._order = order;
        cart.Pusher = cart.Node.Figure(pusher, new(-392, 10), 1.12f, order + InFront + 1);
        // Its handle is drawn for somebody who pulls.
        var wood = new Node("wood", cart.Node) { LocalPosition = new(0, WheelsBelow, 0), LocalScale = new(-1, 1, 1) };
        foreach (var (depth, layer) in new[] { (Depth.Back, order), (Depth.Front, order + InFront) })
            wood.Picture(Things.Cart(color, depth), default, 220 * Size, layer);
        return cart;
    }

    /// <summary>Waits out of sight.</summary>
    public void Hide() => Node.LocalPosition -= new Vector3(Way, 0, 0);

    /// <summary>Rolls in, or on and away.</summary>
    public async Task Roll()
    {
        Pusher.State.Set(0, "push", loop: true);
        await Node.MoveLocalXTo(Node.LocalPosition.X + Way, RollSeconds).Ease(Ease.InOutSine).Finished(Lifetime.Token);
        Pusher.State.Set(0, "idle", loop: true);
    }

    /// <summary>Lets a thing jump in, to the next free spot.</summary>
    public async Task TakeIn(Node thing)
    {
        var (picture, spot) = (thing.Get<SpriteRenderer>()!, _load++);
        thing.ScaleTo(ThingHeight / picture.Sprite!.Size.Y, JumpSeconds);
        await thing.JumpTo(Node.ToWorld(new Vector3(FirstSpot + (SpotsApart * spot), SpotHeight, 0)), JumpHeight, JumpSeconds).Finished(Lifetime.Token);
        thing.SetParent(Node);
        picture.SortingOrder = _order + InCart + spot;
        Node.PunchPlace(new(0, -12), 0.3f);
    }
}
