namespace Tovana.Contents.Math.MN664;

/// <summary>A machine that rumbles, puffs, and lets out a new robot for each group of parts.</summary>
public sealed class MN664_MachineStage : GatherStage
{
    private const float RumbleSeconds = 0.6f, WalkSeconds = 0.7f;

    /// <summary>Where each new robot goes.</summary>
    public Vector2[] places = [];

    public ParticleSystem smoke = null!;

    protected override float ClosedSeconds => 0.45f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var robot in friends)
            robot.Node.IsSwitchedOn = false;
    }

    protected override async Task Answer(int count)
    {
        SoundLoader.PlaySfxFromKey(MN664_SoundKey.e0462_robot_move_2);
        await goal.ShakePlace(new(14, 6), RumbleSeconds).Finished(Visit);
        smoke.PlayOnce();
        SoundLoader.PlaySfxFromKey(MN664_SoundKey.c0261_03_explode);
        var robot = friends[count - 1];
        robot.Node.IsSwitchedOn = true;
        await robot.Go(Node.ToWorld(new(places[count - 1], 0)), Gait.Walk, Visit, WalkSeconds);
        robot.State.PlayOnce("greeting");
    }

    protected override Task Close()
    {
        foreach (var robot in friends)
            robot.State.Set(0, "clear", loop: true);
        return Explain(ending, [.. friends.Select(static robot => robot.Node)]);
    }
}
