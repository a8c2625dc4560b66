namespace Tovana.VaskLab;

/// <summary>A stage in which somebody asks for something, and the child finds it.</summary>
public abstract class VaskStageBase<TShare> : SequenceStage<TShare> where TShare : class
{
    protected VaskStageBase() => noReactionGuideInterval = Hesitation.Short;

    /// <summary>What all stages share.</summary>
    protected TShare _share => customShareData;
}
