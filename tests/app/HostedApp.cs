namespace Tovana.App.Tests;

/// <summary>The app's managers with a host that answers as the test wants.</summary>
public abstract class HostedApp : IDisposable
{
    private readonly Game.Scope _here;

    protected HostedApp()
    {
        _here = Game.Enter();
        Game.Services.Set(Host);
        End(GameMainManager.InitializeAndDefaultSetting());
    }

    protected static GameDataManager Data => GameDataManager.Instance;

    protected Game Game { get; } = new();
    protected HostScript Host { get; } = new() { Child = Child(1) };

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
        if (Directory.Exists(Game.Files.DataFolder))
            Directory.Delete(Game.Files.DataFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static UserDataInfo Child(int id) => new() { id = id, level = new() { current = new() { code = KidLevel.FourAge } } };

    protected void End(Task task)
    {
        Assert.True(Game.StepUntil(() => task.IsCompleted));
        task.GetAwaiter().GetResult();
    }

    /// <summary>Waits for a list, and gives what the caller is told when the server failed.</summary>
    protected ManagerExceptionType? FailureOf(Task task)
    {
        Assert.True(Game.StepUntil(() => task.IsCompleted));
        return (task.Exception?.InnerException as APIException)?.ErrorType;
    }
}
