namespace Tovana.Contents.Logic.LM405;

/// <summary>A car stops beside a friend and races off. The child recalls its colour and its driver, and it comes past once more.</summary>
public sealed class LM405_Stage : RecallStage
{
    private const float Far = 1700, StopAt = 120, ArrivalSeconds = 1.1f, BrakeSeconds = 0.4f, MomentSeconds = 0.5f, StartSeconds = 0.9f, LapSeconds = 1.8f, RestSeconds = 2, FadeSeconds = 0.5f, BlinkSeconds = 0.1f, VanishSeconds = 1, EmptySeconds = 1.5f;

    public Ride carObj = null!;

    /// <summary>Who stands at the road.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>Over the friend, as long as the car is asked for.</summary>
    public Node questionBubble = null!;

    /// <summary>What is said while the car is there, and when it is found.</summary>
    public string look = "", told = "";

    /// <summary>Sends the car off, where the friend doesn't.</summary>
    public string start = "";

    private ParticleSystem _stageClearEffect = null!;

    protected override RecallSounds Sounds { get; } = new(LM405_SoundKey.choisOn, LM405_SoundKey.fail, LM405_SoundKey.success_0);

    protected override float SecondsAfterMistake => 1.5f;

    protected override bool IsOnlyTold => true;

    protected override float? OfferAfter => 0;

    protected override void Init()
    {
        base.Init();
        _stageClearEffect = Node.Effect(Particles.Confetti);
        questionBubble.IsSwitchedOn = false;
        MoveCar(-Far);
    }

    protected override async Task Show(bool isAgain)
    {
        MoveCar(-Far);
        SoundPlay(LM405_SoundKey.car_move);
        SoundPlayDelay(ArrivalSeconds - BrakeSeconds, LM405_SoundKey.car_stop);
        await carObj.Drive(StopAt, ArrivalSeconds, Ease.OutQuad);
        carObj.Front.State.PlayOnce("stop");
        friend.State.PlayOnce("greeting");
        await Pause(1);
        await SendOff().Heard(LM405_SoundKey.car_ready);
        friend.State.PlayOnce("curious");
        questionBubble.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds);
        SoundPlay(LM405_SoundKey.questionBubbleOn);
    }

    protected override Task Withdraw()
    {
        questionBubble.ExFadeActive(false, BlinkSeconds);
        QuizItemObjAllActive(false, VanishSeconds);
        return Pause(EmptySeconds);
    }

    protected override async Task Wrong(BaseClickItem choice)
    {
        questionBubble.ExFadeActive(false, BlinkSeconds);
        friend.State.PlayOnce("wrong");
        await base.Wrong(choice);
        // Whoever sees the car again isn't asked meanwhile.
        if (!failRestartOn)
            questionBubble.ExFadeActive(true, BlinkSeconds);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        questionBubble.ExFadeActive(false, BlinkSeconds);
        QuizItemObjAllActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        SoundPlay(LM405_SoundKey.success_1);
        _stageClearEffect.PlayOnce(default);
        friend.State.Set(0, "correct", loop: true);
        MoveCar(-Far);
        SoundPlay(LM405_SoundKey.car_run);
        await Pause(MomentSeconds);
        var words = Say(told);
        await carObj.Drive(Far, LapSeconds, Ease.Linear);
        friend.State.Set(0, "idle", loop: true);
        await Task.WhenAll(words, Pause(RestSeconds));
    }

    /// <summary>The engine is heard until all is quiet again.</summary>
    private async Task SendOff()
    {
        await Say(look);
        await Say(start);
        SoundPlay(LM405_SoundKey.car_fastStart);
        await carObj.Drive(Far, StartSeconds, Ease.InQuad);
        await Pause(MomentSeconds);
    }

    private void MoveCar(float x) => carObj.Node.LocalPosition = carObj.Node.LocalPosition with { X = x };
}
