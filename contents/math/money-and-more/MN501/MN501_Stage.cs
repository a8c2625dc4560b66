namespace Tovana.Contents.Math.MN501;

/// <summary>The lamp of the lighthouse shines when all its cards are there, and the boat comes home.</summary>
public sealed class MN501_Stage : CardRound
{
    public MN501_Lever lever = null!;
    public NumberBoat boat = null!;
    public ParticleSystem clearEffect = null!;

    protected override string WrongSound => MN501_SoundKey.lc401_01_fail;

    protected override async Task Celebrate()
    {
        const float Seconds = 2.5f;
        SoundLoader.PlaySfxFromKey(MN501_SoundKey.mn401_03_number);
        lever.Light();
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MN501_SoundKey.mn501_07_twinkle02);
        await Pause(0.5f);
        boat.Node.MoveLocalTo(new Vector2(60, -330), Seconds).Ease(Ease.InOutQuad);
        SoundLoader.PlaySfxFromKey(MN501_SoundKey.mn501_06_wave01);
        clearEffect.PlayOnce();
        await Task.WhenAll(RingOut(MN501_SoundKey.mn501_01_clear_02), Say(result));
    }
}
