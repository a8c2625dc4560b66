namespace Tovana.Contents.Math.MS406;

/// <summary>A triangle that lives as soon as it is drawn.</summary>
public sealed class MS406_DrawStage : OutlineStage;
