using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Measures how far each line of a play lies above all else that is heard meanwhile. Lines are spoken for it, which takes a while.</summary>
public sealed class SpeechLevels
{
    /// <summary>What was cut off sooner is no line that anybody should understand.</summary>
    private const float Shortest = 0.25f;

    /// <summary>Where nothing else is heard.</summary>
    private const double Silence = 1e-9;

    private readonly List<Line> _lines = [];
    private float[] _rest = [];

    public SpeechLevels(PlayWatcher play)
    {
        using var here = play.Game.Enter();
        play.Game.Services.Get<SoundStock>().Speaks = true;
        play.Heard += playback =>
        {
            if (playback.Clip.IsSpeech)
                _lines.Add(new Line(playback));
        };
        play.Game.Sound.HeardBesidesVoices += rest => _rest = rest.ToArray();
        play.Game.Sound.Heard += Measure;
    }

    /// <summary>The decibels between each line and the rest, in the order in which they were said.</summary>
    public IEnumerable<(string Line, double Above)> All => _lines.Where(static line => line.Seconds >= Shortest)
        .Select(static line => (line.Playback.Clip.Name, 10 * Math.Log10(line.Voice / Math.Max(line.Rest, line.Seconds * Silence))));

    private void Measure(ReadOnlySpan<float> all)
    {
        var (voice, rest) = (0d, 0d);
        for (var i = 0; i < all.Length; i++)
        {
            voice += (all[i] - _rest[i]) * (all[i] - _rest[i]);
            rest += _rest[i] * _rest[i];
        }
        foreach (var line in _lines)
        {
            if (line.IsOver)
                continue;
            line.Voice += voice;
            line.Rest += rest;
            line.Seconds += all.Length / 2f / SoundClip.StandardRate;
            line.IsOver = line.Playback.HasEnded;
        }
    }

    private sealed class Line(Playback playback)
    {
        public Playback Playback { get; } = playback;
        public double Voice { get; set; }
        public double Rest { get; set; }
        public float Seconds { get; set; }
        public bool IsOver { get; set; }
    }
}
