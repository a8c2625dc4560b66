namespace Tovana.Contents.Exp.E0163;

/// <summary>A rope that runs over a wheel. At its right end hangs papa bear's wagon, and rises as the other end comes down.</summary>
public sealed class Pulley : Component
{
    public const float Radius = 62;

    private const float RopeWidth = 14, SlingTop = 620, SwingSeconds = 3, MostSwing = 1.6f;
    private const int RopeOrder = 14, WheelOrder = 16, SlingOrder = 5, ArcSteps = 10;

    private LineRenderer _rope = null!;
    private Node _sling = null!;
    private float _ground;
    private float? _freeEnd;
    private float _aside;

    /// <summary>How far the wheel turns while the wagon rises by one unit, in degrees.</summary>
    public float turn = 180 / (MathF.PI * Radius);

    /// <summary>The higher the wagon hangs, the less it swings; up here it hangs still.</summary>
    public float top = float.PositiveInfinity;

    /// <summary>Turns with the rope.</summary>
    public Node Wheel { get; private set; } = null!;

    public Ride Wagon { get; private set; } = null!;

    /// <summary>How high the wagon hangs above where it stood.</summary>
    public float Lift
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Whether rope and wheel are in their place. Until then the wagon only stands there.</summary>
    public bool IsRigged
    {
        get => _rope.Enabled;
        set => _rope.Enabled = _sling.IsSwitchedOn = value;
    }

    /// <summary>Where the rope is tied to the wagon, and where it leaves the wheel on the other side and ends.</summary>
    public Vector2 Load => Wagon.Node.LocalPosition.AsVector2() + new Vector2(0, SlingTop * Wagon.Front.Size);
    public Vector2 FreeEnd => new(Node.LocalPosition.X - Radius - _aside, (_freeEnd ?? 0) - Lift);

    /// <param name="at">The middle of the wheel.</param>
    /// <param name="ground">Where the wagon stands.</param>
    /// <param name="freeEnd">How high the other end of the rope hangs then; none where the wheel winds it up.</param>
    public static Pulley Add(Node stage, Vector2 at, float ground, float size, float? freeEnd = null)
    {
        var node = new Node("pulley", stage) { LocalPosition = new(at, 0) };
        var wagon = stage.Ride(PapasWagon.Look, new(at.X + Radius, ground), size, order: 12);
        wagon.LayPapa(0);
        return node.Add<Pulley>(pulley =>
        {
            (pulley.Wagon, pulley._ground, pulley._freeEnd) = (wagon, ground, freeEnd);
            pulley.Wheel = node.Picture(Picture, default, order: WheelOrder).Node;
            pulley._sling = wagon.Node.Picture(Sling, new(0, (SlingTop + wagon.Front.Data!.Bounds.Height - 60) / 2 * size), (SlingTop - 180) * size, SlingOrder).Node;
            pulley._rope = new Node("rope", stage).Add<LineRenderer>(static rope =>
            {
                (rope.StartWidth, rope.EndWidth, rope.Color) = (RopeWidth, RopeWidth, Color.Rgb(0xC98B4B));
                (rope.FollowsNode, rope.SortingLayer, rope.SortingOrder) = (true, SortingLayers.Object, RopeOrder);
            });
        });
    }

    /// <summary>Somebody takes the free end along, away from the wagon.</summary>
    public void LeadAside(float by, float seconds) => Tween.Between(0, by, seconds, aside => _aside = aside).On(Node);

    /// <summary>The wagon swings over the rock beside it, is untied there, and rolls on.</summary>
    /// <param name="land">Where it comes down.</param>
    /// <param name="to">How far it rolls.</param>
    public async Task RollOff(float land, float to, string sound, CancellationToken token)
    {
        const float SwingOver = 1.1f, Pace = 320;
        await Wagon.Node.JumpTo(new Vector2(land, Wagon.Node.LocalPosition.Y), 24, SwingOver).Finished(token);
        IsRigged = false;
        SoundLoader.PlaySfxFromKey(sound);
        Wagon.Front.State.Set(0, "move", loop: true);
        await Wagon.Node.MoveLocalXTo(to, (to - land) / Pace).Ease(Ease.InOutSine).Finished(token);
        Wagon.Front.State.Set(0, "idle", loop: true);
    }

    /// <summary>One sees how it turns.</summary>
    public static Picture Picture { get; } = Engine.Picture.Draw("pulley wheel", (Radius * 2) + 20, (Radius * 2) + 20, static p =>
    {
        p.Fill(Shape.Circle(Radius + 8), Color.Rgb(0xD8871F));
        p.Fill(Shape.Circle(Radius - 6), Colors.Yellow);
        for (var i = 0; i < 5; i++)
            p.At(Craft.Turned(0, 0, i * 72), p => p.Fill(Shape.Circle(new(0, 34), 12), i == 0 ? Colors.Red : Color.Rgb(0xD8871F)));
        p.Fill(Shape.Circle(12), Color.Rgb(0x5F6478));
    });

    protected override void OnCreate() => Show();

    /// <summary>It swings a little in the air, and the rope follows it.</summary>
    protected override void OnLateUpdate()
    {
        Wagon.Node.LocalAngles = new(0, 0, IsRigged && Lift > 0 ? MostSwing * MathF.Max(0, 1 - (Lift / top)) * MathF.Sin((float)Game.Clock.Time * MathF.Tau / SwingSeconds) : 0);
        if (IsRigged)
            Lead();
    }

    private void Show()
    {
        // Who already stands on the ground can't sink any deeper: the wheel only lets out more rope.
        Wagon.Node.ExSetLocalPositionY(_ground + MathF.Max(0, Lift));
        Wheel.LocalAngles = new(0, 0, Lift * turn);
        Lead();
    }

    private void Lead()
    {
        var middle = Node.LocalPosition.AsVector2();
        var over = Enumerable.Range(0, ArcSteps + 1).Select(i => middle + (Radius * new Vector2(MathF.Cos(i * MathF.PI / ArcSteps), MathF.Sin(i * MathF.PI / ArcSteps))));
        var ends = _freeEnd is null ? over : over.Append(FreeEnd);
        _rope.SetPoints([.. ends.Prepend(Load).Select(static point => new Vector3(point, 0))]);
    }

    /// <summary>Two ropes that hold the wagon at both ends.</summary>
    private static Picture Sling { get; } = Engine.Picture.Draw("sling", 560, 340, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-270, -160).Line(0, 160).Line(270, -160)), Color.Rgb(0xC98B4B), 20));
}
