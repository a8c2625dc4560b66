namespace Tovana.Contents.Social.SE420.Scripts;

/// <summary>Somebody says what it is about, and shows the two answers: thumbs up with a nod, and thumbs down with a shake of the head.</summary>
public sealed class SE420_Intro : StageBase
{
    private const float Apart = 0.8f, FadeSeconds = 0.5f, LookSeconds = 1;

    private static readonly string[] s_gestures = ["nod", "refusal"];

    public SkeletonRenderer chaSpine = null!;

    /// <summary>Thumbs up and thumbs down.</summary>
    public List<Node> quizItemList = [];

    /// <summary>The key of what is said, and what is seen in a bubble meanwhile, if anything.</summary>
    public string hello = SE420_SoundKey.narr_0;
    public Node? bubbleImage;
    public Mood mood;

    /// <summary>How many seconds into the hello the answers come.</summary>
    public float secondsToAnswers;

    protected override void OnCreate()
    {
        chaSpine.Feel(mood);
        quizItemList.ForEach(static card => card.IsSwitchedOn = false);
        bubbleImage?.IsSwitchedOn = false;
        // Nothing is asked yet, but they answer.
        foreach (var (card, gesture) in quizItemList.Zip(s_gestures))
            WhenTouched(card, _ =>
            {
                card.Pulse();
                chaSpine.State.PlayOnce(gesture);
            });
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        if (bubbleImage is not null)
        {
            SoundLoader.PlaySfxFromKey(SE420_SoundKey.bubble_pop);
            bubbleImage.PopUp();
        }
        await Task.WhenAll(Say(hello), Show());
        await Pause(FadeSeconds);
        quizItemList.ForEach(static card => card.ExFadeActive(false, FadeSeconds));
        await Pause(FadeSeconds);
        CompleteStage();
    }

    private async Task Show()
    {
        await Pause(secondsToAnswers);
        if (bubbleImage is not null)
        {
            bubbleImage.ExFadeActive(false, FadeSeconds);
            chaSpine.Feel(Mood.Calm);
        }
        foreach (var (card, gesture) in quizItemList.Zip(s_gestures))
        {
            SoundLoader.PlaySfxFromKey(SE420_SoundKey.intro_quiz_pop);
            card.PopUp();
            chaSpine.State.PlayOnce(gesture);
            await Pause(Apart);
        }
    }
}
