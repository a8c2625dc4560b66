namespace Tovana.Contents.Exp.E2061;

/// <summary>A guest who can be carried to a chair.</summary>
public sealed class E2061_CafeCharater : Component
{
    private const float FallSeconds = 0.3f, Left = -600, Right = 660;

    public SkeletonRenderer anim = null!;
    public LoosePiece dragEventObject = null!;

    /// <summary>The key of what the guest says when it is lifted.</summary>
    public string wish = "";

    /// <summary>Where its feet are when it stands.</summary>
    public float floor;

    /// <summary>Its own. It is there only while the guest is carried: cake that is let go there flies home.</summary>
    public Node chair = null!;

    /// <summary>How far it is behind its place before the table when it sits.</summary>
    public int depth;

    private bool _isSitting;

    protected override void OnCreate()
    {
        dragEventObject.GoesHome = false;
        dragEventObject.Tapped += _ =>
        {
            if (!_isSitting)
                anim.State.PlayOnce("greeting");
        };
        chair.IsSwitchedOn = false;
        dragEventObject.OnBeginDragEvent += (_, _) =>
        {
            chair.IsSwitchedOn = true;
            Sit(false);
            anim.State.Set(0, "surprise", loop: true);
            SoundLoader.PlayFromKey(wish);
        };
        dragEventObject.Dropped += Stand;
    }

    /// <summary>Beside a free chair it stands where it was let go, but never so far away that nobody can serve it any more.</summary>
    private void Stand(Drop drop)
    {
        chair.IsSwitchedOn = false;
        anim.State.Set(0, "idle", loop: true);
        if (drop.IsRight)
            Sit(true);
        else
            Node.MoveLocalTo(new Vector2(Math.Clamp(Node.LocalPosition.X, Left, Right), floor), FallSeconds);
    }

    /// <summary>Whoever sits is behind the table.</summary>
    private void Sit(bool sits)
    {
        if (sits != _isSitting)
            anim.SortingOrder += sits ? -depth : depth;
        _isSitting = sits;
    }
}
