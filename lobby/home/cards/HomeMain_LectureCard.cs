namespace Tovana.Lobby.HomeMain.Views;

/// <summary>
/// The tile that stands for a lecture wherever the home screen shows one. It has three faces, of which one shows: the open card,
/// a locked one that looks around, and a surprise that is still being made.
/// </summary>
public sealed class HomeMain_LectureCard : Component, IUiPart, IDisposable
{
    private const float FrameWidth = 9;

    private readonly Subject<SceneDataInfo> _clicks = new(), _lockedClicks = new();
    private Vector2 _size;
    private Image _frame = null!, _ground = null!;
    private LectureCard _card = null!;
    private Image? _done, _new;
    private LockedCard? _locked;
    private SurpriseCard? _surprise;

    public UiRect Rect => Node.Rect!;

    /// <summary>What the card stands for; null before it showed anything.</summary>
    public SceneDataInfo? Lecture { get; private set; }

    /// <summary>The face that shows.</summary>
    public StatusType Status { get; private set; } = StatusType.None;

    /// <summary>Tells the lecture each time the open card is touched.</summary>
    public Observable<SceneDataInfo> Clicks => _clicks;

    /// <summary>Tells the lecture each time the locked card is touched.</summary>
    public Observable<SceneDataInfo> LockedClicks => _lockedClicks;

    /// <summary>Whether a golden frame draws the eye: to what comes next, or to what was played last.</summary>
    public bool IsMarked { get => _frame.Node.IsSwitchedOn; set => _frame.Node.IsSwitchedOn = value; }

    /// <summary>Makes an empty card of this size.</summary>
    public static HomeMain_LectureCard Create(Component parent, Vector2 size)
    {
        var card = parent.Box("Card").Place(Corner.Middle, size: size).Node.Add<HomeMain_LectureCard>(card => card._size = size);
        card.Build();
        return card;
    }

    /// <summary>Shows the open card, or the surprise when the lecture is still being made.</summary>
    public void Show(SceneDataInfo lecture)
    {
        if (lecture.IsStillToCome())
        {
            ShowPrepareType(lecture);
            return;
        }
        Turn(lecture, StatusType.Active);
        _card.Show(lecture);
        IsMarked = GameDataManager.Instance.PrevSceneDataInfo is { } last && last.courseCode == lecture.courseCode && last.GetSceneDataType() == lecture.GetSceneDataType();
        Mark(ref _done, lecture.IsCompleted, Icons.Confirm, Palette.Green);
        Mark(ref _new, lecture is LectureDataInfo { isNew: true, IsCompleted: false } or OverAllLectureDataInfo { isNew: true, IsCompleted: false }, Pictures.Get("sparkles"), Palette.Violet);
    }

    /// <summary>Shows the locked card: it opens another day.</summary>
    public void ShowDeactiveType(SceneDataInfo lecture)
    {
        _locked ??= LockedCard.Create(this, _size, () => _lockedClicks.OnNext(Lecture!));
        Turn(lecture, StatusType.Deactive);
        _locked.Show(lecture);
    }

    public void Hide() => Node.IsSwitchedOn = false;

    public void Dispose()
    {
        _clicks.Dispose();
        _lockedClicks.Dispose();
    }

    private void Build()
    {
        _frame = this.Panel(Colors.Yellow, (_size.X * 0.11f) + FrameWidth, "Tail").Fill(-FrameWidth, -FrameWidth, -FrameWidth, -FrameWidth);
        (_frame.IsTarget, _frame.Node.IsSwitchedOn) = (false, false);
        _card = LectureCard.Create(this, _size);
        _ground = _card.Node.Get<Image>()!;
        _ground.TouchButton(() => _clicks.OnNext(Lecture!), HomeMainSoundKey.Button);
    }

    private void ShowPrepareType(SceneDataInfo lecture)
    {
        _surprise ??= SurpriseCard.Create(this, _size);
        Turn(lecture, StatusType.Prepare);
        _surprise.Show(lecture);
    }

    private void Turn(SceneDataInfo lecture, StatusType status)
    {
        (Lecture, Status) = (lecture, status);
        IsMarked = false;
        _card.Node.IsSwitchedOn = status == StatusType.Active;
        if (_locked is not null)
            _locked.Node.IsSwitchedOn = status == StatusType.Deactive;
        if (_surprise is not null)
            _surprise.Node.IsSwitchedOn = status == StatusType.Prepare;
        Node.IsSwitchedOn = true;
    }

    private void Mark(ref Image? badge, bool isShown, Picture icon, Color color)
    {
        if (isShown)
            badge ??= _ground.Badge(icon, color);
        if (badge is not null)
            badge.Node.IsSwitchedOn = isShown;
    }
}
