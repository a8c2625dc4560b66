using static Tovana.Lobby.Intro.Script.Intro_SoundKey;

namespace Tovana.Lobby.Intro.Script;

/// <summary>What the friends say and what is heard while they answer a touch.</summary>
internal static class IntroLines
{
    /// <summary>A sound of an answer, and how long after the touch it comes. One that is certain is heard even if another friend was touched meanwhile.</summary>
    public readonly record struct Line(string Key, float Delay = 0, bool IsCertain = false);

    /// <summary>For each friend, in their order, the sounds of all its answers.</summary>
    private static readonly Line[][][] s_answers =
    [
        [[new(bimo_narrList_4)], [new(bimo_narrList_5)], [new(bimo_narrList_6)]],
        [[new(zerodavi_narrList_0)], [new(zerodavi_narrList_1, 0.5f)], [new(zerodavi_narrList_2, 0.7f)]],
        [[new(vovev_narrList_0)], [new(vovev_narrList_1)]],
        [[new(mini_narrList_0)], [new(mini_narrList_1)], [new(mini_narrList_2)]],
        [[new(rudov_narrList_0)], [new(rudov_narrList_1, IsCertain: true), new(rudov_narrList_2, 0.7f)], [new(rudov_narrList_3)]],
        [[new(dozo_narrList_0)], [new(keyboard, 0.5f), new(dozo_narrList_1)], [new(dozo_narrList_2)]],
        [[new(driver, 0.6f), new(driver, 3.1f), new(vezez_narrList_0)], [new(vezez_narrList_1)], [new(explode, 0.3f), new(vezez_narrList_2, 1.2f)]],
    ];

    public static IReadOnlyList<Line> Of(int friend, int answer) => s_answers[friend][answer];
}
