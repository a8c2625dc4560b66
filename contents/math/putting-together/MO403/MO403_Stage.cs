namespace Tovana.Contents.Math.MO403;

/// <summary>The child tips two bags of fish into a bowl.</summary>
public sealed class MO403_Stage : FishbowlStage;
