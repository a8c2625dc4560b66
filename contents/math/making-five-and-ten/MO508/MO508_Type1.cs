namespace Tovana.Contents.Math.MO508;

/// <summary>The child tips two bags of fish into a bowl.</summary>
public sealed class MO508_Type1 : FishbowlStage
{
    protected override bool ClapsForEach => false;
}
