namespace Tovana.Contents.Math.MM402;

/// <summary>One of two who play ball. Whoever of them is tapped, the ball flies to the other one, wherever that is.</summary>
public sealed class MM402_BallCharacter : PlavoOpenWorldReactionObject
{
    private const float ThrowSeconds = 0.35f, FlySeconds = 0.8f, Height = 260;

    public MM402_BallCharacter otherCharacter = null!;

    /// <summary>The ball lies beside one of them.</summary>
    public Node ball = null!;

    /// <summary>Where it lies, seen from their feet.</summary>
    public static Vector3 BesideFeet { get; } = new(86, 26, 0);

    public override void PlayReaction()
    {
        if (ball.Parent != Node)
            otherCharacter.Throw().Forget();
        else
            Throw().Forget();
    }

    private async Task Throw()
    {
        (PlayingReaction, otherCharacter.PlayingReaction) = (true, true);
        Figure!.State.PlayOnce("throw", idleAniKey);
        await Wait.Seconds(ThrowSeconds, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(MM402_SoundKey.mm402_12_ball);
        ball.SetParent(otherCharacter.Node);
        await ball.JumpTo(otherCharacter.Node.ToWorld(BesideFeet), Height, FlySeconds).Finished(Lifetime.Token);
        ball.LocalPosition = BesideFeet;
        otherCharacter.Figure!.State.PlayOnce("correct", otherCharacter.idleAniKey).End += _ => (PlayingReaction, otherCharacter.PlayingReaction) = (false, false);
    }
}
