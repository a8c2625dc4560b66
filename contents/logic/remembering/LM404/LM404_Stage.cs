namespace Tovana.Contents.Logic.LM404;

/// <summary>A friend has seen something on the way, and shows it for a moment. The child finds it, and it goes into the basket.</summary>
public sealed class LM404_Stage : RecallStage
{
    private const float FadeSeconds = 0.2f, MomentSeconds = 0.5f, LookSeconds = 3, TellAfter = 0.4f, ReachAfter = 0.3f, FlightSeconds = 0.5f, ThingInBasket = 62, StepsSeconds = 0.85f;

    /// <summary>Shows what was seen.</summary>
    public Node bubblePanel = null!;

    /// <summary>What is said with the bubble, and when it is found.</summary>
    public string look = "", told = "";

    protected override RecallSounds Sounds { get; } = new(LM404_SoundKey.choisOn, LM404_SoundKey.fail, LM404_SoundKey.success);

    protected override float SecondsAfterMistake => 1.2f;

    protected override bool IsOnlyTold => true;

    private LM404_ShareData Walk => (LM404_ShareData)shareData!;

    private SkeletonRenderer Friend => Walk.chaObj;

    protected override void Init()
    {
        base.Init();
        bubblePanel.IsSwitchedOn = false;
    }

    protected override async Task Show(bool isAgain)
    {
        if (IsFirstStage && !isAgain)
        {
            await Pause(MomentSeconds);
            Friend.State.PlayOnce("greeting");
            await Pause(MomentSeconds);
            await Say(LM404_SoundKey.cha_greet);
        }
        Friend.State.Set(0, "idle", loop: true);
        Friend.State.PlayOnce("point");
        await Pause(MomentSeconds);
        bubblePanel.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds);
        SoundPlay(LM404_SoundKey.bubbleOn);
        await Task.WhenAll(Tell(), Pause(LookSeconds));
        bubblePanel.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);

        async Task Tell()
        {
            await Pause(TellAfter);
            await Say(look);
        }
    }

    protected override Task Wrong(BaseClickItem choice)
    {
        Friend.State.PlayOnce("wrong");
        return base.Wrong(choice);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        HideOthers(FadeSeconds);
        SoundPlay(Index % 2 == 0 ? LM404_SoundKey.moveStart_0 : LM404_SoundKey.moveStart_1);
        choice.Enabled = false;
        DelayCall(ReachAfter, () => Friend.State.PlayOnce("touch"));
        choice.Node.ScaleTo(ThingInBasket / choice.Node.Get<SpriteRenderer>()!.Bounds.Height, FlightSeconds);
        await Walk.basket.Put(choice.Node, ThingInBasket);
        Node.Effect(Particles.Stars, order: 70).PlayOnce(choice.Node.Position);
        SoundPlay(LM404_SoundKey.moveEnd);
        bubblePanel.ExFadeActive(true, FadeSeconds);
        await Pause(MomentSeconds);
        Friend.State.PlayOnce("correct");
        await Say(told);
        bubblePanel.ExFadeActive(false, FadeSeconds);
        // Two steps each time, until the next place is there.
        for (var steps = 0; steps < 3; steps++)
            SoundPlayDelay(steps * StepsSeconds, LM404_SoundKey.walk);
        Friend.State.Set(0, "walk", loop: true);
    }
}
