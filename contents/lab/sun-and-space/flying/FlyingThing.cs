namespace Tovana.Contents.Exp;

/// <summary>Something that turns slowly, and flies to the left until it is out of sight.</summary>
public sealed class FlyingThing : Component
{
    private const float Size = 186, LeastSpin = 5, MostSpin = 15;

    private float _spin;

    /// <summary>Where it comes into sight, and where it is gone.</summary>
    public static float Edge => 1120;

    /// <summary>From its middle to its edges.</summary>
    public static float Half => 50;

    /// <summary>The height at which it flies.</summary>
    public float Lane => Node.LocalPosition.Y;

    /// <summary>How far it flies in a second.</summary>
    public float Speed { get; set; }

    public bool IsGone => MathF.Abs(Node.LocalPosition.X) > Edge;

    public static FlyingThing Add(Node parent, Picture look, float lane, float speed, int order)
    {
        var node = parent.Picture(look, new(Edge, lane), Size * look.Size.Y / MathF.Max(look.Size.X, look.Size.Y), order).Node;
        return node.Add<FlyingThing>(thing => thing.Speed = speed);
    }

    protected override void OnStart()
    {
        var spin = Game.Random.Range(LeastSpin - MostSpin, MostSpin - LeastSpin);
        _spin = spin + MathF.CopySign(LeastSpin, spin);
    }

    protected override void OnUpdate()
    {
        Node.LocalPosition -= new Vector3(Speed * Game.Clock.Step, 0, 0);
        Node.LocalAngles += new Vector3(0, 0, _spin * Game.Clock.Step);
    }
}
