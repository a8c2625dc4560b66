namespace Tovana.Contents.Math.MS602;

/// <summary>A rocket that draws a line, or two that fly apart and draw one together.</summary>
public sealed class MS602_Spaceship : Component
{
    public const float LandingSeconds = 2, FlightSeconds = 2, HardeningSeconds = 0.6f;

    /// <summary>What ends nowhere flies on, out of sight, for this much of the way to the edge.</summary>
    private const float Beyond = 1.3f;

    private const float TurnShare = 0.25f, TurnSeconds = 0.5f, Sinking = 8;

    private static readonly PictureFilter s_brightEdge = PictureFilter.Outline(Color.White, BrightEdge.Width);

    public SkeletonRenderer[] rockets = [];
    public DotLine line = null!;

    private Node _from = null!;
    private Node? _to;
    private float _radius;

    public LineKind Kind => line.Kind;

    private bool IsAlone => rockets.Length == 1;

    /// <summary>Whether the child can take it, or send it off. While it carries one, all others wait.</summary>
    private bool IsTouchable => Interact.Above(Node) is { CanInteract: true } gate && (!gate.IsInteracting || Node.Get<LoosePiece>() is { IsDragging: true }) &&
        (Node.Get<LoosePiece>() is not { } piece || piece is { Enabled: true, Place: null } || rockets[0].Node.Get<BoxCollider>() is { Enabled: true });

    /// <summary>A rocket comes to stand upright on a planet; two of them stand left and right, with their noses where they will fly.</summary>
    /// <param name="to">The planet to which a segment leads.</param>
    /// <param name="degrees">Where all others fly.</param>
    public void Land(Node from, Node? to, float degrees, float seconds = LandingSeconds)
    {
        (_from, _radius) = (from, from.Get<SpriteRenderer>()!.Bounds.Height / 2);
        line.Node.Position = from.Position;
        line.Node.LocalAngles = new(0, 0, degrees);
        (line.Length, line.Reach) = (0, 0);
        if (to is not null)
            Aim(to);
        foreach (var (i, rocket) in rockets.Index())
        {
            var place = from.Position.AsVector2() + ((IsAlone ? Vector2.UnitY : Direction(i)) * (_radius - Sinking));
            // In a bow: first across, and then softly down.
            rocket.Node.MoveXTo(place.X, seconds).Ease(Ease.OutQuad);
            rocket.Node.MoveYTo(place.Y, seconds).Ease(Ease.InOutQuad);
            rocket.Node.TurnTo(new(0, 0, IsAlone ? 0 : Heading(i)), seconds).Ease(Ease.InOutQuad);
        }
    }

    /// <summary>Their feet are on the planet: one hears the door, and they settle.</summary>
    public void Settle()
    {
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.mo616_06_spaceshipdoor);
        foreach (var rocket in rockets)
            rocket.State.PlayOnce("touch");
    }

    /// <summary>Off they go, and leave dots behind.</summary>
    public void Fly()
    {
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.mn540_05_spaceship05);
        line.Node.IsSwitchedOn = true;
        foreach (var (i, rocket) in rockets.Index())
        {
            var (start, direction) = (rocket.Node.Position.AsVector2(), Direction(i));
            rocket.State.Set(0, "move", loop: true);
            rocket.Node.TurnTo(new(0, 0, Heading(i)), TurnSeconds);
            Tween.Between(0, 1, FlightSeconds, share => Go(rocket.Node, start, direction, share)).On(rocket.Node);
        }
    }

    /// <summary>The dots become a line, and planets at its ends shrink to dots.</summary>
    public void Harden()
    {
        line.Harden(HardeningSeconds);
        foreach (var planet in new[] { _from, _to }.OfType<Node>())
            planet.ScaleTo(0, HardeningSeconds).OnComplete(() => planet.IsSwitchedOn = false);
        foreach (var rocket in rockets)
            rocket.Node.ExFadeActive(false, HardeningSeconds);
    }

    protected override void OnUpdate()
    {
        foreach (var rocket in rockets)
            rocket.Filter = IsTouchable ? s_brightEdge : null;
    }

    /// <summary>It will fly to this planet.</summary>
    private void Aim(Node to)
    {
        var way = (to.Position - _from.Position).AsVector2();
        _to = to;
        line.Node.LocalAngles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        line.Length = way.Length();
    }

    /// <summary>Where its nose points as it flies, in degrees.</summary>
    private float Heading(int rocket) => MathF.IEEERemainder(line.Node.LocalAngles.Z - 90 + (180 * rocket), 360);

    private Vector2 Direction(int rocket) => Angles.Towards(line.Node.LocalAngles.Z) * (rocket == 0 ? 1 : -1);

    /// <summary>Whoever comes to another planet turns round before it, and lands on its feet.</summary>
    private void Go(Node rocket, Vector2 start, Vector2 direction, float share)
    {
        var from = _from.Position.AsVector2();
        // The edge moves away while the view widens.
        var way = _to is null ? Beyond * line.Way : line.Length - _radius + Sinking;
        var at = Vector2.Lerp(start, from + (direction * way), share);
        rocket.Position = new(at, rocket.Position.Z);
        line.Reach = Vector2.Dot(at - from, direction);
        if (_to is null || share < 1 - TurnShare)
            return;
        rocket.LocalAngles = new(0, 0, Heading(0) + (180 * (share - 1 + TurnShare) / TurnShare));
        if (share >= 1)
            line.Reach = line.Length;
    }
}
