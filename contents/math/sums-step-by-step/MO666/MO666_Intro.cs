namespace Tovana.Contents.Math.MO666;

/// <summary>On the summit somebody looks for a way down, to the left and to the right.</summary>
public sealed class MO666_Intro : FennikArithmeticIntro
{
    private const float WalkSeconds = 1, LookSeconds = 2, Breath = 0.3f;

    /// <summary>The two ends of the summit.</summary>
    public Vector2[] movePos = [];

    public override async Task GameStart()
    {
        Search().Forget();
        await Pause(Breath);
        await Say(firstNarration);
        await Pause(Breath);
        await Say(secondNarration);
    }

    private async Task Search()
    {
        foreach (var place in new[] { movePos[1], movePos[0] })
        {
            anim.State.Set(0, "Walk", loop: true);
            await anim.Node.MoveLocalTo(place, WalkSeconds).Ease(Ease.Linear).Finished(Lifetime.Token);
            anim.State.Set(0, "Around", loop: true);
            await Pause(LookSeconds);
        }
        anim.State.Set(0, "Fail", loop: true);
    }
}
