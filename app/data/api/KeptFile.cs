using System.Text.Json;

namespace Tovana.Common.Script.Manager.API;

/// <summary>A record on this computer. One that can't be read is set aside, never overwritten, and a new one is begun.</summary>
internal sealed class KeptFile<T>(Game game, string file) where T : new()
{
    private const string Damaged = ".damaged";

    public void Write(T record) => game.Files.Write(file, Json.Write(record));

    public T Read()
    {
        if (game.Files.ReadText(file) is not { } text)
            return new T();
        try
        {
            return Json.Read<T>(text) ?? new T();
        }
        catch (JsonException)
        {
            game.Log.Warning($"{game.Files.PathOf(file)} can't be read. It is kept as {file}{Damaged}, and a new one is begun.");
            game.Files.Write(file + Damaged, text);
            game.Files.Delete(file);
            return new T();
        }
    }
}
