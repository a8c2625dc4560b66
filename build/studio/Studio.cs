using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tovana.Build;

/// <summary>Speaks lines with the large speech model, listens to what it said, and keeps the best as small files.</summary>
internal sealed class Studio(string voices) : IDisposable
{
    private const int Rate = 24000;

    /// <summary>Nothing of what is left of a sentence is silence any more.</summary>
    private const float Silence = 0.001f;

    /// <summary>A voice has a row of so many numbers for each length of a sentence.</summary>
    private const int StyleLength = 256;

    /// <summary>The model mumbles in short sentences, so somebody listens to those with so few letters.</summary>
    private const int Short = 30;

    /// <summary>Cries with so few letters can be said in one breath with what follows.</summary>
    private const int Cry = 10;

    /// <summary>The logarithm of how likely a sentence is after what was heard, if it is clear.</summary>
    private const float Clear = -2;

    /// <summary>What is tried until a sentence is clear: as it comes, in the manner of one with more sounds, and faster.</summary>
    private static readonly (int Sounds, float Tempo)[] s_takes = [(0, 1), (80, 1.06f), (0, 1.12f)];

    private static readonly SpeechSounds s_sounds = new(Path.Combine(AppContext.BaseDirectory, "stock", "narrator"));

    private readonly Model _model = new(Path.Combine(voices, Role.Model), keepsMemory: true);
    private readonly Ear _ear = new();
    private readonly Dictionary<string, float[]> _styles = [];

    /// <summary>Writes the recording of a line; false when nothing is heard.</summary>
    public bool Record(Line line, string file)
    {
        var role = Role.Of[line.Speaker];
        var sentences = SpeechText.Sentences(line.Text);
        var said = new List<SoundClip>();
        for (var i = 0; i < sentences.Length; i++)
        {
            var (take, isClear) = Say(sentences[i], role);
            // "Ooh!" can't be made out alone, but with what follows.
            if (!isClear && sentences[i].Length <= Cry && i + 1 < sentences.Length)
                take = Say($"{sentences[i]} {sentences[++i]}", role, s_takes[0]);
            if (take is null)
                return false;
            said.Add(take);
        }
        if (said.Count == 0)
            return false;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Pack(Recording.Join(line.Text, said, role.Size), file);
        return true;
    }

    public void Dispose()
    {
        _model.Dispose();
        _ear.Dispose();
    }

    private (SoundClip? Take, bool IsClear) Say(string sentence, Role role)
    {
        var (best, clearest) = ((SoundClip?)null, float.NegativeInfinity);
        foreach (var manner in s_takes)
        {
            if (Say(sentence, role, manner) is not { } take)
                break;
            var clear = sentence.Length > Short ? 0 : HowClear(take, sentence);
            if (clear > clearest)
                (best, clearest) = (take, clear);
            if (clear > Clear)
                break;
        }
        return (best, clearest > Clear);
    }

    private SoundClip? Say(string sentence, Role role, (int Sounds, float Tempo) manner)
    {
        float[] samples = [.. s_sounds.Of(sentence, Lengthen).SelectMany(sounds => _model.Run<float>(("tokens", Model.Row(sounds)),
            ("style", Model.Row(StyleOf(role.Voice, Math.Max(sounds.Length, manner.Sounds)))), ("speed", Model.List(role.Tempo / role.Size * manner.Tempo))))];
        return samples.Length > 0 ? Recording.Finish(new SoundClip(sentence, Ends.Cut(samples, Rate), 1, Rate), pitch: 1, silence: Silence) : null;
    }

    /// <summary>The model says "ay" for a stressed "ee", but never for a long one.</summary>
    private static string Lengthen(string sounds) => sounds.Replace("ˈi", "iː");

    /// <summary>How likely it is that this sentence was said, after what is heard.</summary>
    private float HowClear(SoundClip take, string sentence)
    {
        const double Step = (double)Rate / Ear.Rate;
        float[] sound = [.. Enumerable.Range(1, (int)(take.Frames / Step) - 3).Select(i => Samples.Between(take.Samples, i * Step))];
        return _ear.Weigh(_ear.Hear(sound), [sentence])[0];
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
