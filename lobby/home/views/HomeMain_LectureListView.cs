namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All lectures of one list as a wall of cards, which stands again where the child left it.</summary>
public abstract class HomeMain_LectureListView : HomeMain_View
{
    private const float TextSize = 34, Edge = 30;

    private TopBar _bar = null!;
    private TextGraphic _title = null!, _text = null!;
    private GridLayout _grid = null!;
    private CardSet _cards = null!;
    private Node _nothing = null!, _friend = null!;

    /// <summary>What the list is called, what it is about, and what it holds.</summary>
    protected abstract (string Title, string Text, IEnumerable<SceneDataInfo> Lectures) List { get; }

    /// <summary>What is missing while the list is empty.</summary>
    protected virtual string Sign => "red-heart";

    /// <summary>Who keeps company to a short list.</summary>
    protected virtual SkeletonData Friend => Cast.Bimo;

    protected override void Build()
    {
        Scroll = this.Scroll();
        _grid = Scroll.Content.Node.Add<GridLayout>(static grid => (grid.Cell, grid.Spacing, grid.FitsHeight, grid.Align) = (CardSet.StandardSize, new(CardSet.Gap), true, Corner.Top));
        _cards = new CardSet(Scroll.Content, CardSet.StandardSize, lecture => Leave(() => Manager.lectureDataInfo.OnNext(lecture)));
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _title = _bar.Title("");
        _text = this.Text("", TextSize, UiNodes.Ink.WithAlpha(0.7f), "Description").Place(Corner.Top, new(0, -TopBar.Middle - 74));
        _nothing = EmptyPlace.Create(this, Cast.Bimo, Sign).Node;
        _friend = TouchedFriend.Create(this, Friend, Corner.BottomRight, new(-Edge * 8, Edge), 0.86f).Node;
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        _text.Rect.Size = new(Manager.ContentWidth - (3 * TopBar.Height), TextSize * 1.4f);
        _grid.Columns = Manager.Columns;
        var side = MathF.Max(0, (Manager.Node.Rect!.Size.X - Manager.ContentWidth) / 2);
        (_grid.Padding, _grid.Align) = (new(side, 2 * Edge, side, Edge), Corner.TopLeft);
        _friend.Rect!.AnchoredPosition = new(-side - 130, Edge);
        KeepCompany();
    }

    protected override Task Fill()
    {
        var (title, text, lectures) = List;
        (_title.Text, _text.Text) = (title, text);
        var top = TopBar.Middle + (TopBar.Height / 2) + Edge + (text.Length > 0 ? TextSize * 1.4f : 0);
        Scroll!.Fill(top: top);
        _cards.Show(lectures.WithFewSurprises());
        KeepCompany();
        return Task.CompletedTask;
    }

    /// <summary>Where a few cards leave room, a friend stands.</summary>
    private void KeepCompany()
    {
        _cards.KeepFree(Manager.Columns);
        var count = _cards.Shown.Count();
        _nothing.IsSwitchedOn = count == 0;
        _friend.IsSwitchedOn = count > 0 && count <= (2 * Manager.Columns) - 2;
    }
}
