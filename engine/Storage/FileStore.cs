using System.Text;

namespace Tovana.Engine;

/// <summary>
/// The folder that keeps what the app saves, and the one with the files that come with it. Paths are relative to these;
/// one that leads out of them is refused.
/// </summary>
public sealed class FileStore
{
    private const string Unfinished = ".new";

    /// <summary>Some editors put it in front of a text.</summary>
    private const char ByteOrderMark = '\uFEFF';

    private static readonly UTF8Encoding s_text = new(encoderShouldEmitUTF8Identifier: false);

    internal FileStore(string dataFolder, string contentFolder) => (DataFolder, ContentFolder) = (Whole(dataFolder), Whole(contentFolder));

    /// <summary>Where the app saves.</summary>
    public string DataFolder { get; }

    /// <summary>What comes with the app; never written.</summary>
    public string ContentFolder { get; }

    /// <summary>The full path of a saved file.</summary>
    public string PathOf(string file) => Within(DataFolder, file);

    /// <summary>The full path of a file that came with the app.</summary>
    public string ContentPathOf(string file) => Within(ContentFolder, file);

    public bool Exists(string file) => File.Exists(PathOf(file));

    /// <summary>The text of a saved file, or null when there is none.</summary>
    public string? ReadText(string file) => Read(file) is { } bytes ? s_text.GetString(bytes).TrimStart(ByteOrderMark) : null;

    public byte[]? Read(string file) => Exists(file) ? File.ReadAllBytes(PathOf(file)) : null;

    public void Write(string file, string text) => Write(file, s_text.GetBytes(text));

    /// <summary>
    /// Replaces the file as a whole: whenever the process ends, either the old or the new content is there.
    /// A failure is thrown, the old file stays, and what broke off takes no room.
    /// </summary>
    public void Write(string file, ReadOnlySpan<byte> content)
    {
        var path = PathOf(file);
        var stream = Begin(path);
        try
        {
            using (stream)
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            File.Move(path + Unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(path + Unfinished);
            throw;
        }
    }

    /// <summary>The same for content that comes piece by piece.</summary>
    public async Task Write(string file, Func<Stream, Task> write)
    {
        var path = PathOf(file);
        var stream = Begin(path);
        try
        {
            await using (stream)
            {
                await write(stream);
                stream.Flush(flushToDisk: true);
            }
            File.Move(path + Unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(path + Unfinished);
            throw;
        }
    }

    public void Delete(string file)
    {
        if (Exists(file))
            File.Delete(PathOf(file));
    }

    /// <summary>Gives a file another name, in the place of one that has it.</summary>
    public void Move(string from, string to) => File.Move(PathOf(from), PathOf(to), overwrite: true);

    /// <summary>Deletes a folder with all that is saved in it.</summary>
    public void DeleteFolder(string folder)
    {
        var path = PathOf(folder);
        if (path != DataFolder && Directory.Exists(path))
            Directory.Delete(path, recursive: true);
    }

    /// <summary>The names of the saved files in a folder.</summary>
    public IReadOnlyList<string> List(string folder)
    {
        var path = PathOf(folder);
        return !Directory.Exists(path) ? [] :
            [.. Directory.GetFiles(path).Select(Path.GetFileName).OfType<string>().Where(static name => !name.EndsWith(Unfinished, StringComparison.Ordinal)).Order()];
    }

    /// <summary>The names of the folders in a folder.</summary>
    public IReadOnlyList<string> ListFolders(string folder) =>
        Directory.Exists(PathOf(folder)) ? [.. Directory.GetDirectories(PathOf(folder)).Select(Path.GetFileName).OfType<string>().Order()] : [];

    private static string Whole(string folder) => Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));

    private static string Within(string folder, string file)
    {
        var path = Path.GetFullPath(Path.Combine(folder, file));
        if (path != folder && !path.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new ArgumentException($"\"{file}\" leads out of its folder.");
        return path;
    }

    private static FileStream Begin(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        // What a child did is nobody else's business on a shared computer.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new FileStream(path + Unfinished, options);
    }
}
