namespace Tovana.Contents.Math.MO642;

/// <summary>Ten fish and some more: the child says how many there are, and sees them in two rows.</summary>
public sealed class MO642_Stage : MO642_FishStage
{
    private const float ShakeSeconds = 0.5f;

    public AnswerRow answers = null!;

    protected override string AskedSum => formula.Seen;

    protected override float SecondsAfterMistake => 0;

    protected override async Task Run()
    {
        await ShowBubbles();
        await Greet();
        SoundLoader.PlayFromKey(MO642_SoundKey.mn617_bubble_2);
        BeginTask(MO642_SoundKey.kr_mo642_na2_02);
        await answers.Rise();
        var right = await Find(answers, react: _ =>
        {
            SoundLoader.PlayFromKey(MO642_SoundKey.c0361_12_blockfail);
            SwellForHelp(answers.Answers.Where(answers.IsRight));
            LetShake().Forget();
        });
        SoundLoader.PlayFromKey(MO642_SoundKey.mo613_11_getcoin02);
        Burst(right);
        await Pause(1);
        answers.Node.ExFadeActive(false, 0.3f);
        await BurstBoth(0.5f);
        await Pause(1);
        if (IsFirstStage)
            await Say(MO642_SoundKey.kr_mo642_na2_03);
        await CountAloud(leftBubble.Fishs);
        await Pause(1);
        await CountAloud(rightBubble.Fishs, from: Ten);
        await Pause(1);
        await Tell();
    }

    /// <summary>As long as a wrong one shakes only the right one can be touched.</summary>
    private async Task LetShake()
    {
        ClickableObject[] wrong = [.. answers.Answers.Where(answer => !answers.IsRight(answer)).Select(static answer => answer.Get<ClickableObject>()!)];
        Array.ForEach(wrong, static answer => answer.Enabled = false);
        await Pause(ShakeSeconds);
        Array.ForEach(wrong, static answer => answer.Enabled = true);
    }
}
