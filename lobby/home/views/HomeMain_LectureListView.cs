namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All lectures of one list as a wall of cards, which stands again where the child left it.</summary>
public abstract class HomeMain_LectureListView : HomeMain_View
{
    private const float TextSize = 34, Edge = 30;

    private TopBar _bar = null!;
    private TextGraphic _title = null!, _text = null!;
    private ScrollView _scroll = null!;
    private GridLayout _grid = null!;
    private CardSet _cards = null!;
    private Node _nothing = null!;

    /// <summary>What the list is called, what it is about, and what it holds.</summary>
    protected abstract (string Title, string Text, IEnumerable<SceneDataInfo> Lectures) List { get; }

    protected override void Build()
    {
        _scroll = this.Scroll();
        _grid = _scroll.Content.Node.Add<GridLayout>(static grid => (grid.Cell, grid.Spacing, grid.FitsHeight, grid.Align) = (CardSet.StandardSize, new(CardSet.Gap), true, Corner.Top));
        _cards = new CardSet(_scroll.Content, CardSet.StandardSize, Pick);
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _title = _bar.Title("");
        _text = this.Text("", TextSize, UiNodes.Ink.WithAlpha(0.7f), "Description").Place(Corner.Top, new(0, -TopBar.Middle - 74));
        var nothing = this.Box("Nothing").Fill();
        nothing.Friend(Cast.Bimo, "curious", Corner.Middle, new(0, -220));
        nothing.Text(Game.Locales.Text("HomeMain_OverAllView_8"), TextSize * 1.3f).Place(Corner.Middle, new(0, -290), new(900, 70));
        _nothing = nothing.Node;
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        _text.Rect.Size = new(Manager.ContentWidth - (3 * TopBar.Height), TextSize * 1.4f);
        _grid.Columns = Manager.Columns;
    }

    protected override Task Fill()
    {
        var (title, text, lectures) = List;
        (_title.Text, _text.Text) = (title, text);
        var top = TopBar.Middle + (TopBar.Height / 2) + Edge + (text.Length > 0 ? TextSize * 1.4f : 0);
        _scroll.Fill(top: top);
        _grid.Padding = new(0, 2 * Edge, 0, Edge);
        _cards.Show(lectures.WithFewSurprises());
        _nothing.IsSwitchedOn = !_cards.Shown.Any();
        Data.homeDataInfo.SetScrollNormalizedPosByHomeDataInfo(_scroll, viewType);
        return Task.CompletedTask;
    }

    private void Pick(SceneDataInfo lecture)
    {
        Data.homeDataInfo.SetHomeMainScrollNormalizedPos(viewType, _scroll.Position.Y);
        Manager.lectureDataInfo.OnNext(lecture);
    }
}
