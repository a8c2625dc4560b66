namespace Tovana.Common.Script.CommonLecture.Exp.ExpStageState;

/// <summary>Shows the marks of a mission. While the child codes, they are hidden.</summary>
public sealed class ExpStageProgressController : Component
{
    public ExpStageState stageState = null!;
    public ExpStageProgressModel stageProgressModel = null!;

    /// <summary>Puts so many marks over a scene. Those with one of these numbers, counted from 1, stand for a stage in which the child codes.</summary>
    public static ExpStageProgressController Add(int steps, params IReadOnlyCollection<int> coding)
    {
        var canvas = UiNodes.Canvas("Marks", CanvasMode.Overlay);
        return canvas.Node.Add<ExpStageProgressController>(own =>
        {
            own.stageState = new Node("StageState", canvas.Node).Add<ExpStageState>();
            own.stageProgressModel = canvas.Node.Add<ExpStageProgressModel>(model => model.stageDataArr = [.. Enumerable.Range(1, steps)
                .Select(step => new ExpStageData(coding.Contains(step) ? ExpStageData.EStageType.Coding : ExpStageData.EStageType.Basic))]);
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

    /// <summary>They are seen from the first stage on, even if they were made ready while the scene still slept.</summary>
    protected override void OnStart() => ShowStageStateView().Forget();

    private void OnStageChanged(int index)
    {
        if (!stageProgressModel.HasStage(index))
            return;
        var isCoding = stageProgressModel.stageDataArr[index].stageType == ExpStageData.EStageType.Coding;
        if (isCoding == stageState.Node.IsSwitchedOn)
            (isCoding ? HideStageStateView() : ShowStageStateView()).Forget();
        stageState.ActiveItemUpToIndex(index);
    }
}
