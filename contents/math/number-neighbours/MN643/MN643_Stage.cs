namespace Tovana.Contents.Math.MN643.Scripts;

/// <summary>Islands up to a hundred get their numbers back.</summary>
public sealed class MN643_Stage : LostIslandsStage
{
    /// <summary>How many numbers there are to choose from.</summary>
    public const int QuizCount = 5;

    private const int Last = 100;

    /// <summary>Tells of a missing number whether fog lies behind it.</summary>
    public Func<int, bool> isFoggy = static _ => false;

    protected override (string Place, string Wrong, string Land, string Fog, string Clear) Sounds =>
        (MN643_SoundKey.mn417_touchon_1, MN643_SoundKey.c0162_04_boing, MN643_SoundKey.mn621_move1, MN643_SoundKey.mn642_smog2, MN643_SoundKey.mn407_05_firecrackerbang);

    protected override string QuestionKey => IsInFog ? MN643_SoundKey.kr_mn643_na2_06 : MN643_SoundKey.kr_mn643_na2_08;

    protected override string LaterKey => MN643_SoundKey.QuestionMarkFirst;

    protected override string HintKey => MN643_SoundKey.ReadOn;

    protected override (string Story, string Task) Fog => (MN643_SoundKey.kr_mn643_na2_05, MN643_SoundKey.kr_mn643_na2_06);

    protected override bool PraisesFirst => true;

    protected override string PraiseKey => MN643_SoundKey.Praise[Index];

    protected override bool IsFoggy(int number) => isFoggy(number);

    /// <summary>First numbers from all around, later those that follow.</summary>
    protected override IEnumerable<int> OthersThan(int right) => IsFirstStage
        ? [right + 3 < Last ? right + 3 : right - 5, right - 3, right + 10 < Last ? right + 10 : right - 6, right - 4]
        : Enumerable.Range(right + 1, QuizCount - 1).Select(static number => number switch
        {
            Last + 1 => 94,
            Last + 2 => 95,
            Last + 3 => 93,
            Last + 4 => 92,
            _ => number,
        });

    protected override Task Introduce() => IsFirstStage
        ? ShowRow(MN643_SoundKey.kr_mn643_na2_03, MN643_SoundKey.kr_mn643_na2_04, seconds: 4.4f)
        : Say(IsLastStage ? MN643_SoundKey.kr_mn643_na2_05 : MN643_SoundKey.InARow);
}
