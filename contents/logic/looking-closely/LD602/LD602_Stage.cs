namespace Tovana.Contents.Logic.LD602;

/// <summary>A child kicks a ball, which bounces and comes to rest. Which card shows where it lies?</summary>
public sealed class LD602_Stage : WatchStage
{
    private const float SecondsToLook = 0.5f, SecondsToGreet = 0.9f, SecondsToSpeak = 0.5f, SecondsToKick = 0.46f, SecondsToCheer = 0.5f, SecondsToPickUp = 0.3f, FlightSeconds = 1.1f, HopSeconds = 0.6f, HeldBall = 96, PutAwaySeconds = 0.5f, GrowSeconds = 0.4f, Grown = 1.2f, FingerRoom = 40, SettleSeconds = 0.16f, Below = 420;

    private const int Bounces = 2;

    /// <summary>It hops and is squashed, and what is seen of it rolls.</summary>
    public Node ball = null!, rolling = null!;

    /// <summary>Where it comes down first, and where it lies in the end.</summary>
    public Vector2 bounce, rest;

    protected override (string Card, string Wrong, string Right) Sounds { get; } = (LD602_SoundKey.example, LD602_SoundKey.wrong, LD602_SoundKey.right);

    protected override Node Seen => ball;

    protected override bool AsksLast => true;

    private readonly List<Node> _glows = [];
    private Node _panel = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _panel = Node.Picture(Corner.Panel(choices.Count), new(0, -420), order: 55).Node;
        _panel.IsSwitchedOn = false;
        foreach (var card in choices)
            _glows.Add(card.Picture(Corner.Glow, default, order: 59).Node);
        _glows.ForEach(static glow => glow.IsSwitchedOn = false);
        // Asked where it is, one points at it.
        ball.Area(new(Corner.BallSize + FingerRoom));
        WhenTapped(ball, () =>
        {
            Squash(0.2f);
            SoundLoader.PlayFromKey(LD602_SoundKey.thereItIs);
        });
    }

    /// <summary>All cards glow while they swell.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        _glows.ForEach(static glow => glow.IsSwitchedOn = true);
        try
        {
            await base.ShowWay(token);
        }
        finally
        {
            _glows.ForEach(static glow => glow.IsSwitchedOn = false);
        }
    }

    protected override void Praise(Node choice) => PutAway(choice).Forget();

    protected override async Task Watch()
    {
        if (IsFirstStage)
            await Pause(SecondsToLook);
        Act("greeting");
        await Pause(SecondsToSpeak);
        await Play(Say(hi));
        Act("kick");
        await Pause(SecondsToKick);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.kick);
        rolling.TurnTo(new(0, 0, -170), FlightSeconds);
        await Hop(bounce, 330, FlightSeconds);
        rolling.TurnTo(new(0, 0, -340), HopSeconds);
        RiseFromBelow(_panel);
        await ball.JumpTo(rest, 50, HopSeconds).Finished(Visit);
        Settle().Forget();
    }

    protected override async Task Reveal()
    {
        ball.Pulse();
        hero.State.Set(0, "clear", loop: true);
        await Task.WhenAll(Say(smile), Cheer());
        if (!IsLastStage)
            return;
        // At the very end the child fetches the ball.
        await hero.GoBy(rest.X - 90 - hero.Node.Position.X, Gait.Walk, Visit);
        Act("land");
        await Pause(SecondsToPickUp);
        ball.IsSwitchedOn = false;
        hero.Hold(Corner.Ball, HeldBall);
        await Pause(SecondsToPickUp);
        hero.State.Set(0, "greeting", loop: true);
        await Say(LD602_SoundKey.bye);
    }

    private async Task Cheer()
    {
        await Pause(SecondsToCheer);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.cheer);
    }

    /// <summary>It bounces the ball beside its foot for as long as it speaks, and bobs along.</summary>
    private async Task Play(Task speech)
    {
        await Pause(SecondsToGreet - SecondsToSpeak);
        Act("greeting");
        await Pause(SecondsToGreet);
        var bobbing = hero.State.Set(0, "touch", loop: true);
        bobbing.TimeScale = bobbing.Duration / HopSeconds;
        for (var i = 0; i < Bounces || !speech.IsCompleted; i++)
            await Hop(ball.Position.AsVector2(), 90, HopSeconds);
    }

    /// <summary>It comes down in a curve, and is squashed for a moment.</summary>
    private async Task Hop(Vector2 to, float height, float seconds)
    {
        await ball.JumpTo(to, height, seconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.bounce);
        Squash(0.2f);
    }

    private void Squash(float by) => ball.PunchScale(new Vector2(by, -by), 0.2f, 1, 0);

    /// <summary>It bounces once more, very low.</summary>
    private async Task Settle()
    {
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.settle);
        Squash(0.1f);
        await ball.JumpTo(rest, 14, SettleSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(LD602_SoundKey.settle2);
    }

    /// <summary>The right card grows, then all of them go, and the panel after them.</summary>
    private async Task PutAway(Node right)
    {
        right.ScaleTo(right.LocalScale * Grown, GrowSeconds);
        await Pause(GrowSeconds);
        choices.ForEach(static card => card.ExFadeActive(false, PutAwaySeconds));
        await Pause(2 * PutAwaySeconds);
        _panel.MoveBy(new(0, -Below), PutAwaySeconds).Ease(Ease.InQuad);
    }
}
