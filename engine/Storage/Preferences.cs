using System.Globalization;

namespace Tovana.Engine;

/// <summary>Small values kept by name. What changed in a frame is saved at its end.</summary>
public sealed class Preferences
{
    private readonly KeptFile<Dictionary<string, string>> _file;
    private readonly Dictionary<string, string> _values;
    private bool _hasChanged;

    internal Preferences(Game game)
    {
        _file = new(game, "preferences.json");
        _values = _file.Read().Where(static pair => pair.Value is not null).ToDictionary();
    }

    public bool Has(string name) => _values.ContainsKey(name);

    public string GetText(string name, string otherwise = "") => _values.GetValueOrDefault(name, otherwise);

    public int GetInt(string name, int otherwise = 0) =>
        int.TryParse(GetText(name), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public float GetFloat(string name, float otherwise = 0) =>
        float.TryParse(GetText(name), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void Set(string name, string value)
    {
        _hasChanged |= !_values.TryGetValue(name, out var old) || old != value;
        _values[name] = value;
    }

    public void Set(string name, int value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string name, float value) => Set(name, value.ToString("R", CultureInfo.InvariantCulture));

    public void Delete(string name) => _hasChanged |= _values.Remove(name);

    public void DeleteAll()
    {
        _hasChanged |= _values.Count > 0;
        _values.Clear();
    }

    /// <summary>Saves what changed.</summary>
    internal void Save()
    {
        if (_hasChanged)
            _file.Keep(_values);
        _hasChanged = false;
    }
}
