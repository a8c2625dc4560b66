using System.Globalization;

namespace Tovana.Engine;

/// <summary>The languages of the app, and its texts in the chosen one.</summary>
public sealed class Locales
{
    /// <summary>The table of all texts that belong to no other.</summary>
    public const string MainTable = "Main";

    private const string TraditionalChinese = "zh-TW";

    private readonly Dictionary<(string Table, string Code), Lazy<IReadOnlyDictionary<string, string>>> _tables = [];

    internal Locales(FontList fonts)
    {
        Selected = new ObservableValue<Locale>(English);
        Selected.Subscribe(locale => fonts.Language = locale.Code);
    }

    /// <summary>All languages, in the order in which they are offered.</summary>
    public static IReadOnlyList<Locale> All { get; } =
    [
        new("ko-KR", "한국어"),
        new("en-US", "English"),
        new("zh-CN", "简体中文"),
        new("zh-TW", "繁體中文"),
        new("es-MX", "Español (México)"),
        new("es-ES", "Español (España)"),
        new("pt-BR", "Português"),
        new("fr-FR", "Français"),
        new("fr-CA", "Français (Canada)"),
        new("ja-JP", "日本語"),
        new("de-DE", "Deutsch"),
        new("it-IT", "Italiano"),
        new("id-ID", "Bahasa Indonesia"),
        new("tr-TR", "Türkçe"),
    ];

    /// <summary>The language that everything is written and spoken in.</summary>
    public static Locale English { get; } = All.First(static locale => locale.Code == "en-US");

    /// <summary>The chosen language; texts on show follow it.</summary>
    public ObservableValue<Locale> Selected { get; }

    /// <summary>Chooses a language by its code; an unknown one changes nothing.</summary>
    public bool Select(string code)
    {
        if (All.FirstOrDefault(locale => locale.Code == code) is not { } found)
            return false;
        Selected.Value = found;
        return true;
    }

    /// <summary>Gives a table its texts in one language, which are read when somebody first needs them.</summary>
    public void Add(string table, string code, Func<IReadOnlyDictionary<string, string>> read) => _tables[(table, code)] = new(read);

    /// <summary>The languages in which a table has texts of its own.</summary>
    public IEnumerable<Locale> Written(string table = MainTable) => All.Where(locale => _tables.ContainsKey((table, locale.Code)));

    /// <summary>The written language that is nearest to another one: that of a neighbouring country, or none.</summary>
    public Locale? Nearest(string code) => Nearest(code, [.. Written()]);

    /// <summary>The same of some languages.</summary>
    public static Locale? Nearest(string code, Locale[] written)
    {
        var parts = code.Split('-');
        var wanted = parts[0] == "zh" && parts.Any(static part => part is "Hant" or "TW" or "HK" or "MO") ? TraditionalChinese : code;
        return Array.Find(written, locale => locale.Code == wanted) ?? Array.Find(written, locale => locale.Language == parts[0]);
    }

    /// <summary>The text of a key in the chosen language, else in English, else the key itself.</summary>
    public string Text(string key, string table = MainTable) =>
        Text(key, Selected.Value, table);

    /// <summary>The same with something in each of its gaps, which are written {0}, {1} ...</summary>
    public string Fill(string key, params object[] gaps) => string.Format(CultureInfo.InvariantCulture, Text(key), gaps);

    /// <summary>The same in another language than the chosen one.</summary>
    public string Text(string key, Locale locale, string table = MainTable) =>
        Find(table, locale.Code, key) ?? Find(table, English.Code, key) ?? key;

    private string? Find(string table, string code, string key) =>
        _tables.GetValueOrDefault((table, code))?.Value.GetValueOrDefault(key) is { Length: > 0 } text ? text : null;
}
