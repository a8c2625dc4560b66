using Tovana.Contents.Math.MO665;

namespace Tovana.Contents.Math.MO678;

/// <summary>When all fires are out, the fire engine becomes a robot again. When its tank is empty, it rattles.</summary>
public sealed class MO678_Result : MO665_Result
{
    public MO678_Robot robot = null!, failRobot = null!;

    private Node? _rattling;

    protected override void SetScene(bool isClear)
    {
        base.SetScene(isClear);
        robot.Be(isEngine: true);
        failRobot.Be(isEngine: false);
        failRobot.Figure.State.Set(0, "sad", loop: true);
    }

    protected override async Task PlayClear()
    {
        await SprayRest(robot.Figure);
        SoundLoader.PlayFromKey(KeypadGameSound.c0562_go_2_2);
        Cheer().Forget();
    }

    protected override Task Lose()
    {
        Rattle().Forget();
        return Task.CompletedTask;
    }

    protected override Task PlayFail()
    {
        _rattling?.Destroy();
        return Task.CompletedTask;
    }

    private async Task Cheer()
    {
        await robot.TurnInto(isEngine: false);
        robot.Figure.State.Set(0, "Clear", loop: true);
    }

    private async Task Rattle()
    {
        await failRobot.TurnInto(isEngine: true);
        failRobot.Figure.State.Set(0, "side_fail", loop: true);
        _rattling = SoundLoader.PlaySfxLoopFromKey(MO678_SoundKey.rattle);
    }
}
