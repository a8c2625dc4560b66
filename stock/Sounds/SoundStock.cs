namespace Tovana.Stock;

/// <summary>
/// All that is heard: effects, music and spoken lines, made in the background when first asked for and kept for the next time.
/// Lengths are exact. Only for lines one has to wait. In a simulated run nothing is made before somebody listens, and lines are silent unless asked otherwise.
/// </summary>
public sealed class SoundStock(Game game) : IDisposable
{
    /// <summary>In bytes: the music of home and of a lecture, and what was said last; and the music of home alone.</summary>
    private const long LargestSize = 20L << 20, SizeAtHome = 9L << 20;

    private readonly ClipCache _clips = new(LargestSize);
    private readonly Narrator _narrator = new();
    private bool _hasWarned;

    private Narration Narration => field ??= new(_narrator.Say);

    public SoundStock() : this(Game.Current) { }

    /// <summary>Where lines are looked for that somebody has recorded.</summary>
    public Recordings Recordings { get; init; } = Recordings.Shipped;

    /// <summary>Whether lines are spoken; otherwise they are silent and take about as long.</summary>
    public bool Speaks { get; set; } = !game.Options.Simulated;

    /// <summary>The effect that fits the words in this key: "mn401_02_stageclear" sounds like a stage cleared.</summary>
    public Task<SoundClip> Effect(string key)
    {
        if (!Effects.Has(key))
            game.Log.Warning($"No effect sounds like \"{key}\"; a soft tap is heard.");
        var (effect, step, isLoop) = (Effects.Find(key), Effects.Step(key), Effects.IsLoop(key));
        if (step == 0)
            step = game.Services.Get<Turns>().Next(effect.Words[0], effect.Tunes);
        return Make(new($"{effect.Words[0]} {step}{(isLoop ? " loop" : "")}", effect.Frames, () => effect.Make(step, isLoop), Track.Channels) { Varies = effect.Varies && !isLoop });
    }

    /// <summary>The music of this key, such as "BGM001": a loop without a seam.</summary>
    public Task<SoundClip> Music(string key)
    {
        if (!Songs.Has(key))
            game.Log.Warning($"There is no music \"{key}\"; a walk in the sun is heard.");
        var song = Songs.Find(key);
        return Make(new(song.Name, song.Frames, song.Make, Track.Channels, Song.Rate) { Verses = song.Verses });
    }

    /// <summary>
    /// This line, spoken. What can't be said now is silent for as long as it would take, and is tried again the next time.
    /// </summary>
    public async Task<SoundClip> Speech(string text, Speaker speaker = Speaker.Narrator)
    {
        try
        {
            return await _clips.Get($"{Speaks} {speaker}: {text}", Samples.Frames(SpeechText.Estimate(text)), async () => Finish(Speaks ? await Speak(text, speaker) : Silence(text, speaker)));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            if (!_hasWarned)
                game.Log.Warning($"\"{text}\" is silent. {error.Message}");
            _hasWarned = true;
            return Finish(Silence(text, speaker));
        }

        SoundClip Finish(SoundClip clip) => clip.Pack().SpokenBy(speaker.ToString());
    }

    /// <summary>
    /// This line for whoever can't wait until it is made: it may be played at once and is heard a moment later. Its length is about right until then.
    /// </summary>
    public SoundClip SpeechSoon(string text, Speaker speaker = Speaker.Narrator)
    {
        const float Reserve = 1.1f;
        var speech = Speech(text, speaker);
        if (speech.IsCompletedSuccessfully)
            return speech.Result;
        var clip = SoundClip.Awaited(text, Recordings.LengthOf(text, speaker) ?? SpeechText.Estimate(text) * Reserve).SpokenBy(speaker.ToString());
        Follow().Forget();
        return clip;

        async Task Follow() => clip.Bring(await speech);
    }

    /// <summary>Whether there is something to give back.</summary>
    public bool IsAwake => _narrator.IsAwake;

    /// <summary>Gives back what only the loading of a scene needed.</summary>
    public void Tidy() => _narrator.Rest();

    /// <summary>Forgets what was heard before the child came home.</summary>
    public void SettleAtHome() => _clips.Shrink(SizeAtHome);

    public void Dispose() => _narrator.Dispose();

    private async Task<SoundClip> Speak(string text, Speaker speaker)
    {
        if (Recordings.Has(text, speaker) && await game.Work.Run(() => Recordings.Find(text, speaker)) is { } recorded)
            return recorded;
        return await game.Work.Start(() => Narration.Say(text, speaker))
            ?? throw new NotSupportedException($"Nobody can say \"{text}\".");
    }

    /// <summary>A recorded line keeps its length, so that simulated runs notice what would be cut off.</summary>
    private SoundClip Silence(string text, Speaker speaker)
    {
        var frames = Samples.Frames(Recordings.LengthOf(text, speaker) ?? SpeechText.Estimate(text));
        return new SoundClip(text, frames, () => new float[frames]);
    }

    private Task<SoundClip> Make(SoundClip clip) =>
        _clips.Get(clip.Name, clip.Frames * clip.Channels, () => Task.FromResult(game.Options.Simulated ? clip : clip.PrepareMeanwhile(game.Work)));
}
