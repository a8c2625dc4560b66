using System.Runtime.InteropServices;

namespace Tovana.Desktop;

/// <summary>Gives memory back to the computer when one scene has made way for another.</summary>
internal static partial class Housekeeping
{
    public static void Tidy(Game game)
    {
        game.Screen.Tidy();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (OperatingSystem.IsLinux())
            TrimHeap();
    }

    /// <summary>What was freed otherwise stays with the process, between the pieces that are still in use.</summary>
    private static void TrimHeap()
    {
        try
        {
            Trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library gives memory back by itself.
        }
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nint kept);
}
