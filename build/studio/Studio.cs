using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tovana.Build;

/// <summary>Speaks lines with the large speech model and keeps them as small files.</summary>
internal sealed class Studio(string voices) : IDisposable
{
    private const int Rate = 24000;

    /// <summary>What lies in the softest parts at both ends of a sentence sounds like "uh".</summary>
    private const float Silence = 0.03f;

    /// <summary>A voice has a row of so many numbers for each length of a sentence.</summary>
    private const int StyleLength = 256;

    private static readonly SpeechSounds s_sounds = new(Path.Combine(AppContext.BaseDirectory, "stock", "narrator"));

    private readonly Model _model = new(Path.Combine(voices, Role.Model), keepsMemory: true);
    private readonly Dictionary<string, float[]> _styles = [];

    /// <summary>Writes the recording of a line; false when nothing is heard.</summary>
    public bool Record(Line line, string file)
    {
        var role = Role.Of[line.Speaker];
        SoundClip?[] sentences = [.. SpeechText.Sentences(line.Text).Select(sentence => Say(sentence, role))];
        if (sentences.Length == 0 || Array.Exists(sentences, static sentence => sentence is null))
            return false;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Pack(Recording.Join(line.Text, sentences!, role.Size), file);
        return true;
    }

    public void Dispose() => _model.Dispose();

    private SoundClip? Say(string sentence, Role role)
    {
        float[] samples = [.. s_sounds.Of(sentence).SelectMany(sounds =>
            _model.Run<float>(("tokens", Model.Row(sounds)), ("style", Model.Row(StyleOf(role.Voice, sounds.Length))), ("speed", Model.List(role.Tempo / role.Size))))];
        return samples.Length > 0 ? Recording.Finish(new SoundClip(sentence, samples, 1, Rate), pitch: 1, silence: Silence) : null;
    }

    /// <summary>The silence before and behind the sounds doesn't count.</summary>
    private float[] StyleOf(string voice, int sounds)
    {
        if (!_styles.TryGetValue(voice, out var style))
            _styles[voice] = style = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(Path.Combine(voices, voice + Role.VoiceEnding))).ToArray();
        return style.AsSpan((sounds - 3) * StyleLength, StyleLength).ToArray();
    }

    /// <summary>A recording is there as a whole or not at all.</summary>
    private static void Pack(SoundClip line, string file)
    {
        var (raw, packed) = (file + ".wav", file + ".new");
        using (var wav = new WavWriter(raw, 1, line.Rate))
            wav.Write(line.Samples);
        using (var encoder = Process.Start("oggenc", ["-Q", "-q", "1", "-s", "1", "-o", packed, raw]))
        {
            encoder.WaitForExit();
            if (encoder.ExitCode != 0)
                throw new IOException($"oggenc can't write {packed}.");
        }
        File.Move(packed, file, overwrite: true);
        File.Delete(raw);
    }
}
