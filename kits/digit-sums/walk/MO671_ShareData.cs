namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>A game of sums on a walk: each right digit helps the friends over a hurdle.</summary>
public sealed class MO671_ShareData : MO671_BaseShareData
{
    public MO671_Intro intro = null!;
    public MO671_StageGameController stageGameController = null!;

    protected override string HowToType => intro.task;

    protected override IEnumerable<Node> Company => [stageGameController.Node];

    protected override Task Greet() => intro.GameStart(stageGameController);

    protected override void Restart() => stageGameController.Restart();

    protected override Task Ready() => stageGameController.MoveOn();

    protected override Task Succeed() => stageGameController.SuccessOnCoroution();

    protected override Task Fail() => stageGameController.FailOnCoroution();

    protected override Task Arrive() => stageGameController.Arrive();
}
