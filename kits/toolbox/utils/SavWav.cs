namespace Tovana.Common.Utils;

/// <summary>Keeps recordings as WAV files in the app's data folder.</summary>
public static class SavWav
{
    // One step of a file of 16 bits.
    private const float Quietest = 1f / short.MaxValue;

    /// <summary>Writes the clip, on request without the silence around it, and names the folder in which the file lies.</summary>
    public static void Save(string filename, SoundClip clip, out string saveDirectory, bool trim = false)
    {
        if (!filename.EndsWith(".wav", StringComparison.OrdinalIgnoreCase))
            filename += ".wav";
        var files = Game.Current.Files;
        saveDirectory = Path.GetDirectoryName(files.PathOf(filename))!;
        using var content = new MemoryStream();
        using (var writer = new WavWriter(content, clip.Channels, clip.Rate))
            writer.Write(trim ? WithoutSilence(clip) : clip.Samples);
        files.Write(filename, content.ToArray());
    }

    /// <summary>Cuts between moments only, so that left stays left. A clip of nothing but silence stays whole.</summary>
    private static ReadOnlySpan<float> WithoutSilence(SoundClip clip)
    {
        var samples = clip.Samples;
        var first = Array.FindIndex(samples, IsHeard);
        if (first < 0)
            return samples;
        var (start, end) = (first / clip.Channels, (Array.FindLastIndex(samples, IsHeard) / clip.Channels) + 1);
        return samples.AsSpan(start * clip.Channels, (end - start) * clip.Channels);
    }

    private static bool IsHeard(float sample) => MathF.Abs(sample) >= Quietest;
}
