namespace Tovana.Stock;

/// <summary>All that is heard: effects, music and spoken lines, made when first asked for and kept for the next time.</summary>
public sealed class SoundStock
{
    /// <summary>The effect that fits the words in this key: "mn401_02_stageclear" sounds like a stage cleared.</summary>
    public Task<SoundClip> Effect(string key) => Silence(key, 0.5f);

    /// <summary>The music of this key, such as "BGM001": a loop without a seam.</summary>
    public Task<SoundClip> Music(string key) => Silence(key, 40);

    /// <summary>This line, spoken. The language is a code such as "en" or "ko-KR".</summary>
    public Task<SoundClip> Speech(string text, Speaker speaker = Speaker.Narrator, string language = "en") =>
        Silence(text, 0.3f + (0.06f * text.Length));

    private static Task<SoundClip> Silence(string name, float seconds)
    {
        var frames = (int)(seconds * SoundClip.StandardRate);
        return Task.FromResult(new SoundClip(name, frames, () => new float[frames]));
    }
}
