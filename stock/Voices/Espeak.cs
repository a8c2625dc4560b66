using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Tovana.Stock;

/// <summary>The voice for all languages but English, where it is installed: a process for each sentence, since it starts at once.</summary>
internal static class Espeak
{
    private const float WordsPerMinute = 175;

    /// <summary>Half the processor, so that the lecture that loads meanwhile gets its share.</summary>
    private static readonly SemaphoreSlim s_free = new(Math.Clamp(Environment.ProcessorCount / 2, 1, 6));

    /// <summary>Speaks a sentence; null when it can't.</summary>
    public static async Task<SoundClip?> Say(string sentence, string language, float tempo)
    {
        await s_free.WaitAsync();
        try
        {
            return await Run(sentence, language, tempo) is { } sound ? WavReader.Read(sentence, sound) : null;
        }
        catch (Exception error) when (error is Win32Exception or IOException or InvalidDataException or InvalidOperationException)
        {
            // It isn't there, or broke off.
            return null;
        }
        finally
        {
            s_free.Release();
        }
    }

    private static async Task<byte[]?> Run(string sentence, string language, float tempo)
    {
        // A slow start: these languages count other things as a word.
        var (voice, speed) = language.Split('-')[0] switch
        {
            "zh" => ("cmn", 1.5f),
            "ko" => ("ko", 1.2f),
            "es" => (language == "es-MX" ? "es-419" : "es", 1),
            "pt" => ("pt-br", 1),
            "fr" => ("fr-fr", 1),
            var other => (other, 1),
        };
        string[] arguments = ["-v", $"{voice}+f3", "-s", (WordsPerMinute * speed * tempo).ToString("0", CultureInfo.InvariantCulture), "--stdin", "--stdout"];
        using var process = Process.Start(new ProcessStartInfo("espeak-ng", arguments)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            StandardInputEncoding = new UTF8Encoding(false),
        })!;
        await process.StandardInput.WriteAsync(sentence);
        process.StandardInput.Close();
        using var sound = new MemoryStream();
        await process.StandardOutput.BaseStream.CopyToAsync(sound);
        await process.WaitForExitAsync();
        return process.ExitCode == 0 ? sound.ToArray() : null;
    }
}
