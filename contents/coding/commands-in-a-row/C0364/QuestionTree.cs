namespace Tovana.Contents.Coding.C0364;

/// <summary>
/// A tree of questions, numbered from its root, which is 1: "yes" leads from node i to 2i, "no" to 2i + 1. Whoever has answered all the way down
/// knows the animal there.
/// </summary>
public static class QuestionTree
{
    public const int Root = 1;

    /// <summary>What each node asks, and why "yes" or "no" is right there for whoever answers otherwise.</summary>
    public static IReadOnlyDictionary<int, (string Question, string Yes, string No)> Questions { get; } = new Dictionary<int, (string, string, string)>
    {
        [1] = (C0364_SoundKey.kr_c0364_mch_01, C0364_SoundKey.Sea, C0364_SoundKey.Land),
        [2] = (C0364_SoundKey.kr_c0364_mch_02, C0364_SoundKey.Ice, C0364_SoundKey.NoIce),
        [3] = (C0364_SoundKey.kr_c0364_mch_05, C0364_SoundKey.Wings, C0364_SoundKey.NoWings),
        [4] = (C0364_SoundKey.kr_c0364_mch_03, C0364_SoundKey.Trunk, C0364_SoundKey.NoTrunk),
        [5] = (C0364_SoundKey.Growth, C0364_SoundKey.Horn, C0364_SoundKey.NoHorn),
        [7] = (C0364_SoundKey.kr_c0364_mch_04, C0364_SoundKey.Antlers, C0364_SoundKey.NoAntlers),
    };

    /// <summary>What is known of whoever is below a node.</summary>
    public static IReadOnlyDictionary<int, string> Known { get; } = new Dictionary<int, string>
    {
        [2] = C0364_SoundKey.kr_c0364_po_06,
        [3] = C0364_SoundKey.kr_c0364_po_07,
        [4] = C0364_SoundKey.kr_c0364_po_08,
        [5] = C0364_SoundKey.kr_c0364_po_09,
        [6] = C0364_SoundKey.kr_c0364_po_14,
        [7] = C0364_SoundKey.kr_c0364_po_15,
        [8] = C0364_SoundKey.kr_c0364_po_11,
        [9] = C0364_SoundKey.kr_c0364_po_10,
        [10] = C0364_SoundKey.LongTooth,
        [11] = C0364_SoundKey.SmoothHead,
        [14] = C0364_SoundKey.kr_c0364_po_12,
        [15] = C0364_SoundKey.kr_c0364_po_13,
    };

    /// <summary>The nodes on the way to a goal, without the root.</summary>
    public static IReadOnlyList<int> WayTo(int goal)
    {
        var way = new List<int>();
        for (var node = goal; node > Root; node /= 2)
            way.Insert(0, node);
        return way;
    }

    /// <summary>Whether the first question, about the sea, was answered with "no" on the way there.</summary>
    public static bool IsOnLand(int node) => WayTo(node)[0] != 2 * Root;

    /// <summary>Whether "yes" led to this node.</summary>
    public static bool IsYes(int node) => node % 2 == 0;
}
