namespace Tovana.Contents.Math.MO577.Scripts;

/// <summary>A train with three wagons comes, the child loads them as it likes, and it leaves.</summary>
public sealed class MO577_TrainStage : AddStage
{
    public GoodsTrain train = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        train.WaitOutside();
        foreach (var button in buttons)
            button.Node.IsSwitchedOn = false;
    }

    protected override async Task Begin()
    {
        await train.Come(MO577_SoundKey.mn404_06_trainstop);
        foreach (var button in buttons)
            button.Node.PopUp();
        await base.Begin();
    }

    protected override Task End() => train.Leave(MO577_SoundKey.mn404_07_trainstart);
}
