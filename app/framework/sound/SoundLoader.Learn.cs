using System.Text.RegularExpressions;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <content>Lines that are known only while the scene plays.</content>
public sealed partial class SoundLoader
{
    private const string Learnt = "learnt/";

    /// <summary>Learns a sentence that is known only now, so that the narrator speaks it in one breath; gives its key. With "Reason_Twice" beside one of its lines it is told by turns, too.</summary>
    /// <param name="parts">The keys of lines, and words between them.</param>
    public static async Task<string> Join(params IEnumerable<string> parts)
    {
        string[] keys = [.. parts];
        var (sentence, other) = (Joined(keys), Joined(keys.Select(static key => ContainsKey(key + LoadedSounds.Twice) ? key + LoadedSounds.Twice : key)));
        await Learn(other == sentence ? [(sentence, sentence)] : [(sentence, sentence), (sentence + LoadedSounds.Twice, other)]);
        return sentence;

        static string Joined(IEnumerable<string> parts) => string.Join(' ', parts.Select(static part => ContainsKey(part) ? TextOf(part) : part));
    }

    /// <summary>Learns the last sentence of a line, and gives its key: mostly that is what asks for something. What a friend says isn't taken apart.</summary>
    public static async Task<string> EndOf(string key)
    {
        var sentences = SentenceEnd().Split(TextOf(key));
        return sentences.Length > 1 && Find(key) is { speaker: Speaker.Narrator } ? await Join(sentences[^1]) : key;
    }

    /// <summary>Adds lines of the narrator to the sounds of the scene, such as sums drawn by chance. They can be said when this has ended.</summary>
    public static async Task Learn(IEnumerable<(string Key, string Text)> lines)
    {
        var game = Game.Current;
        if (game.Services.Find<LoadedSounds>() is not { } sounds)
            return;
        await Task.WhenAll(lines.DistinctBy(static line => line.Key).Where(IsNew).ToArray().Select(async line =>
        {
            var entry = new AddressableSoundInfo(line.Key, NameOf(line));
            game.Assets.Add(entry.addressableKey, () => game.Services.Get<SoundStock>().Speech(line.Text));
            if (await Sound.LoadContentsAudioClip(entry.addressableKey, entry.soundType) is not null)
                sounds.Learn(entry);
        }));

        // The same reason may need another hint in the next task.
        bool IsNew((string Key, string Text) line) =>
            sounds.Find(line.Key) is not { } known || (known.addressableKey.StartsWith(Learnt, StringComparison.Ordinal) && known.addressableKey != NameOf(line));

        static string NameOf((string Key, string Text) line) => $"{Learnt}{line.Key}: {line.Text}";
    }

    /// <summary>Learns reasons for the narrator, each with what whoever makes the same mistake again hears in its place. A reason is its own key.</summary>
    public static Task LearnReasons(params IEnumerable<(string Reason, string Hint)> reasons) =>
        Learn(reasons.SelectMany(static one => new[] { (one.Reason, one.Reason), (one.Reason + LoadedSounds.Twice, one.Hint) }));

    [GeneratedRegex(@"(?<=[.!?]) +")]
    private static partial Regex SentenceEnd();
}
