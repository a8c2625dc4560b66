using Tovana.Common.Script.Global.Hoxen;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>The child programs what it likes, as often as it likes. One button clears the script, another ends with a photo.</summary>
public abstract partial class PlavoCodingPrograming_Stage : PlavoCodingStage
{
    private const float SecondsBeforePhoto = 0.5f, LightSeconds = 2;

    private readonly Subject<Unit> _plays = new(), _ends = new();
    private bool _wasPlayed;

    /// <summary>Tells of each run.</summary>
    public Observable<Unit> PlayButtonClicks => _plays;

    /// <summary>Tells that the child has finished: both buttons have done their work.</summary>
    public Observable<Unit> Ends => _ends;

    /// <summary>Whatever lies there is right. To whoever has more to say the sample only gives ideas.</summary>
    protected override IEnumerable<IReadOnlyList<ScriptStep>> RightScripts
    {
        get
        {
            var blocks = codingController.RootBlock.Blocks;
            yield return [.. blocks.Select(Complete), .. answer.Skip(blocks.Count)];
        }
    }

    protected override bool IsAnyScriptRight => true;

    /// <summary>Whether each block of a run goes into the record.</summary>
    protected virtual bool ReportsBlocks => true;

    /// <summary>
    /// Each further block of a long script makes it whole again, and nobody wants to be sent to the button each time. The one at the top may be green, too, and ends with
    /// the photo.
    /// </summary>
    protected PlavoCodingPrograming_Stage() => (isReadyOnce, whenReady, showsHand) = (true, Coding_SoundKey.PressPlayHere, true);

    protected PlavoCodingPrograming_ShareData programingShareData => (PlavoCodingPrograming_ShareData)shareData!;

    /// <summary>A script of its own, and then the photo. Who has stopped a script is shown how it goes on.</summary>
    public override IEnumerable<Move> NextMoves() =>
        _isHalted ? [new Move.Tap(playButton.Node)]
        : _wasPlayed && programingShareData.buttonClickInteract.CanInteract && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : base.NextMoves();

    protected override void OnCreate()
    {
        base.OnCreate();
        AddClearButton();
    }

    protected override Task RepeatTask(CancellationToken token) => _isHalted ? Remind(Coding_SoundKey.GoOn, token) : base.RepeatTask(token);

    public override void LinkShareData(ShareData? share)
    {
        base.LinkShareData(share);
        programingShareData.RetryClicked += WhenRetried;
        programingShareData.ConfirmClicked += WhenConfirmed;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _plays.Dispose();
        _ends.Dispose();
        if (shareData is null)
            return;
        programingShareData.RetryClicked -= WhenRetried;
        programingShareData.ConfirmClicked -= WhenConfirmed;
    }

    /// <summary>Whoever begins anew isn't asked to end before there is something to see again.</summary>
    protected override void RewindPlayButtonInteractable()
    {
        base.RewindPlayButtonInteractable();
        var hasBlocks = codingController.RootBlock.AllBlocks.Any();
        _wasPlayed &= hasBlocks;
        _clearButton?.Node.IsSwitchedOn = hasBlocks;
    }

    protected override void OnPlayButtonClick()
    {
        if (_isRunning)
        {
            SoundLoader.PlayFromKey(Coding_SoundKey.PlayButtonClick);
            TogglePause();
            return;
        }
        _wasPlayed = true;
        foreach (var block in ReportsBlocks ? codingController.RootBlock.AllBlocks : [])
            Hoxen.Instance.Log(ResourceCode, block.Chosen is { } chosen ? $"{block.Command}_{chosen}" : $"{block.Command}", null, Hoxen.Scene);
        base.OnPlayButtonClick();
        _plays.OnNext(Unit.Default);
    }

    /// <summary>Ends a run, and empties the script.</summary>
    protected virtual void OnRetryButtonClick()
    {
        StopCommandRoutine();
        codingController.DestroyAllBlock();
        RewindPlayButtonInteractable();
        ReopenTurn();
        // A panel that was coming back after the run has stopped with it.
        codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds);
    }

    /// <summary>Ends a run where it is: the photo shows just this.</summary>
    protected virtual void OnConfirmButtonClick()
    {
        Interact!.CanInteract = programingShareData.buttonClickInteract.CanInteract = false;
        SoundLoader.StopNarration();
        StopCommandRoutine();
        _ends.OnNext(Unit.Default);
        CompleteRoutine().Forget();
    }

    /// <summary>The blocks have gone, and the photo is next: what the lecture does between the two.</summary>
    protected virtual Task BeforePhoto() => Task.CompletedTask;

    /// <summary>What is on the photo.</summary>
    protected virtual Texture Capture() => CameraUtils.CaptureScreen(Game.Screen.MainCamera!);

    /// <summary>What comes between the tick and the next stage: the photo.</summary>
    protected virtual async Task CompleteRoutine()
    {
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Hide, PanelSeconds).Finished(Visit);
        await BeforePhoto();
        await Pause(SecondsBeforePhoto);
        await Node.NobodyBlinks(Visit);
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.c0363_08_shutter);
        programingShareData.TakePhoto(Capture());
        programingShareData.canvasFader!.FadeOut(LightSeconds);
        CompleteStage();
    }

    /// <summary>The step that a block is. Where nothing is chosen yet, or a frame is empty, it becomes what the sample has.</summary>
    private ScriptStep Complete(PlavoCommandBlock block, int place)
    {
        var own = ScriptStep.Of(block);
        var choice = own.Choice == 0 && answer.ElementAtOrDefault(place) is { } idea && idea.Command.Equals(own.Command) ? idea.Choice : own.Choice;
        return own with
        {
            Choice = choice,
            Inside = block is not PlavoCommandBlockContainer frame ? own.Inside
                : frame.Blocks.Count == 0 ? [answer.SelectMany(static step => step.Unroll()).First()]
                // Frames may lie in frames, and the sample has no idea for those.
                : [.. frame.Blocks.Select(inner => Complete(inner, answer.Count))],
        };
    }

    /// <summary>Whether a stage has its turn at all: all stages hear these buttons.</summary>
    private bool MayClick => IsAlive && Node.IsActive && !IsCompleted && programingShareData.buttonClickInteract.CanInteract;

    private void WhenRetried()
    {
        if (MayClick)
            OnRetryButtonClick();
    }

    private void WhenConfirmed()
    {
        if (MayClick)
            OnConfirmButtonClick();
    }
}
