using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Lobby.HomeMain.Views.CurriculumView;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>
/// The child's place in the curriculum at a glance: the day with its friends, and its three lectures. When the next day hasn't begun
/// yet, those of the last one stay, and the friends sleep. Once all days are played the friends dance there.
/// </summary>
public sealed class MiniCurriculumPanel : Component, IUiPart
{
    /// <summary>How high the panel is.</summary>
    public const float Height = 372;

    private const float Radius = 60, WidePlace = 584, TabletPlace = 316, WideGap = 40, TabletGap = 30, WideEdge = 34, TabletEdge = 30;
    private static readonly Vector2 s_cardSize = new(300, 292);

    private DayPlace _place = null!;
    private LineLayout _row = null!;
    private CardSet _cards = null!;
    private Component _ground = null!;
    private ClosingPicture? _closing;
    private float _placeWidth;

    public UiRect Rect => Node.Rect!;

    /// <summary>Whether the day's games are played, and the next ones come tomorrow.</summary>
    public bool IsDayDone { get; private set; }

    public static MiniCurriculumPanel Create(Component parent, HomeMainViewManager manager)
    {
        var ground = parent.Panel(Color.White, Radius, nameof(MiniCurriculumPanel)).Place(Corner.Middle, size: new(0, Height));
        ground.HasShadow = true;
        var panel = ground.Node.Add<MiniCurriculumPanel>();
        panel.Build(manager);
        return panel;
    }

    /// <summary>Chooses what shows by where the child is now.</summary>
    public void SetUpData()
    {
        var data = GameDataManager.Instance;
        if (data.CurriculumListDataInfo is not { } list || !list.GetLectures().Any())
        {
            _place.Show(null, DayPlace.Awake, "");
            ShowCards([]);
            return;
        }
        var today = CurriculumUtils.GetToday(list);
        var isAllPlayed = today.lectureDataInfo.IsCompleted;
        // What comes next may still be in the making: then this is the end for now.
        var isAllDone = isAllPlayed || today.lectureDataInfo.IsStillToCome();
        var isOpen = !isAllDone && CurriculumUtils.CanPlayToday(today, data.GetCurrentDateTime());
        IsDayDone = !isOpen && !isAllDone;
        var day = isOpen || isAllPlayed ? today.curriculumInfo : today.BeforeCurriculumInfo ?? today.curriculumInfo;
        // First comes the last day's present.
        var goesOn = NextCourse.IsWaiting(today) && JustPlayed.FinishedDay is null;
        var round = CurriculumUtils.GetCurriculumByDay(list, day.day);
        _place.Show(round, isAllDone ? DayPlace.Glad : IsDayDone ? DayPlace.Asleep : DayPlace.Awake, isOpen ? $"{day.title}" : Game.Locales.Text(
            goesOn ? "HomeMain_CurriculumView_12" : isAllDone ? GlobalStringKeyDefine.HomeMain_CurriculumView_9 : GlobalStringKeyDefine.HomeMain_CurriculumView_2), day.day, goesOn);
        ShowCards(isAllPlayed ? [] : [.. day.courses.Take(CurriculumList.NumberOfLecturesPerDay)]);
        if (isAllPlayed)
            (_closing ??= ClosingPicture.Create(_ground, CurriculumFriends.Of(round?.character)).Fill(_placeWidth)).Node.IsSwitchedOn = true;
        var next = isOpen ? day.courses.Find(static lecture => !lecture.IsCompleted && !lecture.IsStillToCome()) : null;
        foreach (var card in _cards.Shown)
            card.IsMarked = card.Lecture == next;
    }

    /// <summary>Takes the room that the screen has now.</summary>
    public void OnCameraAspectChanged(HomeMainViewManager manager)
    {
        var (place, gap, edge) = manager.IsTargetTablet ? (TabletPlace, TabletGap, TabletEdge) : (WidePlace, WideGap, WideEdge);
        Rect.Size = new(manager.ContentWidth, Height);
        _place.SetWidth(_placeWidth = place, manager.IsTargetTablet);
        _closing?.Fill(place);
        _row.Fill(place);
        (_row.Spacing, _row.Padding) = (gap, new(edge, 0, edge, 0));
    }

    private void Build(HomeMainViewManager manager)
    {
        _ground = this.Box("Place").Fill().Masked(Radius);
        _place = DayPlace.Create(_ground, () => manager.homeDataInfo.OnNext(HomeViewType.Curriculum), () => manager.onRequestCurriculum.OnNext(KidLevel.SixAge));
        _row = this.Row(name: "Cards");
        _cards = new CardSet(_row, s_cardSize, manager.lectureDataInfo.OnNext);
    }

    private void ShowCards(IReadOnlyList<SceneDataInfo> lectures)
    {
        _cards.Show(lectures);
        _closing?.Node.IsSwitchedOn = false;
    }
}
