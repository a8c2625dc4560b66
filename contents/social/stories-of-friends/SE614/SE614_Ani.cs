namespace Tovana.Contents.Social.SE614.Scripts.Animation;

/// <summary>What has made somebody sad, and how all is well again. It builds its own things into the scene.</summary>
public abstract class SE614_Ani : Component
{
    /// <summary>Who needs comfort, and who gives it.</summary>
    public SkeletonRenderer sad = null!, friend = null!;

    public abstract Task BeforeRecord(CancellationToken visit);

    public abstract Task AfterRecord(CancellationToken visit);
}
