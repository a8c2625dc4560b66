namespace Tovana.Contents.Math.MS408;

/// <summary>A circle that lives as soon as it is drawn.</summary>
public sealed class MS408_DrawStage : OutlineStage;
