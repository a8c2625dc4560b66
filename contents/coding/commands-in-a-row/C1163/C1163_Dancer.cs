namespace Tovana.Contents.Coding.C1163;

/// <summary>Knows all moves.</summary>
public sealed class C1163_Dancer : Component
{
    public SkeletonRenderer figure = null!;

    /// <summary>The animation of each move.</summary>
    public IReadOnlyDictionary<C1163_CommandType, string> danceAnimationDict = new Dictionary<C1163_CommandType, string>();

    /// <summary>Dances a move once.</summary>
    /// <returns>How many seconds that takes.</returns>
    public float PlayDance(C1163_CommandType commandType) => figure.State.PlayOnce(danceAnimationDict[commandType]).Duration;

    public void PlayIdle() => figure.State.Set(0, "idle", loop: true);
}
