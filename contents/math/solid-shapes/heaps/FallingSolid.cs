namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A solid that the child carries from a shelf. Where it lets go of it, it falls, tips over, rolls, and others can lie on it.</summary>
public sealed class FallingSolid : Component
{
    private const float LeastTouch = 110, Sway = 25, HairAngle = 0.015f;

    private static readonly Vector2 s_down = new(0, -1500);

    private static readonly Picture s_halo = Picture.Draw("halo", 400, 400, static p =>
        p.Fill(Shape.Circle(200), Paint.Radial(default, 200, Color.Rgb(0xFFF3B0, 0.95f), Color.Rgb(0xFFE27A, 0.4f), Color.Rgb(0xFFD860, 0))));

    private readonly Momentum _hand = new();

    private SolidRenderer _look = null!;
    private SpriteRenderer _halo = null!;
    private Collider _shape = null!;
    private float _angle = float.NaN;
    private bool _isFalling;

    /// <summary>Told once after each fall.</summary>
    public event Action? Landed;

    public SolidPose Pose { get; private set; } = null!;

    public LoosePiece Piece { get; private set; } = null!;

    public Body Body { get; private set; } = null!;

    /// <summary>Whether it lies aslant, against something else.</summary>
    public bool IsLeaning => IsAlive && !Pose.IsLevel(float.DegreesToRadians(Node.WorldAngles.Z));

    /// <summary>How fast the hand was that let go of it, in units a second.</summary>
    public Vector2 Flick { get; private set; }

    public static FallingSolid Add(Node parent, SolidPose pose, Vector2 at, int order)
    {
        var node = new Node(pose.Solid.Name, parent) { LocalPosition = new(at, 0) };
        node.Area(Vector2.Max(new(LeastTouch), pose.Size));
        var body = node.Add<Body>(static body => (body.Pull, body.Bounce, body.Damping, body.Grip) = (s_down, 0.15f, 0.35f, 0.6f));
        var solid = node.Add<FallingSolid>(solid => (solid.Pose, solid.Body) = (pose, body));
        solid._halo = node.Picture(s_halo, default, 2.3f * MathF.Max(pose.Size.X, pose.Size.Y), order);
        solid._halo.Color = Color.White.WithAlpha(0);
        solid._look = new Node("look", node).Add<SolidRenderer>(look => (look.Solid, look.SortingLayer, look.SortingOrder) = (pose.Solid, SortingLayers.Object, order + 1));
        solid._shape = pose.AddShape(new Node("shape", node));
        solid._shape.Enabled = false;
        solid.Piece = node.Add<LoosePiece>();
        solid.Piece.OnBeginDragEvent += (pointer, _) => solid._hand.Begin(solid.Game.Clock.Time, pointer.WorldPosition);
        solid.Piece.OnDragEvent += (pointer, _) => solid._hand.Mark(solid.Game.Clock.Time, pointer.WorldPosition);
        solid.Piece.OnEndDragEvent += (_, _) => solid.Flick = solid._hand.At(solid.Game.Clock.Time);
        return solid;
    }

    /// <summary>Lets it fall. Whatever was dropped into others lies on top of them.</summary>
    /// <param name="lean">How the ground leans, in degrees: whoever lands on an edge would topple over.</param>
    public void Fall(float lean = 0)
    {
        Node.LocalAngles = new(0, 0, lean);
        _shape.Enabled = true;
        _shape.ExRiseOutOfOthers(Node);
        Body.IsFree = _isFalling = true;
        // Nothing stands on the tip of a cone for long.
        Body.Velocity = new(Game.Random.Pick([-Sway, Sway]), 0);
    }

    /// <summary>In the hand it stands upright again, and touches nothing.</summary>
    public void Hold()
    {
        (Body.IsFree, _shape.Enabled, Body.Velocity) = (false, false, default);
        Node.LocalRotation = Quaternion.Identity;
    }

    public void Glow(bool isOn) => _halo.Color = Color.White.WithAlpha(isOn ? 1 : 0);

    protected override void OnCreate() => Body.Knocked += _ =>
    {
        if (!_isFalling)
            return;
        _isFalling = false;
        Landed?.Invoke();
    };

    protected override void OnLateUpdate()
    {
        var angle = float.DegreesToRadians(Node.WorldAngles.Z);
        if (MathF.Abs(angle - _angle) < HairAngle)
            return;
        _angle = angle;
        var (turn, lift) = Pose.Tipped(angle);
        // The solid itself is seen from above, however it has tipped over.
        _look.Turn = Pose.Solid.FromFront(turn);
        _look.Node.Rotation = Quaternion.Identity;
        _look.Node.Position = Node.Position + new Vector3(0, lift, 0);
    }
}
