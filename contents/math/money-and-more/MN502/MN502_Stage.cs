namespace Tovana.Contents.Math.MN502;

/// <summary>With all its cards the rocket is ready. It flies when the child presses the button, or by itself after a while.</summary>
public sealed class MN502_Stage : CardRound
{
    private const float Patience = 9;

    public MN502_Lever lever = null!;
    public ParticleSystem clearEffect = null!;

    protected override string TakenSound => MN502_SoundKey.mn502_04_dragtouch;

    protected override string PlacedSound => MN502_SoundKey.mn502_05_objectdrop;

    protected override string Beside => MN502_SoundKey.Beside;

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(MN502_SoundKey.mn502_03_rocketready);
        lever.GetReady();
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MN502_SoundKey.mn502_08_buttonin_03);
        lever.ShowButton();
        // Whoever presses it at once needn't listen to the end.
        SoundLoader.PlayFromKey(result);
        OpenTurn(result);
        var patience = Wait.Seconds(Patience, Visit);
        await Wait.Until(() => lever.IsPushed || patience.IsCompleted, Visit);
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MN502_SoundKey.mn502_06_button_03);
        // It lifts off slowly, and leaves with the last word.
        SoundLoader.PlayFromKey(MN502_SoundKey.countdown);
        await Pause(0.5f);
        lever.HideButton();
        lever.Shake();
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN502_SoundKey.mn502_09_rocketfire_02);
        await lever.Fly();
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(MN502_SoundKey.mn407_05_firecrackerbang);
        clearEffect.PlayOnce();
        await Pause(1.5f);
    }
}
