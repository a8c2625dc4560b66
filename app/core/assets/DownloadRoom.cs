namespace Tovana.Common.Script.Manager;

/// <summary>Tells whether a download leaves room on the disk.</summary>
internal static class DownloadRoom
{
    /// <summary>The bytes that stay free after a download.</summary>
    private const long DownLoadReserveCapacity = 100L << 20;

    /// <summary>So many seconds one waits for a host that doesn't say how much room there is.</summary>
    private const float LongestWait = 30;

    /// <summary>Nothing to fetch needs no room, and nobody is asked; an unknown size, below 0, never fits.</summary>
    public static async Task<bool> Has(long downLoadSize)
    {
        if (downLoadSize <= 0)
            return downLoadSize == 0;
        try
        {
            var asked = APIManager.Instance.CheckForDiskSpaceForInstall().FirstAsync();
            // No answer isn't a full disk: that would show while the content comes.
            if (!await asked.Within(LongestWait))
                return true;
            var space = await asked;
            return space is not null && downLoadSize + DownLoadReserveCapacity < space.freeSpaceBytes;
        }
        catch (Exception error)
        {
            Game.Current.Log.Exception(error, "UseDownLoad -> CheckForDiskSpaceForInstall Error");
            return false;
        }
    }
}
