namespace Tovana.Engine.Tests;

/// <summary>A game for each test, current on its thread. What it saved goes with it.</summary>
public abstract class GameTests : IDisposable
{
    private readonly Game.Scope _here;

    protected GameTests(GameOptions? options = null)
    {
        Game = new Game(options);
        _here = Game.Enter();
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add(line);
        };
    }

    protected Game Game { get; }
    protected List<LogLine> Failures { get; } = [];

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
        OnEnd();
        if (Directory.Exists(Game.Files.DataFolder))
            Directory.Delete(Game.Files.DataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Gives up what a test has besides its game.</summary>
    protected virtual void OnEnd() { }

    /// <summary>A game that came with nothing; a test puts content into its data folder.</summary>
    protected static GameOptions OwnContent()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        return new GameOptions { ContentFolder = folder, DataFolder = folder };
    }

    protected void Run(float seconds)
    {
        for (var end = Game.Clock.Time + seconds; Game.Clock.Time < end - 0.001;)
            Game.Step();
    }

    protected void End(Task task)
    {
        Assert.True(Game.StepUntil(() => task.IsCompleted));
        task.GetAwaiter().GetResult();
    }

    protected T End<T>(Task<T> task)
    {
        End((Task)task);
        return task.GetAwaiter().GetResult();
    }
}
