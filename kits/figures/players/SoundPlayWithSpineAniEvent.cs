namespace Tovana.Modules.Common.Selk;

/// <summary>Gives the animations of the figure on its node their sounds: each time, each third time or only once.</summary>
public sealed class SoundPlayWithSpineAniEvent : Component
{
    public List<PairEventWithSoundKey> pairEventWithSounds = [];

    private readonly Dictionary<PairEventWithSoundKey, int> _counts = [];
    private bool _isMuted;

    /// <summary>Told with each sound.</summary>
    public event Action<PairEventWithSoundKey>? OnEventOccurred;

    /// <summary>Meanwhile nothing is heard or counted.</summary>
    public void Mute(bool isMuted) => _isMuted = isMuted;

    /// <summary>Begins to count anew.</summary>
    public void ResetEventCheckCount() => _counts.Clear();

    protected override void OnCreate()
    {
        var handler = SpineEventHandler.Create(Node, Node.Get<ISkeletonView>()!.State);
        foreach (var pair in pairEventWithSounds)
            handler.AddEventData(new(pair.animationName, pair.eventTime, loop: true, () => Happen(pair)));
    }

    private void Happen(PairEventWithSoundKey pair)
    {
        // Nothing shall disturb the end of a lecture.
        if (_isMuted || Node.FindAbove<StageBase>() is { IsLastStage: true, IsCompleted: true })
            return;
        var count = _counts[pair] = _counts.GetValueOrDefault(pair) + 1;
        if (!pair.IsHeard(count))
            return;
        SoundLoader.PlayFromKey(pair.soundKey);
        OnEventOccurred?.Invoke(pair);
    }
}
