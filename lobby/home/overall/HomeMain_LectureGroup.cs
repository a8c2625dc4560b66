namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>A row of the catalogue. It is built when it comes into sight, and used again for others.</summary>
internal sealed class HomeMain_LectureGroup : Component
{
    public const float TitleHeight = 92, RowHeight = 292 + CardSet.Gap;

    private const float TitleSize = 44, FriendScale = 0.84f;

    private TextGraphic _title = null!;
    private LineLayout _row = null!;
    private CardSet _cards = null!;
    private SkeletonData? _who;
    private Node? _friend;

    public static HomeMain_LectureGroup Create(Node cell, Action<SceneDataInfo> clicked)
    {
        var group = cell.Add<HomeMain_LectureGroup>();
        group._title = group.Text("", name: "Title");
        (group._title.Style, group._title.IsTarget) = (new() { Font = Fonts.Bold, Size = TitleSize, Color = UiNodes.Ink, Align = Corner.Left, Shrinks = true, Wraps = false }, false);
        group._row = group.Row(CardSet.Gap, "Cards");
        group._row.Align = Corner.Left;
        group._cards = new CardSet(group._row, CardSet.StandardSize, clicked);
        return group;
    }

    public static float HeightOf(CatalogueRow row) => RowHeight + (row.Title is null ? 0 : TitleHeight);

    /// <summary>Shows a row in the middle of the screen.</summary>
    public void Show(CatalogueRow row, float width)
    {
        _title.Rect.Span(Corner.Top, Corner.Top, new(-width / 2, -TitleHeight), new(width / 2, 0));
        _row.Rect.Span(Corner.Bottom, Corner.Bottom, new(-width / 2, CardSet.Gap), new(width / 2, RowHeight));
        _title.Text = row.Title ?? "";
        _cards.Show(row.Lectures);
        ShowFriend(row.Friend);
        // It stands in the middle of what the cards leave free.
        if (_friend is not null)
            _friend.Rect!.AnchoredPosition = new((row.Lectures.Count * (CardSet.StandardSize.X + CardSet.Gap) - width) / 2, 0);
    }

    private void ShowFriend(SkeletonData? who)
    {
        if (_who == who)
            return;
        _friend?.Destroy();
        _who = who;
        _friend = who is null ? null : TouchedFriend.Create(_row, who, Corner.BottomRight, default, FriendScale).Node;
        _friend?.GetOrAdd<LayoutElement>().IsLeftOut = true;
    }
}
