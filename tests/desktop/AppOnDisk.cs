using System.Diagnostics;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.API;
using Tovana.Desktop.Host;
using Tovana.Lobby;

namespace Tovana.Desktop.Tests;

/// <summary>The whole app with a data folder of its own, in which it finds at each start what was kept there.</summary>
public abstract class AppOnDisk : IDisposable
{
    protected GameOptions Options { get; } = new() { DataFolder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName()) };

    public void Dispose()
    {
        Directory.Delete(Options.DataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Starts the whole app on this computer, lets it do something, and closes it.</summary>
    protected void Run(Func<Game, APIManager, Task> act, Action<Game>? prepare = null, bool isSimulated = true)
    {
        // A simulated game waits for the network, which is then always fast.
        using var game = new Game(Options with { Simulated = isSimulated });
        using var here = game.Enter();
        prepare?.Invoke(game);
        LobbyScenes.AddTo(game);
        End(AppStart.Begin(game, static node => node.Add<DesktopHost>(), Lectures.All));
        End(act(game, APIManager.Instance));

        void End(Task task)
        {
            var watch = Stopwatch.StartNew();
            Assert.True(isSimulated ? game.StepUntil(() => task.IsCompleted) : SpinWait.SpinUntil(
                () =>
                {
                    game.Step((float)watch.Elapsed.TotalSeconds);
                    watch.Restart();
                    return task.IsCompleted;
                },
                TimeSpan.FromSeconds(60)));
            task.GetAwaiter().GetResult();
        }
    }
}
