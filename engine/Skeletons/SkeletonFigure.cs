namespace Tovana.Engine;

/// <summary>What both views share: a figure, what it plays, and the nodes that follow its bones.</summary>
internal sealed class SkeletonFigure(Component view, Func<Vector2>? root = null) : IAnimated
{
    private readonly List<BoneNode> _followers = [];
    private Skeleton? _skeleton;
    private AnimationState? _state;
    private Node? _bones;

    /// <summary>Where it was in the last frame: along the ground of the world, and how high on whatever carries it.</summary>
    private (float Along, float Up)? _place;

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

    /// <summary>How large it is on its node, which keeps its own scale.</summary>
    public float Size
    {
        get;
        set
        {
            field = value;
            if (_bones.Alive())
                _bones.LocalScale = new(value, value, 1);
        }
    } = 1;

    public float TimeScale { get; set; } = 1;
    public bool IsUnscaled { get; set; }
    public Skeleton Skeleton => _skeleton ??= new Skeleton(Data ?? throw new InvalidOperationException($"{view} has no skeleton.")) { Beat = Game.Current.Animations.NextBeat() };
    public AnimationState State => _state ??= new AnimationState(Skeleton);

    public void Advance(float seconds)
    {
        if (Data is null)
            return;
        Drive();
        var (place, size) = ((Along: view.Node.Position.X, Up: view.Node.LocalPosition.Y), view.Node.Scale.X * Skeleton.ScaleX * Size);
        if (_place is { } before && State.Current() is { } current)
        {
            if (size != 0)
                current.Keep((place.Along - before.Along) / size, seconds * TimeScale);
            current.Leap(place.Up - before.Up, seconds);
        }
        _place = place;
        Skeleton.TurnOn(seconds);
        Skeleton.Rests = TimeScale == 0;
        State.Advance(seconds * TimeScale);
        // Whoever heard of an end may have taken the figure away.
        if (view.IsAlive)
            Follow();
    }

    public void Arrange()
    {
        if (Data is null)
            return;
        Drive();
        if (Skeleton.IsPoseDue)
            State.Apply();
        Follow();
    }

    /// <summary>A node that is always where the bone is, below the node of a bone that carries it if there is one.</summary>
    public Node Bone(string name)
    {
        var bone = SkeletonBuilder.Find(Skeleton.Data.FindNearestBone(name), name);
        if (!_bones.Alive())
            _bones = new Node("bones", view.Node) { LocalScale = new(Size, Size, 1) };
        if (_followers.Find(follower => follower.Bone == bone && follower.Node.Name == name && IsHeld(follower)) is { } known)
            return known.Node;
        BoneNode? parent = null;
        for (var above = Skeleton.Data.Bones[bone].Parent; above >= 0 && parent is null; above = Skeleton.Data.Bones[above].Parent)
            parent = _followers.Find(follower => follower.Bone == above && IsHeld(follower));
        var follower = new BoneNode(bone, new Node(name, parent?.Node ?? _bones), parent);
        _followers.Add(follower);
        follower.Follow(Skeleton, Root);
        return follower.Node;
    }

    /// <summary>Whether something hangs on the node of this bone.</summary>
    public bool Carries(string name)
    {
        var bone = Skeleton.Data.FindBone(name);
        return _followers.Exists(follower => follower.Bone == bone && IsHeld(follower) && follower.Node.Children.Any(child => !_followers.Exists(other => other.Node == child)));
    }

    /// <summary>Nobody sees it any more: when it comes back it has turned round already.</summary>
    public void Hide() => _skeleton?.EndTurn();

    private bool IsHeld(BoneNode follower) => _bones.Alive() && follower.IsHeld(_bones);

    private Vector2 Root => root?.Invoke() ?? Vector2.Zero;

    private void Drive()
    {
        foreach (var follower in _followers)
            if (IsHeld(follower))
                follower.Drive(Skeleton);
    }

    private void Follow()
    {
        if (_followers.Count == 0)
            return;
        var origin = Root;
        for (var i = _followers.Count - 1; i >= 0; i--)
            if (!IsHeld(_followers[i]))
                _followers.RemoveAt(i);
        foreach (var follower in _followers)
            follower.Follow(Skeleton, origin);
    }

    public override string ToString() => view.ToString();
}
