/*
 * Keeps the marks of a mission in step with its model: Init makes one mark for each stage and
 * subscribes, and from then on each reported index sets both the visibility and the lit marks.
 */
using Tovana.Common.Script.Manager.CommonUI.StageStateContent;

namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>Shows the stars of a mission, and hides them while the child codes.</summary>
public sealed class ExpStageProgressController : Component
{
    public StageState stageState = null!;
    public ExpStageProgressModel stageProgressModel = null!;

    public void Init()
    {
        if (stageProgressModel.StageCount < 2)
            throw new ArgumentException("A mission has at least two stages.");
        // The marks must exist before the subscription, as a value that comes at once would find
        // none to light.
        stageState.Init(stageProgressModel.StageCount);
        stageProgressModel.StageChangedObservable.Subscribe(OnStageChanged).AddTo(this);
    }

    public void SetNextStageProgress() => stageProgressModel.CurrentStageIndex++;

    public Task ShowStageStateView() => stageState.Show(0);

    public Task HideStageStateView() => stageState.Hide(0);

    private void OnStageChanged(int index)
    {
        // An index without stage data leaves marks and visibility unchanged.
        if (!stageProgressModel.TryStageData(index, out var stage))
            return;
        var isShown = stage!.stageType != ExpStageData.EStageType.Coding;
        if (isShown != stageState.Node.IsSwitchedOn)
            (isShown ? ShowStageStateView() : HideStageStateView()).Forget();
        // Index 2 lights marks 0, 1 and 2. This happens during coding stages too, so the marks are
        // right when they show again.
        stageState.ActiveItemUpToIndex(index);
    }
}
