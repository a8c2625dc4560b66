namespace Tovana.Modules.DragAndDrop.Scripts;

/// <summary>
/// A lecture in which everything is brought to its place, stage after stage, by carrying or tapping it. The kit judges, counts, helps and keeps
/// the records; the lecture says what is seen and heard.
/// </summary>
public abstract class LectureWithDragAndDropEntry : GorlundEntry, IShowsStage
{
    private const int HandOrder = 2000;
    private const float SecondsToJudge = 1;

    /// <summary>For each stage what is carried, and where to.</summary>
    public List<StageInfo> lectureInfo = [];

    /// <summary>How many answers were wrong in this stage. The lecture says which are.</summary>
    protected int wrongCount;

    private readonly MindSet.MindSet _mindSet = new();
    private readonly Interact _turn = new();
    private LectureHandGuide _hand = null!;
    private NoReactionGuide _reminder = null!;
    private int _tries, _mistakes;

    /// <summary>The key of the line that asks for something. Whoever waits hears it again.</summary>
    protected abstract string TaskKey { get; }

    protected bool IsLastStage => stageNum == stages.Count;

    private StageInfo Info => GetCurrentStageItem(lectureInfo);

    int IShowsStage.StageNow => StageIndex;

    bool IShowsStage.IsOpen => _turn.CanInteractAndNotInteracting;

    int IShowsStage.Tries => _tries;

    int IShowsStage.Mistakes => _mistakes;

    /// <summary>Opens the pieces to the child, and helps it when it hesitates.</summary>
    protected void EnableInteraction()
    {
        TouchAndDragSystem.Instance.EnableSystem = _turn.CanInteract = true;
        _reminder.StartDelayGuide();
    }

    protected void DisableInteraction()
    {
        TouchAndDragSystem.Instance.EnableSystem = _turn.CanInteract = false;
        _reminder.StopDelayGuide();
    }

    protected override void OnCreate() => ActiveStage(1);

    protected override void Begin()
    {
        Game.Input.IsMultiTouch = false;
        _hand = LectureHandGuide.Create(Node).SetSortingOrder(HandOrder);
        _reminder = NoReactionGuide.Create(Node, Hesitation.Long, _turn);
        _reminder.GuideEvent += Remind;
        foreach (var piece in lectureInfo.SelectMany(static info => info.DragObjects))
        {
            piece.GoesHome = true;
            piece.OnBeginDragEvent += (_, _) =>
            {
                _turn.AddInteractionCount();
                _hand.Stop();
                DragStart(piece);
            };
            piece.OnEndDragEvent += (_, _) => _turn.RemoveInteractionCount();
            piece.Dropped += drop => Judge(piece, drop.IsRight ? drop.Place : null);
            // Nothing else can be wrong.
            piece.Slipped += _ => Judge(piece, null);
            piece.Tapped += _ => Click(piece);
        }
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_turn.CanInteractAndNotInteracting && Game.Input.WentDown())
            AskAfterNothing().Forget();
    }

    protected override void SceneTransitionFadeInEnd() => Play().Forget();

    /// <summary>What comes before the child's turn. It ends when the task is said.</summary>
    protected abstract Task PrepareStage();

    /// <summary>All is in its place: what follows before the next stage.</summary>
    protected abstract Task CompleteStage();

    protected override void CompleteLecture() => CompleteEntry(true);

    /// <summary>The child takes a piece in hand.</summary>
    protected virtual void DragStart(DraggableObject piece) { }

    /// <summary>A piece has found its place, and is on its way into it.</summary>
    protected abstract void DropSuccess(DraggableObject piece, DropPlace place);

    /// <summary>A piece was dropped elsewhere, or was tapped and belongs nowhere. It goes home, and the lecture says why.</summary>
    protected abstract void DropFail(DraggableObject piece);

    /// <summary>Lets the hand show the next move, until it is done or the child acts.</summary>
    protected async Task ShowHand(CancellationToken token)
    {
        // What was let go elsewhere glides home first: the way begins there.
        await Wait.While(() => Info.DragObjects.Any(static piece => piece.IsGoingHome), token);
        if (HandGuideUtils.Show(_hand, Info.DropPlaces.SelectMany(static place => ((IKnowsNextMoves)place).NextMoves()).FirstOrDefault()) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    protected Task Say(string soundKey) => SoundLoader.Say(soundKey, Lifetime.Token);

    /// <summary>Waits; when the lecture is left meanwhile, what comes after it does not happen.</summary>
    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);

    protected override void OnDestroy()
    {
        _mindSet.Dispose();
        Game.Input.IsMultiTouch = true;
        base.OnDestroy();
    }

    private async Task Play()
    {
        for (stageNum = 1; ; stageNum++)
        {
            ActiveStage(stageNum);
            StartStageSaveProgress(StageIndex);
            await PrepareStage();
            EnableInteraction();
            await Wait.Until(() => Info.IsComplete, Lifetime.Token);
            DisableInteraction();
            await CompleteStage();
            EndStageSaveProgress(StageIndex, wrongCount);
            wrongCount = 0;
            _mindSet.Reset();
            if (IsLastStage)
                break;
        }
        CompleteLecture();
    }

    private void Click(DraggableObject piece)
    {
        _turn.ClickInteraction();
        _hand.Stop();
        var place = Info.FindDropPlace(piece);
        if (place is not null)
            piece.Settle(place);
        else
            piece.Node.SayNo();
        Judge(piece, place);
    }

    private void Judge(DraggableObject piece, DropPlace? place)
    {
        _tries++;
        if (place is not null)
        {
            _mindSet.Reset();
            DropSuccess(piece, place);
            return;
        }
        _mistakes++;
        DropFail(piece);
        Encourage(++_mindSet.FailCnt).Forget();
    }

    /// <summary>Shows the way when it is time for it, and speaks when the reason has been said.</summary>
    private async Task Encourage(int fails)
    {
        if (MindSet.MindSet.NeedsHelp(fails))
            _reminder.ShowNow(ShowHand);
        await SoundLoader.Quiet(Lifetime.Token);
        if (_mindSet.FailCnt == fails)
            _mindSet.PlayFailSound(fails);
    }

    /// <summary>Whoever touches or pulls what is no piece hears what is asked.</summary>
    private async Task AskAfterNothing()
    {
        var tries = _tries;
        await Wait.While(() => Game.Input.IsDown(), Lifetime.Token);
        await Pause(SecondsToJudge);
        if (tries == _tries && _turn.CanInteractAndNotInteracting && SoundManager.Current is not { IsPlayingNar: true })
            _reminder.ShowNow(Ask);
    }

    private async Task Remind(CancellationToken token)
    {
        await Ask(token);
        await ShowHand(token);
    }

    private Task Ask(CancellationToken token)
    {
        var isBegun = Info.DropPlaces.Any(static place => place.Pieces.Count > 0);
        return SoundLoader.Say(StageBase.RestOf(TaskKey, isBegun) ?? TaskKey, token);
    }
}
