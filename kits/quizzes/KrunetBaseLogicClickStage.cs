namespace Tovana.Modules.Common.Krunet;

/// <summary>A logic quiz to tap: it is asked anew when <see cref="KrunetBaseStage.FailRestartCheck"/> says so.</summary>
public abstract class KrunetBaseLogicClickStage : KrunetBaseClickStage;
