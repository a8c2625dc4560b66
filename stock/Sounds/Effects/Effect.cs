namespace Tovana.Stock;

/// <summary>A kind of effect: how it is made, and the words by which a key asks for it.</summary>
internal sealed class Effect
{
    private const float Release = 0.03f;

    /// <summary>Loud enough beside the narrator, never louder.</summary>
    private const float Loud = -17;

    private readonly Lazy<int> _frames;
    private readonly Action<Track, int> _play;

    /// <summary>The level says how many decibels it stands above or below the others.</summary>
    public Effect(string words, float seconds, Action<Track, int> play, float level = 0) : this(words, () => seconds, play, level) { }

    public Effect(string words, float seconds, Action<Track> play, float level = 0) : this(words, seconds, (track, _) => play(track), level) { }

    /// <summary>A recording, from a file in the folder beside the effects. At a higher speed a smaller animal calls.</summary>
    public Effect(string words, string recording, float level = 0, float speed = 1)
        : this(words, () => SoundFile.Length(PathOf(recording)) / speed, (track, _) => track.Add(0, SoundFile.Play(PathOf(recording), speed)), level) { }

    private Effect(string words, Func<float> seconds, Action<Track, int> play, float level)
    {
        (Words, _frames, _play, Level) = (words.Split(' '), new(() => Samples.Frames(seconds())), play, level);
    }

    /// <summary>The first is its name.</summary>
    public IReadOnlyList<string> Words { get; }

    public float Level { get; }

    /// <summary>So many tunes take turns where a key asks for none of them.</summary>
    public int Tunes { get; init; } = 1;

    /// <summary>Whether it is a little higher or lower each time, as steps and fingers are. Notes stay in tune.</summary>
    public bool Varies { get; init; }

    public int Frames => _frames.Value;

    /// <summary>The effect as samples in stereo. Effects of a row, such as notes or counts, rise with the step.</summary>
    public float[] Make(int step, bool isLoop)
    {
        var track = new Track(Frames, isLoop);
        _play(track, step);
        if (!isLoop)
            Samples.Soften(track.Samples, 0, Release * Track.Channels);
        return Loudness.Bring(track.Samples, Loudness.Loudest(track.Samples, Track.Channels), Loud + Level);
    }

    private static string PathOf(string recording) => Path.Combine(Installed.Folder, "stock", "sounds", $"{recording}.ogg");
}
