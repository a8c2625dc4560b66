namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A picture that the child made, in a white frame as from a camera. It is fetched when the card comes into view.</summary>
public sealed class CourseWorkCard : Component
{
    private const float Rim = 18, LinesHeight = 88, TitleSize = 34, DateSize = 24, Tilt = 1.2f;

    private Image _frame = null!, _missing = null!;
    private RawImage _picture = null!;
    private TextGraphic _title = null!, _date = null!;
    private CourseWorkInfoNTexture2DPair _pair = null!;
    private bool _isLoaded, _isPlaced;

    /// <summary>Whether one sees it, or will in a moment.</summary>
    private bool IsNear
    {
        get
        {
            var (card, screen) = (_frame.Rect.WorldCorners, Node.FindAbove<HomeMainViewManager>()!.Node.Rect!.WorldCorners);
            var (bottom, top) = (card[0].Y, card[1].Y);
            return top > screen[0].Y - (top - bottom) && bottom < screen[1].Y + (top - bottom);
        }
    }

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
        if (pair != _pair)
            Unload();
        var work = (_pair = pair).courseWorkInfo;
        _frame.Rect.Size = size;
        // None hangs quite straight.
        Node.LocalAngles = new(0, 0, ((work.uniqueKey % 3) - 1) * Tilt);
        _title.Text = GameDataInfoUtils.FindLectureInfoByLectureId(work.id) is { } lecture ? LectureCatalogue.TitleOf(lecture) : work.title ?? "";
        _date.Text = $"{CourseWorkWords.GetDateText(work)}   {CourseWorkWords.GetSubjectText(work)}".Trim();
        ShowPicture();
        _isPlaced = false;
    }

    protected override void OnUpdate()
    {
        // Only after a frame it hangs where it belongs.
        if (!_isPlaced || IsNear == _isLoaded)
        {
            _isPlaced = true;
            return;
        }
        if (_isLoaded)
            Unload();
        else
            Load(_pair).Forget();
    }

    protected override void OnDisable() => Unload();

    private async Task Load(CourseWorkInfoNTexture2DPair pair)
    {
        _isLoaded = true;
        await pair.LoadTexture2D();
        if (IsAlive && _isLoaded && pair == _pair)
            ShowPicture();
    }

    private void Unload()
    {
        if (!_isLoaded)
            return;
        _isLoaded = false;
        (_picture.Texture, _picture.Node.IsSwitchedOn) = (null, false);
        _pair.UnloadTexture2D();
    }

    private void ShowPicture()
    {
        var texture = _isLoaded ? _pair.texture2D : null;
        (_picture.Texture, _picture.Node.IsSwitchedOn, _missing.Node.IsSwitchedOn) = (texture, texture is not null, texture is null && _isLoaded);
        if (texture is null)
            return;
        // One sees all of it, also the words below an instant photo.
        var window = _frame.Rect.Size - new Vector2(2 * Rim, Rim + LinesHeight);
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
