namespace Tovana.Contents.Exp.E2061;

/// <summary>Vezez writes to Bimo. Who touches the picture that he sends is in his café.</summary>
public sealed class E2061_Stage1 : MessageStage
{
    private const float AnswerSeconds = 2, WonderSeconds = 1.5f;

    public SkeletonRenderer bimo = null!;

    /// <summary>The picture of the full café.</summary>
    public FilmButton clickObj = null!;

    protected override async Task Run()
    {
        messageManager.Show();
        await Receive(E2061_SoundKey.FullOfGuests, Pictures.Get("hot beverage"), Pictures.Get("cat face"), Pictures.Get("bird"));
        bimo.State.PlayOnce("surprise");
        SoundLoader.PlayFromKey(E2061_SoundKey.SoMany);
        await Pause(AnswerSeconds);
        await Receive(E2061_SoundKey.LookAtThis, Pictures.Get("camera"));
        bimo.State.PlayOnce("curious");
        await Pause(WonderSeconds);
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.e0261_01_recieve_02);
        var touched = clickObj.Press(E2061_SoundKey.kr_E2061_bi_01, Visit);
        ShowNextMove(Visit).Forget();
        await touched;
        CompleteStage();
    }
}
