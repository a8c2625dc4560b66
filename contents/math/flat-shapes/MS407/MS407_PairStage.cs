namespace Tovana.Contents.Math.MS407;

/// <summary>Rectangles in halves.</summary>
public sealed class MS407_PairStage : HalvesStage;
