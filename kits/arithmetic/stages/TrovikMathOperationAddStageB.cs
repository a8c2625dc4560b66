namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB;

/// <summary>Works on one sum in several steps, each a small scene of its own. It is the same for adding and for taking away.</summary>
public class TrovikMathOperationAddStageB : TrovikStageBase
{
    private const float DissolveSeconds = 1, BackSeconds = 0.4f;

    public List<TrovikSubStage> subStages = [];

    private int _firstSubIndex;

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => BackSeconds;

    /// <summary>Nothing is judged here but where a number belongs, and that isn't what a child practices.</summary>
    protected override bool KeepsMistakes => false;

    /// <summary>Adds the next step. The first one is seen from the beginning, the others sleep until their turn comes.</summary>
    public T Step<T>(Action<T> build) where T : TrovikSubStage, new()
    {
        var step = new Node($"step {subStages.Count + 1}", Node, active: subStages.Count == 0).Add<T>();
        build(step);
        subStages.Add(step);
        return step;
    }

    /// <summary>Lets the stage begin with a later step.</summary>
    public void MoveToSub(int firstSubStageIndex)
    {
        subStages[_firstSubIndex].Node.IsSwitchedOn = false;
        _firstSubIndex = firstSubStageIndex;
        subStages[_firstSubIndex].Node.IsSwitchedOn = true;
    }

    protected override async Task StartStageAsync()
    {
        for (var i = _firstSubIndex; i < subStages.Count; i++)
        {
            var step = subStages[i];
            step.Node.IsSwitchedOn = true;
            await Say(step.introNarration);
            await step.Play();
            if (i + 1 == subStages.Count)
                return;
            if (!step.skipCrossDisolve)
                await TrovikTweenPresets.CrossDisolveActiveSprites(step.Node, subStages[i + 1].Node, DissolveSeconds);
            step.Node.IsSwitchedOn = false;
        }
    }
}
