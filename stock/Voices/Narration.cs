namespace Tovana.Stock;

/// <summary>Speaks one sentence at this tempo in this language; null when nobody can.</summary>
internal delegate Task<SoundClip?> SpeechProgram(string sentence, string language, float tempo);

/// <summary>Turns lines into sound, away from the game's thread.</summary>
internal sealed class Narration(SpeechProgram program)
{
    /// <summary>How much faster than usual a line may be spoken to keep within its time; a single number may be faster.</summary>
    public const float MostHurry = 1.2f;
    private const float MostHurryForNumbers = 1.9f;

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
        var sentences = await Task.WhenAll(SpeechText.Sentences(text).Select(sentence => Speak(sentence, language, style, style.Tempo / style.Mouth * hurry)));
        return Array.Exists(sentences, static sentence => sentence is null) ? null : Recording.Join(text, sentences!, style.Mouth);
    }

    private async Task<SoundClip?> Speak(string sentence, string language, VoiceStyle style, float tempo)
    {
        var clip = await SpeakOnce(sentence, language, style, tempo);
        for (var hurry = 1f; SpeechText.IsNumber(sentence) && clip?.Length > SpeechText.LongestNumber && hurry < MostHurryForNumbers;)
        {
            hurry *= clip.Length / SpeechText.LongestNumber * 1.05f;
            clip = await SpeakOnce(sentence, language, style, tempo * hurry);
        }
        return clip;
    }

    private async Task<SoundClip?> SpeakOnce(string sentence, string language, VoiceStyle style, float tempo) =>
        await program(sentence, language, tempo) is { } raw ? Recording.Finish(raw, style.Pitch, style.IsEven) : null;
}
