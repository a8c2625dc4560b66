using Tovana.Modules.HandWriting;

namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>Bimo thanks the child, and claps.</summary>
public sealed class C0865_OutroStage : StageBase
{
    public TickEntry main = null!;
    public C0865_StageGroup questions = null!;
    public SkeletonRenderer bimo = null!, dog = null!;

    /// <summary>It is the seventh stage also for whoever has had enough before: no question that was never asked counts as answered.</summary>
    public C0865_OutroStage() => StartIndex = 6;

    protected override void OnCreate() => bimo.Node.IsSwitchedOn = false;

    protected override async Task Run()
    {
        main.TakeBack();
        dog.State.Set(0, "greeting", loop: true);
        await Pause(0.5f);
        await bimo.Node.RiseFromBelow(Visit);
        await Say(questions.HasHadEnough ? C0865_SoundKey.ThanksAnyway : C0865_SoundKey.kr_c0865_bi_19);
        bimo.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.lm601_04_clap_01);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0862_bigdog);
        await Pause(1.3f);
        CompleteStage();
    }
}
