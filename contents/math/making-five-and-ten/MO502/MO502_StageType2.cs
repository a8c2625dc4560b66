namespace Tovana.Contents.Math.MO502;

/// <summary>With flags.</summary>
public sealed class MO502_StageType2 : MO502_Stage
{
    /// <summary>Whether the child sees flags for the first time.</summary>
    public bool isNew;

    protected override string Rule => MO502_SoundKey.kr_mo502_na2_04;

    protected override string ChangeSound(bool isUp) => MO502_SoundKey.c0161_15_poof;

    private Task MoveAll(bool isUp) => Task.WhenAll(characterHands.Concat(quizHands).Select(hand => hand.Move(isUp)));

    protected override async Task Begin()
    {
        await Pause(0.6f);
        if (!isNew)
            return;
        SoundLoader.PlaySfxFromKey(ChangeSound(true));
        await Task.WhenAll(Say(MO502_SoundKey.Flags), MoveAll(true));
        await MoveAll(false);
    }
}
