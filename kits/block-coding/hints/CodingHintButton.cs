namespace Tovana.Common.Script.CommonLecture.Coding;

/// <summary>Shows a hint for a few seconds. It waits below the coding panel until it is needed.</summary>
public sealed class CodingHintButton : Component
{
    public const float HINT_OBJECT_SHOWING_TIME = 3;

    private const float SlideSeconds = 0.5f, NearestToPanel = 20, FromPanelEdge = 40;

    public Button hintButton = null!;
    public Node? hintObject;

    private readonly Subject<Unit> _hintButtonClickSubject = new();
    private readonly Subject<bool> _hintStateSubject = new();
    private IDisposable? _hideHintObjectDelayCall;

    /// <summary>Whether a hint stays once it is shown.</summary>
    public bool HintObjectAlwaysShowingTrigger { get; set; }

    public Observable<Unit> HintButtonClickObservable => _hintButtonClickSubject;

    /// <summary>Tells true when the hint comes and false when it goes.</summary>
    public Observable<bool> HintStateObservable => _hintStateSubject;

    private UiRect Rect => hintButton.Node.Rect!;

    public void Show(bool useAnimation)
    {
        Node.IsSwitchedOn = true;
        Slide(1, 0, useAnimation);
    }

    public void Hide(bool useAnimation) => Slide(0, 1, useAnimation).OnComplete(() => Node.IsSwitchedOn = false);

    public void ShowOrHide(bool isShow, bool useAnimation)
    {
        if (isShow)
            Show(useAnimation);
        else
            Hide(useAnimation);
    }

    public void SetInteractable(bool canInteractable) => hintButton.Interactable = canInteractable;

    public void SetHintObject(Node hintObj) => hintObject = hintObj;

    /// <summary>Moves into the room right of the coding panel; where that is too narrow, onto the panel's own right edge.</summary>
    public void SetXPosition(UiRect codingPanel)
    {
        var (bottomRight, bottom) = (new Vector2(1, 0), new Vector2(0.5f, 0));
        var room = MathF.Max(0, (CameraUtils.WorldWidth(Game.Screen.MainCamera!) / 2) - UIUtils.GetWorldRect(codingPanel).Right);
        // It may be out of sight now; that must not change how high it comes.
        var (width, corner) = (Rect.Size.X, Rect.Pivot with { X = 1 });
        Rect.Anchor(bottomRight, bottomRight).MovePivot(corner);
        var x = room >= width ? MathF.Min(room - width, NearestToPanel) - room + width : -(room + FromPanelEdge);
        Rect.AnchoredPosition = Rect.AnchoredPosition with { X = x };
        Rect.Anchor(bottom, bottom);
    }

    protected override void OnStart()
    {
        _hintButtonClickSubject.AddTo(this);
        _hintStateSubject.AddTo(this);
        hintButton.Clicks.Where(_ => _hideHintObjectDelayCall is null).Subscribe(_ => ShowHint()).AddTo(this);
    }

    protected override void OnDestroy() => _hideHintObjectDelayCall?.Dispose();

    private void ShowHint()
    {
        SetHint(true);
        _hideHintObjectDelayCall = DelayCallUtils.DelayCall(HINT_OBJECT_SHOWING_TIME, () =>
        {
            if (!HintObjectAlwaysShowingTrigger)
                SetHint(false);
            _hideHintObjectDelayCall = null;
        });
        _hintButtonClickSubject.OnNext(Unit.Default);
    }

    private void SetHint(bool isShown)
    {
        if (hintObject.Alive())
            hintObject.IsSwitchedOn = isShown;
        _hintStateSubject.OnNext(isShown);
    }

    private Tween Slide(float from, float to, bool useAnimation)
    {
        Game.Tweens.Kill(Rect);
        Rect.Pivot = new(Rect.Pivot.X, from);
        return Rect.PivotTo(new(Rect.Pivot.X, to), useAnimation ? SlideSeconds : 0);
    }
}
