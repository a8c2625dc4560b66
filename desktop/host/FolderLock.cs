namespace Tovana.Desktop.Host;

/// <summary>
/// Keeps the data folder for one window. A child clicks more than once, and two windows would overwrite what the other one has saved.
/// </summary>
public static class FolderLock
{
    private const string Name = "running.lock";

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
            return !Disk.IsTaken(error);
        }
    }
}
