namespace Tovana.Modules.Maps;

/// <summary>Says some lines before the first task.</summary>
public sealed class WelcomeStage : StageBase
{
    public string[] lines = [];

    public WelcomeStage() => hasStar = false;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    private async Task Run()
    {
        foreach (var line in lines)
            await Say(line);
        CompleteStage();
    }
}
