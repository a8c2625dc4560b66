using System.Diagnostics;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>The English voice: a process that speaks one sentence after the other.</summary>
internal sealed partial class Festival : IDisposable
{
    /// <summary>No sentence takes so long; a process that does is stuck.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(15);

    private static readonly TimeSpan s_farewell = TimeSpan.FromSeconds(1);

    private const string Ready = "ready";

    /// <summary>Sets the voice, teaches it the names of the cast, and defines how to speak a sentence into a file.</summary>
    private const string Prologue = """
        (voice_cmu_us_slt_arctic_hts)
        (lex.add.entry '("vezez" nil (((v eh) 1) ((z eh z) 0))))
        (lex.add.entry '("vezo" nil (((v eh) 1) ((z ow) 0))))
        (lex.add.entry '("veziz" nil (((v eh) 1) ((z ih z) 0))))
        (lex.add.entry '("vovev" nil (((v ow) 1) ((v eh v) 0))))
        (lex.add.entry '("rudov" nil (((r uw) 1) ((d ao v) 0))))
        (lex.add.entry '("dodu" nil (((d ow) 1) ((d uw) 0))))
        (lex.add.entry '("zerodavi" nil (((z eh) 0) ((r ow) 0) ((d aa) 1) ((v iy) 0))))
        (define plain hts_engine_params)
        (define (speak text tempo path)
          (set! hts_engine_params (cons (list "-r" tempo) plain))
          (utt.save.wave (utt.synth (eval (list 'Utterance 'Text text))) path 'riff))
        """;

    private readonly Process _process;
    private int _isOver;
    private readonly string _path = Path.Combine(Path.GetTempPath(), $"tovana-{Guid.NewGuid():N}.wav");

    public Festival()
    {
        // The usual heap is ten times as large and takes half a second to set up.
        _process = Process.Start(new ProcessStartInfo("festival", ["--heap", "1000000", "--pipe"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            StandardInputEncoding = new UTF8Encoding(false),
        })!;
        _process.ErrorDataReceived += static (_, _) => { };
        _process.BeginErrorReadLine();
        _process.StandardInput.WriteLine(Prologue);
    }

    /// <summary>Speaks a sentence; null when no sound came of it.</summary>
    public async Task<byte[]?> Say(string sentence, float tempo)
    {
        using var patience = new CancellationTokenSource(s_patience);
        var input = _process.StandardInput;
        await input.WriteLineAsync($"(speak {Quote(Spell(sentence))} {tempo.ToString(CultureInfo.InvariantCulture)} {Quote(_path)})");
        await input.WriteLineAsync($"(format t \"{Ready}\\n\") (fflush nil)");
        await input.FlushAsync(patience.Token);
        while (await _process.StandardOutput.ReadLineAsync(patience.Token) is { } line)
        {
            if (line != Ready)
                continue;
            if (!File.Exists(_path))
                return null;
            var sound = await File.ReadAllBytesAsync(_path, patience.Token);
            File.Delete(_path);
            return sound;
        }
        return null;
    }

    public void Dispose()
    {
        if (Interlocked.Exchange(ref _isOver, 1) != 0)
            return;
        _process.Kill();
        // Until it is gone it may still write.
        _process.WaitForExit(s_farewell);
        _process.Dispose();
        File.Delete(_path);
    }

    /// <summary>Writes out signs, and leaves only what the voice knows.</summary>
    private static string Spell(string sentence)
    {
        var text = new StringBuilder(sentence.Normalize(NormalizationForm.FormD))
            .Replace('’', '\'').Replace("…", "...").Replace(" - ", ", ").Replace(" – ", ", ").Replace("—", ", ")
            .Replace("+", " plus ").Replace("−", " minus ").Replace("×", " times ").Replace("=", " equals ");
        return string.Concat(Shut().Replace(text.ToString(), "cloze").Where(static sign => char.IsAsciiLetterOrDigit(sign) || " ,.;:!?'-".Contains(sign)));
    }

    private static string Quote(string text) => $"\"{text.Replace("\\", "\\\\").Replace("\"", "\\\"")}\"";

    /// <summary>"Close" that means to shut, which the voice takes for "near".</summary>
    [GeneratedRegex(@"\bclose(?= (the|a|your|its|his|her|their|it|them|this|that)\b)", RegexOptions.IgnoreCase)]
    private static partial Regex Shut();
}
