namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>An apple on its tree. An unripe one hangs behind a leaf, which keeps the sun away.</summary>
public sealed class E1863_ObjectData : Component
{
    private const float RipeHeight = 100, UnripeHeight = 78, FallSeconds = 0.9f, ShineSeconds = 0.5f, PopSeconds = 0.4f;

    private Node? _shine;
    private Vector3 _hangs, _leafHangs;
    private ParticleSystem _stars = null!;

    public Ripeness ObjectType { get; private set; }
    public Node AppleImage { get; private set; } = null!;
    public Node? LeafImage { get; private set; }

    /// <summary>What the robot has to do there.</summary>
    public eCodingType Needs => ObjectType == Ripeness.Ripe ? eCodingType.Get_Block : eCodingType.Cut_Block;

    public static E1863_ObjectData Add(Node parent, Ripeness type, Vector2 at, int order)
    {
        var node = new Node($"{type} apple", parent) { LocalPosition = new(at, 0) };
        return node.Add<E1863_ObjectData>(own =>
        {
            own.ObjectType = type;
            if (type == Ripeness.Unripe)
                own._shine = node.Picture(OrchardPictures.Sunshine, default, order: order - 1).Node;
            own.AppleImage = node.Picture(Fruit.Apple.Look(type == Ripeness.Ripe), default, type == Ripeness.Ripe ? RipeHeight : UnripeHeight, order).Node;
            if (type == Ripeness.Unripe)
                own.LeafImage = node.Picture(ArmPictures.Leaf, new(26, 44), 74, order: order + 1).Node;
            own._stars = node.Effect(Particles.Pop, order: order + 2);
        });
    }

    /// <summary>Where the arm has to reach with a tool, so that the tool closes around the apple or over the leaf's stalk.</summary>
    public Vector3 GoalOf(eCodingType tool) => Node.Position - new Vector3(tool == eCodingType.Get_Block ? 0 : 34, tool == eCodingType.Get_Block ? ArmPictures.ToolMiddle : 62, 0);

    /// <summary>The leaf sails down, and the sun shines on the apple. Where there is no leaf, nothing happens.</summary>
    public void CutLeaf()
    {
        if (LeafImage is not { } leaf)
            return;
        leaf.MoveBy(new(50, -230), FallSeconds).Ease(Ease.InQuad);
        leaf.SpinBy(-200, FallSeconds);
        leaf.ExFadeActive(false, FallSeconds);
        _shine!.IsSwitchedOn = true;
        _shine.PopUp(ShineSeconds);
        AppleImage.Pulse(1.15f);
    }

    /// <summary>All hangs there again as before.</summary>
    public void Reset()
    {
        if (_shine is not null)
            _shine.IsSwitchedOn = false;
        Restore(AppleImage, _hangs);
        if (LeafImage is not null)
            Restore(LeafImage, _leafHangs);
    }

    protected override void OnCreate()
    {
        _hangs = AppleImage.LocalPosition;
        if (LeafImage is null)
            return;
        _leafHangs = LeafImage.LocalPosition;
        _shine!.IsSwitchedOn = false;
    }

    private void Restore(Node thing, Vector3 at)
    {
        if (thing.IsSwitchedOn && thing.Parent == Node && thing.LocalPosition == at)
            return;
        thing.SetParent(Node);
        Game.Tweens.Kill(thing);
        (thing.LocalPosition, thing.LocalRotation, thing.LocalScale) = (at, Quaternion.Identity, Vector3.One);
        thing.ExFadeActive(true, 0);
        thing.PopUp(PopSeconds);
        _stars.PlayOnce(Node.Position);
    }
}
