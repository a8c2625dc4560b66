using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>The sounds of the scene that plays, in the order of its tables. The first entry of a key counts.</summary>
internal sealed class LoadedSounds
{
    /// <summary>So often a line explains how something is done, before the short one beside it is enough.</summary>
    private const int Explanations = 2;

    /// <summary>Stands behind the key of what is said instead of a line that was heard twice.</summary>
    public const string Again = "_Again";

    /// <summary>Stands behind the key of what is said every second time: whoever makes the same mistake once more needs another reason.</summary>
    public const string Twice = "_Twice";

    private readonly Dictionary<string, AddressableSoundInfo> _byKey = [];
    private readonly Dictionary<string, int> _said = [];
    private readonly List<AddressableSoundInfo> _entries = [];

    /// <summary>What was said in place of the last reason, where that has no hint of its own; else null.</summary>
    private AddressableSoundInfo? _hint;

    /// <summary>The key of what was asked when the child's last answer was wrong; null when it was right, or the reason has been told.</summary>
    public string? Missed { get; set; }

    /// <summary>The key of what was said last, if it may have been a task.</summary>
    public string LastLine { get; set; } = "";

    /// <summary>What was called out last, and when; null before the first cry, and after one that was held back.</summary>
    public (Speaker Speaker, Cry Cry, double Time)? LastCry { get; set; }

    /// <summary>The scene's music.</summary>
    public AddressableSoundInfo? Music => _entries.Find(static entry => entry.soundType == SoundType.BGM);

    public void Add(AddressableSoundInfo entry)
    {
        if (_byKey.TryAdd(entry.soundKey, entry))
            _entries.Add(entry);
    }

    /// <summary>Adds a line that is known only now. Of these the last one counts.</summary>
    public void Learn(AddressableSoundInfo line) => _byKey[line.soundKey] = line;

    /// <summary>
    /// What is said with this line's key now, where the sounds have such a line: from the third time on "Task_Again" instead of "Task", and by turns "Reason" and
    /// "Reason_Twice". For all reasons of one question, "pear_3" and "plum_3", "Twice_3" is enough, and for all reasons of a lecture "Twice".
    /// </summary>
    public AddressableSoundInfo Next(AddressableSoundInfo line)
    {
        if (line.soundType != SoundType.Narration)
            return line;
        var times = _said[line.soundKey] = _said.GetValueOrDefault(line.soundKey) + 1;
        var isReason = Missed is { } task && (task.Length == 0 || !line.soundKey.StartsWith(task, StringComparison.Ordinal));
        var own = times % 2 == 0 ? Find(line.soundKey + Twice) : null;
        if (isReason)
        {
            // What comes after the reason may be told once more as it was.
            Missed = null;
            // Another mistake doesn't get the same hint right after this one.
            _hint = times % 2 == 0 && own is null && HintTo(line.soundKey) is { } hint && hint != _hint ? hint : null;
        }
        return (times > Explanations ? Find(line.soundKey + Again) : null) ?? own ?? (isReason ? _hint : null) ?? line;
    }

    /// <summary>What helps with the question to which a reason belongs: both keys end with its number. Else it is what helps with all of them.</summary>
    private AddressableSoundInfo? HintTo(string reason)
    {
        var name = reason.TrimEnd([.. "0123456789"]).TrimEnd('_');
        return Find(Twice[1..] + reason[name.Length..]) ?? Find(Twice[1..]);
    }

    public AddressableSoundInfo? Find(string? key) => key is null ? null : _byKey.GetValueOrDefault(key);
}
