namespace Tovana.Stock;

/// <summary>A kind of effect: how it is made, and the words by which a key asks for it.</summary>
internal sealed class Effect
{
    private const float Release = 0.03f;

    /// <summary>Loud enough beside the narrator, never louder.</summary>
    private const float Loud = -17;

    private readonly Action<Track, int> _play;
    private readonly float _level;

    /// <summary>The level says how many decibels it stands above or below the others.</summary>
    public Effect(string words, float seconds, Action<Track, int> play, float level = 0)
    {
        (Words, Frames, _play, _level) = (words.Split(' '), Samples.Frames(seconds), play, level);
    }

    public Effect(string words, float seconds, Action<Track> play, float level = 0) : this(words, seconds, (track, _) => play(track), level) { }

    /// <summary>The first is its name.</summary>
    public IReadOnlyList<string> Words { get; }

    public int Frames { get; }

    /// <summary>The effect as samples in stereo. Effects of a row, such as notes or counts, rise with the step.</summary>
    public float[] Make(int step, bool isLoop)
    {
        var track = new Track(Frames, isLoop);
        _play(track, step);
        if (!isLoop)
        {
            Samples.Soften(track.Left, 0, Release);
            Samples.Soften(track.Right, 0, Release);
        }
        var samples = track.ToSamples();
        return Loudness.Bring(samples, Loudness.Loudest(samples, 2), Loud + _level);
    }
}
