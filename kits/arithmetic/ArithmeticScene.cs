namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>A lecture on sums. Its effects are heard without being listed; a cover hides each change of the stage.</summary>
public abstract class ArithmeticScene : Lecture
{
    /// <param name="cover">The colour between two stages.</param>
    protected LectureScene<BasicEntry, TrovikMathOperationShareData, StageBase> Begin(Color cover)
    {
        var scene = new LectureScene<BasicEntry, TrovikMathOperationShareData, StageBase>(Code);
        scene.CoversChanges<TrovikMathOperationStageGroup>(cover);
        return scene;
    }
}
