using Tovana.Common.Script.WebGL;

namespace Tovana.Contents.Exp.E1263;

/// <summary>Listens whether the child blows into the microphone.</summary>
public sealed class E1263Record : Component
{
    /// <summary>As loud as a breath that hits the microphone, and louder than what it hears of the loudspeaker.</summary>
    private const float Loud = 0.1f, LouderThanWords = 0.25f;

    private const string Device = "";
    private const int Seconds = 2;

    private SoundClip? _clip;
    private int _heard;

    /// <summary>Told once, when the child has blown, or when nothing can be heard at all.</summary>
    public event Action? Blown;

    public bool IsListening => _clip is not null;

    public void StartRecord()
    {
        if (IsListening)
            return;
        (_clip, _heard) = (MicrophoneWrapper.Start(Device, loop: true, Seconds, SoundClip.StandardRate), 0);
        if (!MicrophoneWrapper.Hears(Device))
            Stop();
    }

    public void StopRecord()
    {
        if (!IsListening)
            return;
        _clip = null;
        MicrophoneWrapper.End(Device);
    }

    protected override void OnUpdate()
    {
        if (_clip is not { } clip)
            return;
        var (power, count, end) = (0f, 0, MicrophoneWrapper.GetPosition(Device) % clip.Frames);
        for (; _heard != end; _heard = (_heard + 1) % clip.Frames, count++)
            power += clip.Samples[_heard] * clip.Samples[_heard];
        if (count == 0)
            return;
        if (MathF.Sqrt(power / count) > (SoundManager.Instance.IsPlayingNar ? LouderThanWords : Loud))
            Stop();
    }

    protected override void OnDisable() => StopRecord();

    private void Stop()
    {
        StopRecord();
        Blown?.Invoke();
    }
}
