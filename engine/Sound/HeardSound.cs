namespace Tovana.Engine;

/// <summary>Lets a microphone hear a clip, in the game's own time, and silence after it.</summary>
public sealed class HeardSound(SoundClip clip) : ISoundInput
{
    private double _start;
    private int _rate = SoundClip.StandardRate, _given;

    public IReadOnlyList<string> Devices { get; } = [clip.Name];

    public bool Start(string device, int rate)
    {
        (_start, _rate, _given) = (Game.Current.Clock.RealTime, rate, 0);
        return true;
    }

    public int Read(Span<float> samples)
    {
        var due = (int)((Game.Current.Clock.RealTime - _start) * _rate) - _given;
        var count = Math.Clamp(due, 0, samples.Length);
        for (var i = 0; i < count; i++)
        {
            var moment = (int)((long)(_given + i) * clip.Rate / _rate);
            samples[i] = moment < clip.Frames ? clip.Reader[moment * clip.Channels] : 0;
        }
        _given += count;
        return count;
    }

    public void Stop() { }
}
