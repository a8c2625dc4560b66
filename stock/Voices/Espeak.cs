using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Tovana.Stock;

/// <summary>The voice for all other languages: a process for each sentence, since it starts at once.</summary>
internal static class Espeak
{
    private const float WordsPerMinute = 175;

    public static async Task<byte[]?> Say(string sentence, string language, float tempo)
    {
        // A slow start: these languages count other things as a word.
        var (voice, speed) = language.Split('-')[0] switch
        {
            "zh" => ("cmn", 1.5f),
            "ko" => ("ko", 1.2f),
            "es" => (language == "es-MX" ? "es-419" : "es", 1),
            "pt" => ("pt-br", 1),
            "fr" => ("fr-fr", 1),
            "en" => ("en-us", 1),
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
