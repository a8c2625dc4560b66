namespace Tovana.Contents.Math.MS406;

/// <summary>Triangles in halves.</summary>
public sealed class MS406_PairStage : HalvesStage;
