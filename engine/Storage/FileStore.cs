using System.Text;

namespace Tovana.Engine;

/// <summary>
/// The folder that keeps what the app saves, and the one with the files that come with it. Paths are relative to these;
/// one that leads out of them is refused. What another program has open at the moment counts as saved, and is replaced or deleted as soon as it is free.
/// </summary>
public sealed class FileStore
{
    /// <summary>Where it is noted what has to wait.</summary>
    internal const string Notes = "late";

    /// <summary>Some editors put it in front of a text.</summary>
    private const char ByteOrderMark = '\uFEFF';

    private static readonly UTF8Encoding s_text = new(encoderShouldEmitUTF8Identifier: false);

    private readonly Disk _disk;
    private readonly HashSet<string> _unknown = [];

    internal FileStore(Disk disk, string dataFolder, string contentFolder, string? notes = null)
    {
        (_disk, DataFolder, ContentFolder) = (disk, Whole(dataFolder), Whole(contentFolder));
        Late = new LateFiles(disk, DataFolder, notes ?? PathOf(Notes));
    }

    /// <summary>Where the app saves.</summary>
    public string DataFolder { get; }

    /// <summary>What comes with the app; never written.</summary>
    public string ContentFolder { get; }

    /// <summary>Whether something couldn't be saved at all, for want of room or of the right to, since somebody was told.</summary>
    public bool HasFailed { get; set; }

    internal LateFiles Late { get; }

    /// <summary>The full path of a saved file.</summary>
    public string PathOf(string file) => Within(DataFolder, file);

    /// <summary>The full path of a file that came with the app.</summary>
    public string ContentPathOf(string file) => Within(ContentFolder, file);

    public bool Exists(string file) => Late.Find(PathOf(file), out var content) ? content is not null : File.Exists(PathOf(file));

    /// <summary>The text of a saved file, or null when there is none.</summary>
    public string? ReadText(string file) => Read(file) is { } bytes ? s_text.GetString(bytes).TrimStart(ByteOrderMark) : null;

    /// <summary>A saved file, or null when there is none. What another program keeps for itself is waited for a little, and then a failure.</summary>
    public byte[]? Read(string file) => Late.Find(PathOf(file), out var content) ? content : Exists(file) ? _disk.ReadPatiently(PathOf(file)) : null;

    /// <summary>Whether a file is known to hold just this: nobody is waited for.</summary>
    public bool Holds(string file, ReadOnlySpan<byte> content)
    {
        var path = PathOf(file);
        try
        {
            if (!Late.Find(path, out var kept) && new FileInfo(path) is { Exists: true } info && info.Length == content.Length)
                kept = _disk.Read(path);
            return kept is not null && content.SequenceEqual(kept);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    public void Write(string file, string text, bool isKept = false) => Write(file, s_text.GetBytes(text), isKept);

    /// <summary>
    /// Replaces the file as a whole: whenever the process ends, either the old or the new content is there.
    /// A failure is thrown, the old file stays, and what broke off takes no room.
    /// </summary>
    /// <param name="file">Its path.</param>
    /// <param name="content">All that it shall hold.</param>
    /// <param name="isKept">For what nobody else remembers: where there is no room for it, it counts as long as the app runs, and is tried again.</param>
    public void Write(string file, ReadOnlySpan<byte> content, bool isKept = false)
    {
        var path = PathOf(file);
        try
        {
            if (Late.Find(path, out _))
                Late.Add(path, content.ToArray());
            else
                WriteNow(path, content);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            HasFailed = true;
            if (!isKept)
                throw;
            Late.Add(path, content.ToArray(), isNoted: false);
        }
    }

    public void Delete(string file)
    {
        var path = PathOf(file);
        if (!Exists(file))
            return;
        if (!Late.Find(path, out _))
        {
            try
            {
                _disk.Delete(path);
                return;
            }
            catch (Exception error) when (Disk.IsHeld(error))
            {
                // It is gone as soon as it is free.
            }
        }
        Late.Add(path, null);
    }

    /// <summary>Gives a file another name, in the place of one that has it.</summary>
    /// <param name="from">Its name until now.</param>
    /// <param name="to">The new one.</param>
    /// <param name="isPatient">Away from the game's thread one can wait until nobody has them open.</param>
    public void Move(string from, string to, bool isPatient = false)
    {
        if (!Late.Find(PathOf(from), out _) && !Late.Find(PathOf(to), out _))
        {
            try
            {
                if (isPatient)
                    _disk.ReplacePatiently(PathOf(from), PathOf(to));
                else
                    _disk.Replace(PathOf(from), PathOf(to));
                return;
            }
            catch (Exception error) when (Disk.IsHeld(error))
            {
                // Most of those who have it open let others read it.
            }
        }
        Write(to, Read(from) ?? throw new FileNotFoundException($"There is no {from}."));
        Delete(from);
    }

    /// <summary>Deletes a folder with all that is saved in it.</summary>
    public void DeleteFolder(string folder)
    {
        var path = PathOf(folder);
        if (path == DataFolder || !Directory.Exists(path))
            return;
        foreach (var file in Directory.GetFiles(path, "*", SearchOption.AllDirectories).Concat(Late.Below(path).Select(static file => file.Path)))
            Delete(file);
        // With the last of its files a folder goes, too.
        if (Late.Below(path).Count == 0)
            Directory.Delete(path, recursive: true);
    }

    /// <summary>The names of the saved files in a folder.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        var path = PathOf(folder);
        var late = Late.Below(path).Where(file => Path.GetDirectoryName(file.Path) == path).ToDictionary(static file => Path.GetFileName(file.Path), static file => file.IsThere);
        var files = Directory.Exists(path) ? Directory.GetFiles(path).Select(static file => Path.GetFileName(file)!) : [];
        return [.. files.Where(name => !Disk.IsUnfinished(name) && !late.ContainsKey(name)).Concat(late.Keys.Where(name => late[name])).Order()];
    }

    /// <summary>The names of the folders in a folder.</summary>
    public IReadOnlyList<string> ListFolders(string folder) =>
        Directory.Exists(PathOf(folder)) ? [.. Directory.GetDirectories(PathOf(folder)).Select(Path.GetFileName).OfType<string>().Order()] : [];

    /// <summary>Whether somebody kept a record for himself when it was to be read. What it says isn't known then, so nothing may be put in its place.</summary>
    public bool IsUnknown(string record) => _unknown.Contains(record);

    /// <inheritdoc cref="IsUnknown"/>
    public void SetUnknown(string record, bool isUnknown)
    {
        if (isUnknown)
            _unknown.Add(record);
        else
            _unknown.Remove(record);
    }

    internal static string Within(string folder, string file)
    {
        var path = Path.GetFullPath(Path.Combine(folder, file));
        if (path != folder && !path.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new ArgumentException($"\"{file}\" leads out of its folder.");
        return path;
    }

    private static string Whole(string folder) => Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));

    private void WriteNow(string path, ReadOnlySpan<byte> content)
    {
        try
        {
            _disk.Write(path, content);
        }
        catch (Exception error) when (Disk.IsHeld(error) && !Directory.Exists(path))
        {
            Late.Add(path, content.ToArray());
        }
    }
}
