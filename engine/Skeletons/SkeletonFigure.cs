namespace Tovana.Engine;

/// <summary>What both views share: a figure, what it plays, and the nodes that follow its bones.</summary>
internal sealed class SkeletonFigure(Component view) : IAnimated
{
    private readonly List<(int Bone, Node Node)> _followers = [];
    private Skeleton? _skeleton;
    private AnimationState? _state;

    /// <summary>Another figure begins anew, and no node follows its bones yet.</summary>
    public SkeletonData? Data
    {
        get;
        set
        {
            if (field == value)
                return;
            (field, _skeleton, _state) = (value, null, null);
            _followers.Clear();
        }
    }

    public float TimeScale { get; set; } = 1;
    public bool IsUnscaled { get; set; }
    public Skeleton Skeleton => _skeleton ??= new Skeleton(Data ?? throw new InvalidOperationException($"{view} has no skeleton."));
    public AnimationState State => _state ??= new AnimationState(Skeleton);

    public void Advance(float seconds)
    {
        if (Data is null)
            return;
        State.Advance(seconds * TimeScale);
        Follow();
    }

    public void Arrange()
    {
        if (Data is null)
            return;
        if (Skeleton.IsPoseDue)
            State.Apply();
        Follow();
    }

    /// <summary>A node that is always where the bone is.</summary>
    public Node Bone(string name)
    {
        var bone = SkeletonBuilder.Find(Skeleton.Data.FindBone(name), name);
        if (_followers.Find(follower => follower.Bone == bone && follower.Node.IsAlive).Node is { } known)
            return known;
        var node = new Node(name, view.Node);
        _followers.Add((bone, node));
        Follow();
        return node;
    }

    private void Follow()
    {
        foreach (var (bone, node) in _followers)
        {
            if (!node.IsAlive)
                continue;
            var place = Skeleton.PlaceOf(bone);
            node.LocalPosition = new Vector3(place.M31 * Skeleton.ScaleX, place.M32, 0);
            node.LocalAngles = new Vector3(0, 0, MathF.Atan2(place.M12, place.M11) * 180 / MathF.PI * Skeleton.ScaleX);
        }
    }

    public override string ToString() => view.ToString();
}
