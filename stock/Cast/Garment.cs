namespace Tovana.Stock;

/// <summary>
/// A piece of clothing for anybody on two legs. It is white, so that it can take any colour; seams and buttons are dark, and stay as they are.
/// </summary>
/// <param name="Cloth">What covers the body; it is worn at <see cref="Fit.Waist"/>.</param>
/// <param name="SleeveLength">How much of the arms its sleeves cover, from 0 to 1.</param>
/// <param name="SleeveRoom">How much wider than the arms they are.</param>
/// <param name="Shoulder">Where the right sleeve begins, seen from the hip.</param>
public sealed record Garment(Attachment Cloth, float SleeveLength, float SleeveRoom, Vector2 Shoulder)
{
    private const float ArmWidth = 33, ArmLength = 92, IconSize = 270;

    /// <summary>It alone, with its sleeves, as a picture on a button.</summary>
    public Picture ToPicture(Color color) => Picture.Draw($"{Cloth.Name} {color}", IconSize, IconSize, p => p.At(0, -Cloth.Sprite!.Size.Y * (0.5f - Cloth.Sprite.Pivot.Y), p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(side * (Shoulder.X + 6), Shoulder.Y - 6, side * 46), p => p.Fill(Craft.Box(0, -ArmLength * SleeveLength * 0.4f, ArmWidth + SleeveRoom, (ArmLength * SleeveLength * 0.8f) + 40, 10), color.Darker(0.16f)));
        p.Draw(Cloth.Sprite.Picture!.Tint(color), Rect.Around(new(0, (0.5f - Cloth.Sprite.Pivot.Y) * Cloth.Sprite.Size.Y), Cloth.Sprite.Size));
    }));

    /// <summary>Dresses a figure in it.</summary>
    public void PutOn(Skeleton figure, Color color)
    {
        var skin = new Skin($"{Cloth.Name} {color}").Set($"{Fit.Waist}", Cloth with { Sprite = new Sprite(Cloth.Sprite!.Picture!.Tint(color)) { Pivot = Cloth.Sprite.Pivot } });
        foreach (var arm in ArmsOf(figure.Data, color))
            skin.Set(arm.Name, arm);
        figure.SetSkin(skin);
        figure.SetAttachment($"{Fit.Waist}", Cloth.Name);
    }

    /// <summary>The arms of a figure in its sleeves, when the cloth has this colour. Each has the name of the slot to which it belongs.</summary>
    public IEnumerable<Limb> ArmsOf(SkeletonData figure, Color color) => new[] { "armL", "armR" }
        .Select(arm => figure.DefaultSkin.Find(arm, arm)).OfType<Limb>()
        .Select(arm => arm with { Sleeve = color.Darker(0.1f), SleeveShare = SleeveLength, SleeveRoom = SleeveRoom });
}
