namespace Tovana.Contents.Exp.E2062;

/// <summary>What the robot could say at one moment of an order. The child chooses.</summary>
/// <param name="Icon">What it is about.</param>
/// <param name="Prompt">The key of the question for the child.</param>
internal sealed record AnswerGroup(Picture Icon, string Prompt, params IReadOnlyList<Answer> Answers)
{
    /// <summary>In the order in which a robot needs them.</summary>
    public static IReadOnlyList<AnswerGroup> All { get; } =
    [
        new(Get("waving hand"), E2062_SoundKey.kr_E2062_po_10,
            new(E2062_SoundKey.kr_E2062_ro_01, Get("waving hand"), Get("smiling face")),
            new(E2062_SoundKey.kr_E2062_ro_02, Get("house"), Get("hot beverage")),
            new(E2062_SoundKey.kr_E2062_ro_03, Get("robot"), Get("bell"))),
        new(CafeCakes.Strawberry, E2062_SoundKey.kr_E2062_po_11,
            new(E2062_SoundKey.kr_E2062_ro_04, Get("shortcake"), Get("red question mark")),
            new(E2062_SoundKey.kr_E2062_ro_05, CafeCakes.Strawberry, CafeCakes.Chocolate)),
        new(Things.Fingers(3), E2062_SoundKey.kr_E2062_po_12,
            new(E2062_SoundKey.kr_E2062_ro_06, Things.Fingers(3), Get("red question mark")),
            new(E2062_SoundKey.kr_E2062_ro_07, Things.Fingers(1), Things.Fingers(2), Things.Fingers(10))),
        new(Get("red heart"), E2062_SoundKey.kr_E2062_po_13,
            new(E2062_SoundKey.kr_E2062_ro_08, Get("face savoring food"), Get("red heart")),
            new(E2062_SoundKey.kr_E2062_ro_09, CafeCakes.Chocolate, Get("running shoe"))),
    ];

    private static Picture Get(string name) => Pictures.Get(name);
}
