namespace Tovana.Modules.Common.BrovanBase.HandGuideBase;

/// <summary>
/// Shows one thing again and again until the lecture stops it: a tap, a drag, or what the lecture says itself. It waits until nobody has
/// touched anything for a while, or begins at once with <c>NowPlay</c>.
/// </summary>
public class HandGuide_Base : Component
{
    private const float WaitSeconds = 5, Rest = 0.5f, SoonSeconds = 0.01f;

    /// <summary>The canvas that the hand is put on; without one it is in the world.</summary>
    public Canvas? UICnavas;

    public Vector3 StartPos, EndPos;
    public eGuideType HandGuideType;

    private HandGuide? _handGuide;
    private Action? _coustomGuideCollback;

    public enum eGuideType
    {
        Touch,
        Drag,
        TouchLoop,
        Coustom,
    }

    /// <summary>What shall be shown by the lecture's own script, which says at its end when it comes again.</summary>
    public Action SetCoustomHandGuideCallback
    {
        set => (_coustomGuideCollback, HandGuideType) = (value, eGuideType.Coustom);
    }

    /// <summary>The hand, for a script of the lecture.</summary>
    public HandGuide SetCoustomHandGuide
    {
        get
        {
            HandGuideType = eGuideType.Coustom;
            return Hand;
        }
    }

    private HandGuide Hand => _handGuide ??= CreateHandGuide();

    public void StartTouchGuide(Vector3 startPos, bool NowPlay) => Start(eGuideType.Touch, startPos, EndPos, NowPlay);

    public void StartTouchGuide(bool NowPlay) => StartTouchGuide(StartPos, NowPlay);

    /// <summary>Taps without a pause.</summary>
    public void StartTouchLoopGuide(Vector3 startPos, bool NowPlay) => Start(eGuideType.TouchLoop, startPos, EndPos, NowPlay);

    public void StartTouchLoopGuide(bool NowPlay) => StartTouchLoopGuide(StartPos, NowPlay);

    public void StartDragGuide(Vector3 startPos, Vector3 endPos, bool NowPlay) => Start(eGuideType.Drag, startPos, endPos, NowPlay);

    public void StartDragGuide(bool NowPlay) => StartDragGuide(StartPos, EndPos, NowPlay);

    public void StartCoustomHandGuide(bool NowPlay) => Start(eGuideType.Coustom, StartPos, EndPos, NowPlay);

    public void SetStartPos(Vector3 startPos) => StartPos = startPos;

    public void SetEndPos(Vector3 endPos) => EndPos = endPos;

    public void PlayHandGuide(bool NowPlay)
    {
        if (NowPlay)
            ShowButtonGuide();
        else
            HandGuideTimeUpdate();
    }

    /// <summary>Shows it once, now.</summary>
    public void ShowButtonGuide()
    {
        Hand.Stop();
        switch (HandGuideType)
        {
            case eGuideType.Coustom:
                _coustomGuideCollback?.Invoke();
                break;
            case eGuideType.Drag:
                Hand.ShowAt(StartPos).PressDown().Delay(Rest).Move(EndPos).PressUp().Delay(Rest).Hide().AddAction(HandGuideTimeUpdate);
                break;
            default:
                Hand.ShowAt(StartPos).Click1().Delay(Rest).Hide().AddAction(HandGuideType == eGuideType.Touch ? HandGuideTimeUpdate : HandGuideLoopUpdate);
                break;
        }
    }

    /// <summary>Shows it when nobody has touched anything for a while.</summary>
    public void HandGuideTimeUpdate() => Hand.StartTimeout(WaitSeconds);

    /// <summary>Shows it again at once.</summary>
    public void HandGuideLoopUpdate() => Hand.StartTimeout(SoonSeconds);

    public void StopHandGuid() => _handGuide?.Stop();

    public void DisposeHand()
    {
        _handGuide?.Dispose();
        _handGuide = null;
    }

    protected override void OnDestroy() => DisposeHand();

    private void Start(eGuideType type, Vector3 startPos, Vector3 endPos, bool nowPlay)
    {
        (HandGuideType, StartPos, EndPos) = (type, startPos, endPos);
        PlayHandGuide(nowPlay);
    }

    private HandGuide CreateHandGuide()
    {
        var hand = UICnavas is { } canvas ? new HandGuide().InitForCanvas(canvas.Node) : new HandGuide().InitForWorld(Node);
        hand.OnTimeout += ShowButtonGuide;
        hand.OnInterrupted += HandGuideTimeUpdate;
        return hand;
    }
}
