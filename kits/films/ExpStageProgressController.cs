namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>Shows the stars of a mission, and hides them while the child codes.</summary>
public sealed class ExpStageProgressController : Component
{
    public ExpStageState stageState = null!;
    public ExpStageProgressModel stageProgressModel = null!;

    public void Init()
    {
        stageState.Init(stageProgressModel.stageDataArr);
        stageProgressModel.StageChangedObservable.Subscribe(OnStageChanged).AddTo(this);
    }

    public void SetNextStageProgress() => stageProgressModel.CurrentStageIndex++;

    public Task ShowStageStateView() => stageState.Show(0);

    public Task HideStageStateView() => stageState.Hide(0);

    private void OnStageChanged(int index)
    {
        if (!stageProgressModel.TryStageData(index, out var stage))
            return;
        var isShown = stage!.stageType != ExpStageData.EStageType.Coding;
        if (isShown != stageState.Node.IsSwitchedOn)
            (isShown ? ShowStageStateView() : HideStageStateView()).Forget();
        stageState.ActiveItemUpToIndex(index);
    }
}
