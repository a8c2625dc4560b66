namespace Tovana.Contents.Math.MO577.Scripts;

/// <summary>A train with three wagons comes, the child loads them as it likes, and it leaves.</summary>
public sealed class MO577_TrainStage : AddStage
{
    private const float FlySeconds = 0.5f;

    public GoodsTrain train = null!;

    private double _flies;

    protected override void OnCreate()
    {
        base.OnCreate();
        train.WaitOutside();
        foreach (var button in buttons)
        {
            button.Node.IsSwitchedOn = false;
            button.ClickPredicate += (_, _) => Game.Clock.Time >= _flies;
        }
    }

    protected override async Task Begin()
    {
        await train.Come(MO577_SoundKey.mn404_06_trainstop);
        foreach (var button in buttons)
            button.Node.PopUp();
        await base.Begin();
    }

    /// <summary>It flies out of the button into its car, and turns meanwhile.</summary>
    protected override void Bring(Node thing, ClickableObject button)
    {
        var place = thing.LocalPosition;
        thing.Position = button.Node.Position;
        thing.IsSwitchedOn = true;
        thing.MoveLocalTo(place, FlySeconds);
        _flies = Game.Clock.Time + FlySeconds;
        thing.SpinBy(360, FlySeconds);
    }

    protected override Task End()
    {
        train.Driver.State.Set(0, "clear", loop: true);
        return train.Leave(MO577_SoundKey.mn404_07_trainstart);
    }
}
