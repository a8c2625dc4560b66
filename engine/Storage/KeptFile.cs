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

    /// <summary>Whether something lies beside it that can't be read any more, but may tell what this doesn't.</summary>
    public bool HasDamage => game.Files.Exists(file + Damaged) || game.Files.Exists(_copy + Damaged);

    /// <summary>The last good record, or a new one.</summary>
    public T Read() => Find() ?? new T();

    /// <summary>The last good record; null when there is none.</summary>
    public T? Find()
    {
        var record = Read(file);
        // The copy is never older. When it knows something, and the file can be read but tells nothing, somebody has emptied that.
        if (record is null || IsEmpty(record))
            return Read(_copy) ?? record;
        // The text of another record can be read, too, as far as their names are alike.
        if (Fits(file) || !Fits(_copy))
            return record;
        SetAside(file);
        return Read(_copy);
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

    /// <summary>Whether a file tells nothing that the record doesn't know.</summary>
    private bool Fits(string name)
    {
        try
        {
            return game.Files.ReadText(name) is { } text && Json.Fits<T>(text);
        }
        catch (Exception error) when (IsFailure(error))
        {
            return false;
        }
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
