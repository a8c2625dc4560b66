using static Tovana.Contents.Math.MM403.EMM403ObjectType;

namespace Tovana.Contents.Math.MM403;

/// <summary>What is planted in the orchard, and what hangs there.</summary>
internal static class OrchardPictures
{
    private const float Large = 112, Small = 84, Fruit = 92;

    public static Dictionary<EMM403ObjectType, Tree> Plants { get; } = new()
    {
        [MapleTree] = Trees.Maple,
        [MapleTreeBranch] = Trees.Bare,
        [FruitTree] = Trees.Fruit,
        [FruitTreeBranch] = Trees.YoungBare,
    };

    private static readonly Picture s_ginkgo = Picture.Draw("ginkgo leaf", 120, 120, static p =>
    {
        var (yellow, leaf) = (Color.Rgb(0xFFC93A), Shape.Draw(static o => o.Move(0, -30).Curve(-44, -14, -54, 30).Curve(-30, 56, -4, 42).Line(0, 22).Line(4, 42).Curve(30, 56, 54, 30).Curve(44, -14, 0, -30).Close()));
        p.Stroke(Shape.Draw(static o => o.Move(0, -26).Curve(2, -44, 12, -56)), yellow.Darker(0.25f), 7);
        p.Fill(leaf, yellow);
        p.Within(leaf, p =>
        {
            for (var x = -54; x <= 54; x += 18)
                p.Stroke(Shape.Draw(o => o.Move(0, -30).Line(x, 56)), yellow.Darker(0.12f), 3);
        });
    });

    /// <summary>How something that hangs looks, and how high it is.</summary>
    public static (Picture Picture, float Height) Of(EMM403ObjectType type) => type switch
    {
        GinkgoLeaveLarge => (s_ginkgo, Large),
        GinkgoLeaveSmall => (s_ginkgo, Small),
        MapleLeafLarge => (Pictures.Get("maple leaf"), Large),
        MapleLeafSmall => (Pictures.Get("maple leaf"), Small),
        LeafLarge => (Pictures.Get("fallen leaf"), Large),
        LeafSmall => (Pictures.Get("fallen leaf"), Small),
        Apple => (Pictures.Get("red apple"), Fruit),
        Chestnut => (Pictures.Get("chestnut"), Fruit),
        Persimmon => (Things.Persimmon(), Fruit),
        _ => (Pictures.Get("pear"), Fruit),
    };

    public static bool IsTree(int type) => Plants.ContainsKey((EMM403ObjectType)type);

    public static bool IsLeaf(int type) => (EMM403ObjectType)type is >= GinkgoLeaveLarge and <= LeafSmall;

    public static bool IsFruit(int type) => (EMM403ObjectType)type is >= Apple and <= Pear;
}
