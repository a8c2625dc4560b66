namespace Tovana.Contents.Exp.E1763;

/// <summary>The list of all whale sharks that the child has found. Whoever is touched says its name, and its card is shown.</summary>
public sealed class E1763_ScrollPopup : Component
{
    private const int Order = 60;
    private const float RowWidth = 520, RowHeight = 98, RowX = -315, FirstRow = 245;

    /// <summary>The chosen one has the colour of the card that tells about it.</summary>
    private static readonly Picture s_chosen = Things.Card("", Colors.Blue, RowWidth, RowHeight), s_other = Things.Card("", Colors.Yellow, RowWidth, RowHeight);

    private readonly List<SpriteRenderer> _rows = [];
    private FilmButtons _buttons = null!;
    private E1763_SharkCard _card = null!;
    private Node _close = null!;
    private TextRenderer _name = null!;
    private Node? _picture;
    private int _selected;
    private bool _isKnown;

    public static E1763_ScrollPopup Add(Node parent)
    {
        var sheet = parent.Picture(Things.Board(1240, 800), new(0, -30), order: Order).Node;
        sheet.IsSwitchedOn = false;
        return sheet.Add<E1763_ScrollPopup>(own =>
        {
            sheet.Picture(OverFilms.Dusk, -sheet.LocalPosition.AsVector2(), order: Order - 1);
            own._buttons = sheet.Add<FilmButtons>();
            sheet.Words(Game.Current.Locales.Text(GlobalStringKeyDefine.E1763_14), new(RowX, 335), 46, Colors.Ink, Order + 1);
            own._card = E1763_SharkCard.Add(sheet, new(290, -20), Order + 1);
            own._name = sheet.Words("", new(375, 270), 40, Colors.Ink, Order + 1);
            own._name.Area = new(350, 120);
            own._close = sheet.Picture(Things.Button(Symbol.Check, Colors.Green, 130), new(290, -300), order: Order + 2).Node;
            own._close.Area(new(130));
        });
    }

    /// <summary>Opens where it was left, and ends when the child closes it.</summary>
    public async Task Read(IReadOnlyList<SerchData> found, CancellationToken token)
    {
        foreach (var row in _rows)
            row.Node.Destroy();
        _rows.Clear();
        _rows.AddRange(found.Select(Row));
        Node.IsSwitchedOn = true;
        Node.PopUp();
        Show(found);
        if (!_isKnown)
            SoundLoader.PlayFromKey(E1763_SoundKey.kr_E1763_pong_13);
        _isKnown = true;
        IReadOnlyList<string> name = [];
        while (true)
        {
            using var untilNext = CancellationTokenSource.CreateLinkedTokenSource(token);
            E1763_NameCreate.Tell(untilNext.Token, name).Forget();
            var pressed = await _buttons.GoOn(E1763_SoundKey.kr_E1763_pong_13, token, [_close, .. _rows.Select(static row => row.Node)]);
            untilNext.Cancel();
            if (pressed == _close)
                break;
            _selected = _rows.FindIndex(row => row.Node == pressed);
            Show(found);
            name = found[_selected].SpokenName;
        }
        Node.IsSwitchedOn = false;
    }

    private SpriteRenderer Row(SerchData data, int i)
    {
        var row = Node.Picture(s_other, new(RowX, FirstRow - (i * (RowHeight + 6))), order: Order + 1);
        row.Node.Area(new(RowWidth, RowHeight));
        row.Node.Picture(Look(data), new(-180, 0), 58, Order + 2);
        row.Node.Words(data.Name, new(70, 4), 30, Colors.Ink, Order + 2).Area = new(300, RowHeight);
        return row;
    }

    private void Show(IReadOnlyList<SerchData> found)
    {
        var data = found[_selected];
        foreach (var (i, row) in _rows.Index())
            row.Sprite = new Sprite(i == _selected ? s_chosen : s_other);
        _picture?.Destroy();
        _picture = Node.Picture(Look(data), new(110, 270), 130, Order + 2).Node;
        _picture.PopUp();
        _name.Text = data.Name;
        _card.WriteAll(data);
    }

    private static Picture Look(SerchData data) => Animals.Get(data.Kind).ToPicture("swim");
}
