namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>
/// Shows the photo of what the child has made, for as long as it likes to look at it. A friend comes and talks about it. The tick comes with the
/// first word, and ends what is said: nobody has to wait.
/// </summary>
public abstract class PlavoCodingPrograming_OutroStage : StageBase, IKnowsNextMoves
{
    /// <summary>The light of the photo fades first.</summary>
    private const float LightSeconds = 2;

    private const float PhotoHeight = 650, BeforeReminder = 5, BetweenReminders = 15, Below = 750, ComeSeconds = 1;

    /// <summary>None where nothing is kept of what the child has made.</summary>
    public FramedPhoto? photo;

    private readonly ObservableValue<bool> _canComplete = new(false);
    private CancellationTokenSource? _looking;

    /// <summary>Nobody is hurried here: now and then it is said how to go on, and a hand shows the tick.</summary>
    protected PlavoCodingPrograming_OutroStage() => useNoReactionGuide = false;

    public ReadOnlyReactiveProperty<bool> CanComplete => _canComplete;

    /// <summary>Who comes up into the picture before it talks; null where everybody is there already.</summary>
    protected virtual SkeletonRenderer? Guest => null;

    protected PlavoCodingPrograming_ShareData customShareData => (PlavoCodingPrograming_ShareData)shareData!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _canComplete.CurrentValue ? [new Move.Confirm()] : [];

    /// <summary>The photo hangs there as soon as the cover opens.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        if (customShareData.captureTexture is { } picture)
            photo?.Show(picture, PhotoHeight);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Guest is { } guest)
            guest.Node.LocalPosition -= new Vector3(0, Below, 0);
    }

    protected override async Task Run()
    {
        Greet();
        await Pause(LightSeconds - ComeSeconds);
        await Welcome();
        _looking = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        customShareData.ConfirmClicked += WhenConfirmed;
        _canComplete.Value = true;
        OpenTurn();
        var looking = _looking.Token;
        await Admire(looking);
        looking.ThrowIfCancellationRequested();
        var reminder = PlavoCheckGuide.Create(Node, static () => SoundLoader.PlayFromKeyIfNonePlaying(Coding_SoundKey.SeenEnough), firstWaitTime: BeforeReminder, repeatTime: BetweenReminders);
        looking.Register(reminder.StopGuide);
    }

    /// <summary>What is heard and seen before anybody comes.</summary>
    protected virtual void Greet() { }

    /// <summary>The friend comes.</summary>
    protected virtual Task Welcome()
    {
        Guest?.Node.MoveBy(new(0, Below), ComeSeconds);
        return Pause(ComeSeconds);
    }

    /// <summary>The friend talks about the photo. The token ends it when the child has seen enough.</summary>
    protected abstract Task Admire(CancellationToken looking);

    /// <summary>After the tick: a wave, a goodbye.</summary>
    protected virtual Task SayGoodbye() => Task.CompletedTask;

    /// <summary>Says something about the photo, and then looks on.</summary>
    protected static async Task Talk(SkeletonRenderer friend, string soundKey, CancellationToken looking, string animation = "talk")
    {
        friend.State.Set(0, animation, loop: true);
        await SoundLoader.Say(soundKey, looking);
        friend.State.Set(0, "idle", loop: true);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _canComplete.Dispose();
        _looking?.Dispose();
        if (shareData is not null)
            customShareData.ConfirmClicked -= WhenConfirmed;
    }

    private void WhenConfirmed()
    {
        if (Interact is not { CanInteract: true })
            return;
        CloseTurn();
        customShareData.ConfirmClicked -= WhenConfirmed;
        _looking!.Cancel();
        SoundLoader.StopNarration();
        End().Forget();
    }

    private async Task End()
    {
        await SayGoodbye();
        CompleteStage();
    }
}
