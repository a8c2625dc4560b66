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

    /// <summary>Whether something lies beside it that can't be read any more, but may tell what this doesn't.</summary>
    public bool HasDamage => game.Files.Exists(file + Damaged) || game.Files.Exists(_copy + Damaged);

    /// <summary>
    /// Whether another program kept both for itself when the record was to be read. Then nobody knows what it says, and nothing is saved in its place until
    /// it was read: at the latest the next start finds it.
    /// </summary>
    public bool IsUnknown => game.Files.IsUnknown(file);

    /// <summary>Saves the record as a whole. A failure is logged, and what was saved before stays.</summary>
    public bool Write(T record) => Save(record, isKept: false);

    /// <summary>The same for what nobody else remembers: where there is no room for it, it counts as long as the app runs, and is tried again.</summary>
    public bool Keep(T record) => Save(record, isKept: true);

    /// <summary>The last good record, or a new one.</summary>
    public T Read() => Find() ?? new T();

    /// <summary>The last good record; null when there is none, or when it isn't known.</summary>
    public T? Find()
    {
        var (record, isOwn, isHeld) = Read(file);
        if (record is not null && !IsEmpty(record))
        {
            // The text of another record can be read, too, as far as their names are alike.
            if (isOwn || Read(_copy, isTried: true) is not { IsOwn: true, Record: var copy })
                return Known(record);
            SetAside(file);
            return Known(copy);
        }
        // The copy is never older. When it knows something, and the file can be read but tells nothing, somebody has emptied that.
        var (other, _, isOtherHeld) = Read(_copy);
        record = other ?? record;
        game.Files.SetUnknown(file, record is null && (isHeld || isOtherHeld));
        return record;
    }

    public void Delete()
    {
        // The copy first: it must not bring back what is meant to be forgotten.
        game.Files.Delete(_copy);
        game.Files.Delete(file);
        game.Files.SetUnknown(file, false);
    }

    private bool Save(T record, bool isKept)
    {
        if (IsUnknown)
        {
            game.Log.Warning($"{file} was not saved: what it says isn't known.");
            game.Files.HasFailed = true;
            return false;
        }
        var text = Json.Write(record);
        try
        {
            game.Files.Write(_copy, text, isKept);
            game.Files.Write(file, text, isKept);
            return true;
        }
        catch (Exception error) when (IsFailure(error))
        {
            game.Log.Exception(error, $"{file} was not saved");
            return false;
        }
    }

    private T? Known(T? record)
    {
        game.Files.SetUnknown(file, false);
        return record;
    }

    /// <summary>Reads one of the two. What can't be read now may be read by somebody later: it must not be overwritten.</summary>
    /// <returns>The record, whether its text tells nothing that the record doesn't know, and whether another program has it.</returns>
    private (T? Record, bool IsOwn, bool IsHeld) Read(string name, bool isTried = false)
    {
        try
        {
            return game.Files.ReadText(name) is { } text ? (Json.ReadWhole<T>(text), Json.Fits<T>(text), false) : default;
        }
        catch (Exception error) when (Disk.IsTaken(error))
        {
            return (null, false, true);
        }
        catch (Exception error) when (error is JsonException || IsFailure(error))
        {
            return (null, false, !isTried && !SetAside(name));
        }
    }

    private bool SetAside(string name)
    {
        // What was set aside before may be the better one.
        var aside = name + Damaged;
        for (var i = 2; game.Files.Exists(aside); i++)
            aside = $"{name}{Damaged}{i}";
        game.Log.Warning($"{game.Files.PathOf(name)} can't be read. It is kept as {aside}.");
        try
        {
            game.Files.Move(name, aside);
            return true;
        }
        catch (Exception error) when (IsFailure(error))
        {
            game.Log.Exception(error, name);
            return false;
        }
    }

    private static bool IsEmpty(T record) => record is ICollection all ? all.Count == 0 : Json.Write(record) == Json.Write(new T());

    private static bool IsFailure(Exception error) => error is IOException or UnauthorizedAccessException;
}
