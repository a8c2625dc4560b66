namespace Tovana.Stock;

/// <summary>What happens to a spoken sentence before anybody hears it.</summary>
internal static class Recording
{
    /// <summary>The loudness of all voices, in decibels below full scale.</summary>
    private const float Loud = -18;

    private const float Silence = 0.015f;

    private const float Nothing = 0.001f;

    private const float Lead = 0.012f;
    private const float Tail = 0.03f;

    /// <summary>
    /// Cuts off the silence, gives the voice its pitch, and makes it as loud as all others; null when nothing is heard.
    /// Softer than this part of the peak counts as silence at the ends.
    /// </summary>
    public static SoundClip? Finish(SoundClip raw, float pitch, bool isEven = false, float silence = Silence)
    {
        if (!Array.Exists(raw.Samples, static sample => Math.Abs(sample) > Nothing))
            return null;
        var samples = PitchShift.Apply(Trim(raw, silence), raw.Rate, pitch, isEven);
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= Math.Min(1, Math.Min(i / (Lead * raw.Rate), (samples.Length - 1 - i) / (Tail * raw.Rate)));
        return new SoundClip(raw.Name, Loudness.Bring(samples, Loudness.Overall(samples, 1, raw.Rate), Loud), 1, raw.Rate);
    }

    /// <summary>Puts sentences into one line, with pauses to breathe. A rate above the recorded one makes the mouth smaller.</summary>
    public static SoundClip Join(string name, IReadOnlyList<SoundClip> sentences, float mouth)
    {
        if (sentences.Count == 0)
            return new SoundClip(name, []);
        var pause = (int)(SpeechText.Pause * mouth * sentences[0].Rate);
        var samples = new float[sentences.Sum(static sentence => sentence.Frames) + (pause * (sentences.Count - 1))];
        var place = 0;
        foreach (var sentence in sentences)
        {
            sentence.Samples.CopyTo(samples, place);
            place += sentence.Frames + pause;
        }
        return new SoundClip(name, samples, 1, (int)(sentences[0].Rate * mouth));
    }

    private static float[] Trim(SoundClip raw, float silence)
    {
        var samples = raw.Samples;
        var level = samples.Max(Math.Abs) * silence;
        var first = Array.FindIndex(samples, sample => Math.Abs(sample) > level);
        var last = Array.FindLastIndex(samples, sample => Math.Abs(sample) > level);
        return samples[Math.Max(0, first - (int)(Lead * raw.Rate))..Math.Min(samples.Length, last + (int)(Tail * raw.Rate))];
    }
}
