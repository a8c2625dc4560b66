namespace Tovana.Desktop.Host;

/// <summary>
/// Keeps the data folder for one window. A child clicks more than once, and two windows would overwrite what the other one has saved.
/// </summary>
public static class FolderLock
{
    private const string Name = "running.lock";

    // What the systems say when another program has the file: Windows, Linux and macOS.
    private static readonly int[] s_taken = [unchecked((int)0x80070020), 11, 35];

    /// <summary>False when another window has the folder. Where nothing can be written, nothing can be overwritten either.</summary>
    public static bool TryTake(string folder, out IDisposable? taken)
    {
        taken = null;
        try
        {
            // What a child did is nobody else's business on a shared computer.
            if (OperatingSystem.IsWindows())
                Directory.CreateDirectory(folder);
            else
                Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            taken = new FileStream(Path.Combine(folder, Name), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return !s_taken.Contains(error.HResult);
        }
    }
}
