using System.Collections;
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
    public T Read()
    {
        var record = Read(file);
        // The copy is never older. When it knows something, and the file can be read but tells nothing, somebody has emptied that.
        return (record is null || IsEmpty(record) ? Read(_copy) : null) ?? record ?? new T();
    }

    public void Delete()
    {
        // The copy first: it must not bring back what is meant to be forgotten.
        game.Files.Delete(_copy);
        game.Files.Delete(file);
    }

    private T? Read(string name)
    {
        if (!game.Files.Exists(name))
            return null;
        try
        {
            return Json.ReadWhole<T>(game.Files.ReadText(name) ?? "");
        }
        catch (Exception error) when (error is JsonException || IsFailure(error))
        {
            // What can't be read now may be read by somebody later: it must not be overwritten.
        }
        SetAside(name);
        return null;
    }

    private void SetAside(string name)
    {
        // What was set aside before may be the better one.
        var aside = name + Damaged;
        for (var i = 2; game.Files.Exists(aside); i++)
            aside = $"{name}{Damaged}{i}";
        game.Log.Warning($"{game.Files.PathOf(name)} can't be read. It is kept as {aside}.");
        try
        {
            game.Files.Move(name, aside);
        }
        catch (Exception error) when (IsFailure(error))
        {
            game.Log.Exception(error, name);
        }
    }

    private static bool IsEmpty(T record) => record is ICollection all ? all.Count == 0 : Json.Write(record) == Json.Write(new T());

    private static bool IsFailure(Exception error) => error is IOException or UnauthorizedAccessException;
}
