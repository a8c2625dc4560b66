namespace Tovana.SchoolDebug.Robot;

/// <summary>What a microphone hears of the robot: silence, and a hum while it speaks.</summary>
internal sealed class RobotVoice(Game game) : ISoundInput
{
    private const float Pitch = 220, Loudness = 0.5f;

    private double _speaksUntil, _start;
    private int _rate, _given;
    private string _words = "";

    public IReadOnlyList<string> Devices { get; } = ["robot"];

    public void Speak(float seconds, string words) => (_speaksUntil, _words) = (game.Clock.RealTime + seconds, words);

    /// <summary>What it has said since it was last asked.</summary>
    public string TakeWords()
    {
        var words = _words;
        _words = "";
        return words;
    }

    public bool Start(string device, int rate)
    {
        (_start, _rate, _given) = (game.Clock.RealTime, rate, 0);
        return true;
    }

    public int Read(Span<float> samples)
    {
        var due = (int)((game.Clock.RealTime - _start) * _rate) - _given;
        var count = Math.Clamp(due, 0, samples.Length);
        var loudness = game.Clock.RealTime < _speaksUntil ? Loudness : 0;
        for (var i = 0; i < count; i++)
            samples[i] = loudness * MathF.Sin((_given + i) * Pitch * MathF.Tau / _rate);
        _given += count;
        return count;
    }

    public void Stop() { }
}
