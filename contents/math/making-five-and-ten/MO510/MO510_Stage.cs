namespace Tovana.Contents.Math.MO510;

/// <summary>The child brings two groups of bugs home.</summary>
public sealed class MO510_Stage : CatcherStage
{
    protected override string AsMany => MO510_SoundKey.SameNumber;
}
