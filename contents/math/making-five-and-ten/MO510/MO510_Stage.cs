namespace Tovana.Contents.Math.MO510;

/// <summary>The child brings two groups of bugs home.</summary>
public sealed class MO510_Stage : CatcherStage;
