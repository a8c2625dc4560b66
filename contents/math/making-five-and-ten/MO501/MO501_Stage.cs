namespace Tovana.Contents.Math.MO501;

/// <summary>The child brings two groups of bugs home.</summary>
public sealed class MO501_Stage : CatcherStage;
