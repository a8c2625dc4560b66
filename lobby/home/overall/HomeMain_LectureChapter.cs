namespace Tovana.Lobby.HomeMain.Views.OverAllView;

/// <summary>The head of a chapter of the lab: what it is about, in a picture and for grown-ups in words.</summary>
internal sealed class HomeMain_LectureChapter : Component
{
    public const float Height = 164;

    private const float BandHeight = 120, Bottom = 20, TitleSize = 54, SignSize = 96, SignX = 84, TitleX = 160, LabelSize = 32, LabelHeight = 64, LabelWidth = 320, LabelEdge = 36;

    private static readonly (string Picture, Color Color)[] s_pictures = [("laptop", Palette.Violet), ("robot", Palette.Orange), ("seedling", Palette.Green), ("rocket", Palette.Blue)];

    private Image _band = null!, _sign = null!;
    private TextGraphic _title = null!, _label = null!;

    public static HomeMain_LectureChapter Create(Node cell)
    {
        var chapter = cell.Add<HomeMain_LectureChapter>();
        chapter._band = chapter.Panel(Color.White, BandHeight / 2, "Band");
        chapter._sign = chapter._band.Image(new Sprite(Pictures.Star), "Sign").Place(Corner.Left, new(SignX, 0), new(SignSize));
        chapter._title = chapter._band.Text("", name: "Title").Fill(TitleX, 0, TitleX, 0);
        chapter._title.Style = new() { Font = Fonts.Bold, Size = TitleSize, Color = Color.White, Align = Corner.Left, Shrinks = true, Wraps = false };
        var label = chapter._band.Panel(Color.White, LabelHeight / 2, "Label").Place(Corner.Right, new(-LabelEdge - (LabelWidth / 2), 0), new(LabelWidth, LabelHeight));
        chapter._label = label.Text("", name: "Category").Fill(LabelSize / 2, 0, LabelSize / 2, 0);
        chapter._label.Style = new() { Font = Fonts.Bold, Size = LabelSize, Color = UiNodes.Ink, Align = Corner.Middle, Shrinks = true, Wraps = false };
        label.IsTarget = chapter._label.IsTarget = chapter._band.IsTarget = chapter._sign.IsTarget = chapter._title.IsTarget = false;
        return chapter;
    }

    public void Show(CatalogueRow row, float width)
    {
        var (picture, color) = s_pictures[(row.Chapter - 1) % s_pictures.Length];
        _band.Rect.Span(Corner.Bottom, Corner.Bottom, new(-width / 2, Bottom), new(width / 2, Bottom + BandHeight));
        (_band.Color, _sign.Sprite, _title.Text) = (color, new Sprite(Pictures.Get(picture)), row.Title ?? "");
        _label.Text = row.Category ?? "";
        _label.Node.Parent!.IsSwitchedOn = !string.IsNullOrWhiteSpace(row.Category) && row.Category != row.Title;
    }
}
