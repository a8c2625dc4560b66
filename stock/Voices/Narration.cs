namespace Tovana.Stock;

/// <summary>Speaks one sentence at this tempo; null when nobody can.</summary>
internal delegate Task<SoundClip?> SpeechProgram(string sentence, float tempo);

/// <summary>Turns lines into sound, away from the game's thread.</summary>
internal sealed class Narration(SpeechProgram program)
{
    /// <summary>How much faster than usual a single number may be spoken to be short.</summary>
    private const float MostHurry = 1.9f;

    /// <summary>The line as this speaker says it; null when no program can.</summary>
    public async Task<SoundClip?> Say(string text, Speaker speaker)
    {
        var style = VoiceStyle.Of(speaker);
        var sentences = await Task.WhenAll(SpeechText.Sentences(text).Select(sentence => Speak(sentence, style)));
        return Array.Exists(sentences, static sentence => sentence is null) ? null : Recording.Join(text, sentences!, style.Mouth);
    }

    private async Task<SoundClip?> Speak(string sentence, VoiceStyle style)
    {
        var clip = await Speak(sentence, style, hurry: 1);
        for (var hurry = 1f; SpeechText.IsNumber(sentence) && clip?.Length > SpeechText.LongestNumber && hurry < MostHurry;)
        {
            hurry *= clip.Length / SpeechText.LongestNumber * 1.05f;
            clip = await Speak(sentence, style, hurry);
        }
        return clip;
    }

    private async Task<SoundClip?> Speak(string sentence, VoiceStyle style, float hurry) =>
        await program(sentence, style.Tempo / style.Mouth * hurry) is { } raw ? Recording.Finish(raw, style.Pitch, style.IsEven) : null;
}
