using System.Text.Json;

namespace Tovana.Engine;

/// <summary>
/// A record in the app's data folder that must not get lost. It is saved twice: what can't be read any more is set aside, and its copy counts.
/// </summary>
public sealed class KeptFile<T>(Game game, string file) where T : class, new()
{
    private const string Damaged = ".damaged";

    private readonly string _copy = file + ".copy";

    /// <summary>Saves the record as a whole. A failure is logged, and what was saved before stays.</summary>
    public bool Write(T record)
    {
        var text = Json.Write(record);
        try
        {
            game.Files.Write(_copy, text);
            game.Files.Write(file, text);
            return true;
        }
        catch (Exception error) when (IsFailure(error))
        {
            game.Log.Exception(error, $"{file} was not saved");
            return false;
        }
    }

    /// <summary>The last good record, or a new one.</summary>
    public T Read() => Read(file) ?? Read(_copy) ?? new T();

    public void Delete()
    {
        // The copy first: it must not bring back what is meant to be forgotten.
        game.Files.Delete(_copy);
        game.Files.Delete(file);
    }

    private T? Read(string name)
    {
        try
        {
            if (game.Files.ReadText(name) is not { } text)
                return null;
            if (Parse(text) is { } record)
                return record;
            game.Log.Warning($"{game.Files.PathOf(name)} can't be read. It is kept as {name}{Damaged}.");
            game.Files.Move(name, name + Damaged);
        }
        catch (Exception error) when (IsFailure(error))
        {
            game.Log.Exception(error, name);
        }
        return null;
    }

    private static T? Parse(string text)
    {
        try
        {
            return Json.Read<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static bool IsFailure(Exception error) => error is IOException or UnauthorizedAccessException;
}
