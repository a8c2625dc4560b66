namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All pictures that the child has made. Touched, one comes close.</summary>
public sealed class CourseWorkView : HomeMain_View
{
    private const float Edge = 30;
    private static readonly Vector2 s_wide = new(526, 440), s_tablet = new(639, 520);

    private TopBar _bar = null!;
    private TextGraphic _title = null!;
    private GridLayout _grid = null!;
    private CourseWorkSet _cards = null!;
    private CourseWorkDownloadPopup _popup = null!;
    private Node _nothing = null!, _friend = null!;

    public override HomeViewType viewType => HomeViewType.CourseWorkList;

    private CourseWorkInfoNTexture2DPairList Works => Manager.View<MyPageView>().CourseWorks;

    public override bool GoBack() => _popup.GoBack();

    protected override void Build()
    {
        Scroll = this.Scroll().Fill(top: TopBar.Middle + (TopBar.Height / 2) + 14);
        _grid = Scroll.Content.Node.Add<GridLayout>(static grid => (grid.Spacing, grid.FitsHeight, grid.Align, grid.Padding) = (new(CardSet.Gap), true, Corner.Top, new(0, 2 * Edge, 0, Edge)));
        _cards = new CourseWorkSet(_grid, work => _popup.Show(work));
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _title = _bar.Title("");
        _nothing = EmptyPlace.Create(this, Cast.Vezo, "artist-palette").Node;
        _friend = TouchedFriend.Create(this, Cast.Vezo, Corner.Bottom, default, 0.86f).Node;
        _popup = CourseWorkDownloadPopup.Create(this, Manager.Entry.AskGrownUp, OnDelete);
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        (_grid.Columns, _grid.Cell) = Manager.IsTargetTablet ? (2, s_tablet) : (3, s_wide);
        _friend.Rect!.AnchoredPosition = new((Manager.ContentWidth / 2) - 130, Edge);
        ShowCards();
        _popup.OnCameraAspectChanged(Manager);
    }

    protected override async Task Fill()
    {
        await Works.LoadAllTextures();
        ShowCards();
    }

    private void ShowCards()
    {
        var works = Works.Texture2DPairList;
        _title.Text = works.Count > 0 ? CourseWorkWords.GetTitleText(Data.UserInfo.nickname) : CourseWorkWords.GetEmptyText(Data.UserInfo.nickname);
        _nothing.IsSwitchedOn = works.Count == 0;
        // A single row leaves it room.
        _friend.IsSwitchedOn = works.Count > 0 && works.Count <= _grid.Columns;
        _cards.Show(works);
    }

    private void OnDelete(CourseWorkInfoNTexture2DPair work)
    {
        Works.DeleteItem(work);
        ShowCards();
    }
}
