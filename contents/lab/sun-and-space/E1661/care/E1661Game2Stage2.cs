namespace Tovana.Contents.Exp.E1661;

/// <summary>The child shakes a bag until water and powder are soup.</summary>
public sealed class E1661Game2Stage2 : FennikExpStage
{
    private const int EatTrack = 1;
    private const float BagInHand = 150, SeenSeconds = 2, FlySeconds = 0.8f, EatSeconds = 2.6f;

    public SkeletonRenderer lina = null!;
    public E1661ShakeItem shakeItem = null!;

    protected override async Task Run()
    {
        shakeItem.Stepped += Encourage;
        GiveTask(E1661_SoundKey.Shake);
        ShowHow();
        await Wait.Until(() => shakeItem.IsMixed, Visit);
        CloseTurn();
        Hit();
        lina.Feel(Mood.Glad);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.GameTouch);
        await Pause(SeenSeconds);
        await shakeItem.FlyTo(lina.Bone("hand").Position, FlySeconds, Visit);
        lina.Hold(StationThings.Bag(E1661ShakeItem.MaxStep), BagInHand);
        lina.State.Set(EatTrack, "eat", loop: true);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.Sip);
        await Pause(EatSeconds);
        lina.State.SetEmpty(EatTrack);
        await Say(E1661_SoundKey.Delicious);
        CompleteStage();
    }

    private void Encourage(int step)
    {
        if (step == 1)
            SoundLoader.PlayFromKeyIfNonePlaying(E1661_SoundKey.ShakeOn);
    }
}
