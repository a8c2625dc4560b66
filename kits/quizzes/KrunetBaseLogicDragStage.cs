namespace Tovana.Modules.Common.Krunet;

/// <summary>A logic quiz with a way of dragging of its own. It is asked anew when <see cref="KrunetBaseStage.FailRestartCheck"/> says so.</summary>
public abstract class KrunetBaseLogicDragStage : KrunetBaseStage;
