namespace Tovana.Contents.Math.MN401;

/// <summary>Something beside the house that moves now and then.</summary>
public sealed class MN401Extra : MonoSpineController
{
    public RandomAnimInfo[] randomCountInfos = [];

    private int _currentAnimIndex;

    protected override void OnStart() => PlayForEver().Forget();

    private async Task PlayForEver()
    {
        while (true)
        {
            // Nothing to play is looked for again in the next frame.
            if (randomCountInfos.Length == 0 || await Play(randomCountInfos[_currentAnimIndex]) == 0)
                await Wait.NextFrame(Lifetime.Token);
            _currentAnimIndex = (_currentAnimIndex + 1) % System.Math.Max(1, randomCountInfos.Length);
        }
    }

    /// <summary>Plays an animation as often as it is told, and tells how often that was.</summary>
    private async Task<int> Play(RandomAnimInfo info)
    {
        if (SkeletonDataAsset!.FindAnimation(info.AnimName) is null)
            return 0;
        var count = info.Count;
        for (var i = 0; i < count; i++)
            await Wait.Seconds(AnimationState.Set(0, info.AnimName).Duration, Lifetime.Token);
        return count;
    }

    /// <summary>An animation, and how often in a row it plays.</summary>
    public readonly record struct RandomAnimInfo(string animName, int minCount, int maxCount)
    {
        public string AnimName => animName;

        /// <summary>Another number each time, below the highest.</summary>
        public int Count => Game.Current.Random.Range(minCount, maxCount);
    }
}
