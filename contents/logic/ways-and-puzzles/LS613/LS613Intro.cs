namespace Tovana.Contents.Logic.LS613;

/// <summary>The robot flies past the five planets that he looks after.</summary>
public sealed class LS613Intro : CustomShareDataStage<SpaceFlight>
{
    private const float ArrivalSeconds = 0.8f, ToNextSeconds = 1.1f;

    protected override async Task Run()
    {
        customShareData.UfoIn();
        await Task.WhenAll(Tour(), Greet());
        CompleteStage();
    }

    /// <summary>One hears the flight.</summary>
    private async Task Tour()
    {
        var flight = SoundLoader.PlaySfxLoopFromKey(LS613_SoundKey.tour);
        try
        {
            await customShareData.cameraMan.ShowEach(ToNextSeconds, Visit);
        }
        finally
        {
            flight?.Destroy();
        }
    }

    private async Task Greet()
    {
        await Pause(ArrivalSeconds);
        customShareData.Act("greeting");
        await Say(LS613_SoundKey.hello);
    }
}
