namespace Tovana.Contents.Math.MO678;

/// <summary>The robot becomes a fire engine and sets off, a little slower from place to place.</summary>
public sealed class MO678_Intro : FennikArithmeticIntro
{
    private const float LookSeconds = 1, FirstSpeed = 180, Slower = 40, Rest = 0.2f, Breath = 0.5f;

    public MO678_Robot robot = null!;

    /// <summary>Where it drives along.</summary>
    public Vector2[] movePoses = [];

    public override async Task GameStart()
    {
        await Pause(LookSeconds);
        SetOff().Forget();
        talkAnim!.PopUp();
        await Say(firstNarration);
        await Pause(Breath);
        await Say(secondNarration);
        await Pause(Breath);
    }

    private async Task SetOff()
    {
        await robot.TurnInto(isEngine: true);
        SoundLoader.PlayFromKey(MO678_SoundKey.mn640_08_truckstartup);
        robot.Figure.State.Set(0, "move", loop: true);
        var speed = FirstSpeed;
        foreach (var place in movePoses)
        {
            var way = Vector2.Distance(robot.Node.LocalPosition.AsVector2(), place);
            await robot.Node.MoveLocalTo(place, way / speed).Ease(Ease.Linear).Finished(Lifetime.Token);
            speed -= Slower;
            await Pause(Rest);
        }
        robot.Figure.State.Set(0, "idle", loop: true);
    }
}
