namespace Tovana.Contents.Coding.C0265;

/// <summary>The telephone rings: somebody has a party, and orders cakes.</summary>
public sealed class C0265_IntroStage : StageBase
{
    /// <summary>The cook.</summary>
    public SkeletonRenderer introAni = null!;

    public Node phone = null!;

    protected override async Task Run()
    {
        await Pause(0.5f);
        introAni.State.Set(0, "surprise");
        introAni.State.Add(0, "idle", loop: true);
        phone.ShakePlace(new Vector2(14), 1);
        await Pause(SoundLoader.PlayFromKey(C0265_SoundKey.e0263_12_dingdong) - 0.5f);
        phone.Pulse(1.15f);
        await Say(C0265_SoundKey.IntroAlram);
        introAni.State.Set(0, "talk", loop: true);
        await Say(C0265_SoundKey.NarIntro);
        CompleteStage();
    }
}
