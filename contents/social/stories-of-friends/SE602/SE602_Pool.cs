namespace Tovana.Contents.Social.SE602;

/// <summary>A paddling pool that friends stand and play in.</summary>
public sealed class SE602_Pool : Component
{
    private const float Floor = 16, Water = 140, JumpHeight = 90, JumpSeconds = 0.7f;

    private float _width;
    private ParticleSystem _splash = null!;

    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="order">Of those who stand in it.</param>
    public static SE602_Pool Add(Node parent, Vector2 foot, float width, Color color, int order)
    {
        var node = new Node("pool", parent) { LocalPosition = new(foot, 0) };
        foreach (var (depth, step) in new[] { (Depth.Back, -5), (Depth.Front, 10) })
        {
            var half = Things.PaddlingPool(color, width, depth);
            node.Picture(half, new(0, half.Size.Y / 2), order: order + step);
        }
        return node.Add<SE602_Pool>(pool => (pool._width, pool._splash) = (width, node.Effect(Particles.Splash, order: order + 12)));
    }

    /// <summary>Where somebody stands in it.</summary>
    /// <param name="side">From -1 at its left end to 1 at its right one.</param>
    public Vector2 Seat(float side) => Node.Position.AsVector2() + new Vector2(side * _width / 2, Floor);

    /// <summary>Somebody climbs in.</summary>
    public async Task Enter(SkeletonRenderer friend, float side, CancellationToken token)
    {
        friend.State.PlayOnce("jump");
        await friend.Node.JumpTo(Seat(side), JumpHeight, JumpSeconds).Finished(token);
        _splash.PlayOnce(Node.Position + new Vector3(side * _width / 2, Water, 0));
    }
}
