/*
 * Takes its course from HalvesStage and only sets LookSeconds.
 */
namespace Tovana.Contents.Math.MS408;

/// <summary>Circles in halves.</summary>
public sealed class MS408_PairStage : HalvesStage
{
    protected override float LookSeconds => 1.5f;
}
