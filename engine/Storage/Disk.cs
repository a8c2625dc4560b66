namespace Tovana.Engine;

/// <summary>
/// What the system does with files. Windows neither replaces nor deletes one that another program has open, and scanners open each new one for a moment.
/// Other systems never refuse that: there a test puts a disk in the place of this one that does.
/// </summary>
public class Disk
{
    private const string Unfinished = ".new";

    /// <summary>In milliseconds, between two tries.</summary>
    private const int Pause = 20;

    // What the systems say when another program keeps a file for itself: Windows, Linux and macOS.
    private static readonly int[] s_taken = [unchecked((int)0x80070020), unchecked((int)0x80070021), 11, 35];

    /// <summary>In milliseconds, after somebody waited in vain.</summary>
    private const int Impatience = 60_000;

    private long _impatientUntil;

    /// <summary>So many milliseconds one waits for a file that another program keeps for itself. Whoever keeps one for longer mostly keeps it, and others, for much longer: for a while nobody waits then.</summary>
    public int Patience { get; init; } = 5000;

    /// <summary>Whether a file couldn't be opened because another program has it.</summary>
    public static bool IsTaken(Exception error) => error is IOException && s_taken.Contains(error.HResult);

    /// <summary>Whether a file couldn't be replaced or deleted because another program has it: for that Windows has two answers.</summary>
    public static bool IsHeld(Exception error) => IsTaken(error) || (OperatingSystem.IsWindows() && error is UnauthorizedAccessException);

    /// <summary>Whether a file with this name was never finished, or only a moment ago.</summary>
    public static bool IsUnfinished(string name) => name.EndsWith(Unfinished, StringComparison.Ordinal);

    public virtual byte[] Read(string path) => File.ReadAllBytes(path);

    /// <summary>Gives a file another name, in the place of one that has it.</summary>
    public virtual void Replace(string from, string to)
    {
        Unlock(to);
        File.Move(from, to, overwrite: true);
    }

    public virtual void Delete(string path)
    {
        Unlock(path);
        File.Delete(path);
    }

    /// <summary>Begins a file, or begins it anew.</summary>
    public static FileStream Create(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        // What a child did is nobody else's business on a shared computer.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path, options);
    }

    /// <summary>Replaces a file as a whole: whenever the process ends, either the old or the new content is there.</summary>
    public void Write(string path, ReadOnlySpan<byte> content)
    {
        var stream = Create(path + Unfinished);
        try
        {
            using (stream)
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            Replace(path + Unfinished, path);
        }
        catch
        {
            Drop(path + Unfinished);
            throw;
        }
    }

    /// <summary>Reads a file as soon as nobody keeps it for himself any more.</summary>
    public byte[] ReadPatiently(string path) => Insist(() => Read(path), IsTaken);

    /// <summary>Gives a file another name as soon as nobody has either of them open.</summary>
    public void ReplacePatiently(string from, string to) => Insist(
        () =>
        {
            Replace(from, to);
            return true;
        },
        IsHeld);

    /// <summary>Deletes what nobody needs, if that can be done now.</summary>
    public void Drop(string path)
    {
        try
        {
            Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // It takes room, but is never read.
        }
    }

    private T Insist<T>(Func<T> act, Predicate<Exception> isRefusal)
    {
        for (var waited = 0; ; waited += Pause)
        {
            try
            {
                return act();
            }
            catch (Exception error) when (isRefusal(error) && waited < Patience && Environment.TickCount64 >= Interlocked.Read(ref _impatientUntil))
            {
                SpinWait.SpinUntil(static () => false, Pause);
            }
            catch (Exception error) when (isRefusal(error) && waited >= Patience)
            {
                Interlocked.Exchange(ref _impatientUntil, Environment.TickCount64 + Impatience);
                throw;
            }
        }
    }

    /// <summary>What comes back from a CD or an old backup may be marked as only for reading, and Windows takes that at its word.</summary>
    private static void Unlock(string path)
    {
        if (OperatingSystem.IsWindows() && File.Exists(path) && File.GetAttributes(path) is var marks && marks.HasFlag(FileAttributes.ReadOnly))
            File.SetAttributes(path, marks & ~FileAttributes.ReadOnly);
    }
}
