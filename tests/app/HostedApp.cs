namespace Tovana.App.Tests;

/// <summary>The app's managers with a host that answers as the test wants.</summary>
public abstract class HostedApp : GameTests
{
    protected HostedApp()
    {
        Game.Services.Set(Host);
        End(GameMainManager.InitializeAndDefaultSetting());
    }

    protected static GameDataManager Data => GameDataManager.Instance;

    protected HostScript Host { get; } = new() { Child = Child(1) };

    protected static UserDataInfo Child(int id) => new() { id = id, level = new() { current = new() { code = KidLevel.FourAge } } };

    /// <summary>Waits for a list, and gives what the caller is told when the server failed.</summary>
    protected ManagerExceptionType? FailureOf(Task task)
    {
        Assert.True(Game.StepUntil(() => task.IsCompleted));
        return (task.Exception?.InnerException as APIException)?.ErrorType;
    }
}
