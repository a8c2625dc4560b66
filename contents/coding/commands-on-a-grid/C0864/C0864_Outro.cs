namespace Tovana.Contents.Coding.C0864;

/// <summary>Bimo strokes the dog, and all toys lie around her.</summary>
public sealed class C0864_Outro : StageBase
{
    private const float PetSeconds = 1;

    public SkeletonRenderer bimo = null!, dog = null!;

    protected override async Task Run()
    {
        await Pause(1);
        bimo.State.Set(0, "talk", loop: true);
        await Say(C0864_SoundKey.kr_c0864_bi_19);
        bimo.State.Set(0, "give", loop: true);
        dog.State.Set(0, "greeting", loop: true);
        Node.Effect(Particles.Hearts, at: dog.Node.Position.AsVector2() + new Vector2(0, 260), order: 60).PlayOnce();
        await Pause(PetSeconds);
        CompleteStage();
    }
}
