using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Ulvi.Common.ObjectEvent;

/// <summary>An answer below an <see cref="UlviScheduler"/>: to be carried to its place, or tapped, whatever <see cref="TrovikMultiInteractableObject.Interactions"/> say.</summary>
public class UlviObject : TrovikMultiInteractableObject, IKnowsNextMoves
{
    private const float Above = 100, RiseSeconds = 0.3f, HoverSeconds = 0.1f, TurnSeconds = 0.25f, LookSeconds = 0.5f, SinkSeconds = 0.25f;

    private bool _isTaken;

    /// <summary>Where it belongs; null for a wrong answer.</summary>
    public UlviDrop? dropCouple;

    /// <summary>How many others have to be in their places first; 0 when that doesn't matter.</summary>
    public int orderByComplete;

    /// <summary>How long all answers rest after a wrong one.</summary>
    public float interactionLockTime_OnFailed = 0.6f;

    public UlviObject()
    {
        GoesHome = true;
        OnBeginDragEvent += (_, _) =>
        {
            _isTaken = true;
            ulviScheduler?.TellBegin(this, isDrag: true);
        };
        Dropped += drop =>
        {
            Tried = drop.Place as UlviDrop;
            Judge(drop.IsRight, isDrag: true);
        };
        // Whoever has only touched it, or brought it back, tells of nothing else.
        CameHome += () =>
        {
            if (_isTaken)
                End(isDrag: true);
        };
        Settled += OnCompleteMoveEnded;
        OnClick += (_, _) => OnTapped();
    }

    protected UlviScheduler? ulviScheduler { get; private set; }

    /// <summary>The place to which the child has brought it last; null when it was tapped.</summary>
    internal UlviDrop? Tried { get; private set; }

    /// <summary>Whether its turn has come.</summary>
    internal bool IsNext => ulviScheduler is { isPlaying: true } scheduler && (orderByComplete == 0 || orderByComplete == scheduler.GetCompleteCount());

    protected override bool IsTouchable => ulviScheduler is { IsOpen: true };

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        dropCouple is not null && IsNext && IsOpenFor(PointerTargetKind.Tap) ? [new Move.Tap(Node)] : [];

    protected override void OnCreate() => ulviScheduler = Node.FindAbove<UlviScheduler>();

    /// <summary>A turned one stops above its place, so that the child sees how it turns.</summary>
    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        if (place is not UlviDrop { Turns: true } hole)
            return base.Enter(place, spot);
        var goal = hole.Node.ToWorld(spot);
        return new Sequence(Node).Then(Node.MoveTo(goal + new Vector3(0, Above, 0), RiseSeconds).Ease(Ease.OutQuad)).Wait(HoverSeconds)
            .Then(hole.TellTurning).Then(Node.TurnLocalTo(0, TurnSeconds)).Wait(LookSeconds)
            .Then(Node.MoveTo(goal, SinkSeconds).Ease(Ease.OutQuad));
    }

    /// <summary>It was right, and is on its way into its place.</summary>
    protected virtual void OnComplete() { }

    /// <summary>It lies in its place.</summary>
    protected virtual void OnCompleteMoveEnded() => ulviScheduler?.TellSettled(this);

    /// <summary>It was wrong. What was carried goes home.</summary>
    protected virtual void Wrong() { }

    private void OnTapped()
    {
        Tried = null;
        ulviScheduler?.TellBegin(this, isDrag: false);
        var isRight = dropCouple is not null && IsNext;
        if (isRight)
            Settle(dropCouple!);
        else
            LogicTweenUtils.Shakeit(Node);
        Judge(isRight, isDrag: false);
    }

    private void Judge(bool isRight, bool isDrag)
    {
        if (isRight)
        {
            ulviScheduler?.TellComplete(this);
            OnComplete();
        }
        else
        {
            ulviScheduler?.Lock(interactionLockTime_OnFailed);
            Wrong();
            ulviScheduler?.TellWrong(this);
        }
        End(isDrag);
    }

    private void End(bool isDrag)
    {
        _isTaken = false;
        ulviScheduler?.TellEnd(this, isDrag);
    }
}
