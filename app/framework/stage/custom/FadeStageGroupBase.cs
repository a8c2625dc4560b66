using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>A group that changes its stages behind a cover.</summary>
public class FadeStageGroupBase<T> : StageGroupBase<T> where T : StageBase
{
    private const float Seconds = 2;

    /// <summary>The cover.</summary>
    public CanvasFader fader = null!;

    public override float ChangeSeconds => Seconds;

    protected override IStageTransition<T> CreateStageTransition() => new FadeStageTransition<T>(fader, Seconds, Ease.Linear);
}
