namespace Tovana.Contents.Math.MS407;

/// <summary>A rectangle that lives as soon as it is drawn.</summary>
public sealed class MS407_DrawStage : OutlineStage;
