namespace Tovana.Modules.Ulvi.Common;

/// <summary>Plays animations on all figures of a puzzle lecture.</summary>
public sealed class UlviSpinePlayer : Component
{
    public TrackEntry SetAnimation(ISkeletonView figure, string animName, bool loop = false) => figure.State.Set(0, animName, loop);

    /// <summary>Plays an animation after the present one.</summary>
    public TrackEntry AddAnimation(ISkeletonView figure, string animName, bool loop = false) => figure.State.Add(0, animName, loop);

    /// <summary>Plays one of them by chance; null when there is none.</summary>
    public TrackEntry? SetAnimationRandom(ISkeletonView figure, bool loop, params string[] animNames) =>
        animNames.Length > 0 ? SetAnimation(figure, animNames.ExPick(), loop) : null;

    /// <summary>Plays an animation and waits for its end. True when something else was played before that.</summary>
    public async Task<bool> IESetAnimation(ISkeletonView figure, string animName, bool loop = false)
    {
        var entry = SetAnimation(figure, animName, loop);
        await TrovikSpineUtility.WaitForSpineComplete(figure);
        return !entry.IsComplete;
    }

    /// <summary>Plays an animation, and goes on with something unless something else was played meanwhile.</summary>
    public async Task React(ISkeletonView figure, string animName, Action then)
    {
        if (!await IESetAnimation(figure, animName))
            then();
    }

    /// <summary>Does this and that by chance, until something else is played.</summary>
    /// <param name="figure">Who does it.</param>
    /// <param name="animKeys">What it does.</param>
    /// <param name="interval">The seconds between two animations.</param>
    /// <param name="randomDelay">Up to so many seconds more.</param>
    /// <param name="neverShowRelay">Whether nothing comes twice in a row.</param>
    /// <param name="callback">Told of each animation that begins.</param>
    public void PlayIdleLoop(
        ISkeletonView figure, IReadOnlyList<string> animKeys, float interval = 0, float randomDelay = 0, bool neverShowRelay = false, Action<string>? callback = null) =>
        IdleLoop.Play(figure, animKeys, _ => interval + Game.Random.Range(0, randomDelay), neverShowRelay, callback);
}
