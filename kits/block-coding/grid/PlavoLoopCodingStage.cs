namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Beside the child's script there is a fixed block that runs for ever.</summary>
public abstract class PlavoLoopCodingStage : CodingTaskStage
{
    /// <summary>The block that never ends.</summary>
    public PlavoCommandBlock loopBlock = null!;
}
