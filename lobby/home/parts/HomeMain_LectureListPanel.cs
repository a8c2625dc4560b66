namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A title, below it the first lectures of a list, as many as fit side by side, and a button that leads to all of them.</summary>
public sealed class HomeMain_LectureListPanel : Component, IUiPart
{
    private const float HeadGap = 22;

    /// <summary>So many lectures fit side by side on every screen.</summary>
    private const int FewestColumns = 4;

    /// <summary>How far a touched card may grow beyond it.</summary>
    private const float Room = 34;

    private readonly List<SceneDataInfo> _lectures = [];
    private CardSet _cards = null!;
    private int _columns;

    /// <summary>Whether the child fills the row bit by bit, so that one sees how much room is left.</summary>
    public bool Grows { get; set; }

    public UiRect Rect => Node.Rect!;

    /// <summary>Its title.</summary>
    public ListHead Head { get; private set; } = null!;

    public Color TitleTextColor { get => Head.TitleColor; set => Head.TitleColor = value; }

    /// <summary>Makes an empty panel.</summary>
    /// <param name="parent">Where it stands.</param>
    /// <param name="clicked">Told the lecture that was touched.</param>
    /// <param name="showMore">Leads to the whole list.</param>
    public static HomeMain_LectureListPanel Create(Component parent, Action<SceneDataInfo> clicked, Action showMore)
    {
        var panel = parent.Box("LectureList").Node.Add<HomeMain_LectureListPanel>();
        panel.Build(clicked, showMore);
        return panel;
    }

    /// <summary>The number of the series that it shows, if it shows one.</summary>
    public int Order { get; private set; }

    /// <summary>Shows a series. It always has a page of its own, which says what it is about.</summary>
    public void SetUp(CurationData series)
    {
        Order = series.order;
        SetUp(series.title ?? "", series.SceneDataInfos);
        Head.HasMore = true;
    }

    public void SetUp(string title, IEnumerable<SceneDataInfo> lectures)
    {
        _lectures.Clear();
        _lectures.AddRange(lectures.WithFewSurprises());
        (Head.Title, Head.HasMore) = (title, _lectures.Count > FewestColumns);
        ShowCards();
    }

    /// <summary>Takes the room that the screen has now.</summary>
    public void OnCameraAspectChanged(HomeMainViewManager manager)
    {
        Rect.Size = new(manager.ContentWidth, ListHead.Height + HeadGap + CardSet.StandardSize.Y);
        _columns = manager.Columns;
        ShowCards();
    }

    private void Build(Action<SceneDataInfo> clicked, Action showMore)
    {
        // Most panels lie below the screen: none of their cards has to be followed there.
        Node.Add<RectMask>().Insets = new(-Room);
        Head = ListHead.Create(this, showMore);
        var row = this.Row(CardSet.Gap, "Cards");
        row.Align = Corner.Left;
        row.Rect.Span(Corner.BottomLeft, Corner.BottomRight, default, new(0, CardSet.StandardSize.Y));
        _cards = new CardSet(row, CardSet.StandardSize, clicked);
    }

    private void ShowCards()
    {
        _cards.Show([.. _lectures.Take(_columns)]);
        if (Grows)
            _cards.KeepFree(_columns);
    }
}
