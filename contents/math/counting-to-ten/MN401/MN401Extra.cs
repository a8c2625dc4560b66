namespace Tovana.Contents.Math.MN401;

/// <summary>Something beside the house that moves now and then.</summary>
public sealed class MN401Extra : MonoSpineController
{
    /// <summary>What it does, one after the other, and then anew.</summary>
    public RandomAnimInfo[] randomCountInfos = [];

    protected override void OnStart() => Live().Forget();

    private async Task Live()
    {
        while (true)
        {
            foreach (var info in randomCountInfos)
                for (var times = info.Count; times > 0; times--)
                    await Wait.Seconds(AnimationState.Set(0, info.AnimName).Duration, Lifetime.Token);
            await Wait.NextFrame(Lifetime.Token);
        }
    }

    /// <summary>An animation, and how often in a row it plays: less than <c>maxCount</c> times.</summary>
    public readonly record struct RandomAnimInfo(string AnimName, int minCount, int maxCount)
    {
        /// <summary>Another number each time.</summary>
        public int Count => Game.Current.Random.Range(minCount, maxCount);
    }
}
