using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The card by which a child knows a lecture: its picture, and its title and subject for grown-ups.</summary>
public static class LectureCard
{
    private const float RadiusShare = 0.11f, InsetShare = 0.055f, PictureShape = 1.5f, Margin = 0.1f, TitleShare = 0.116f, SubjectShare = 0.083f, BadgeShare = 0.2f, SoonWidth = 0.72f, SoonHeight = 0.19f;

    public static Image Card(this Component parent, SceneDataInfo lecture, Vector2 size)
    {
        var (radius, inset) = (size.X * RadiusShare, size.X * InsetShare);
        var card = parent.Panel(CardColors.Of(lecture), radius, $"card {lecture.courseCode}").Place(new(0.5f), size: size);
        card.HasShadow = true;
        var width = size.X - (2 * inset);
        var height = width / PictureShape;
        var ground = card.Panel(Color.White.WithAlpha(0.3f), radius - inset).Place(new(0.5f, 1), new(0, -inset - (height / 2)), new(width, height)).Masked(radius - inset);
        var drawing = PictureOf(lecture);
        var margin = drawing.Size.X > drawing.Size.Y ? 0 : height * Margin;
        var picture = ground.Image(new Sprite(drawing), "picture").Fill(margin, margin, margin, margin);
        picture.KeepsShape = true;

        var rest = size.Y - height - inset;
        var title = card.Line(LectureCatalogue.TitleOf(lecture), width * TitleShare, rest * 0.62f, width);
        title.Style = title.Style with { Font = Fonts.Bold };
        card.Line(SubjectOf(lecture), width * SubjectShare, rest * 0.28f, width).Color = Color.White.WithAlpha(0.85f);
        ground.IsTarget = picture.IsTarget = false;
        return card;
    }

    /// <summary>Marks a card at its upper right corner: done, new, ...</summary>
    public static Image Badge(this Image card, Picture icon, Color color)
    {
        var size = card.Rect.Size.X * BadgeShare;
        var badge = card.Panel(Color.White, size / 2, "badge").Place(new(1), new(-card.Rect.Size.X * InsetShare), new(size));
        badge.HasShadow = true;
        var face = badge.Panel(color, size / 2).Fill(size * 0.1f, size * 0.1f, size * 0.1f, size * 0.1f);
        var sign = face.Image(new Sprite(icon)).Fill();
        badge.IsTarget = face.IsTarget = sign.IsTarget = false;
        return badge;
    }

    /// <summary>Says of a card that its lecture is still being made.</summary>
    public static void ComingSoon(this Image card)
    {
        card.Panel(Palette.Night.WithAlpha(0.35f), card.CornerRadius, "veil").Fill().IsTarget = false;
        var (width, height) = (card.Rect.Size.X * SoonWidth, card.Rect.Size.X * SoonHeight);
        var ribbon = card.Panel(Color.White, height / 2, "soon").Place(new(0.5f), new(0, height / 2), new(width, height));
        ribbon.HasShadow = true;
        ribbon.IsTarget = false;
        var text = ribbon.Text(Game.Current.Locales.Text("ComingSoon"), height * 0.55f, Palette.Violet).Fill(height / 3, 0, height / 3, 0);
        text.Style = text.Style with { Font = Fonts.Bold, Shrinks = true, Wraps = false };
    }

    private static TextGraphic Line(this Image card, string text, float size, float y, float width)
    {
        var line = card.Text(text, size, Color.White).Place(new(0.5f, 0), new(0, y), new(width, size * 1.3f));
        line.Style = line.Style with { Shrinks = true, Wraps = false };
        return line;
    }

    /// <summary>The subject; in mathematics rather the part of it.</summary>
    private static string SubjectOf(SceneDataInfo lecture) => LectureCodeUtils.GetLectureSubject(lecture.courseCode) switch
    {
        ELectureSubject.None => "",
        ELectureSubject.Math when LectureCatalogue.Find(lecture.courseCode)?.Group.Chapter is { } part => part.ToString(),
        var subject => Game.Current.Locales.Text($"SubjectName{subject}"),
    };

    private static Picture PictureOf(SceneDataInfo lecture) =>
        Lectures.Find(lecture.courseCode ?? "")?.Thumbnail ?? LectureCatalogue.Find(lecture.courseCode)?.Picture ?? Pictures.Star;
}
