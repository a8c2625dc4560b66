namespace Tovana.Contents.Math.MM403;

/// <summary>All that can stand in the orchard. Orchards are kept with these numbers.</summary>
public enum EMM403ObjectType
{
    None,
    MapleTree,
    MapleTreeBranch,
    GinkgoLeaveLarge,
    GinkgoLeaveSmall,
    MapleLeafLarge,
    MapleLeafSmall,
    LeafLarge,
    LeafSmall,
    FruitTree,
    FruitTreeBranch,
    Apple,
    Chestnut,
    Persimmon,
    Pear,

    /// <summary>From here on friends and animals have their numbers.</summary>
    FirstFriend,
}
