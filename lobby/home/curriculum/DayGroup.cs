namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>A day: what it is about, and its lectures. Those of the next day are still locked.</summary>
internal sealed class DayGroup : HomeMain_LectureGroup
{
    private const float SwayDegrees = 5, SwaySeconds = 0.5f, HeadHeight = 116, Edge = 44, DiskSize = 76, Gap = 38, TitleSize = 46, CategorySize = 34, CategoryWidth = 300;
    private static readonly Vector2 s_cardSize = new(346, 400);
    private static readonly string[] s_labPictures = ["test-tube", "telescope", "microscope", "satellite", "light-bulb"];

    private readonly List<HomeMain_LectureCard> _cards = [];
    private Image _sheet = null!, _disk = null!, _lab = null!;
    private TextGraphic _number = null!, _title = null!, _category = null!;
    private LineLayout _row = null!;

    protected override void Build()
    {
        _sheet = Sheet();
        _disk = _sheet.Panel(Color.White, DiskSize / 2, "Number").Place(Corner.TopLeft, new(Edge + (DiskSize / 2), -HeadHeight / 2), new(DiskSize));
        _number = Line(_disk, Color.White, Corner.Middle).Fill(8, 0, 8, 0);
        _title = Line(_sheet, UiNodes.Ink, Corner.Left);
        _title.Rect.Span(Corner.TopLeft, Corner.TopRight, new(Edge + DiskSize + 22, -HeadHeight), new(-Edge - CategoryWidth, 0));
        _category = Line(_sheet, UiNodes.Ink, Corner.Right);
        _category.Rect.Span(Corner.TopRight, Corner.TopRight, new(-Edge - CategoryWidth, -HeadHeight), new(-Edge, 0));
        _category.Style = _category.Style with { Size = CategorySize, Font = "" };
        _lab = _sheet.Image(new Sprite(Pictures.Get(s_labPictures[0])), "Lab").Place(Corner.TopRight, new(-Edge - 40, -HeadHeight / 2), new(84));
        _lab.IsTarget = false;
        _row = _sheet.Row(Gap, "Cards").Fill(top: HeadHeight - 14);
    }

    protected override void Fill(LectureGroupCellInfo info)
    {
        var (day, theme) = (info.Day!, HomeMain_ThemeData.GetThemeInfo(info.Curriculum));
        var isLab = info.Kind == LectureGroupKind.Exp;
        _sheet.Color = isLab ? theme.ExpColor : Color.White;
        _lab.Node.IsSwitchedOn = isLab;
        _lab.Sprite = new Sprite(Pictures.Get(s_labPictures[Math.Max(0, NumberIn(day.background) - 1) % s_labPictures.Length]));
        (_disk.Color, _title.Color, _category.Color) = (theme.Color, theme.Color, theme.Color);
        (_number.Text, _title.Text, _category.Text) = ($"{day.day}", day.title ?? "", isLab ? "" : day.category ?? "");
        var today = Scroller.Today;
        var isLocked = day.day > (today.LastPlayableCurriculumInfo?.day ?? 0);
        for (var i = 0; i < Math.Max(day.courses.Count, _cards.Count); i++)
        {
            if (i == _cards.Count)
                Add();
            if (i >= day.courses.Count)
                _cards[i].Hide();
            else if (isLocked)
                _cards[i].ShowDeactiveType(day.courses[i]);
            else
            {
                _cards[i].Show(day.courses[i]);
                _cards[i].IsMarked = today.CanPlay && day.courses[i] == today.lectureDataInfo && _cards[i].Status == StatusType.Active;
            }
        }
    }

    /// <summary>The cards lag behind a little.</summary>
    protected override void OnJumpToDataIndex(LectureGroupCellInfo stop)
    {
        foreach (var card in _cards)
        {
            Game.Tweens.Complete(card.Node);
            card.Node.LocalAngles = new(0, 0, -Scroller.Direction * SwayDegrees);
            if (Scroller.Direction != 0)
                card.Node.TurnLocalTo(0, SwaySeconds).Ease(Ease.OutQuad);
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        foreach (var card in _cards)
            Game.Tweens.Complete(card.Node);
    }

    /// <summary>The code of a day in the lab ends with the number of its picture: "EXP_2".</summary>
    private static int NumberIn(string? background) => background is { Length: > 4 } && int.TryParse(background.AsSpan(4), out var number) ? number : 0;

    private static TextGraphic Line(Component parent, Color color, Vector2 align)
    {
        var line = parent.Text("");
        (line.Style, line.Color, line.IsTarget) = (new() { Font = Fonts.Bold, Size = TitleSize, Align = align, Shrinks = true, Wraps = false }, color, false);
        return line;
    }

    private void Add()
    {
        var card = HomeMain_LectureCard.Create(_row, s_cardSize);
        card.Clicks.Subscribe(Manager.lectureDataInfo.OnNext).AddTo(card);
        card.LockedClicks.Subscribe(Manager.View<HomeMain_CurriculumView>().OnDeactivatedCardClick).AddTo(card);
        _cards.Add(card);
    }
}
