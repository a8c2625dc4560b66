using Tovana.Contents.Coding.C1163.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C1163;

/// <summary>A photo of the show, for as long as the child likes to look at it.</summary>
public sealed class C1163_OutroStage : PlavoCodingPrograming_OutroStage
{
    private const float BeforeEntrance = 2, EntranceSeconds = 1, Depth = 700;

    public SkeletonRenderer vovev = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    protected override void OnCreate() => vovev.Node.LocalPosition -= new Vector3(0, Depth, 0);

    protected override void OnConfirmButtonClick()
    {
        Interact!.CanInteract = false;
        End().Forget();
    }

    private async Task Run()
    {
        await Pause(BeforeEntrance);
        await vovev.Node.MoveBy(new(0, Depth), EntranceSeconds).Finished(Visit).OrThrow();
        vovev.State.Set(0, "talk", loop: true);
        await Say(C1163_SoundKey.kr_c1163_pk_04);
        vovev.State.Set(0, "idle", loop: true);
        OfferEnd();
    }

    private async Task End()
    {
        vovev.State.Set(0, "greeting", loop: true);
        await Say(C1163_SoundKey.kr_com_pk_06);
        CompleteStage();
    }
}
