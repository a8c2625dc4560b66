using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The card by which a child knows a lecture: its picture, and its title and subject for grown-ups. It can show one after the other.</summary>
public sealed class LectureCard : Component, IUiPart
{
    private const float RadiusShare = 0.11f, InsetShare = 0.055f, PictureShape = (float)LecturePictures.Height / LecturePictures.Width, Margin = 0.1f, TitleShare = 0.116f, SubjectShare = 0.083f;

    private Image _ground = null!, _picture = null!;
    private Vector2 _window;
    private TextGraphic _title = null!, _subject = null!;

    public UiRect Rect => Node.Rect!;

    /// <summary>Makes an empty card of this size.</summary>
    public static LectureCard Create(Component parent, Vector2 size)
    {
        var ground = parent.Panel(Color.White, size.X * RadiusShare, "card").Place(new(0.5f), size: size);
        ground.HasShadow = true;
        var card = ground.Node.Add<LectureCard>();
        card.Build(ground, size);
        return card;
    }

    public void Show(SceneDataInfo lecture)
    {
        Node.Name = $"card {lecture.courseCode}";
        _ground.Color = CardColors.Of(lecture);
        var drawing = LectureCatalogue.Find(lecture.courseCode)?.Card ?? Pictures.Star;
        _picture.Sprite = new Sprite(drawing);
        // A whole scene fills the window, a single thing stands in it.
        var scale = _window / drawing.Size;
        _picture.Place(new(0.5f), size: drawing.Size * (drawing.Size.X > drawing.Size.Y ? MathF.Max(scale.X, scale.Y) : MathF.Min(scale.X, scale.Y) * (1 - (2 * Margin))));
        _title.Text = LectureCatalogue.TitleOf(lecture);
        _subject.Text = SubjectOf(lecture);
    }

    private void Build(Image ground, Vector2 size)
    {
        var (radius, inset) = (size.X * RadiusShare, size.X * InsetShare);
        var width = size.X - (2 * inset);
        var height = width * PictureShape;
        _window = new(width, height);
        var window = ground.Panel(Color.White.WithAlpha(0.3f), radius - inset).Place(new(0.5f, 1), new(0, -inset - (height / 2)), new(width, height)).Masked(radius - inset);
        (_ground, _picture) = (ground, window.Image(new Sprite(Pictures.Star), "picture"));
        (_picture.IsTarget, window.IsTarget) = (false, false);
        var rest = size.Y - height - inset;
        var (titleSize, subjectSize) = (width * TitleShare, width * SubjectShare);
        _title = Line(ground, titleSize, (rest / 2) + (subjectSize * 0.6f), width, Fonts.Bold);
        _subject = Line(ground, subjectSize, (rest / 2) - (titleSize * 0.75f), width);
        _subject.Color = Color.White.WithAlpha(0.85f);
    }

    private static TextGraphic Line(Image card, float size, float y, float width, string font = "")
    {
        var line = card.Text("", size, Color.White).Place(new(0.5f, 0), new(0, y), new(width, size * 1.3f));
        line.Style = line.Style with { Font = font, Shrinks = true, Wraps = false };
        return line;
    }

    /// <summary>The subject; in mathematics rather the part of it.</summary>
    private static string SubjectOf(SceneDataInfo lecture) => LectureCodeUtils.GetLectureSubject(lecture.courseCode) switch
    {
        ELectureSubject.None => "",
        ELectureSubject.Math when LectureCatalogue.Find(lecture.courseCode)?.Group.Chapter is { } part => Game.Current.Locales.Text(part),
        var subject => Game.Current.Locales.Text($"SubjectName{subject}"),
    };
}
