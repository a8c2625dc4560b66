namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>
/// The road of days. It rests on one stop at a time, remembers which, and tells where it goes, so that everything around it can follow.
/// </summary>
public sealed class HomeMain_Scroller : Component, IListSource, IUiPart
{
    /// <summary>How wide the widest stop is, how far the next one, and how long the road takes to get there.</summary>
    public const float CellViewMaxWidth = 1224, Spacing = 216, JumpToDataIndexTweenTime = 0.2f;

    private readonly Dictionary<LectureGroupKind, Node> _templates = [];
    private List<LectureGroupCellInfo> _cells = [];
    private RecyclingList _list = null!;
    private CanvasGroup _touches = null!;
    private int _jumps, _round;

    /// <summary>Told where the road is about to go.</summary>
    public event Action<LectureGroupCellInfo>? onJumpToDataIndex;

    /// <summary>Told the stop at which it has arrived.</summary>
    public event Action<int>? onJumpToDataIndexCompleted;

    /// <summary>Told when it has arrived in another round.</summary>
    public event Action<Curriculum>? onRoundChanged;

    public UiRect Rect => Node.Rect!;

    public CurriculumTodayData Today { get; private set; } = null!;

    /// <summary>The stop at which the road stands or to which it goes; -1 before it was shown.</summary>
    public int RecentJumpToDataIndex { get; private set; } = -1;

    /// <summary>Where the road went last: 1 to later days, -1 to earlier ones, 0 when it only came to rest.</summary>
    public int Direction { get; private set; }

    /// <summary>Whether parents were already shown that they can sign.</summary>
    public bool ProtectorConfirmIsAppeared { get; set; }

    /// <summary>The stop of the newest day that can be played.</summary>
    public int TodayIndexInCellInfos => IndexOf(Today.LastPlayableCurriculumInfo);

    /// <summary>The stop at which parents sign the round that has just been finished, or -1.</summary>
    public int AppearedProtectorConfirmDataIndex =>
        !ProtectorConfirmIsAppeared && JustPlayed.FinishedDay is { } day && IndexOf(day) + 1 is var next and > 0 && next < _cells.Count && _cells[next].Kind == LectureGroupKind.ProtectorConfirm ? next : -1;

    int IListSource.Count => _cells.Count;

    public static HomeMain_Scroller Create(Component parent)
    {
        var box = parent.Box("Road");
        var scroller = box.Node.Add<HomeMain_Scroller>();
        scroller._touches = box.Node.Add<CanvasGroup>();
        scroller._list = box.List(scroller, Spacing, isHorizontal: true).Fill();
        scroller._list.LookAhead = Spacing;
        // The wheel turns to the next stop, and a drag ends at one.
        (scroller._list.Node.Get<ScrollView>()!.Sensitivity, scroller._list.Node.Get<ScrollView>()!.HasInertia) = (0, false);
        scroller._list.Node.Add<HomeMain_EnhancedScroller>(snap => snap.Scroller = scroller);
        foreach (var kind in Enum.GetValues<LectureGroupKind>())
        {
            scroller._templates[kind] = new Node($"{kind}", box.Node, active: false);
            scroller._templates[kind].Add<UiRect>();
        }
        return scroller;
    }

    /// <summary>Lays out the road anew, and stands where the child was or wants to be.</summary>
    public void Show(CurriculumTodayData todayData)
    {
        Today = todayData;
        _cells = LectureGroupCellInfos.CreateValues(todayData, !GameDataManager.Instance.IsNotLoginUser(), NextCourse.IsWaiting(todayData));
        Refresh(GetDataIndexWhenShow());
    }

    /// <summary>Takes the room that the screen has now.</summary>
    public void OnCameraAspectChanged()
    {
        if (_cells.Count > 0)
            Refresh(RecentJumpToDataIndex);
    }

    /// <summary>Begins anew at today when it is shown again.</summary>
    public void Forget() => (RecentJumpToDataIndex, _round, ProtectorConfirmIsAppeared) = (-1, 0, false);

    public void JumpToDataIndex(int dataIndex, bool playSfx, float tweenTime) => Jump(Math.Clamp(dataIndex, 0, _cells.Count - 1), playSfx, tweenTime).Forget();

    public void JumpToToday(bool playSfx, float tweenTime) => JumpToDataIndex(TodayIndexInCellInfos, playSfx, tweenTime);

    public void JumpToRight(bool playSfx, float tweenTime) => JumpToDataIndex(RecentJumpToDataIndex + 1, playSfx, tweenTime);

    float IListSource.SizeOf(int index) => HomeMain_LectureGroup.WidthOf(_cells[index].Kind);

    Node IListSource.TemplateOf(int index) => _templates[_cells[index].Kind];

    void IListSource.Show(int index, Node cell) => (cell.Get<HomeMain_LectureGroup>() ?? HomeMain_LectureGroup.Create(cell, _cells[index].Kind, this)).Show(index, _cells[index]);

    private int GetDataIndexWhenShow()
    {
        if (RecentJumpToDataIndex >= 0)
            return RecentJumpToDataIndex;
        var (today, last) = (TodayIndexInCellInfos, IndexOf(JustPlayed.FinishedDay ?? JustPlayed.Day));
        if (last >= 0 && last < today)
            return last;
        if (AppearedProtectorConfirmDataIndex is var confirm and >= 0)
            return confirm;
        return JustPlayed.FinishedDay is null || last < 0 ? today : last;
    }

    private void Refresh(int index)
    {
        (_list.PaddingStart, _list.PaddingEnd) = (EdgeOf(0), _cells[^1].Kind == LectureGroupKind.SeeMore ? 0 : EdgeOf(_cells.Count - 1));
        _list.Reload();
        JumpToDataIndex(index, playSfx: false, 0);
    }

    /// <summary>What stays free on both sides of a stop in the middle of the screen.</summary>
    private float EdgeOf(int index) => (_list.WindowLength - HomeMain_LectureGroup.WidthOf(_cells[index].Kind)) / 2;

    private bool IsEnd(int index) => index < _cells.Count && _cells[index].Kind == LectureGroupKind.SeeMore;

    private int IndexOf(CurriculumInfo? day) => day is null ? -1 : _cells.FindIndex(cell => cell.Day == day);

    private async Task Jump(int index, bool playSfx, float seconds)
    {
        if (playSfx)
            Game.PlayEffect(HomeMainSoundKey.Whoosh);
        // Whoever touches a moving road would catch the wrong card.
        _touches.BlocksPointers = false;
        var jump = ++_jumps;
        Direction = RecentJumpToDataIndex < 0 || IsEnd(RecentJumpToDataIndex) || IsEnd(index) ? 0 : Math.Sign(index - RecentJumpToDataIndex);
        RecentJumpToDataIndex = index;
        onJumpToDataIndex?.Invoke(_cells[index]);
        await _list.Jump(index, EdgeOf(index) / _list.WindowLength, seconds: seconds);
        if (jump != _jumps || !IsAlive)
            return;
        _touches.BlocksPointers = true;
        var round = _cells[index].Curriculum;
        if (round.round != _round)
        {
            _round = round.round;
            onRoundChanged?.Invoke(round);
        }
        onJumpToDataIndexCompleted?.Invoke(index);
    }
}
