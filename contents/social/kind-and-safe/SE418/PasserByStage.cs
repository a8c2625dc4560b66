namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>Somebody walks past outside.</summary>
public abstract class PasserByStage : SE418_Stage
{
    public SkeletonRenderer otherChaSpine = null!;
}
