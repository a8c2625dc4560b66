namespace Tovana.Modules.Common.Gorlund;

/// <summary>Plays animations on a figure's first track.</summary>
public static class GorlundSkeletonAnimationUtil
{
    private const int Track = 0;

    public static TrackEntry SetAnimation(ISkeletonView ani, string animationName, bool loop = false) => ani.State.Set(Track, animationName, loop);

    public static TrackEntry AddAnimation(ISkeletonView ani, string animationName, bool loop = false, float delay = 0) =>
        ani.State.Add(Track, animationName, loop, delay);

    public static void StopAnimation(ISkeletonView ani) => ani.State.SetEmpty(Track, mix: 0);

    public static void SetAnimations(IEnumerable<ISkeletonView> animations, string animationName, bool loop = false)
    {
        foreach (var ani in animations)
            SetAnimation(ani, animationName, loop);
    }

    public static void AddAnimations(IEnumerable<ISkeletonView> animations, string animationName, bool loop = false, float delay = 0)
    {
        foreach (var ani in animations)
            AddAnimation(ani, animationName, loop, delay);
    }
}
