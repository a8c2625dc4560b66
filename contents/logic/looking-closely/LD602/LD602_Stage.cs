namespace Tovana.Contents.Logic.LD602;

/// <summary>A child kicks a ball, which bounces and comes to rest. Which card shows where it lies?</summary>
public sealed class LD602_Stage : WatchStage
{
    private const float SecondsToKick = 0.46f, SecondsToCheer = 0.5f, FlightSeconds = 1.1f, HopSeconds = 0.6f, HeldBall = 96;

    private const int Bounces = 3;

    public Node ball = null!;

    /// <summary>Where it comes down first, and where it lies in the end.</summary>
    public Vector2 bounce, rest;

    protected override (string Card, string Wrong, string Right) Sounds { get; } = (LD602_SoundKey.example, LD602_SoundKey.wrong, LD602_SoundKey.right);

    protected override async Task Watch()
    {
        Act("greeting");
        await Task.WhenAll(Say(hi), Play());
        Act("kick");
        await Pause(SecondsToKick);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.kick);
        ball.TurnTo(new(0, 0, -170), FlightSeconds);
        await Hop(bounce, 330, FlightSeconds);
        ball.TurnTo(new(0, 0, -340), HopSeconds);
        await Hop(rest, 50, HopSeconds);
    }

    protected override async Task Reveal()
    {
        ball.Pulse();
        Act("clear");
        await Task.WhenAll(Say(smile), Cheer());
        if (!IsLastStage)
            return;
        // At the very end the child fetches the ball.
        await hero.GoBy(rest.X - 90 - hero.Node.Position.X, Gait.Walk, Visit);
        ball.IsSwitchedOn = false;
        hero.Hold(Corner.Ball, HeldBall);
        Act("greeting");
        await Pause(1);
    }

    private async Task Cheer()
    {
        await Pause(SecondsToCheer);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.cheer);
    }

    /// <summary>It bounces the ball beside its foot.</summary>
    private async Task Play()
    {
        for (var i = 0; i < Bounces; i++)
            await Hop(ball.Position.AsVector2(), 90, HopSeconds);
    }

    /// <summary>It comes down in a curve, and is squashed for a moment.</summary>
    private async Task Hop(Vector2 to, float height, float seconds)
    {
        await ball.JumpTo(to, height, seconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.bounce);
        ball.PunchScale(-0.15f, 0.25f, 1);
    }
}
