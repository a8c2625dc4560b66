using System.Text;
using System.Text.Json;

namespace Tovana.Stock;

/// <summary>Reads words that stand in no list, letter by letter.</summary>
internal sealed class UnknownWords : IDisposable
{
    private readonly Model _model;
    private readonly string _letters, _sounds;
    private readonly int _longest;

    public UnknownWords(string folder)
    {
        using var signs = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "unknown-words.json")));
        string All(string name) => string.Concat(signs.RootElement.GetProperty(name).EnumerateArray());
        (_letters, _sounds, _longest) = (All("in"), All("out"), signs.RootElement.GetProperty("maxlen").GetInt32());
        _model = new Model(Path.Combine(folder, "unknown-words.onnx"));
    }

    /// <summary>The sounds of a word; none when its letters aren't known either.</summary>
    public string Read(string word)
    {
        long[] letters = [.. word.Select(letter => _letters.IndexOf(letter) + 1L).Where(static letter => letter > 0).Take(_longest)];
        if (letters.Length == 0)
            return "";
        var (said, before) = (new StringBuilder(), 0L);
        foreach (var sound in _model.Run<long>(("chars", Model.Row(letters))))
        {
            // What comes twice in a row is one sound, and 0 is none.
            if (sound != 0 && sound != before)
                said.Append(_sounds[(int)sound - 1]);
            before = sound;
        }
        return said.ToString();
    }

    public void Dispose() => _model.Dispose();
}
