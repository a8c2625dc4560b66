namespace Tovana.Contents.Logic.LS613;

/// <summary>The robot flies past the five planets that he looks after.</summary>
public sealed class LS613Intro : CustomShareDataStage<SpaceFlight>
{
    private const float ArrivalSeconds = 0.8f, ToNextSeconds = 1.1f;

    protected override async Task Run()
    {
        customShareData.UfoIn();
        await Task.WhenAll(customShareData.cameraMan.ShowEach(ToNextSeconds, Visit), Greet());
        CompleteStage();
    }

    private async Task Greet()
    {
        await Pause(ArrivalSeconds);
        customShareData.Act("greeting");
        await Say(LS613_SoundKey.hello);
    }
}
