namespace Tovana.Contents.Math.MO646.Scripts;

/// <summary>Chocolate breaks in two, and one part fills the box.</summary>
public sealed class MO646_Stage1 : FillTenStage
{
    protected override float BeckonSeconds => 2;

    protected override bool BringsBlocks => true;

    protected override float JoinsAfter => 2;

    protected override bool KeepsMistakes => false;
}
