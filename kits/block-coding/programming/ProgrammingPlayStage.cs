namespace Tovana.Modules.Programming.CodingAction;

/// <summary>
/// The child programs a character, and sees what comes of it. There is no right or wrong. The script waits while the child holds the character.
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
    private bool _wasPhotoOffered, _isLimitTold;

    /// <summary>Who is programmed. A stage can do without when it has machines.</summary>
    public ProgrammingPawnController pawn
    {
        get => _pawn ?? throw new InvalidOperationException($"{GetType().Name} has nobody to program.");
        set => _pawn = value;
    }

    /// <summary>All else that the child may touch.</summary>
    public IReadOnlyList<IWorldObject> worldObjects = [];

    protected override bool IsHeld => _pawn is { IsDragging: true };

    Node? IShowsOnCard.OnCard => _pawn?.Node;

    protected override float SizeAtWork => 1.2f;

    protected override bool SmokesWhenCleared => false;

    private IEnumerable<IWorldObject> All => _pawn is null ? worldObjects : worldObjects.Prepend(_pawn);

    /// <summary>Whoever knows how to play, and has begun anew, needn't fill the line first.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        Move[] next = [.. base.NextMoves()];
        return _wasPhotoOffered && playButton.Interactable && next is [Move.Drag, ..] ? [Uncover(new Move.Tap(playButton.Node))] : next;
    }

    /// <summary>Whoever has emptied the line is asked for new ideas, and not for a photo of nothing.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        _wasPhotoOffered && NextMoves().FirstOrDefault() is Move.Drag ? Remind(introduceSoundKey, token)
        : base.RepeatTask(token);

    protected override void OnCreate()
    {
        base.OnCreate();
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
        await base.PlayCommandsRoutine(run);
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

    protected override void OnPause()
    {
        if (IsPause)
            _pawn?.Pause();
        else
            _pawn?.Resume();
    }
}
