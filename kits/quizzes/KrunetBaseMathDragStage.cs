namespace Tovana.Modules.Common.Krunet;

/// <summary>A math quiz to drag: who misses often is shown the way when <see cref="KrunetBaseStage.FailGuidOnCheck"/> says so.</summary>
public abstract class KrunetBaseMathDragStage : KrunetBaseDragStage;
