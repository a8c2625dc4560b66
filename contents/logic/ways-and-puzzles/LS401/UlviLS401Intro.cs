namespace Tovana.Contents.Logic.LS401;

/// <summary>The cook welcomes the child, who steps up to the table.</summary>
public sealed class UlviLS401Intro : CustomShareDataStage<FruitBar>
{
    public UlviLS401Intro() => records = 0;

    protected override async Task Run()
    {
        await Pause(1);
        customShareData!.Cheer("greeting");
        await Say(LS401_SoundKey.ls401_welcome);
        customShareData.ComeNear(1);
        await Pause(2);
        CompleteStage();
    }
}
