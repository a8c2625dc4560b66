using System.Runtime.InteropServices;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Gives memory back to the computer when one scene has made way for another.</summary>
internal static partial class Housekeeping
{
    /// <summary>How long nobody has touched anything when a short halt isn't seen, and how long a new scene goes on loading, in seconds.</summary>
    private const float Calm = 2, Loading = 4;

    /// <summary>Loading leaves much behind: takes that away, too, as soon as it disturbs nobody.</summary>
    public static async Task TidyWhenCalm(Game game)
    {
        await Wait.RealSeconds(Loading);
        await Wait.Until(() => game.Clock.RealTime - game.Input.LastTime > Calm);
        Tidy(game);
    }

    public static void Tidy(Game game)
    {
        game.Screen.Tidy();
        game.Services.Find<SoundStock>()?.Tidy();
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
