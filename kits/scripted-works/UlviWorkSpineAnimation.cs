namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Lets a figure do something.</summary>
/// <param name="target">The figure.</param>
/// <param name="animName">What it does.</param>
/// <param name="loop">Whether again and again.</param>
/// <param name="duration">The seconds after which the next work comes.</param>
/// <param name="waitOnEnd">Whether it comes later by the length of the animation.</param>
public sealed class UlviWorkSpineAnimation(Node target, string animName, bool loop = false, float duration = 0, bool waitOnEnd = false) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        var entry = target.Get<ISkeletonView>()!.State.Set(0, animName, loop);
        return worker.DelaySeconds(duration + (waitOnEnd ? entry.Duration : 0), token);
    }
}
