namespace Tovana.Contents.Math.MM642.Scripts;

/// <summary>A ruler is too short for a girl, so a tape runs up as high as a metre, and farther.</summary>
public sealed class MM642_Intro02 : StageBase
{
    private const int Metre = 100;
    private const float RunSeconds = 3;

    public SkeletonRenderer boy = null!, girl = null!;
    public Ruler tape = null!;
    public ParticleSystem correct = null!;

    /// <summary>Where one reads that a metre has a hundred centimetres.</summary>
    public Node sign = null!;

    /// <summary>How far the tape runs out.</summary>
    public int reach;

    protected override async Task Run()
    {
        girl.State.PlayOnce("sad");
        await Say(MM642_SoundKey.kr_mm642_fch7_07);
        boy.State.PlayOnce("greeting");
        await Say(MM642_SoundKey.kr_mm642_po_07);
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.MM413_pluck_4);
        await Task.WhenAll(tape.RunTo(reach, RunSeconds), Say(MM642_SoundKey.kr_mm642_fch7_11));
        tape.Glow(Metre);
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.e0562_boxopen_6);
        sign.PopUp();
        correct.PlayOnce(tape.At(Metre));
        await Say(MM642_SoundKey.kr_mm642_fch7_12);
        girl.State.PlayOnce("clear");
        boy.State.PlayOnce("clear");
        SoundLoader.PlaySfxFromKey(MM642_SoundKey.c0761_cloth5_4);
        await Pause(1.2f);
        CompleteStage();
    }

    protected override void OnCreate() => sign.IsSwitchedOn = false;
}
