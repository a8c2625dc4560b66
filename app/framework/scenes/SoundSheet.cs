using System.Globalization;
using System.Reflection;
using Tovana.Build.SoundKeys;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// What is heard in a lecture, a line for each sound: its key, who or what sounds, and what. Who is "music", "effect", or the name of a
/// speaker; what is a piece of music, words that name an effect, or the text to speak. Music and effects may end in a volume.
/// A key that stands alone sounds as the list says that all lectures share, and "Pop_{1,2}" are two keys for the same.
/// </summary>
public sealed class SoundSheet
{
    private const string Music = "music", Effect = "effect", Ending = ".sounds", Class = "class", Shared = "Shared";

    private static readonly Lazy<Dictionary<string, (string, string, string, float)>> s_shared =
        new(static () => Of(typeof(SoundSheet).Assembly, Shared)._lines.ToDictionary(static line => line.Key));

    private readonly List<(string Key, string Who, string What, float Volume)> _lines = [];

    private SoundSheet(TextReader text)
    {
        while (text.ReadLine() is { } line)
            switch (line.Split((char[]?)null, 3, StringSplitOptions.RemoveEmptyEntries))
            {
                case [] or [['#', ..], ..] or [Class, _]:
                    break;
                case [var key]:
                    _lines.Add(s_shared.Value.TryGetValue(key, out var shared) ? shared : throw new FormatException($"\"{key}\" is no shared sound: say who and what is heard."));
                    break;
                case [var keys, var who, var what]:
                    _lines.AddRange(SharedLine.Keys(keys).Select(key => Read(key, who, what)));
                    break;
                default:
                    throw new FormatException($"\"{line}\" doesn't say what is heard.");
            }
    }

    /// <summary>The keys of all sounds.</summary>
    public IEnumerable<string> Keys => _lines.Select(static line => line.Key);

    /// <summary>The pieces of music.</summary>
    public IEnumerable<string> Songs => _lines.Where(static line => line.Who is Music).Select(static line => line.What);

    /// <summary>All that is said, with the keys of the lines.</summary>
    public IEnumerable<(string Key, Speaker Speaker, string Text)> Speech => _lines
        .Where(static line => line.Who is not (Music or Effect))
        .Select(static line => (line.Key, Enum.Parse<Speaker>(line.Who, ignoreCase: true), line.What));

    /// <summary>All sheets of an assembly, without the list from which they take what lectures share.</summary>
    public static IEnumerable<SoundSheet> In(Assembly assembly) => assembly.GetManifestResourceNames()
        .Where(static name => name.EndsWith(Ending, StringComparison.Ordinal) && !name.EndsWith($".{Shared}{Ending}", StringComparison.Ordinal)).Select(name => Open(assembly, name));

    /// <summary>The sheet that lies in an assembly under a lecture's code.</summary>
    public static SoundSheet Of(Assembly assembly, string code) => Find(assembly, code) ?? throw Missing(code);

    /// <summary>
    /// The sheet of a scene's class. What it lacks comes from the scenes that the class derives from, and then from those that it names.
    /// </summary>
    public static SoundSheet Of(Type scene)
    {
        var sheets = new List<SoundSheet>();
        for (var one = scene; one is not null && one != typeof(Lecture); one = one.BaseType)
            if (Find(one.Assembly, Lecture.CodeOf(one)) is { } sheet)
                sheets.Add(sheet);
        sheets.AddRange(scene.GetCustomAttributes<SoundsOfAttribute>().SelectMany(static further => further.Scenes).Select(Of));
        return sheets.Count > 0 ? sheets.Aggregate(static (own, other) => own.Over(other)) : throw Missing(Lecture.CodeOf(scene));
    }

    public static SoundSheet Parse(string text) => new(new StringReader(text));

    /// <summary>Takes over the lines of another sheet whose keys are missing here.</summary>
    public SoundSheet Over(SoundSheet other)
    {
        _lines.AddRange(other._lines.ExceptBy(Keys, static line => line.Key).ToArray());
        return this;
    }

    /// <summary>Adds lines of the narrator.</summary>
    public SoundSheet With(IEnumerable<(string Key, string Text)> lines)
    {
        _lines.AddRange(lines.Select(static line => (line.Key, nameof(Speaker.Narrator), line.Text, 1f)));
        return this;
    }

    /// <summary>Registers every sound, and the table that names them. Sounds are made when the lecture loads.</summary>
    public void AddTo(Game game, string code)
    {
        var entries = new List<AddressableSoundInfo>();
        foreach (var (key, who, what, volume) in _lines)
        {
            var address = $"{code}/{key}";
            var type = who switch { Music => SoundType.BGM, Effect => SoundType.Sfx, _ => SoundType.Narration };
            game.Assets.Add(address, () => Make(game, who, what), AssetLabels.Of(code));
            entries.Add(type == SoundType.Narration
                ? new(key, address, volume, type, Enum.Parse<Speaker>(who, ignoreCase: true), what)
                : new(key, address, volume, type));
        }
        game.Assets.Add(SoundUtils.MakeSoundTableAddress(code), () => new SoundTable(entries), AssetLabels.Of(code));
    }

    private static FileNotFoundException Missing(string code) => new($"The lecture {code} has no file {code}{Ending}.");

    private static SoundSheet? Find(Assembly assembly, string code) =>
        assembly.GetManifestResourceNames().FirstOrDefault(name => name.EndsWith($".{code}{Ending}", StringComparison.Ordinal)) is { } name ? Open(assembly, name) : null;

    private static SoundSheet Open(Assembly assembly, string name)
    {
        using var text = new StreamReader(assembly.GetManifestResourceStream(name)!);
        return new SoundSheet(text);
    }

    private static (string Key, string Who, string What, float Volume) Read(string key, string who, string what)
    {
        who = who.ToLowerInvariant();
        if (who is not (Music or Effect))
            return Enum.TryParse<Speaker>(who, ignoreCase: true, out _) ? (key, who, what, 1) : throw new FormatException($"\"{key}\": there is no speaker \"{who}\".");
        var split = what.LastIndexOf(' ');
        return split > 0 && float.TryParse(what[split..], CultureInfo.InvariantCulture, out var volume)
            ? (key, who, what[..split].Trim(), volume)
            : (key, who, what, 1);
    }

    private static Task<SoundClip> Make(Game game, string who, string what)
    {
        var stock = game.Services.Get<SoundStock>();
        return who switch
        {
            Music => stock.Music(what),
            Effect => stock.Effect(what),
            _ => stock.Speech(what, Enum.Parse<Speaker>(who, ignoreCase: true)),
        };
    }
}
