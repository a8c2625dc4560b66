namespace Tovana.Modules.Maps;

/// <summary>Says some lines before the first task.</summary>
public sealed class WelcomeStage : StageBase
{
    public string[] lines = [];

    public WelcomeStage() => hasStar = false;

    protected override async Task Run()
    {
        foreach (var line in lines)
            await Say(line);
        CompleteStage();
    }
}
