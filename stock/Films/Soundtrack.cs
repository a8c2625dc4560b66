namespace Tovana.Stock;

/// <summary>All that is heard in a film as one clip, which is exactly as long as the film. The music gives way to voices and fades at the end.</summary>
internal sealed class Soundtrack(float seconds, IEnumerable<SoundCue> cues, SoundClip? music, float musicVolume)
{
    private const float Step = 0.02f, FadeSeconds = 1.5f;

    private readonly int _frames = Samples.Frames(seconds);

    public double Length => (double)_frames / SoundClip.StandardRate;

    /// <summary>Records it away from the game's thread; in a simulated run, when somebody listens.</summary>
    public Task<SoundClip> Record(Game game, string name)
    {
        var clip = new SoundClip(name, _frames, Play, channels: 2) { Parts = [.. cues.Select(static cue => (cue.Time, cue.Clip))] };
        return game.Options.Simulated ? Task.FromResult(clip) : game.Work.Run(() =>
        {
            clip.Prepare();
            return clip;
        });
    }

    /// <summary>Plays everything in a game without a picture and listens.</summary>
    private float[] Play()
    {
        // What is still being made would be silent, and begin late.
        music?.Prepare();
        foreach (var cue in cues)
            cue.Clip.Prepare();
        var samples = new float[_frames * 2];
        using var studio = new Game();
        using var here = studio.Enter();
        var heard = 0;
        studio.Sound.Heard += sound =>
        {
            sound[..Math.Min(sound.Length, samples.Length - heard)].CopyTo(samples.AsSpan(heard));
            heard = Math.Min(heard + sound.Length, samples.Length);
        };
        var speakers = Enum.GetValues<SoundRole>().ToDictionary(static role => role, static role => new Node($"{role}").Add<SoundSource>(source => source.Role = role));
        var band = speakers[SoundRole.Music];
        (band.Clip, band.Loop) = (music, true);
        band.Play();
        var waiting = new Queue<SoundCue>(cues.OrderBy(static cue => cue.Time));
        while (heard < samples.Length)
        {
            while (waiting.TryPeek(out var cue) && cue.Time < studio.Clock.RealTime + (Step / 2))
                speakers[waiting.Dequeue().Role].PlayOnce(cue.Clip, cue.Volume);
            band.Volume = musicVolume * Math.Clamp((seconds - (float)studio.Clock.RealTime) / FadeSeconds, 0, 1);
            studio.Step(Step);
        }
        return samples;
    }
}
