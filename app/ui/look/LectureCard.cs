using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>The card by which a child knows a lecture: its picture, and its title for grown-ups.</summary>
public static class LectureCard
{
    private const float Radius = 44, Inset = 22, TitleHeight = 110;

    public static Image Card(this Component parent, SceneDataInfo lecture, Vector2 size)
    {
        var color = CardColors.Of(lecture);
        var card = parent.Panel(color, Radius, $"card {lecture.courseCode}").Place(new(0.5f), size: size);
        card.Panel(Color.White.WithAlpha(0.3f), Radius - Inset).Fill(Inset, TitleHeight, Inset, Inset).IsTarget = false;
        var picture = card.Image(new Sprite(PictureOf(lecture)), "picture").Fill(Inset * 2, TitleHeight + Inset, Inset * 2, Inset * 2);
        (picture.KeepsShape, picture.IsTarget) = (true, false);
        card.Text(lecture.title, 44, Color.White, "title").Place(new(0.5f, 0), new(0, TitleHeight / 2), new(size.X - (Inset * 2), TitleHeight)).IsTarget = false;
        return card;
    }

    private static Picture PictureOf(SceneDataInfo lecture) => Lectures.Find(lecture.courseCode ?? "")?.Thumbnail ?? Pictures.Get("star");
}
