namespace Tovana.Contents.Coding.C0761;

/// <summary>Leo, a lion with long legs, and his wardrobe.</summary>
internal static class C0761Model
{
    private static readonly Look s_look = Guests.LookOf("lion") with
    {
        Name = "lion who shows clothes",
        Trousers = Color.Rgb(0x5B7FC4),
        Shoes = Color.Rgb(0x4A4260),
        Build = new(Width: 0.94f, Legs: 1.45f, Head: 0.86f) { Limbs = 0.92f },
        Size = 1,
    };

    private static readonly SkeletonData s_leo = Cast.Of(s_look);

    public static Garment Of(EClothesType clothes) => clothes switch
    {
        EClothesType.Tshirt => Garments.Tshirt(s_look),
        EClothesType.Shirt => Garments.Shirt(s_look),
        EClothesType.Dress => Garments.Dress(s_look),
        EClothesType.Hoodie => Garments.Hoodie(s_look),
        EClothesType.Coat => Garments.Coat(s_look),
        EClothesType.Sweater => Garments.Sweater(s_look),
        _ => throw new ArgumentOutOfRangeException(nameof(clothes), clothes, "Leo has no such clothes."),
    };

    /// <summary>Leo on a round platform, in a white T-shirt.</summary>
    public static PlavoCodingPaint_ModelCustomizeController Add(Node parent, Vector2 at, float size)
    {
        parent.Picture(Platform, at + new Vector2(0, -22), Platform.Size.Y, order: 8);
        var leo = parent.Figure(s_leo, at, size, order: 10);
        var skins = leo.Node.Add<PlavoCodingPaint_ModelSkinController>(static skins =>
            skins.clothesSkinInfos = Enum.GetValues<EClothesType>().ToDictionary(static clothes => $"{clothes}", static clothes => new[] { new CustomAttachmentInfo(Of(clothes)) }));
        return leo.Node.Add<PlavoCodingPaint_ModelCustomizeController>(model => (model.modelSkinController, model.defaultClothesType) = (skins, $"{EClothesType.Tshirt}"));
    }

    private static Picture Platform { get; } = Picture.Draw("platform", 560, 130, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -14), new(540, 96))), Colors.Purple.Darker(0.15f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), new(540, 96))), Colors.Pink.Lighter(0.35f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 8), new(450, 72))), Colors.Pink.Lighter(0.6f));
    });
}
