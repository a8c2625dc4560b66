namespace Tovana.Contents.Exp.E0161;

/// <summary>One way to wake papa bear, with one thing that the child uses.</summary>
public abstract class E0161_1_DirectionBase : Component
{
    public SkeletonRenderer bearAnim = null!;

    public abstract string Task { get; }

    /// <summary>What somebody says of it in the end.</summary>
    public abstract string Comment { get; }

    /// <summary>So long one only sees the thing before it can be used.</summary>
    public abstract float SeenAlone { get; }

    /// <summary>So long nothing happens when it is gone again.</summary>
    public virtual float Rest => 0;

    /// <summary>Whether one still sees it while that is said.</summary>
    public virtual bool GoesOn => false;

    /// <summary>Whether a part of it is done.</summary>
    public virtual bool IsBegun => false;

    protected Interact Gate => Interact.Above(Node)!;

    public void Show() => Exp_TweenAni.ObjectShowTween(Node);

    public void Hide()
    {
        Exp_TweenAni.ObjectHideTween(Node);
        bearAnim.State.Set(0, "sleep", loop: true);
    }

    /// <summary>The child does it; ends when it is done.</summary>
    public abstract Task StartDirection(CancellationToken token);

    public abstract IEnumerable<Move> NextMoves();
}
