namespace Tovana.Contents.Coding.C1163;

/// <summary>The stage is dark. Then a light goes on, and somebody opens the show.</summary>
public sealed class C1163_IntroStage : StageBase
{
    public C1163_Light lightMotion = null!;

    /// <summary>Who leads through the show.</summary>
    public SkeletonRenderer vovev = null!;

    protected override async Task Run()
    {
        await Pause(1);
        lightMotion.Set(isCenterOn: true, isSideOn: false);
        await Pause(0.25f);
        vovev.State.Set(0, "talk", loop: true);
        await Say(C1163_SoundKey.kr_c1163_pk_01);
        vovev.State.Set(0, "greeting", loop: true);
        SoundLoader.PlayFromKey(C1163_SoundKey.mn619_cheer_1);
        SoundLoader.PlayFromKey(C1163_SoundKey.mn619_cheer_3);
        await Pause(1);
        lightMotion.SetAllOff();
        CompleteStage();
    }

    protected override void OnCreate() => lightMotion.SetAllOff();
}
