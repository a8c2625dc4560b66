namespace Tovana.Contents.Math.MN501;

/// <summary>The lamp of the lighthouse shines when all its cards are there, and the boat comes home.</summary>
public sealed class MN501_Stage : CardRound
{
    public MN501_Lever lever = null!;
    public NumberBoat boat = null!;
    public ParticleSystem clearEffect = null!;

    protected override bool RingsAtEnd => true;

    protected override string TakenSound => MN501_SoundKey.mo523_03_dragtouch;

    protected override string PlacedSound => MN501_SoundKey.mn509_02_objectdrop;

    protected override string Beside => MN501_SoundKey.Beside;

    protected override string WrongSound => MN501_SoundKey.lc401_01_fail;

    protected override void SetUp() => Staticfunction_Fennik.DeactiveList(cards.Select(static card => card.Node));

    protected override void ShowCards()
    {
        SoundLoader.PlaySfxFromKey(MN501_SoundKey.mn607_09_whoosh);
        foreach (var card in cards)
        {
            card.Node.IsSwitchedOn = true;
            Staticfunction_Fennik.ShowTweenZeroDavi(card.Node, 1.2f, 0.7f);
        }
    }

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
