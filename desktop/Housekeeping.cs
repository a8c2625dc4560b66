using Tovana.Common.Script.Manager.GameData;
using Tovana.Common.Script.Manager.SceneTransition;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Gives memory back to the computer when one scene has made way for another, or when somebody has spoken.</summary>
internal sealed class Housekeeping(Game game)
{
    /// <summary>How long nobody has touched anything when a short halt isn't seen, and how long a new scene goes on loading, in seconds.</summary>
    private const float Calm = 2, Loading = 4;

    /// <summary>The seconds between two looks at the computer's memory.</summary>
    private const float Watching = 10;

    /// <summary>The app stands still at most so long while its memory is collected, in seconds.</summary>
    private const float Standstill = 0.2f;

    /// <summary>Loading leaves much behind: that is taken away, too, as soon as it disturbs nobody.</summary>
    public bool IsWanted { get; set; }

    /// <summary>Goes on as long as the app.</summary>
    public async Task Run()
    {
        while (true)
        {
            await Wait.Until(() => SceneTransitionManager.Current is { IsCovered: false } && (IsWanted || game.Services.Find<SoundStock>() is { IsAwake: true }));
            await Wait.RealSeconds(Loading);
            await Wait.Until(() => game.Input.Silence.TotalSeconds > Calm);
            IsWanted = false;
            if (GameDataManager.Instance.CurrentSceneDataInfo is HomeDataInfo)
                game.Services.Find<SoundStock>()?.SettleAtHome();
            Tidy();
        }
    }

    /// <summary>Tells the app when the computer's memory runs out, and tidies up then. Goes on as long as the app.</summary>
    public async Task WatchMemory()
    {
        for (var wasShort = false; ; await Wait.RealSeconds(Watching))
        {
            var memory = GC.GetGCMemoryInfo();
            var isShort = memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
            if (isShort && !wasShort)
            {
                game.Notices.TellLowMemory();
                IsWanted = true;
            }
            wasShort = isShort;
        }
    }

    public void Tidy()
    {
        game.Screen.Tidy();
        game.Services.Find<SoundStock>()?.Tidy();
        game.Services.Find<SoundOutput>()?.MakeAhead(Standstill);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.Trim();
    }
}
