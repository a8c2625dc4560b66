using System.Runtime.InteropServices;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Gives memory back to the computer when one scene has made way for another, or when somebody has spoken.</summary>
internal sealed partial class Housekeeping(Game game)
{
    /// <summary>How long nobody has touched anything when a short halt isn't seen, and how long a new scene goes on loading, in seconds.</summary>
    private const float Calm = 2, Loading = 4;

    /// <summary>Loading leaves much behind: that is taken away, too, as soon as it disturbs nobody.</summary>
    public bool IsWanted { get; set; }

    /// <summary>Goes on as long as the app.</summary>
    public async Task Run()
    {
        while (!await Wait.Until(() => SceneTransitionManager.Current is { IsCovered: false } && (IsWanted || game.Services.Find<SoundStock>() is { IsAwake: true })))
        {
            await Wait.RealSeconds(Loading);
            await Wait.Until(() => game.Clock.RealTime - game.Input.LastTime > Calm);
            IsWanted = false;
            Tidy();
        }
    }

    public void Tidy()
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
