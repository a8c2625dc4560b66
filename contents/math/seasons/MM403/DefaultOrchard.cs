using static Tovana.Contents.Math.MM403.EMM403ObjectType;

namespace Tovana.Contents.Math.MM403;

/// <summary>The trees that stand there at the first visit, and what hangs in them.</summary>
internal static class DefaultOrchard
{
    /// <summary>Places in a crown, seen from the foot of its tree.</summary>
    private static readonly Vector2[] s_places = [new(-90, 250), new(10, 330), new(95, 245), new(0, 210), new(-70, 345), new(80, 350)];

    public static (EMM403ObjectType Tree, Vector2 Foot, EMM403ObjectType[] Hanging)[] Trees { get; } =
    [
        (FruitTree, new(-2440, -230), [Pear, Pear, Pear]),
        (MapleTreeBranch, new(-1000, -210), [GinkgoLeaveLarge, GinkgoLeaveLarge, GinkgoLeaveSmall, GinkgoLeaveSmall]),
        (FruitTree, new(-470, -235), [Apple, Apple, Apple]),
        (MapleTree, new(470, -215), [MapleLeafLarge, MapleLeafLarge, MapleLeafSmall, MapleLeafLarge, MapleLeafSmall]),
        (FruitTreeBranch, new(1400, -210), [MapleLeafLarge, MapleLeafLarge, MapleLeafSmall]),
        (FruitTree, new(2040, -235), [Chestnut, Chestnut, Chestnut, Chestnut, Chestnut]),
        (FruitTree, new(2460, -215), [Apple, Apple, Apple]),
        (MapleTreeBranch, new(2860, -230), [LeafLarge, LeafSmall, LeafLarge]),
    ];

    public static void AddTo(MM403_Stage stage)
    {
        foreach (var (type, foot, hanging) in Trees)
        {
            var tree = PlantedTree.Add(stage.Node, OrchardPictures.Plants[type], (int)type, foot);
            stage.characters.Add(tree);
            for (var i = 0; i < hanging.Length; i++)
                stage.characters.Add(stage.Hanging(tree.Node, hanging[i], s_places[i]));
        }
    }
}
