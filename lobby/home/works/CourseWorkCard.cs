namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A picture that the child made, in a white frame as from a camera.</summary>
public sealed class CourseWorkCard : Component
{
    private const float Rim = 18, LinesHeight = 88, TitleSize = 34, DateSize = 24, Tilt = 1.2f;

    private Image _frame = null!, _missing = null!;
    private RawImage _picture = null!;
    private TextGraphic _title = null!, _date = null!;
    private CourseWorkInfoNTexture2DPair _pair = null!;

    public static CourseWorkCard Create(Component parent, Action<CourseWorkInfoNTexture2DPair> clicked)
    {
        var frame = parent.Panel(Color.White, 24, "Work");
        frame.HasShadow = true;
        var card = frame.Node.Add<CourseWorkCard>(card => card._frame = frame);
        card.Build();
        frame.TouchButton(() => clicked(card._pair), HomeMainSoundKey.Button);
        return card;
    }

    public void SetUp(CourseWorkInfoNTexture2DPair pair, Vector2 size)
    {
        var work = (_pair = pair).courseWorkInfo;
        _frame.Rect.Size = size;
        // None hangs quite straight.
        Node.LocalAngles = new(0, 0, ((work.uniqueKey % 3) - 1) * Tilt);
        _title.Text = GameDataInfoUtils.FindLectureInfoByLectureId(work.id) is { } lecture ? LectureCatalogue.TitleOf(lecture) : work.title ?? "";
        _date.Text = $"{CourseWorkWords.GetDateText(work)}   {CourseWorkWords.GetSubjectText(work)}".Trim();
        (_picture.Texture, _picture.Node.IsSwitchedOn, _missing.Node.IsSwitchedOn) = (pair.texture2D, pair.texture2D is not null, pair.texture2D is null);
        if (pair.texture2D is not { } texture)
            return;
        // One sees all of it, also the words below an instant photo.
        var window = size - new Vector2(2 * Rim, Rim + LinesHeight);
        _picture.Place(Corner.Middle, size: new Vector2(texture.Width, texture.Height) * MathF.Min(window.X / texture.Width, window.Y / texture.Height));
    }

    private void Build()
    {
        var window = this.Panel(Palette.Paper, 12, "Window").Fill(Rim, LinesHeight, Rim, Rim).Masked(12);
        _picture = new Node("Picture", window.Node).Add<RawImage>();
        _missing = window.Image(new Sprite(Pictures.Get("framed-picture"))).Place(Corner.Middle, size: new(140));
        (window.IsTarget, _picture.IsTarget, _missing.IsTarget) = (false, false, false);
        _title = Line(TitleSize, LinesHeight - 50, UiNodes.Ink, Fonts.Bold);
        _date = Line(DateSize, LinesHeight - 78, UiNodes.Ink.WithAlpha(0.6f), "");
    }

    private TextGraphic Line(float size, float y, Color color, string font)
    {
        var line = this.Text("");
        line.Rect.Span(Corner.BottomLeft, Corner.BottomRight, new(Rim + 4, y), new(-Rim - 4, y + (size * 1.2f)));
        (line.Style, line.Color, line.IsTarget) = (new() { Font = font, Size = size, Align = Corner.Left, Shrinks = true, Wraps = false }, color, false);
        return line;
    }
}
