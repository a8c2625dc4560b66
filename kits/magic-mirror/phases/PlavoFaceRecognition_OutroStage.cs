using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A friend admires the photo, for as long as the child likes to look at it.</summary>
public sealed class PlavoFaceRecognition_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer friend = null!;

    /// <summary>What the friend says of the photo; how the child ends; the goodbye.</summary>
    public string praise = "", task = "", farewell = "";

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    protected override void OnConfirmButtonClick() => SayGoodbye().Forget();

    private async Task Run()
    {
        await Pause(1);
        friend.State.Set(0, "success", loop: true);
        await Say(praise);
        friend.State.Set(0, "idle", loop: true);
        await Say(task);
        OfferEnd();
    }

    private async Task SayGoodbye()
    {
        Interact!.CanInteract = false;
        friend.State.Set(0, "greeting", loop: true);
        await Say(farewell);
        CompleteStage();
    }
}
