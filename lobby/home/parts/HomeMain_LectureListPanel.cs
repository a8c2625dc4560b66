namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A title, below it the first lectures of a list, as many as fit side by side, and a button that leads to all of them.</summary>
public sealed class HomeMain_LectureListPanel : Component, IUiPart
{
    private const float HeadHeight = 64, HeadGap = 22, TitleSize = 44, MoreSize = 32, MorePadding = 34;

    private readonly List<SceneDataInfo> _lectures = [];
    private CardSet _cards = null!;
    private TextGraphic _title = null!;
    private Image _more = null!;
    private int _columns;

    public UiRect Rect => Node.Rect!;

    public Color TitleTextColor { get => _title.Color; set => _title.Color = value; }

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

    public void SetUp(CurationData series)
    {
        Order = series.order;
        SetUp(series.title ?? "", series.SceneDataInfos);
    }

    public void SetUp(string title, IEnumerable<SceneDataInfo> lectures)
    {
        _lectures.Clear();
        _lectures.AddRange(lectures.WithFewSurprises());
        _title.Text = title;
        ShowCards();
    }

    /// <summary>Takes the room that the screen has now.</summary>
    public void OnCameraAspectChanged(HomeMainViewManager manager)
    {
        Rect.Size = new(manager.ContentWidth, HeadHeight + HeadGap + CardSet.StandardSize.Y);
        _columns = manager.Columns;
        ShowCards();
    }

    private void Build(Action<SceneDataInfo> clicked, Action showMore)
    {
        var words = Game.Locales;
        _title = this.Text("", TitleSize, name: "Title");
        _title.Rect.Span(Corner.TopLeft, Corner.TopRight, new(8, -HeadHeight), new(-260, 0));
        _title.Style = _title.Style with { Font = Fonts.Bold, Align = Corner.Left, Shrinks = true, Wraps = false };
        var more = new TextStyle { Font = Fonts.Bold, Size = MoreSize, Color = Palette.Violet, Wraps = false };
        var width = more.Measure(words.Text("HomeMore")).X + (2 * MorePadding);
        _more = this.Panel(Color.White, HeadHeight / 2, "More").Place(Corner.TopRight, new(-width / 2, -HeadHeight / 2), new(width, HeadHeight - 8));
        _more.HasShadow = true;
        _more.Text(words.Text("HomeMore")).Fill().Style = more;
        _more.TouchButton(showMore, HomeMainSoundKey.Button);
        var row = this.Row(CardSet.Gap, "Cards");
        row.Align = Corner.Left;
        row.Rect.Span(Corner.BottomLeft, Corner.BottomRight, default, new(0, CardSet.StandardSize.Y));
        _cards = new CardSet(row, CardSet.StandardSize, clicked);
    }

    private void ShowCards()
    {
        _cards.Show([.. _lectures.Take(_columns)]);
        _more.Node.IsSwitchedOn = _lectures.Count > _columns;
    }
}
