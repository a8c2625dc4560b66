namespace Tovana.VaskLab;

/// <summary>Repeats a stage's task while the child works on it, in the first two stages of a lecture.</summary>
public sealed class VaskStageNarrationLooper : IDisposable
{
    private const float INTERVAL = 10;
    private const int LastStage = 1;

    private IDisposable? _delayCall;

    /// <summary>Whether the task is said, again and again, in this stage.</summary>
    public static bool Repeats(int stageIndex) => stageIndex <= LastStage;

    /// <summary>Says the task; with two keys the first stage has a longer one than all repetitions. Gives its length.</summary>
    public float Start(int stageIndex, params string[] keys)
    {
        Stop();
        if (!Repeats(stageIndex))
            return 0;
        if (keys.Length is not (1 or 2))
            throw new ArgumentException("A task has one or two lines.", nameof(keys));
        var first = stageIndex == 0 ? keys[0] : keys[^1];
        SoundLoader.PlayFromKeyIfNonePlaying(first);
        RepeatAfter(first, keys[^1]);
        return SoundLoader.GetAudioClipLengthFromKey(first);
    }

    public void Stop() => _delayCall?.Dispose();

    public void Dispose() => Stop();

    private void RepeatAfter(string last, string next) => _delayCall = DelayCallUtils.DelayCall(SoundLoader.GetAudioClipLengthFromKey(last) + INTERVAL, () =>
    {
        SoundLoader.PlayFromKeyIfNonePlaying(next);
        RepeatAfter(next, next);
    });
}
