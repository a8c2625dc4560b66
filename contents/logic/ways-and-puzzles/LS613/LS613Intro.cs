using Tovana.Contents.Logic.LS613.Scripts;

namespace Tovana.Contents.Logic.LS613;

/// <summary>All five planets from far away, and the robot who looks after them.</summary>
public sealed class LS613Intro : CustomShareDataStage<SpaceFlight>
{
    private const float ArrivalSeconds = 0.8f;

    protected override async Task Run()
    {
        customShareData.UfoIn();
        await Pause(ArrivalSeconds);
        customShareData.Act("greeting");
        await Say(LS613_SoundKey.hello);
        CompleteStage();
    }
}
