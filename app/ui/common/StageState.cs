namespace Tovana.Common.Script.Manager.CommonUI.StageStateContent;

/// <summary>Shows how far the child has come in a lecture: a mark for each stage.</summary>
public class StageState : Component
{
    public List<StepItem> stepItems { get; } = [];
    public bool IsShown { get; private set; }

    /// <summary>Makes this many marks, none of them lit.</summary>
    public virtual void Init(int stageCount)
    {
        stepItems.Clear();
        stepItems.AddRange(Enumerable.Range(0, stageCount).Select(static _ => new StepItem()));
    }

    public void ActiveItem(int stageIndex)
    {
        if (stageIndex >= 0 && stageIndex < stepItems.Count)
            stepItems[stageIndex].IsActiveItem = true;
        else
            FWDebug.LogError($"[StageState] ActiveItem Not Find Stage Index {stageIndex}");
    }

    public Task Show(float duration) => Set(true);

    public Task Hide(float duration) => Set(false);

    private Task Set(bool isShown)
    {
        IsShown = isShown;
        return Wait.EndOfNextFrame(Lifetime.Token);
    }
}
