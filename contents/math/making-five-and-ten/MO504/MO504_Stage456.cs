namespace Tovana.Contents.Math.MO504;

/// <summary>Fruit for two friends.</summary>
public sealed class MO504_Stage456 : FruitStage
{
    /// <summary>Each number is heard before the next one is taken.</summary>
    protected override float GladSeconds => 1;
}
