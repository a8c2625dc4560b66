using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Tovana.Stock;

/// <summary>Spoken sentences on disk, so that each is spoken only once on this computer.</summary>
internal sealed class SpeechFiles(string folder)
{
    /// <summary>The oldest go when all together are larger.</summary>
    private const long LargestSize = 300L << 20;

    private const string Extension = ".wav";

    /// <summary>Changes whenever the same text would sound different.</summary>
    private const int Version = 1;

    /// <summary>The sound kept under this key, or null.</summary>
    public SoundClip? Find(string key)
    {
        try
        {
            var file = File.ReadAllBytes(PathOf(key));
            return IsWhole(file) ? WavReader.Read(key, file) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>Keeps a sound; on a full or closed disk it will be spoken again the next time.</summary>
    public void Keep(string key, SoundClip clip)
    {
        var path = PathOf(key);
        var unfinished = $"{path}.{Guid.NewGuid():N}";
        try
        {
            Directory.CreateDirectory(folder);
            using (var file = new WavWriter(unfinished, clip.Channels, clip.Rate))
                file.Write(clip.Samples);
            File.Move(unfinished, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Delete(unfinished);
        }
    }

    /// <summary>Gives all its room back: everything can be spoken again.</summary>
    public void Empty()
    {
        if (Directory.Exists(folder))
            foreach (var file in Directory.GetFiles(folder))
                Delete(file);
    }

    /// <summary>Makes room.</summary>
    public void Tidy()
    {
        if (!Directory.Exists(folder))
            return;
        var size = 0L;
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles().OrderByDescending(static file => file.LastWriteTimeUtc))
            if ((size += file.Length) > LargestSize || IsLeftOver(file))
                Delete(file.FullName);
    }

    /// <summary>What broke off when the app was killed: nobody works so long at a sentence.</summary>
    private static bool IsLeftOver(FileInfo file) => file.Extension != Extension && file.LastWriteTimeUtc < TimeProvider.System.GetUtcNow().UtcDateTime.AddHours(-1);

    private static void Delete(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Somebody has it open; the next time will do.
        }
    }

    /// <summary>A file names its own length, and one that was cut short is smaller.</summary>
    private static bool IsWhole(ReadOnlySpan<byte> file) => file.Length > 8 && BinaryPrimitives.ReadInt32LittleEndian(file[4..]) == file.Length - 8;

    private string PathOf(string key) =>
        Path.Combine(folder, $"{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{Version}|{key}")).AsSpan(0, 12))}{Extension}");
}
