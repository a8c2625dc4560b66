using Tovana.Modules.HandWriting;

namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>Bimo shows its puppy.</summary>
public sealed class C0865_IntroStage : StageBase
{
    public SkeletonRenderer bimo = null!, dog = null!;

    protected override async Task Run()
    {
        await Pause(0.5f);
        await bimo.Node.RiseFromBelow(Visit);
        bimo.State.Set(0, "greeting", loop: true);
        await Say(C0865_SoundKey.Hello);
        bimo.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0862_bigdog);
        dog.Node.Effect(Particles.Hearts, order: 50).PlayOnce(dog.Node.Position + new Vector3(0, 260, 0));
        dog.State.Set(0, "greeting", loop: true);
        await Say(C0865_SoundKey.kr_c0865_bi_01);
        await Say(C0865_SoundKey.kr_c0865_bi_02);
        CompleteStage();
    }

    protected override void OnCreate() => bimo.Node.IsSwitchedOn = false;
}
