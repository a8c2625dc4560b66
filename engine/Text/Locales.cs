namespace Tovana.Engine;

/// <summary>The languages of the app, and its texts in the chosen one.</summary>
public sealed class Locales
{
    private const string Fallback = "en-US";

    private readonly Dictionary<string, IReadOnlyDictionary<string, string>> _tables = [];

    internal Locales() { }

    /// <summary>All languages, in their order.</summary>
    public IReadOnlyList<Locale> All { get; private set; } = [new Locale(Fallback, "English")];

    /// <summary>The chosen language; texts on show follow it.</summary>
    public ObservableValue<Locale> Selected { get; } = new(new Locale(Fallback, "English"));

    /// <summary>Names the languages and chooses the first.</summary>
    public void Set(params Locale[] locales)
    {
        All = locales;
        Selected.Value = locales[0];
    }

    /// <summary>Chooses a language by its code; an unknown one changes nothing.</summary>
    public bool Select(string code)
    {
        if (All.FirstOrDefault(locale => locale.Code == code) is not { } found)
            return false;
        Selected.Value = found;
        return true;
    }

    /// <summary>Adds texts of a table in one language.</summary>
    public void Add(string table, string code, IReadOnlyDictionary<string, string> texts) => _tables[$"{table}/{code}"] = texts;

    /// <summary>The text of a key in the chosen language, else in English, else the key itself.</summary>
    public string Text(string key, string table = "Main") =>
        Find(table, Selected.Value.Code, key) ?? Find(table, Fallback, key) ?? key;

    private string? Find(string table, string code, string key) => _tables.GetValueOrDefault($"{table}/{code}")?.GetValueOrDefault(key);
}
