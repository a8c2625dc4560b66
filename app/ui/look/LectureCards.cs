namespace Tovana.Common.Script.Manager.Look;

/// <summary>Puts lecture cards where they are seen, and marks on them.</summary>
public static class LectureCards
{
    private const float BadgeShare = 0.2f, InsetShare = 0.055f;

    /// <summary>The card of a lecture; it can be made a button.</summary>
    public static Image Card(this Component parent, SceneDataInfo lecture, Vector2 size)
    {
        var card = LectureCard.Create(parent, size);
        card.Show(lecture);
        return card.Node.Get<Image>()!;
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
}
