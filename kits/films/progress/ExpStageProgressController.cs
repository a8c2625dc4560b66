namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>Shows the stars of a mission, and hides them while the child codes.</summary>
public sealed class ExpStageProgressController : Component
{
    public ExpStageState stageState = null!;
    public ExpStageProgressModel stageProgressModel = null!;

    /// <summary>Puts so many marks over a scene, each of them a plain stage.</summary>
    public static ExpStageProgressController Add(int steps) =>
        Add([.. Enumerable.Repeat(new ExpStageData(ExpStageData.EStageType.Basic), steps)]);

    /// <summary>Puts the marks of these stages over a scene.</summary>
    public static ExpStageProgressController Add(ExpStageData[] stages)
    {
        var canvas = UiNodes.Canvas("Marks", CanvasMode.Overlay);
        return canvas.Node.Add<ExpStageProgressController>(own =>
        {
            own.stageState = new Node("StageState", canvas.Node).Add<ExpStageState>();
            own.stageProgressModel = canvas.Node.Add<ExpStageProgressModel>(model => model.stageDataArr = stages);
        });
    }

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
