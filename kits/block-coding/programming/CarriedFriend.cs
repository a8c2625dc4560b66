namespace Tovana.Modules.Programming;

/// <summary>A friend whom the child may carry about. Let go, it comes down to the nearest ground. Where it may not stand it stays in the air.</summary>
public class CarriedFriend : DragObject, IWorldObject
{
    private const float ShortestFall = 0.12f;
    private const int OrderInHand = 400;

    /// <summary>The friend's figure.</summary>
    public SkeletonRenderer figure = null!;

    /// <summary>What it does when it has nothing to do, and, if it minds, in the hand and when it has come down.</summary>
    public string animRefStart = "idle", animPicking = "", animLanding = "";

    /// <summary>What is heard when it is taken, when it is let go, and when it has come down.</summary>
    public string onPickSoundKey = "", onReleaseSoundKey = "", onLandSoundKey = "";

    /// <summary>Where it may be put down; nowhere means anywhere.</summary>
    public IReadOnlyList<Foothold> grounds = [];

    /// <summary>How many units it falls in a second.</summary>
    public float fallSpeed = 1300;

    /// <summary>On what is higher it may not stand.</summary>
    public int highestLevel = int.MaxValue;

    /// <summary>How large it is at the front of its ground, and at the back.</summary>
    public (float Near, float Far)? sizes;

    /// <summary>Told when it was let go where it may not stand: somebody can say why.</summary>
    public event Action? Refused;

    private Vector3 _position, _scale;
    private bool _isLocked;
    private Foothold? _ground;

    /// <summary>The height at which it stands, or to which it is on its way.</summary>
    internal float Standing { get; private set; }

    /// <summary>How long it takes to come down to it, or back.</summary>
    internal float FallSeconds { get; private set; }

    /// <summary>Whether it is in front of all who fly with it, also of those who come later. Else it is when it has come last.</summary>
    public bool IsInFront
    {
        get;
        set
        {
            field = value;
            _ground?.Land(this);
        }
    }

    public override bool CanBeginDrag(PointerEvent pointer) => !_isLocked && base.CanBeginDrag(pointer);

    public void LockInput(bool enable) => _isLocked = enable;

    public void PlayAnimation(string animation, bool loop) => figure.State.Set(0, animation, loop);

    /// <summary>Stands still where it is, in the middle of a step.</summary>
    public virtual void Pause()
    {
        figure.State.TimeScale = 0;
        Game.Tweens.Pause(Node);
    }

    public virtual void Resume()
    {
        figure.State.TimeScale = 1;
        Game.Tweens.Resume(Node);
    }

    public virtual void Reset()
    {
        Game.Tweens.Kill(Node);
        (Node.LocalPosition, Node.LocalScale, figure.Skeleton.ScaleX) = (_position, _scale, 1);
        Resume();
        PlayAnimation(animRefStart, loop: true);
        Settle();
    }

    protected override void OnCreate()
    {
        (_position, _scale) = (Node.LocalPosition, Node.LocalScale);
        PlayAnimation(animRefStart, loop: true);
        Settle();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        _ground?.Leave(this);
        figure.SortingOrder = OrderInHand;
        if (animPicking.Length > 0)
            PlayAnimation(animPicking, loop: true);
        SoundLoader.PlaySfxFromKey(onPickSoundKey);
        Interact.Above(Node)?.AddInteractionCount();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        ShowSize();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        Interact.Above(Node)?.RemoveInteractionCount();
        SoundLoader.PlaySfxFromKey(onReleaseSoundKey);
        if (grounds.Count == 0)
            return;
        if (Foothold.For(grounds, Node.Position.AsVector2(), highestLevel) is { } ground)
            Fall(ground.Place, ground.Height);
        else
            Refused?.Invoke();
    }

    /// <summary>Stands where the scene has put it.</summary>
    private void Settle()
    {
        Standing = Node.Position.Y;
        if (Foothold.For(grounds, Node.Position.AsVector2(), highestLevel) is not { } ground)
            return;
        _ground?.Leave(this);
        _ground = ground.Place;
        _ground.Land(this);
        ShowSize();
    }

    private void Fall(Foothold ground, float height)
    {
        (_ground, Standing) = (ground, height);
        ground.Land(this);
        var way = MathF.Abs(height - Node.Position.Y);
        FallSeconds = MathF.Max(way / fallSpeed, ShortestFall);
        Tween.Value(() => Node.Position, place =>
        {
            Node.Position = place;
            ShowSize();
        }, Node.Position with { Y = height }, FallSeconds).On(Node).Ease(Ease.InQuad).OnComplete(Land);
    }

    private void Land()
    {
        SoundLoader.PlaySfxFromKey(onLandSoundKey);
        if (animPicking.Length == 0 && animLanding.Length == 0)
            return;
        if (animLanding.Length > 0)
            PlayAnimation(animLanding, loop: false);
        figure.State.Add(0, animRefStart, loop: true);
    }

    /// <summary>Who is further away looks smaller.</summary>
    private void ShowSize()
    {
        if (sizes is var (near, far) && grounds.Count > 0)
            Node.LocalScale = new(near + ((far - near) * grounds[0].DepthAt(Node.Position.Y)));
    }
}
