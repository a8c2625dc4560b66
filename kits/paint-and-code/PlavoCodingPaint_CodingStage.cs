namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>
/// First the child paints, then it writes a script that puts the painting on models. It can go back and paint anew as often as it likes; then
/// the script begins anew, too.
/// </summary>
public abstract class PlavoCodingPaint_CodingStage : PlavoCodingPrograming_Stage, IShowsOnCard
{
    private const float SecondTap = 0.8f;

    public Dictionary<EPhase, PlavoCodingPaint_Phase> phaseObjectDict = [];

    private readonly ReactiveProperty<EPhase> _phase = new(EPhase.None);
    private readonly HashSet<EPhase> _seen = [];
    private bool _isPraised;

    /// <summary>Whether blocks have gone since the child went back to painting.</summary>
    private bool _startsOver;

    public enum EPhase
    {
        None,
        Paint,
        Coding,
    }

    /// <summary>What the child does now.</summary>
    public ReadOnlyReactiveProperty<EPhase> Phase => _phase;

    Node? IShowsOnCard.OnCard => null;

    bool IShowsOnCard.IsWorthShowing => _phase.Value == EPhase.Coding;

    public PlavoCodingPaint_ShareData codingPaintShareData => (PlavoCodingPaint_ShareData)programingShareData;

    protected override bool SmokesWhenCleared => false;

    protected PlavoCodingPaint_Phase? CurrentPhaseObject => phaseObjectDict.GetValueOrDefault(_phase.Value);

    public static EPatternType SelectedNumberToPatternType(int selectedNumber) => (EPatternType)(selectedNumber + 1);

    public static EColorType SelectedNumberToColorType(int selectedNumber) => (EColorType)selectedNumber;

    /// <summary>Whoever has painted goes on to the blocks.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        if (_phase.Value == EPhase.Coding)
            return base.NextMoves();
        if (CurrentPhaseObject is not { } painting || !codingPaintShareData.buttonClickInteract.CanInteract || Interact is not { CanInteractAndNotInteracting: true })
            return [];
        return painting is { CanConfirm.CurrentValue: true, IsBlank: false } ? [new Move.Confirm()] : painting.NextMoves();
    }

    public void ChangePhase(EPhase phase)
    {
        if (phase == _phase.Value)
            return;
        CurrentPhaseObject?.OnExit();
        phaseObjectDict[phase].OnEnter();
        _phase.Value = phase;
        if (phase == EPhase.Paint)
            HideBlocks();
        if (_seen.Add(phase))
            Introduce(phase).Forget();
        else if (phase == EPhase.Coding)
        {
            ShowBlocks();
            if (_startsOver)
                SoundLoader.PlayFromKey(PaintAndCode_SoundKey.StartOver);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (phase, part) in phaseObjectDict)
        {
            part.Init(this);
            part.Node.IsSwitchedOn = phase == EPhase.Paint;
        }
        // Without a desk, the friends may be what is painted.
        if (phaseObjectDict[EPhase.Paint] is PlavoCodingPaint_PaintPhase)
            foreach (var friend in phaseObjectDict.Values.SelectMany(static part => part.Node.FindAll<SkeletonRenderer>()))
                WhenTapped(friend.Node, HelpOn);
        codingPaintShareData.drawButton.ClickPredicate += (_, _) => codingPaintShareData.buttonClickInteract.CanInteract;
        codingPaintShareData.drawButton.OnClick += (_, _) =>
        {
            SoundLoader.PlayFromKey(PaintAndCode_SoundKey.DrawButtonClick);
            Switch(EPhase.Paint).Forget();
        };
    }

    protected override Task Run()
    {
        ChangePhase(EPhase.Paint);
        return Task.CompletedTask;
    }

    /// <summary>Gives the task to paint, the first time.</summary>
    protected abstract void AskForPainting();

    /// <summary>Brings the blocks with <see cref="ShowBlocks"/>, the first time, and ends as it begins to say what to do with them.</summary>
    protected abstract Task AskForScript();

    /// <summary>After the first run: what else can be done, and how to end. The child goes on meanwhile.</summary>
    protected abstract Task Praise();

    protected void ShowBlocks() => codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds);

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        await base.PlayScriptRoutine(run);
        Hit();
        if (_isPraised)
            return;
        _isPraised = true;
        await Praise();
    }

    protected override void OnBlockCreate(PlavoCommandBlock block)
    {
        base.OnBlockCreate(block);
        if (block is PlavoCodingPaint_PatternCommandBlock pattern)
            pattern.Show(codingPaintShareData.patternTextureManager);
    }

    protected override void OnBlockDestroy(PlavoCommandBlock block)
    {
        if (_phase.Value == EPhase.Coding)
            base.OnBlockDestroy(block);
    }

    protected override void OnConfirmButtonClick()
    {
        if (_phase.Value == EPhase.Paint)
        {
            SoundLoader.PlayFromKey(PaintAndCode_SoundKey.DrawButtonClick);
            Switch(EPhase.Coding).Forget();
            return;
        }
        codingPaintShareData.drawButton.Node.IsSwitchedOn = false;
        base.OnConfirmButtonClick();
    }

    /// <summary>Whoever could go on is reminded of the tick.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (NextMoves().FirstOrDefault() is not Move.Confirm)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await Remind(PaintAndCode_SoundKey.Finished, token);
        await PlavoCheckGuide.Remind(Node, token);
    }

    /// <summary>Whoever has come back to paint anew, and has an empty page, is asked to paint: the task that was given last is about the blocks.</summary>
    protected override Task RepeatTask(CancellationToken token) => _seen.Contains(EPhase.Coding) && CurrentPhaseObject is { IsBlank: true }
        ? Remind(PaintAndCode_SoundKey.PaperIsEmpty, token)
        : base.RepeatTask(token);

    /// <summary>Whoever touches a friend wants to know what comes next.</summary>
    private void HelpOn()
    {
        if (!SoundManager.Instance.IsPlayingNar)
            NoReactionGuide?.ShowNow(OnNoReactionGuideStart);
    }

    private void HideBlocks()
    {
        StopCommandRoutine();
        // What was being said was about the blocks.
        SoundLoader.StopNarration();
        ReopenTurn();
        _startsOver = Commands.Any();
        codingController.DestroyAllBlock();
        RewindPlayButtonInteractable();
        codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Hide, PanelSeconds);
    }

    private async Task Introduce(EPhase phase)
    {
        Interact!.CanInteract = codingPaintShareData.buttonClickInteract.CanInteract = false;
        if (phase == EPhase.Paint)
            AskForPainting();
        else
            await AskForScript();
        codingPaintShareData.buttonClickInteract.CanInteract = true;
        OpenTurn();
    }

    /// <summary>Who taps twice means one change: the buttons of the new phase wait a moment, unless the lecture opens them itself.</summary>
    private async Task Switch(EPhase phase)
    {
        ChangePhase(phase);
        var buttons = codingPaintShareData.buttonClickInteract;
        if (!buttons.CanInteract)
            return;
        buttons.CanInteract = false;
        await Pause(SecondTap);
        buttons.CanInteract = true;
    }
}
