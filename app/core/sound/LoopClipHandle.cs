namespace Tovana.Common.Script.Manager.Sound;

/// <summary>Stands for an effect with a source of its own; destroying its node ends the sound.</summary>
public sealed class LoopClipHandle : Component
{
    private Action? _callback;
    private Action<LoopClipHandle>? _ended;

    /// <summary>How loud it is beside the channel's own volume.</summary>
    public float Volume { get; private set; } = 1;

    private SoundSource? Source => Node.Get<SoundSource>();

    public void Setup(float volume, Action? callback, Action<LoopClipHandle> ended) => (Volume, _callback, _ended) = (volume, callback, ended);

    /// <summary>Ends the sound and says so to whoever started it.</summary>
    public void Terminate()
    {
        var (callback, ended) = (_callback, _ended);
        Forget();
        Source?.Stop();
        ended?.Invoke(this);
        callback?.Invoke();
    }

    /// <summary>Ends without a word.</summary>
    public void Forget() => (_callback, _ended) = (null, null);

    public void Pause() => Source?.Pause();

    public void UnPause() => Source?.Resume();

    public void ChangeVolume(float channelVolume)
    {
        if (Source is { } source)
            source.Volume = channelVolume * Volume;
    }

    protected override void OnDestroy() => Terminate();
}
