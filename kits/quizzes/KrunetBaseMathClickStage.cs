namespace Tovana.Modules.Common.Krunet;

/// <summary>A math quiz to tap: who misses often is shown the answer when <see cref="KrunetBaseStage.FailGuidOnCheck"/> says so.</summary>
public abstract class KrunetBaseMathClickStage : KrunetBaseClickStage;
