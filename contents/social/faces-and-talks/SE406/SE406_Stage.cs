using Tovana.Contents.Social.Faces;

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
    protected async Task Run(SkeletonRenderer who, float x, float seconds)
    {
        who.Skeleton.ScaleX = MathF.Sign(x - who.Node.Position.X);
        who.State.Set(0, "run", loop: true);
        await who.Node.MoveXTo(x, seconds).Ease(Ease.Linear).Finished(Visit);
        who.State.Set(0, "idle", loop: true);
    }
}
