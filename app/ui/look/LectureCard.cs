using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The card by which a child knows a lecture: its picture, and its title and subject for grown-ups.</summary>
public static class LectureCard
{
    private const float Radius = 44, Inset = 22, PictureShape = 1.5f, TitleShare = 0.32f, SubjectShare = 0.2f, BadgeShare = 0.2f;

    public static Image Card(this Component parent, SceneDataInfo lecture, Vector2 size)
    {
        var card = parent.Panel(CardColors.Of(lecture), Radius, $"card {lecture.courseCode}").Place(new(0.5f), size: size);
        card.HasShadow = true;
        var width = size.X - (2 * Inset);
        var height = width / PictureShape;
        var ground = card.Panel(Color.White.WithAlpha(0.3f), Radius - Inset).Place(new(0.5f, 1), new(0, -Inset - (height / 2)), new(width, height)).Masked(Radius - Inset);
        var picture = ground.Image(new Sprite(PictureOf(lecture)), "picture").Fill();
        picture.KeepsShape = true;

        var rest = size.Y - height - Inset;
        var title = card.Line(lecture.title, rest * TitleShare, rest * 0.62f, width);
        title.Style = title.Style with { Font = Fonts.Bold };
        card.Line(SubjectOf(lecture), rest * SubjectShare, rest * 0.28f, width).Color = Color.White.WithAlpha(0.85f);
        ground.IsTarget = picture.IsTarget = false;
        return card;
    }

    /// <summary>Marks a card at its upper right corner: done, new, ...</summary>
    public static Image Badge(this Image card, Picture icon, Color color)
    {
        var size = card.Rect.Size.X * BadgeShare;
        var badge = card.Panel(Color.White, size / 2, "badge").Place(new(1), new(-Inset), new(size));
        badge.HasShadow = true;
        var face = badge.Panel(color, size / 2).Fill(size * 0.1f, size * 0.1f, size * 0.1f, size * 0.1f);
        var sign = face.Image(new Sprite(icon)).Fill();
        badge.IsTarget = face.IsTarget = sign.IsTarget = false;
        return badge;
    }

    private static TextGraphic Line(this Image card, string text, float size, float y, float width)
    {
        var line = card.Text(text, size, Color.White).Place(new(0.5f, 0), new(0, y), new(width, size * 1.3f));
        line.Style = line.Style with { Shrinks = true, Wraps = false };
        return line;
    }

    private static string SubjectOf(SceneDataInfo lecture) => lecture.courseCode?.FirstOrDefault() switch
    {
        'M' => Word("Math"),
        'L' => Word("Logic"),
        'C' => Word("Coding"),
        'E' => Word("Experimental"),
        'S' => Word("Social"),
        _ => "",
    };

    private static string Word(string subject) => Game.Current.Locales.Text($"SubjectName{subject}");

    private static Picture PictureOf(SceneDataInfo lecture) => Lectures.Find(lecture.courseCode ?? "")?.Thumbnail ?? Pictures.Get("star");
}
