using Clothes = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_ClothesType;
using HairColor = Tovana.Contents.Coding.C1162.C1162_CodingStage.C1162_HairColor;

namespace Tovana.Contents.Coding.C1162;

/// <summary>The three singers, their wardrobe and their hair.</summary>
internal static class C1162_Singers
{
    private static readonly Color s_black = Color.Rgb(0x2F2630), s_yellow = Color.Rgb(0xF7CB45), s_red = Color.Rgb(0xD8452E), s_blue = Color.Rgb(0x3F9BF0), s_pink = Color.Rgb(0xFF7FC0);

    /// <summary>Two strands on each side, and the lower half.</summary>
    private static readonly Shape s_strands = new[] { -76, -34, 34, 76 }.Select(static x => Craft.Box(x, 100, 20, 400)).Aggregate(static (all, strand) => all.Add(strand)), s_tips = Craft.Box(0, -20, 400, 200);

    private static readonly Look[] s_looks = [.. new[] { "girl", "boy", "child" }.Select(static name => Guests.LookOf(name) with
    {
        Name = $"{name} who sings",
        Build = new(Width: 0.88f, Legs: 1.4f, Head: 0.88f) { Limbs = 0.86f },
        Size = 1,
        Hair = s_black,
        // Whoever gets sunglasses has no others below them.
        HasGlasses = false,
    })];

    private static readonly SkeletonData[] s_singers = [.. s_looks.Select(Cast.Of)];

    public static Outfit Add(Node parent, int singer, Vector2 at, float size) => parent.Model(s_singers[singer], at, size, clothes => Of(clothes, s_looks[singer]), Clothes.Tshirts);

    public static Picture Icon(Clothes clothes) => Of(clothes, s_looks[0]).ToPicture(PaintAndCodeScene.Undyed);

    /// <summary>A head of hair, seen from behind.</summary>
    public static Picture Icon(HairColor color) => HairOf(s_looks[0], color).Last().Sprite!.Picture!;

    public static IEnumerable<Attachment> HairOf(Outfit singer, HairColor color) => HairOf(s_looks[Array.IndexOf(s_singers, singer.Figure.Data)], color);

    private static IEnumerable<Attachment> HairOf(Look look, HairColor color) => color switch
    {
        HairColor.Black => Hair.Dyed(look, s_black),
        HairColor.Yellow => Hair.Dyed(look, s_yellow),
        HairColor.Red => Hair.Dyed(look, s_red),
        HairColor.HighlightBlue => Hair.Dyed(look, s_black, s_blue, s_strands),
        HairColor.HighlightPink => Hair.Dyed(look, s_yellow, s_pink, s_strands),
        _ => Hair.Dyed(look, s_blue, s_pink, s_tips),
    };

    private static Garment Of(Clothes clothes, Look look) => clothes switch
    {
        Clothes.Tshirts => Garments.Tshirt(look),
        Clothes.Hoodie => Garments.Hoodie(look),
        Clothes.Shirts => Garments.Shirt(look),
        Clothes.Jacket => Garments.Jacket(look),
        Clothes.Windbreaker => Garments.Windbreaker(look),
        _ => Garments.Jersey(look),
    };
}
