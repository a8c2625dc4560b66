namespace Tovana.Modules.Common.Ruskel.BaseFramework;

/// <summary>A stage whose answers are tapped or carried, one after the other until all are found.</summary>
public abstract class RuskelStage<TShare> : SequenceStage<TShare> where TShare : RuskelShareData;
