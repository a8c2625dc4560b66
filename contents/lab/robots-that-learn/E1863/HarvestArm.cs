namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>The new arm of the farm robot: it grows out of a raised hand to any height, with a gripper or with scissors at its end.</summary>
public sealed class HarvestArm : Component
{
    private const int Tubes = 6;
    private const float RaiseSeconds = 0.35f, ReachSeconds = 0.8f, BackSeconds = 0.7f, HandInside = 14;

    private SkeletonRenderer _robot = null!;
    private Node[] _tubes = [];
    private Node _tip = null!;
    private Dictionary<eCodingType, ArmTool> _tools = [];
    private Vector3 _goal;
    private float _grown;

    /// <summary>What the arm holds: it comes along.</summary>
    public Node? Held { get; set; }

    public static HarvestArm Add(SkeletonRenderer robot, int order)
    {
        var node = new Node("arm", robot.Node);
        return node.Add<HarvestArm>(own =>
        {
            own._robot = robot;
            own._tubes = [.. Enumerable.Range(0, Tubes).Select(i => node.Picture(ArmPictures.Tube(i), default, order: order - i).Node)];
            own._tip = new Node("tip", node);
            own._tools = new()
            {
                [eCodingType.Get_Block] = ArmTool.Add(own._tip, ArmPictures.Claw, open: 20, closed: -4, order),
                [eCodingType.Cut_Block] = ArmTool.Add(own._tip, ArmPictures.Blade, open: 26, closed: 3, order),
            };
        });
    }

    /// <summary>Raises its hand, and lets the arm grow until the tool is at its goal.</summary>
    public async Task Reach(Vector3 goal, eCodingType tool, CancellationToken token)
    {
        _goal = goal;
        foreach (var (kind, one) in _tools)
            one.Node.IsSwitchedOn = kind == tool;
        _tools[tool].Open();
        _robot.State.Set(0, "arm_up_and_hip", loop: true);
        await Wait.Seconds(RaiseSeconds, token);
        SoundLoader.PlaySfxFromKey(E1863_SoundKey.e1863_arm_out);
        Show(true);
        await Grow(1, ReachSeconds).Ease(Ease.OutBack).Finished(token);
    }

    /// <summary>The tool closes, around an apple or through a stalk.</summary>
    public Task Close(eCodingType tool, CancellationToken token) => _tools[tool].Close(token);

    /// <summary>Becomes short again, and is gone.</summary>
    public async Task Return(CancellationToken token)
    {
        await Grow(0, BackSeconds).Ease(Ease.InOutQuad).Finished(token);
        Fold();
    }

    /// <summary>Is away at once.</summary>
    public void Fold()
    {
        Game.Tweens.Kill(Node);
        (_grown, Held) = (0, null);
        Show(false);
    }

    protected override void OnCreate() => Show(false);

    /// <summary>After the robot has moved its hand.</summary>
    protected override void OnLateUpdate()
    {
        if (!_tip.IsSwitchedOn)
            return;
        var hand = _robot.Bone("hand").Position;
        var way = _goal - hand;
        var length = MathF.Max(ArmPictures.TubeLength - HandInside, way.Length() * _grown);
        Node.Position = hand;
        Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X) - (MathF.PI / 2));
        var last = length - (ArmPictures.TubeLength / 2);
        var first = (ArmPictures.TubeLength / 2) - HandInside;
        for (var i = 0; i < Tubes; i++)
            _tubes[i].LocalPosition = new(0, first + ((last - first) * i / (Tubes - 1)), 0);
        _tip.LocalPosition = new(0, length, 0);
        if (Held is { } held)
            held.Position = _tip.ToWorld(new(0, ArmPictures.ToolMiddle, 0));
    }

    private ValueTween<float> Grow(float to, float seconds) => Tween.Value(() => _grown, grown => _grown = grown, to, seconds).On(Node);

    private void Show(bool isSeen)
    {
        foreach (var part in _tubes.Append(_tip))
            part.IsSwitchedOn = isSeen;
    }
}
