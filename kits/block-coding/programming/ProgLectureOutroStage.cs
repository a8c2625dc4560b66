using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Modules.Programming;

/// <summary>The photo of what the child has programmed, and a friend who likes it. The child ends when it has seen enough.</summary>
public class ProgLectureOutroStage : PlavoCodingPrograming_OutroStage
{
    /// <summary>The light of the photo fades first.</summary>
    private const float LightSeconds = 2, Farewell = 1;

    public ProgrammingGuide Guide = null!;

    /// <summary>What the friend says.</summary>
    public string outroSoundKey = "NarLectureOutro1St";

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        StartLectureOutroAsync().Forget();
    }

    protected virtual async Task StartLectureOutroAsync()
    {
        await Pause(LightSeconds);
        await Guide.EnterAsync(Visit).OrThrow();
        Guide.figure.State.Set(0, Guide.animOutroNarration, loop: true);
        await Say(outroSoundKey);
        Guide.figure.State.Set(0, Guide.animWait, loop: true);
        OfferEnd();
    }

    protected override void OnConfirmButtonClick()
    {
        Interact!.CanInteract = false;
        Guide.OnLectureClear();
        End().Forget();
    }

    private async Task End()
    {
        await Pause(Farewell);
        CompleteStage();
    }
}
