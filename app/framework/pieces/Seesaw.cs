using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A seesaw that stands on its place, with a seat on each end. Whoever hangs on a seat goes along.</summary>
public sealed class Seesaw : Component
{
    private const float LeanSeconds = 1.5f, SeatHeight = 22;

    private Node _plank = null!;
    private Tween? _tip;
    private float _angle;

    /// <summary>Whoever sits on the left end hangs on this node.</summary>
    public Node Left { get; private set; } = null!;

    /// <summary>The same for the right end.</summary>
    public Node Right { get; private set; } = null!;

    internal static Seesaw Add(Node parent, Vector2 at, Color color, int order)
    {
        var seesaw = new Node("seesaw", parent) { LocalPosition = new(at, 0) }.Add<Seesaw>();
        var (stand, plank) = (Things.SeesawStand(), Things.SeesawPlank(color));
        seesaw.Node.Picture(stand, new(0, Things.SeesawPivot / 2), order: order);
        seesaw._plank = new Node("plank", seesaw.Node) { LocalPosition = new(0, Things.SeesawPivot, 0) };
        seesaw._plank.Picture(plank, default, order: order + 1);
        (seesaw.Left, seesaw.Right) = (Seat("left seat", -1), Seat("right seat", 1));
        return seesaw;

        Node Seat(string name, int side) => new(name, seesaw._plank) { LocalPosition = new(side * Things.SeesawArm, SeatHeight, 0) };
    }

    /// <summary>Lets the child bring somebody to a seat.</summary>
    /// <param name="seat">The left or the right one.</param>
    public static DropPlace Take(Node seat)
    {
        seat.Area(new(Things.SeesawArm, 480), new(0, 100));
        return seat.Add<DropPlace>(static place => place.TakesAlong = true);
    }

    /// <summary>Tips until its left end is so many degrees lower, and swings a little.</summary>
    public Task Lean(float degrees)
    {
        // Who comes second finds the seesaw still in motion.
        _tip?.Kill();
        _tip = Tween.Value(() => _angle, Turn, degrees, LeanSeconds).On(Node).Ease(Ease.OutBack);
        return _tip.Finished(Lifetime.Token);
    }

    private void Turn(float degrees)
    {
        _angle = degrees;
        _plank.LocalAngles = new(0, 0, degrees);
    }
}
