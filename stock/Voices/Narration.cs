using System.Collections.Concurrent;

namespace Tovana.Stock;

/// <summary>Speaks one sentence at this tempo in this language; null when nobody can.</summary>
internal delegate Task<SoundClip?> SpeechProgram(string sentence, string language, float tempo);

/// <summary>Turns lines into sound, away from the game's thread. Each sentence is spoken once and then kept.</summary>
internal sealed class Narration(SpeechProgram program, SpeechFiles files)
{
    /// <summary>How much faster than usual a line may be spoken to keep within its time; a single number may be faster.</summary>
    public const float MostHurry = 1.2f;
    private const float MostHurryForNumbers = 1.9f;

    /// <summary>Sentences that are being spoken now: a line that needs the same one waits for it.</summary>
    private readonly ConcurrentDictionary<string, Lazy<Task<SoundClip?>>> _running = new();

    /// <summary>The line, not longer than this many seconds if it can be helped; null when no program can speak it.</summary>
    public async Task<SoundClip?> Say(string text, Speaker speaker, string language, float longest)
    {
        var clip = await Join(text, speaker, language, hurry: 1);
        return clip is not null && clip.Length > longest
            ? await Join(text, speaker, language, Math.Min(MostHurry, clip.Length / longest))
            : clip;
    }

    private async Task<SoundClip?> Join(string text, Speaker speaker, string language, float hurry)
    {
        var style = VoiceStyle.Of(speaker);
        var sentences = await Task.WhenAll(SpeechText.Sentences(text).Select(sentence => SayOnce(sentence, language, style with { Tempo = style.Tempo * hurry })));
        return Array.Exists(sentences, static sentence => sentence is null) ? null : Recording.Join(text, sentences!, style.Mouth);
    }

    private async Task<SoundClip?> SayOnce(string sentence, string language, VoiceStyle style)
    {
        var key = $"{language}|{style.Pitch}{(style.IsEven ? " even" : "")}|{style.Tempo / style.Mouth}|{sentence}";
        var speaking = _running.GetOrAdd(key, key => new Lazy<Task<SoundClip?>>(() => Speak(key, sentence, language, style)));
        try
        {
            return await speaking.Value;
        }
        finally
        {
            _running.TryRemove(key, out _);
        }
    }

    private async Task<SoundClip?> Speak(string key, string sentence, string language, VoiceStyle style)
    {
        if (files.Find(key) is { } kept)
            return kept;
        var tempo = style.Tempo / style.Mouth;
        var clip = await Speak(sentence, language, style, tempo);
        for (var hurry = 1f; SpeechText.IsNumber(sentence) && clip?.Length > SpeechText.LongestNumber && hurry < MostHurryForNumbers;)
        {
            hurry *= clip.Length / SpeechText.LongestNumber * 1.05f;
            clip = await Speak(sentence, language, style, tempo * hurry);
        }
        if (clip is not null)
            files.Keep(key, clip);
        return clip;
    }

    private async Task<SoundClip?> Speak(string sentence, string language, VoiceStyle style, float tempo) =>
        await program(sentence, language, tempo) is { } raw ? Recording.Finish(raw, style.Pitch, style.IsEven) : null;
}
