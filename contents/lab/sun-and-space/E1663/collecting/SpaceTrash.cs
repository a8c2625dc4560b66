/*
 * Shows a piece of junk that sways until the cleaner grabs it, and hangs it back in place on a
 * reset.
 */
namespace Tovana.Contents.Exp.E1663;

/// <summary>A piece of junk that floats at the way of the cleaner.</summary>
public sealed class SpaceTrash : PlavoEventScript_EventObject
{
    private const float Tilt = 12, TurnSeconds = 1.6f;
    private const int Order = 10;

    /// <summary>What the cleaner takes away.</summary>
    public Node Look { get; private set; } = null!;

    public static SpaceTrash Add(Node stage, Picture look, Vector2 at, float width)
    {
        var node = new Node("junk", stage) { LocalPosition = new(at, 0) };
        // The longer side gets the given width: a look of 200 by 100 becomes half as high as that,
        // one of 100 by 200 just as high.
        return node.Add<SpaceTrash>(trash => trash.Look = node.Picture(look, default, width * look.Size.Y / MathF.Max(look.Size.X, look.Size.Y), Order).Node);
    }

    protected override void OnInvoke() => Game.Tweens.Kill(Look);

    protected override void OnReset()
    {
        Game.Tweens.Kill(Look);
        // Back from wherever the catch has left it, and before the local values, which count from
        // the parent.
        Look.SetParent(Node);
        (Look.LocalPosition, Look.LocalScale, Look.LocalAngles, Look.IsSwitchedOn) = (default, Vector3.One, new(0, 0, -Tilt), true);
        Look.TurnTo(new Vector3(0, 0, Tilt), TurnSeconds).Ease(Ease.InOutSine).BackAndForth();
    }
}
