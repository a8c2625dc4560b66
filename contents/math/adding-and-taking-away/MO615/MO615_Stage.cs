namespace Tovana.Contents.Math.MO615;

/// <summary>Two hands light two lanterns, and all fingers together light the third. Later the child finds their number first.</summary>
public sealed class MO615_Stage : AskingStage
{
    private const float ChoicesApart = 230, HandsRise = 75;

    /// <summary>The lanterns of the left and the right hand, and that of the sum.</summary>
    public MO615_Ball[] balls = [];

    public CountingHand leftHand = null!, rightHand = null!;

    /// <summary>The parent of both hands.</summary>
    public Node hands = null!;

    /// <summary>Balls to choose the sum from, on their bar; nothing where the lecture counts by itself.</summary>
    public AnswerRow? choiceBallBar;
    public Node[] choiceBalls = [];
    public Node? rightBall;

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    public SkeletonRenderer friend = null!;
    public ParticleSystem sparkle = null!;

    /// <summary>The hand whose fingers are counted now.</summary>
    private CountingHand? _asked;

    protected override string AskedSum => $"{leftHand.Count} + {rightHand.Count} = ?";

    protected override async Task Run()
    {
        if (IsFirstStage)
            await Say(MO615_SoundKey.kr_m_na_214_04_01);
        await Match(leftHand, balls[0]);
        await Match(rightHand, balls[1]);
        await Pause(SoundLoader.PlaySfxFromKey(MO615_SoundKey.mn607_07_marimba));
        await Explain(MO615_SoundKey.HowMany, leftHand.Node, rightHand.Node);
        await Pause(0.5f);
        if (choiceBallBar is { } bar)
            await FindSum(bar);
        else
            Hit();
        await CountOn();
        await Finish();
    }

    protected override void OnCreate()
    {
        foreach (var hand in new[] { leftHand, rightHand })
            WhenTapped(hand.Node, () => Redirect(hand));
        if (choiceBallBar is not { } bar)
            return;
        bar.Node.Parent!.IsSwitchedOn = false;
        bar.Set(choiceBalls, ChoicesApart, ball => ball == rightBall);
    }

    /// <summary>Whoever touches a hand that isn't meant by "this hand" hears which one is.</summary>
    private void Redirect(CountingHand hand)
    {
        if (_asked is not { } asked)
            AskAgain();
        else if (asked != hand)
        {
            asked.Node.Pulse();
            Reply(() => Say(MO615_SoundKey.OtherHand)).Forget();
        }
    }

    /// <summary>The child raises as many fingers as the lantern says, and lights it with them.</summary>
    private async Task Match(CountingHand hand, MO615_Ball ball)
    {
        task = MO615_SoundKey.Fingers.Of(ball.number);
        ball.stroke.IsSwitchedOn = true;
        hand.Glow(true);
        _asked = hand;
        GiveTask(task, hand.Node, ball.Node);
        while (hand.Count < ball.number)
        {
            await Touch(hand.Node);
            SoundLoader.PlaySfxFromKey(MO615_SoundKey.mo615_08_finger_02);
            var rising = hand.Raise(hand.Count + 1);
            var said = SpokenNumber.Say(hand.Count);
            await (hand.Count < ball.number ? rising : Task.WhenAll(Pause(said), rising));
        }
        SoundLoader.PlaySfxFromKey(MO615_SoundKey.mo613_11_getcoin01);
        Node.Effect(Particles.Twinkle, order: 60).PlayOnce(hand.Node.ExGetSeenMiddle());
        await Pause(0.5f);
        hand.Glow(false);
        _asked = null;
        SoundLoader.PlaySfxFromKey(MO615_SoundKey.mo615_07_bell_02);
        SpokenNumber.Say(ball.number);
        Light(ball);
        await Pause(1);
    }

    private void Light(MO615_Ball ball)
    {
        sparkle.PlayOnce(ball.Node.Position);
        ball.Light();
    }

    private async Task FindSum(AnswerRow bar)
    {
        SoundLoader.PlaySfxFromKey(MO615_SoundKey.mn607_09_whoosh);
        hands.MoveBy(new(0, HandsRise), 0.5f);
        bar.Node.Parent!.ExFadeActive(true, 0.3f);
        await bar.Rise();
        balls[2].stroke.IsSwitchedOn = true;
        task = MO615_SoundKey.Choose;
        GiveTask(MO615_SoundKey.Touch, balls[2].Node);
        await Find(bar, react: Regret(MO615_SoundKey.c0361_12_blockfail, friend));
        SoundLoader.PlaySfxFromKey(MO615_SoundKey.mo613_11_getcoin02);
        await Pause(0.8f);
        bar.Node.Parent!.ExFadeActive(false, 0.4f);
    }

    /// <summary>The left hand is known: the count goes on with the fingers of the right one.</summary>
    private async Task CountOn()
    {
        balls[2].stroke.IsSwitchedOn = true;
        leftHand.Node.Pulse(1.15f, 0.7f);
        await Pause(SpokenNumber.Say(leftHand.Count) + 0.4f);
        for (var i = 0; i < rightHand.Count; i++)
        {
            rightHand.Wiggle(i);
            await Pause(SpokenNumber.Say(leftHand.Count + i + 1) + 0.25f);
        }
        await Pause(1);
    }

    private async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(MO615_SoundKey.mo680_11_success_01);
        Light(balls[2]);
        friend.State.PlayOnce("correct");
        await Task.WhenAll(Explain(sum, [.. balls.Select(static ball => ball.Node)]), Pause(2));
        friend.State.Set(0, "clear", loop: true);
        await CompleteStage(MO615_SoundKey.mn401_02_stageclear);
    }
}
