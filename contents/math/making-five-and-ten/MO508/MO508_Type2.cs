namespace Tovana.Contents.Math.MO508;

/// <summary>The child brings two groups of bugs home.</summary>
public sealed class MO508_Type2 : CatcherStage
{
    protected override bool KeepsMistakes => false;

    protected override bool ShinesAtEnd => false;
}
