using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A balance with two pans that stay level while its beam tilts.</summary>
public sealed class Balance : Component
{
    private const float MostLean = 13, Seconds = 0.9f, Floor = -218, PanWidth = 400;

    private Node _beam = null!;
    private float _lean;

    /// <summary>What stands on the left pan hangs on this node, with its feet at its place.</summary>
    public Node Left { get; private set; } = null!;

    /// <summary>The same for the right pan.</summary>
    public Node Right { get; private set; } = null!;

    internal static Balance Add(Node parent, Vector2 at, float size, Color color, int order)
    {
        var balance = new Node("balance", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) }.Add<Balance>();
        var (foot, beam) = (Things.BalanceFoot(color), Things.BalanceBeam(color));
        balance.Node.Picture(foot, Vector2.Zero, order: order);
        balance._beam = balance.Node.Picture(beam, new(0, Things.BalancePivot), order: order + 2).Node;
        (balance.Left, balance.Right) = (balance.AddPan(order + 1), balance.AddPan(order + 1));
        balance.Lean(0);
        return balance;
    }

    /// <summary>Tilts to the heavier side, the more so the greater the difference, and swings a little.</summary>
    public Task Weigh(float left, float right, float seconds = Seconds) =>
        Tween.Value(() => _lean, Lean, Math.Clamp((left - right) * 4, -MostLean, MostLean), seconds).On(Node).Ease(Ease.OutBack).Finished(Lifetime.Token);

    /// <summary>Lets the child lay things on a pan: they go along when it moves.</summary>
    /// <param name="pan">The left or the right one.</param>
    /// <param name="spot">Where the middle of each comes to lie above the pan.</param>
    public DropPlace Take(Node pan, int room, Func<int, Vector2> spot)
    {
        pan.Area(new(PanWidth, 360), new(0, 130));
        return pan.Add<DropPlace>(place => (place.TakesAlong, place.Room, place.Spot) = (true, room, spot));
    }

    private Node AddPan(int order)
    {
        var (pan, node) = (Things.BalancePan(), new Node("pan", Node));
        node.Picture(pan, new(0, -Floor - (pan.Size.Y / 2)), order: order);
        return node;
    }

    private void Lean(float degrees)
    {
        _lean = degrees;
        _beam.LocalAngles = new(0, 0, degrees);
        var arm = Angles.Towards(degrees) * Things.BalanceArm;
        // Pans hang straight down.
        Left.LocalPosition = new(-arm.X, Things.BalancePivot - arm.Y + Floor, 0);
        Right.LocalPosition = new(arm.X, Things.BalancePivot + arm.Y + Floor, 0);
    }
}
