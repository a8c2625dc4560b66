namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// For lectures that go on for as long as the child likes: now and then a hand taps at the button with the tick, if that is on show.
/// Whoever makes it says what it means.
/// </summary>
public sealed class PlavoCheckGuide : Component
{
    private const float SecondsBeforeHand = 2, ReminderSeconds = 4;

    private LectureHandGuide? _hand;
    private Routine? _routine;

    /// <summary>Told before the hand comes: time to say something.</summary>
    public event Action? OnGuideStart;

    /// <summary>Told when the hand has gone.</summary>
    public event Action? OnGuideEnd;

    /// <summary>Begins to count at once.</summary>
    /// <param name="parent">The stage with which it ends.</param>
    /// <param name="firstWaitTime">Seconds before the first time.</param>
    /// <param name="repeatTime">Seconds between two times.</param>
    public static PlavoCheckGuide Create(Node parent, Action? onGuideStart = null, Action? onGuideEnd = null, float firstWaitTime = 120, float repeatTime = 180)
    {
        var guide = new Node("Plavo Check Guide", parent).Add<PlavoCheckGuide>();
        guide.OnGuideStart += onGuideStart;
        guide.OnGuideEnd += onGuideEnd;
        guide._routine = guide.StartRoutine(guide.Guide(firstWaitTime, repeatTime));
        return guide;
    }

    /// <summary>The same in a stage that has a line about the tick. The usual hint rests meanwhile: whoever waits isn't shown two things at once.</summary>
    /// <param name="reminder">The key of that line.</param>
    public static PlavoCheckGuide Create(StageBase stage, string reminder)
    {
        PlavoCheckGuide guide = null!;
        return guide = Create(stage.Node, () => Say().Forget(), () => stage.NoReactionGuide?.StartDelayGuide());

        async Task Say()
        {
            stage.NoReactionGuide?.StopDelayGuide();
            await SoundLoader.Quiet(guide.Lifetime.Token);
            // Whoever has pushed it meanwhile knows.
            if (guide._routine is not null)
                SoundLoader.PlayFromKey(reminder);
        }
    }

    /// <summary>Shows the tick once, now.</summary>
    public static async Task Remind(Node parent, CancellationToken token)
    {
        var guide = Create(parent, firstWaitTime: 0);
        try
        {
            await Wait.Seconds(ReminderSeconds, token);
        }
        finally
        {
            // Whoever has pushed it meanwhile needs no hand.
            if (guide.IsAlive)
            {
                guide.StopGuide();
                guide.Node.Destroy();
            }
        }
    }

    public void StopGuide()
    {
        _routine?.Stop();
        _routine = null;
        if (_hand.Alive())
            _hand.Stop();
    }

    protected override void OnDestroy()
    {
        // It hangs on the buttons, which stay when the lecture goes.
        if (_hand.Alive())
            _hand.Node.Destroy();
    }

    private System.Collections.IEnumerator Guide(float seconds, float repeatTime)
    {
        for (; ; seconds = repeatTime)
        {
            // Who has something in hand doesn't wait.
            for (var left = seconds; left > 0; left -= Interact.Above(Node) is { IsInteracting: true } ? 0 : Game.Clock.Step)
                yield return null;
            // The hand comes with the words, and those wait for whoever still speaks.
            while (OnGuideStart is not null && SoundManager.Current is { IsPlayingNar: true })
                yield return null;
            var buttons = CommonUIManager.Instance;
            if (!buttons.ShownButtons.Contains(CommonUIButtonType.ConfirmButton))
                continue;
            OnGuideStart?.Invoke();
            yield return Yield.Seconds(SecondsBeforeHand);
            var button = buttons.CommonUIButtons.PlaceOf(CommonUIButtonType.ConfirmButton);
            _hand ??= LectureHandGuide.Create(button.Parent);
            yield return HandGuideUtils.Click(_hand, button.Position)!.SequenceToUniTask(Lifetime.Token);
            OnGuideEnd?.Invoke();
        }
    }
}
