namespace Tovana.Contents.Exp.E1161;

/// <summary>The sloth calls. How do we get up to it? A trampoline doesn't help, but the birds know a way, and draw it on a paper.</summary>
public sealed class E1161_Stage_3 : FennikExpStage
{
    public IncomingCall call = null!;
    public FilmChoice buttons = null!;
    public FilmButton paperButton = null!;
    public ParticleSystem paperEffect = null!;

    protected override async Task Run()
    {
        SoundLoader.StopBGM(0.5f);
        await call.Take(E1161_SoundKey.kr_E1161_bi_17, Visit);
        await PlayCall(SlothCalls.CallsFromAbove);
        expShare.SetNextStageProgress();
        await Choose(SlothCalls.IsTooHighUp, buttons, E1161_SoundKey.kr_E1161_bi_10, E1161_SoundKey.AskBirds, music: E1161_SoundKey.BGM001);
        await PlayVideo_1(SlothCalls.AsksTheBird);
        SoundLoader.PlayBgm(E1161_SoundKey.BGM001);
        await PlayVideo_1(SlothCalls.WaitsForThePaper, isLoop: true, isPlayBgm: true);
        await WaitForPress(E1161_SoundKey.Paper, paperButton, paperEffect, 0.5f);
        await PlayVideo_1(SlothCalls.ShowsTheLianas);
        CompleteStage();
    }
}
