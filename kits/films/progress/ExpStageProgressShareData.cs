namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>Through it the stages of a mission light its stars.</summary>
public class ExpStageProgressShareData : ShareData
{
    public ExpStageProgressController stageProgressController = null!;

    public override void Initialize()
    {
        base.Initialize();
        stageProgressController.Init();
    }

    public void SetNextStageProgress() => stageProgressController.SetNextStageProgress();

    public void Show() => stageProgressController.ShowStageStateView().Forget();

    public void Hide() => stageProgressController.HideStageStateView().Forget();
}
