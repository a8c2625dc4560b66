namespace Tovana.Modules.Programming.CodingAction;

/// <summary>
/// The child programs a character, in a row of slots, and sees what comes of it. There is no right or wrong. While the script runs, its
/// button lets it wait and go on; it also waits while the child holds the character.
/// </summary>
public abstract class ProgrammingPlayStage : PlavoCodingPrograming_Stage, IShowsOnCard
{
    private const float CameraHeight = 110, LandedSeconds = 0.25f, ScaleSeconds = 1;

    /// <summary>Takes the photo; null where nobody comes for it.</summary>
    public ProgrammingGuide? guide;

    /// <summary>The key of what is said before the task. Whoever waits doesn't hear it again.</summary>
    public string welcomeSoundKey = "";

    /// <summary>The keys of the task, of what is said after the first script, and before the photo.</summary>
    public string introduceSoundKey = "NarLectureIntroduce", photoSoundKey = "Photo", smileSoundKey = "Smile";

    private ProgrammingPawnController? _pawn;
    private CodingButton _clearButton = null!;
    private bool _isRunning, _isHalted, _wasPhotoOffered, _isLimitTold;

    /// <summary>Who is programmed. A stage can do without when it has machines.</summary>
    public ProgrammingPawnController pawn
    {
        get => _pawn ?? throw new InvalidOperationException($"{GetType().Name} has nobody to program.");
        set => _pawn = value;
    }

    /// <summary>All else that the child may touch.</summary>
    public IReadOnlyList<IWorldObject> worldObjects = [];

    /// <summary>Whether the script waits.</summary>
    public bool IsPause { get; private set; }

    Node? IShowsOnCard.OnCard => _pawn?.Node;

    protected override float SizeAtWork => 1.2f;

    private IEnumerable<IWorldObject> All => _pawn is null ? worldObjects : worldObjects.Prepend(_pawn);

    /// <summary>Who has stopped a script is shown how it goes on. Whoever knows how to play, and has begun anew, needn't fill the line first.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        if (_isHalted)
            return [new Move.Tap(playButton.Node)];
        Move[] next = [.. base.NextMoves()];
        return _wasPhotoOffered && playButton.Interactable && next is [Move.Drag, ..] ? [Uncover(new Move.Tap(playButton.Node))] : next;
    }

    /// <summary>Lets the script wait in the middle of a step, or go on.</summary>
    public void TogglePause()
    {
        _isHalted = !_isHalted;
        ShowButton();
        UpdatePause();
        // The gate of the stage is closed while a script runs, and whoever has stopped it may need help.
        NoReactionGuide?.SetInteract(_isHalted ? new() { CanInteract = true } : Interact);
    }

    /// <summary>Whoever has emptied the line is asked for new ideas, and not for a photo of nothing.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        _isHalted ? Remind(Coding_SoundKey.GoOn, token)
        : _wasPhotoOffered && NextMoves().FirstOrDefault() is Move.Drag ? Remind(introduceSoundKey, token)
        : base.RepeatTask(token);

    protected override void OnCreate()
    {
        base.OnCreate();
        _clearButton = CodingPieces.AddClearButton(codingUIPanel);
        _clearButton.Node.IsSwitchedOn = false;
        _clearButton.OnClick += (_, _) => Clear();
        _pawn?.OnBeginDragEvent += (_, _) => UpdatePause();
        // It comes down first, and stands there for a moment.
        _pawn?.OnEndDragEvent += (_, _) => DelayCallUtils.DelayCall(_pawn.FallSeconds + LandedSeconds, UpdatePause).AddTo(disposer);
        LockObjects(true);
    }

    /// <summary>Nobody has to hear the welcome out to begin.</summary>
    protected override async Task Run()
    {
        Node[] blocks = [.. codingController.BlockPanel.Samples.Select(static block => block.Node)];
        if (welcomeSoundKey.Length > 0)
        {
            TellAndAsk(BeginCoding(), () => Say(welcomeSoundKey), introduceSoundKey, blocks);
            return;
        }
        BeginTask(introduceSoundKey, blocks);
        await BeginCoding();
    }

    /// <summary>Brings the panel, if it isn't there; from then on everything may be touched. The hand shows how to begin.</summary>
    protected async Task BeginCoding()
    {
        if (codingUIPanel.CurShowState != PlavoCodingUIPanel.EShowState.Show)
            await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds).Finished(Visit);
        LockObjects(false);
        programingShareData.buttonClickInteract.CanInteract = true;
        OpenTurn();
        ShowStep();
    }

    protected void LockObjects(bool enable)
    {
        foreach (var thing in All)
            thing.LockInput(enable);
    }

    protected override void OnPlayButtonClick()
    {
        if (_isRunning)
        {
            SoundLoader.PlayFromKey(Coding_SoundKey.PlayButtonClick);
            TogglePause();
            return;
        }
        base.OnPlayButtonClick();
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        await base.PlayScriptRoutine(run);
        if (_wasPhotoOffered || photoSoundKey.Length == 0)
            return;
        _wasPhotoOffered = true;
        GiveTask(photoSoundKey);
    }

    /// <summary>The photographer comes, asks for a smile, and takes the photo.</summary>
    protected override async Task BeforePhoto()
    {
        if (guide is null)
            return;
        await guide.EnterAsync(Visit);
        guide.figure.Hold(Pictures.Get("camera"), CameraHeight);
        guide.figure.State.Set(0, guide.animOutroNarration, loop: true);
        await Say(smileSoundKey);
        guide.figure.State.Set(0, "curious", loop: true);
    }

    /// <summary>Who takes the photo isn't on it.</summary>
    protected override Texture Capture()
    {
        guide?.Node.IsSwitchedOn = false;
        var photo = base.Capture();
        guide?.Node.IsSwitchedOn = true;
        return photo;
    }

    /// <summary>The pawn grows by so many sizes, or shrinks. Once in each run one hears why it can't.</summary>
    protected Task Scale(PlavoCommandBlock block, int steps, string sound, CancellationToken run)
    {
        if (!pawn.CanGrow(steps) && !_isLimitTold)
        {
            _isLimitTold = true;
            SoundLoader.PlayFromKey(steps < 0 ? Coding_SoundKey.SmallestSize : Coding_SoundKey.BiggestSize);
        }
        pawn.Grow(steps, ScaleSeconds);
        SoundLoader.PlaySfxFromKey(sound);
        return EnterCommandBlock(block, ScaleSeconds, run);
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        _isLimitTold = false;
        SetRunning(true);
        await base.PlayCommandsRoutine(run);
        SetRunning(false);
    }

    protected override void StopCommandRoutine()
    {
        base.StopCommandRoutine();
        SetRunning(false);
        if (_isHalted)
            TogglePause();
    }

    protected override void RewindPlayButtonInteractable()
    {
        base.RewindPlayButtonInteractable();
        _clearButton.Node.IsSwitchedOn = codingController.RootBlock.AllBlocks.Any();
    }

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        foreach (var thing in All)
            thing.Reset();
    }

    protected override void OnConfirmButtonClick()
    {
        LockObjects(true);
        base.OnConfirmButtonClick();
        foreach (var thing in All)
            thing.Pause();
    }

    /// <summary>Only the blocks go; who was programmed stays where it is.</summary>
    private void Clear()
    {
        codingController.DestroyAllBlock();
        RewindPlayButtonInteractable();
    }

    private void SetRunning(bool isRunning)
    {
        _isRunning = playButton.isForShow = playButton.Interactable = isRunning;
        ShowButton();
    }

    private void ShowButton() => playButton.Picture!.Sprite = BlockPictures.Icon(_isRunning && !_isHalted ? CodingPieces.PauseButton : CodingPieces.PlayButton, CodingPieces.PlaySize);

    private void UpdatePause()
    {
        var isPause = _isHalted || _pawn is { IsDragging: true };
        if (isPause == IsPause)
            return;
        IsPause = isPause;
        scriptBar.SetPause(isPause);
        if (isPause)
            _pawn?.Pause();
        else
            _pawn?.Resume();
    }
}
