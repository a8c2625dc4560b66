using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>The faces of all children: who touches its own plays.</summary>
internal sealed class ChildrenView(Page page, IFamily family, Action<Child?> answer)
{
    private const int MostInRow = 4;
    private const float FaceSize = 270, RingWidth = 14, NameSize = 52, NameBelow = 190, ColumnStep = 350, NameWidth = ColumnStep - 20, RowStep = 400, SmallFace = 0.86f, RoomForFriends = 1700;

    private static readonly Color s_plus = Color.Rgb(0xC9BFF5);

    private UiRect? _question;

    private Locales Words => page.Game.Locales;

    public void Show()
    {
        ShowFaces();
        _question = page.Box("Question");
        _question.KeepAsking("FamilyWhoPlays").Forget();
    }

    private void ShowFaces() => page.Show(Words.Text("FamilyWhoPlays"), () => answer(null), frame =>
    {
        if (frame.Size.X >= RoomForFriends)
        {
            frame.Friend(Cast.Bimo, "greeting", Corner.BottomLeft, new(170, 40), 0.85f);
            frame.Friend(Cast.Vezez, "greeting", Corner.BottomRight, new(-170, 40), 0.85f);
        }
        var children = family.Children;
        var count = Math.Min(children.Count + 1, IFamily.MostChildren);
        for (var i = 0; i < count; i++)
        {
            var place = PlaceOf(i, count);
            var item = frame.Box("Child").Place(new(0.5f), place.Position, new(FaceSize));
            item.Node.LocalScale = new(place.Scale);
            if (i < children.Count)
                AddChild(item, children[i]);
            else
                AddPlus(item);
        }
    }, isForChildren: true);

    private void AddChild(UiRect item, Child child)
    {
        var ring = item.RingedPortrait(child.Picture, FaceSize, RingWidth, child.Name, child.Id == family.Chosen.Id);
        var name = item.Text(child.Name, NameSize);
        name.Style = name.Style with { Font = Fonts.Bold, Shrinks = true, LineHeight = 1 };
        // A long name has two lines.
        var isLong = name.Style.Measure(child.Name).X > NameWidth;
        name.Text = isLong ? child.Name.Replace("-", "-\n", StringComparison.Ordinal) : child.Name;
        name.Place(new(0.5f), new(0, -NameBelow - (isLong ? NameSize / 2 : 0)), new(NameWidth, NameSize * (isLong ? 2.1f : 1.4f)));
        ring.TouchButton(() =>
        {
            if (page.Save(() => family.Choose(child.Id)))
                answer(family.Chosen);
        });
    }

    /// <summary>A new child is a matter for grown-ups.</summary>
    private void AddPlus(UiRect item)
    {
        item.RoundButton(Icons.Plus, s_plus, FaceSize * 0.9f, () =>
        {
            if (_question.Alive())
                _question.Node.Destroy();
            page.AskParent(AddNew, page.EndQuestion);
        });
        item.Text(Words.Text("FamilyNewChild"), NameSize * 0.8f, UiNodes.Ink.WithAlpha(0.7f)).Place(new(0.5f), new(0, -NameBelow), new(ColumnStep, NameSize * 1.4f));
    }

    private void AddNew() => new ChildForm(page, family, null, Show).Show();

    /// <summary>Up to four stand in one row, more in two.</summary>
    private static (Vector2 Position, float Scale) PlaceOf(int index, int count)
    {
        if (count <= MostInRow)
            return (new((index - ((count - 1) / 2f)) * ColumnStep, 70), 1);
        var inRow = (count + 1) / 2;
        var (row, column) = (index / inRow, index % inRow);
        var here = row == 0 ? inRow : count - inRow;
        return (new((column - ((here - 1) / 2f)) * ColumnStep * 1.1f, 130 - (row * RowStep)), SmallFace);
    }
}
