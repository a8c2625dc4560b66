namespace Tovana.Modules.Common.Krunet;

/// <summary>A step before the first question that is over at once, so that the questions count from 1.</summary>
public sealed class BaseIntroStage : StageBase
{
    protected override async Task Run()
    {
        await Wait.NextFrame(Visit);
        CompleteStage();
    }
}
