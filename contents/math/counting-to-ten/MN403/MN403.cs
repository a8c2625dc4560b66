namespace Tovana.Contents.Math.MN403;

/// <summary>Counting to three and four: when all animals of a page have been touched, they are counted one after the other.</summary>
public sealed class MN403 : PictureBookEntry
{
    private const float Swelling = 1.2f;

    /// <summary>For each page the task, and what is heard at the first touch and at the next ones.</summary>
    private static readonly (string Task, string Touch, string Again)[] s_sounds =
    [
        (MN403_SoundKey.kr_m_na_275_1, MN403_SoundKey.mn403_07_cat, MN403_SoundKey.mn403_11_catstep_02),
        (MN403_SoundKey.kr_m_na_276_2, MN403_SoundKey.mn403_08_tiger, MN403_SoundKey.mn403_12_tiger_02),
        (MN403_SoundKey.kr_m_na_276_3, MN403_SoundKey.mn403_08_penguin, MN403_SoundKey.mn403_13_penguin_02),
        (MN403_SoundKey.kr_m_na_276_4, MN403_SoundKey.mn403_03_parrot_02, MN403_SoundKey.mn403_14_parrotstep_02),
        (MN403_SoundKey.kr_m_na_276_5, MN403_SoundKey.mn403_15_elephantgrowling_02, MN403_SoundKey.mn403_09_elephant),
        (MN403_SoundKey.kr_m_na_276_6, MN403_SoundKey.mn403_10_sheep, MN403_SoundKey.mn403_16_sheepjump_02),
    ];

    private static readonly string[] s_numbers = [MN403_SoundKey.kr_m_na_01_02, MN403_SoundKey.kr_m_na_02_02, MN403_SoundKey.kr_m_na_03_02, MN403_SoundKey.kr_m_na_04_02];

    /// <summary>A child may touch one animal after the other as fast as it likes.</summary>
    protected override bool CanNextClickObjectNoDelay => true;

    protected override void PlayStageStartSound() => SoundLoader.PlayFromKey(s_sounds[StageIndex].Task);

    protected override void ShowClickFirst(ClickableObjectInfo info)
    {
        SoundLoader.PlayFromKey(s_sounds[StageIndex].Touch);
        React(info.Ani, "reaction");
    }

    protected override void ShowClickAgain(ClickableObjectInfo info)
    {
        SoundLoader.PlayFromKey(s_sounds[StageIndex].Again);
        React(info.Ani, "jump");
        PointToOthers();
    }

    protected override void ShowStageComplete()
    {
        RemoveAllChildrenIn(container);
        CountBack().Forget();
    }

    private async Task CountBack()
    {
        await Pause(2);
        for (var i = 0; i < Characters.Count; i++)
        {
            Characters[i].Node.Pulse(Swelling);
            await Pause(SoundLoader.PlayFromKey(s_numbers[i]) + 0.2f);
        }
        await Pause(0.3f);
        await Pause(SoundLoader.PlayFromKey(Characters.Count == 3 ? MN403_SoundKey.kr_m_na_13_01_02 : MN403_SoundKey.kr_m_na_14_01_02));
        PlayStamp();
        await Pause(0.35f);
        SoundLoader.PlayFromKey(MN403_SoundKey.mn403_05_stamp_02);
        ShakeCharacters();
        await Pause(0.1f);
        ShowNumber();
        await Pause(1);
        SoundLoader.PlayFromKeyWithVolume(MN403_SoundKey.mn401_02_stageclear, 0.6f);
        // The page turns while it rings on.
        if (stageNum < stages.Count)
            await Pause(1);
        CompleteStage();
    }

    private Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);
}
