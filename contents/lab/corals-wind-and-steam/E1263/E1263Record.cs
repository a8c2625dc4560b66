using Tovana.Common.Script.WebGL;

namespace Tovana.Contents.Exp.E1263;

/// <summary>Listens whether the child blows into the microphone.</summary>
public sealed class E1263Record : Component
{
    /// <summary>As loud as a breath that hits the microphone, for so long.</summary>
    private const float Loud = 0.1f, LongEnough = 0.2f;

    private const string Device = "";
    private const int Seconds = 2;

    private SoundClip? _clip;
    private int _heard;
    private float _blown;

    /// <summary>Told once, when the child has blown.</summary>
    public event Action? Blown;

    public bool IsListening => _clip is not null;

    public void StartRecord()
    {
        if (!IsListening)
            (_clip, _heard, _blown) = (MicrophoneWrapper.Start(Device, loop: true, Seconds, SoundClip.StandardRate), 0, 0);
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
        _blown = MathF.Sqrt(power / count) > Loud ? _blown + ((float)count / clip.Rate) : 0;
        if (_blown < LongEnough)
            return;
        StopRecord();
        Blown?.Invoke();
    }

    protected override void OnDisable() => StopRecord();
}
