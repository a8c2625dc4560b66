using NVorbis;

namespace Tovana.Stock;

/// <summary>Reads recordings: Ogg Vorbis, heard in one channel.</summary>
internal static class SoundFile
{
    /// <summary>All of it, and its rate.</summary>
    public static (float[] Samples, int Rate) Read(string path)
    {
        const int Piece = 4096;
        using var file = new VorbisReader(path) { ClipSamples = false };
        var samples = new float[file.TotalSamples * file.Channels];
        for (int place = 0, count; (count = file.ReadSamples(samples, place, Math.Min(Piece, samples.Length - place))) > 0;)
            place += count;
        if (file.Channels > 1)
            samples = [.. samples.Chunk(file.Channels).Select(static moment => moment.Average())];
        return (samples, file.SampleRate);
    }

    /// <summary>
    /// The recording at the rate of the effects, this many times as fast and as high. It is heard at once: the breath before a call is left out.
    /// </summary>
    public static float[] Play(string path, float speed)
    {
        const float Breath = 0.03f;
        var (samples, rate) = Read(path);
        var level = samples.Max(Math.Abs) * Breath;
        var first = Math.Max(1, Array.FindIndex(samples, sample => Math.Abs(sample) > level));
        var step = (double)rate / Track.Rate * speed;
        var sound = new float[(int)((samples.Length - first - 2) / step)];
        for (var i = 0; i < sound.Length; i++)
            sound[i] = Samples.Between(samples, first + (i * step));
        return Samples.Soften(sound, Make.Edge, Make.Edge);
    }

    /// <summary>Whether it goes on to its end: one that is cut off can be read, too, as far as it goes.</summary>
    public static bool IsWhole(string path)
    {
        const int LongestPage = 65307, Flags = 5, Parts = 26, IsLast = 4;
        using var file = File.OpenRead(path);
        file.Seek(-Math.Min(file.Length, LongestPage), SeekOrigin.End);
        var end = new byte[file.Length - file.Position];
        file.ReadExactly(end);
        var page = end.AsSpan(Math.Max(0, end.AsSpan().LastIndexOf("OggS"u8)));
        if (page.Length <= Parts || page.Length <= Parts + page[Parts] || (page[Flags] & IsLast) == 0)
            return false;
        var length = Parts + 1 + page[Parts];
        foreach (var part in page.Slice(Parts + 1, page[Parts]))
            length += part;
        return length == page.Length;
    }

    /// <summary>How many seconds it takes, without reading it all.</summary>
    public static float Length(string path)
    {
        using var file = new VorbisReader(path);
        return file.TotalSamples / (float)file.SampleRate;
    }
}
