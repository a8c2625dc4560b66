namespace Tovana.Contents.Math.MO503;

/// <summary>The child finds the two of three cards that make five.</summary>
public sealed class MO503_Stage : WishStage;
