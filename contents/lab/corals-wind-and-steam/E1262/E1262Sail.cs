namespace Tovana.Contents.Exp.E1262;

/// <summary>A sail that the wind fills.</summary>
public sealed class E1262Sail : E1262Game
{
    private const float Way = 260, Seconds = 4, Breath = 0.9f, Full = 1.12f, GustWay = 2600, JoySeconds = 1;

    /// <summary>One sees where the wind blows.</summary>
    public Node[] gusts = [];

    public ParticleSystem clearEffect = null!;

    protected override async Task SetOff()
    {
        captain.State.PlayOnce("clear");
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.Wind);
        foreach (var (i, gust) in gusts.Index())
            gust.MoveBy(new(GustWay, 0), Seconds * 0.6f).After(i * 0.35f);
        finished.ScaleTo(new Vector3(Full, 1, 1), Breath).Ease(Ease.InOutSine).BackAndForth();
        boat.MoveBy(new(Way, 0), Seconds).Ease(Ease.InOutSine);
        await Pause(JoySeconds);
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.GameClear);
        clearEffect.PlayOnce();
        await Pause(JoySeconds);
        await Say(praise);
        await Pause(JoySeconds);
    }
}
