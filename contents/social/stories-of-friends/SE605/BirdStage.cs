namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A bird sings: whoever looks up sees it.</summary>
public sealed class BirdStage : SE605_Stage
{
    public SkeletonRenderer bird = null!;

    protected override float Sound()
    {
        bird.State.PlayOnce("talk");
        return base.Sound();
    }

    protected override Task Do()
    {
        friend.LookAt(bird.Node);
        return Pause(Sound());
    }
}
