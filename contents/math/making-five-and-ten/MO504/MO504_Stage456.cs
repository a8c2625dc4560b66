namespace Tovana.Contents.Math.MO504;

/// <summary>Fruit for two friends.</summary>
public sealed class MO504_Stage456 : FruitStage;
