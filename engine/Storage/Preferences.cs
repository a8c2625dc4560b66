using System.Globalization;

namespace Tovana.Engine;

/// <summary>Small values kept by name. What changed in a frame is saved at its end.</summary>
public sealed class Preferences
{
    private const string File = "preferences.json";

    private readonly Game _game;
    private readonly Dictionary<string, string> _values;
    private bool _hasChanged;

    internal Preferences(Game game)
    {
        _game = game;
        _values = Load(game);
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

    /// <summary>Saves what changed. A failure is logged and tried again at the next change.</summary>
    internal void Save()
    {
        if (!_hasChanged)
            return;
        _hasChanged = false;
        Guarded.Run(_game.Log, () => _game.Files.Write(File, Json.Write(_values)));
    }

    private static Dictionary<string, string> Load(Game game)
    {
        try
        {
            return Json.Read<Dictionary<string, string>>(game.Files.ReadText(File) ?? "") ?? [];
        }
        catch (Exception error) when (error is System.Text.Json.JsonException or IOException)
        {
            game.Log.Exception(error, "The preferences start afresh");
            return [];
        }
    }
}
