namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The latest pictures of the child, in a row on its page.</summary>
internal sealed class MyPageCourseWorkListPanel : Component
{
    private const int MaxVisibleCount = 3;
    private const float HeadGap = 26;
    private const string Sign = "artist-palette";
    private static readonly Vector2 s_wide = new(526, 420), s_tablet = new(414, 340);

    private IReadOnlyList<CourseWorkInfoNTexture2DPair> _works = [];
    private ListHead _head = null!;
    private GridLayout _grid = null!;
    private CourseWorkSet _cards = null!;
    private EmptyRow _empty = null!;

    public static MyPageCourseWorkListPanel Create(Component parent, Action showAll)
    {
        var panel = parent.Box("Works").Node.Add<MyPageCourseWorkListPanel>();
        panel._head = ListHead.Create(panel, showAll);
        panel._head.Sign = Pictures.Get(Sign);
        panel._grid = panel.Grid(MaxVisibleCount, s_wide, new(CardSet.Gap)).Fill(top: ListHead.Height + HeadGap);
        panel._grid.Align = Corner.TopLeft;
        panel._cards = new CourseWorkSet(panel._grid, _ => showAll());
        panel._empty = EmptyRow.Create(panel, Sign, Cast.Vezo).Fill(top: ListHead.Height + HeadGap);
        return panel;
    }

    public void SetUp(IReadOnlyList<CourseWorkInfoNTexture2DPair> works)
    {
        _works = works;
        _head.Title = works.Count > 0 ? CourseWorkWords.GetTitleText(GameDataManager.Instance.UserInfo.nickname) : Game.Locales.Text("HomeWorks");
        _head.HasMore = works.Count >= MaxVisibleCount;
        _empty.Node.IsSwitchedOn = works.Count == 0;
        ShowCards();
    }

    /// <summary>Takes the room that the screen has now.</summary>
    public void OnCameraAspectChanged(HomeMainViewManager manager)
    {
        _grid.Cell = manager.IsTargetTablet ? s_tablet : s_wide;
        Node.Rect!.Size = new(manager.ContentWidth, ListHead.Height + HeadGap + _grid.Cell.Y);
        ShowCards();
    }

    private void ShowCards() => _cards.Show([.. _works.Take(MaxVisibleCount)]);
}
