namespace Tovana.Contents.Logic.LM406;

/// <summary>A friend shows a chocolate for a moment. The child finds it in the box, and the friend eats it.</summary>
public sealed class LM406_Stage : RecallStage
{
    private const float FadeSeconds = 0.2f, GreetSeconds = 1.4f, HelloAfter = 0.9f, PointSeconds = 0.4f, LookSeconds = 1.6f, RestSeconds = 1, FlightSeconds = 0.7f, Mouthful = 0.4f, ChewSeconds = 1.2f;

    /// <summary>Who loves chocolate.</summary>
    public SkeletonRenderer chaObj = null!;

    /// <summary>Shows the chocolate to remember.</summary>
    public Node bubblePanel = null!;

    /// <summary>What is said with the bubble, and when the chocolate is eaten.</summary>
    public string greet = "", told = "";

    protected override RecallSounds Sounds { get; } = new(LM406_SoundKey.showQuiz, LM406_SoundKey.fail, LM406_SoundKey.success);

    protected override float SecondsAfterMistake => 1.2f;

    protected override bool IsOnlyTold => true;

    protected override void Init()
    {
        base.Init();
        bubblePanel.IsSwitchedOn = false;
    }

    protected override async Task Show(bool isAgain)
    {
        var words = isAgain ? Say(LM406_SoundKey.again) : Greet();
        if (!isAgain)
        {
            chaObj.State.PlayOnce("greeting");
            await Pause(GreetSeconds);
        }
        chaObj.State.PlayOnce("point");
        await Pause(PointSeconds);
        SoundPlay(LM406_SoundKey.bubbleFade);
        bubblePanel.ExFadeActive(true, FadeSeconds);
        await words;
        await Pause(PointSeconds);
        chaObj.State.PlayOnce("point");
        await Pause(LookSeconds);
        bubblePanel.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);

        // So the chocolate is there when it is spoken of.
        async Task Greet()
        {
            await Pause(HelloAfter);
            await Say(greet);
        }
    }

    protected override Task Wrong(BaseClickItem choice)
    {
        chaObj.State.PlayOnce("wrong");
        return base.Wrong(choice);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        HideOthers(FadeSeconds);
        choice.Node.MoveTo(chaObj.Bone("mouth").Position, FlightSeconds);
        await choice.Node.ScaleTo(Mouthful, FlightSeconds).Finished(Visit);
        choice.Node.IsSwitchedOn = false;
        SoundPlay(LM406_SoundKey.getChoco);
        // From behind, so that the chewing is seen.
        var stars = Node.Effect(Particles.Stars, order: chaObj.SortingOrder - 1);
        stars.SortingLayer = chaObj.SortingLayer;
        stars.PlayOnce(choice.Node.Position);
        chaObj.State.PlayOnce("eat");
        bubblePanel.ExFadeActive(true, FadeSeconds);
        await Pause(ChewSeconds);
        bubblePanel.ExFadeActive(false, FadeSeconds);
        SoundPlay(LM406_SoundKey.cha_dance);
        chaObj.State.Set(0, "dance", loop: true);
        await Say(told).Heard(LM406_SoundKey.dance);
        if (IsLastStage)
            chaObj.State.Set(0, "greeting", loop: true);
        await Pause(IsLastStage ? GreetSeconds : RestSeconds);
    }
}
