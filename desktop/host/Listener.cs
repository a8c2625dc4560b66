using R3;
using Tovana.Common.Script.Manager.API;

namespace Tovana.Desktop.Host;

/// <summary>Hears how loud it is, ten times a second, until somebody has spoken and is silent again.</summary>
internal sealed class Listener : IDisposable
{
    private const int Loudest = 100, Rate = 16_000;
    private const float Longest = 10, Pause = 1, Step = 0.1f, Threshold = 8;

    private readonly Microphone _microphone = new();
    private readonly IDisposable _steps;
    private readonly SoundClip _clip;
    private readonly Action<string, int> _tell;
    private float _spoken, _silent, _time;
    private int _heard;

    public Listener(Action<string, int> tell)
    {
        _tell = tell;
        _clip = _microphone.Start(seconds: Longest, rate: Rate);
        _steps = Observable.Interval(TimeSpan.FromSeconds(Step)).Subscribe(_ => Listen());
    }

    public void Dispose()
    {
        _steps.Dispose();
        _microphone.Dispose();
    }

    private void Listen()
    {
        var sound = _clip.Samples.AsSpan(_heard, _microphone.Position - _heard);
        _heard = _microphone.Position;
        var power = 0f;
        foreach (var sample in sound)
            power += sample * sample;
        var volume = (int)Math.Min(Loudest, MathF.Sqrt(power / Math.Max(1, sound.Length)) * Loudest * 4);
        _time += Step;
        (_spoken, _silent) = volume > Threshold ? (_spoken + Step, 0) : (_spoken, _silent + Step);
        var isOver = _time >= Longest || (_spoken > 0 && _silent >= Pause);
        if (isOver)
            Dispose();
        _tell(isOver ? RecordStatusType.Complete : RecordStatusType.Recording, volume);
    }
}
