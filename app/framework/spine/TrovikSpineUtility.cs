namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>Short calls on a figure, each of which can be waited for.</summary>
public static class TrovikSpineUtility
{
    public static TrackEntry SetAnimation(ISkeletonView skeleton, string aniName, bool loop = false) => skeleton.State.Set(0, aniName, loop);

    public static void ChangeSkin(ISkeletonView skeleton, string skinName) => skeleton.Skeleton.SetSkin(skinName);

    /// <summary>Until what plays now is over, or something else plays.</summary>
    public static Task WaitForSpineComplete(ISkeletonView skeleton, int track = 0, CancellationToken token = default)
    {
        var (figure, entry) = ((Component)skeleton, skeleton.State.Current(track));
        return Wait.Until(() => !figure.IsAlive || entry is null or { IsComplete: true } || skeleton.State.Current(track) != entry, token);
    }

    public static Task Fadein(ISkeletonView skeleton, float duration) => skeleton.Skeleton.FadeTo(1, duration).On(skeleton.Node).Finished();

    public static Task Fadeout(ISkeletonView skeleton, float duration) => skeleton.Skeleton.FadeTo(0, duration).On(skeleton.Node).Finished();
}
