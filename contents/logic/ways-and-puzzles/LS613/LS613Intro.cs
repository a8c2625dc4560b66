namespace Tovana.Contents.Logic.LS613;

/// <summary>The robot flies past the five planets that he looks after.</summary>
public sealed class LS613Intro : CustomShareDataStage<SpaceFlight>
{
    private const float ArrivalSeconds = 0.8f, HoverSeconds = 2, ToNextSeconds = 1.1f, FadeSeconds = 1;

    protected override async Task Run()
    {
        customShareData.UfoIn();
        await Task.WhenAll(Tour(), Greet());
        CompleteStage();
    }

    /// <summary>One hears the flight.</summary>
    private async Task Tour()
    {
        await Pause(HoverSeconds);
        var flight = SoundLoader.PlaySfxLoopFromKey(LS613_SoundKey.mo616_12_spaceloop);
        try
        {
            await customShareData.cameraMan.ShowEach(ToNextSeconds, Visit);
            if (flight is not null)
                await flight.FadeAway(FadeSeconds).Finished(Visit);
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
