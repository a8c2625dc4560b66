/*
 * Chooses the sound for each event of MN402 and passes its key to SoundLoader. Page sounds come
 * from parallel tables indexed by the lecture's StageIndex, read at the moment of playing. Number
 * sounds are indexed by a count less one, and the remaining sounds are the same on every page.
 */
namespace Tovana.Contents.Math.MN402;

/// <summary>What is heard on each page.</summary>
public sealed class MN402SoundControl(MN402 lecture)
{
    /// <summary>
    /// Has one entry per page in the order of MN402Scene's pages; a new page needs an entry at the
    /// same place in all four page tables.
    /// </summary>
    private static readonly string[] s_stageStartNarKeys =
    [
        MN402_SoundKey.kr_m_na_274_1, MN402_SoundKey.Sky, MN402_SoundKey.Meadow,
        MN402_SoundKey.Road, MN402_SoundKey.Kitchen, MN402_SoundKey.Snow,
    ];

    private static readonly string[] s_targetClickSoundKeys =
    [
        MN402_SoundKey.mn402_04_robot02, MN402_SoundKey.mn403_04_airplane, MN402_SoundKey.mn402_05_monster_02,
        MN402_SoundKey.mn402_03_toycar, MN402_SoundKey.kr_m_fema_33_01, MN402_SoundKey.mn402_06_shovel,
    ];

    private static readonly string[] s_targetClickRetrySoundKeys =
    [
        MN402_SoundKey.mn402_04_robot02, MN402_SoundKey.mn403_04_airplane, MN402_SoundKey.mn402_10_monsterfootstep,
        MN402_SoundKey.mn402_11_carhorn, MN402_SoundKey.kr_m_fema_33_01, MN402_SoundKey.kr_m_fema_33_01,
    ];

    /// <summary>
    /// Heard together with the retry sound of the same page: index 2 plays footsteps and the
    /// monster, index 5 a voice key and the shovel.
    /// </summary>
    private static readonly string[] s_targetClickRetry2NdSoundKeys = ["", "", MN402_SoundKey.mn402_05_monster, "", "", MN402_SoundKey.mn402_06_shovel];
    private static readonly string[] s_countingNumberSoundKeys = [MN402_SoundKey.kr_m_na_01_02, MN402_SoundKey.kr_m_na_02_02];
    /// <summary>
    /// The last number is said with these keys and not the counting ones; a count of 2 takes index
    /// 1.
    /// </summary>
    private static readonly string[] s_stageNumberSoundKeys = [MN402_SoundKey.kr_m_na_11_01_02, MN402_SoundKey.kr_m_na_12_01_02];

    public void PlayStageStartSound() => SoundLoader.PlayFromKey(s_stageStartNarKeys[lecture.StageIndex]);

    public void PlayStageCharClickSound() => SoundLoader.PlayFromKey(s_targetClickSoundKeys[lecture.StageIndex]);

    /// <summary>
    /// Takes 1 or 2; any other count falls outside the table and throws.
    /// </summary>
    public static void PlayCounterSound(int count) => SoundLoader.PlayFromKey(s_countingNumberSoundKeys[count - 1]);

    public void PlayStageCharClickAgainSound()
    {
        // Both keys are started without waiting for each other, and a key of length zero is passed
        // over.
        foreach (var keys in new[] { s_targetClickRetrySoundKeys, s_targetClickRetry2NdSoundKeys })
            if (keys[lecture.StageIndex] is { Length: > 0 } key)
                SoundLoader.PlayFromKey(key);
    }

    /// <summary>Says how many there are on the page.</summary>
    public static void PlayNumberSound(int count, Action callback) => SoundLoader.PlayFromKey(s_stageNumberSoundKeys[count - 1], callback);

    public static void PlayBangSound() => SoundLoader.PlayFromKey(MN402_SoundKey.mn402_06_stamp_02);

    public static void PlayBookMoveSound() => SoundLoader.PlayFromKey(MN402_SoundKey.mn402_08_bookmove_02);
}
