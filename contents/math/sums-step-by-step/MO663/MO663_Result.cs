namespace Tovana.Contents.Math.MO663;

/// <summary>The winner gets into the rocket, and it takes off.</summary>
public sealed class MO663_Result : FennikArithmeticResult
{
    public ParticleSystem clearEffect = null!;

    /// <summary>Who will look out of the rocket.</summary>
    public SkeletonData passenger = null!;

    protected override async Task PlayClear()
    {
        var (robot, rocket) = (clearAnim[0].Figure, clearAnim[1].Figure);
        SoundLoader.PlayFromKey(KeypadGameSound.c0562_go_2_2);
        clearEffect.PlayOnce(robot.Node.ExGetSeenMiddle());
        await Pause(0.5f);
        robot.Node.IsSwitchedOn = false;
        rocket.Seat(passenger).State.Set(0, "happy", loop: true);
        rocket.State.Set(0, clearAnim[1].Animation, loop: false);
        await Pause(1);
    }

    protected override void SayFarewell() => clearAnim[1].Figure.State.Set(0, "up").TimeScale = 0.45f;
}
