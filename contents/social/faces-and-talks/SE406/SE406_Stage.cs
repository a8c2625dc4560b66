namespace Tovana.Contents.Social.SE406.Scripts;

/// <summary>One moment, and what a girl and a boy feel about it.</summary>
public abstract class SE406_Stage : FaceStage
{
    public SkeletonRenderer girl = null!, boy = null!;

    protected void Feel(Mood mood)
    {
        girl.Feel(mood);
        boy.Feel(mood);
    }

    protected void Both(string animation)
    {
        girl.State.PlayOnce(animation);
        boy.State.PlayOnce(animation);
    }

    /// <summary>Somebody runs to a place, and stands there.</summary>
    protected Task Run(SkeletonRenderer who, float x, float seconds) => who.Go(who.Node.Position with { X = x }, Gait.Run, Visit, seconds);
}
