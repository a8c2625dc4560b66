using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>
/// Lines that somebody has spoken: a small file for each line and voice, named after both. A line that was changed since finds none,
/// so the speech program says it until it is recorded anew.
/// </summary>
public sealed partial class Recordings(string folder)
{
    private const int LongestName = 48;

    /// <summary>A recording was cut where it begins and ends, often with a soft "s".</summary>
    private const float Silence = 0.004f;

    /// <summary>Those that came with the app.</summary>
    public static Recordings Shipped { get; } = new(Path.Combine(Installed.Folder, "stock", "recordings"));

    /// <summary>The file of this line, in the folder of all recordings: "en/bimo/i-m-hungry-0f1e2d3c.ogg".</summary>
    public static string NameOf(string text, Speaker speaker)
    {
        var words = Gap().Replace(text.ToLowerInvariant(), "-").Trim('-');
        var name = $"{words[..Math.Min(words.Length, LongestName)].Trim('-')}-{(uint)Fingerprint.Of(text.Trim()):x8}.ogg".TrimStart('-');
        return $"en/{speaker.ToString().ToLowerInvariant()}/{name}";
    }

    public bool Has(string text, Speaker speaker) => File.Exists(PathOf(text, speaker));

    /// <summary>The recorded line, as loud as all others; null when there is none or its file is damaged.</summary>
    internal SoundClip? Find(string text, Speaker speaker) => Read(PathOf(text, speaker), file =>
    {
        var (samples, rate) = SoundFile.Read(file);
        return Recording.Finish(new SoundClip(text, samples, 1, rate), pitch: 1, silence: Silence);
    });

    /// <summary>How many seconds the recorded line takes, told without reading all of it; null when there is none or its file is damaged.</summary>
    internal float? LengthOf(string text, Speaker speaker) => Read<float?>(PathOf(text, speaker), static file => SoundFile.Length(file) is > 0 and var seconds ? seconds : null);

    private static T? Read<T>(string file, Func<string, T?> read)
    {
        if (!File.Exists(file))
            return default;
        try
        {
            return SoundFile.IsWhole(file) ? read(file) : default;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException)
        {
            return default;
        }
    }

    private string PathOf(string text, Speaker speaker) => Path.Combine(folder, NameOf(text, speaker));

    [GeneratedRegex("[^a-z0-9]+")]
    private static partial Regex Gap();
}
