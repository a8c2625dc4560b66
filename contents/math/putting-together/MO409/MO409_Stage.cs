namespace Tovana.Contents.Math.MO409;

/// <summary>Fruit for Vezez and Dozo.</summary>
public sealed class MO409_Stage : FruitStage
{
    protected override float FirstSeconds => 1;

    protected override float GladSeconds => 1.3f;
}
