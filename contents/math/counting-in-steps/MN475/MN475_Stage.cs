namespace Tovana.Contents.Math.MN475;

/// <summary>In jumps of two.</summary>
public sealed class MN475_Stage : JumpStage;
