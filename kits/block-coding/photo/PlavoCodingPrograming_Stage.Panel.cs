namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <content>
/// Where the script has a row of places, its button lets a run wait and go on, and another one takes out all blocks: who was programmed stays as it is.
/// </content>
public abstract partial class PlavoCodingPrograming_Stage
{
    private CodingButton? _clearButton;
    private bool _isRunning, _isHalted;

    /// <summary>Whether there are these two buttons.</summary>
    internal bool hasRunButtons;

    /// <summary>Whether the script waits.</summary>
    public bool IsPause { get; private set; }

    /// <summary>Whether something else makes it wait, too.</summary>
    protected virtual bool IsHeld => false;

    /// <summary>Lets the script wait in the middle of a step, or go on.</summary>
    public void TogglePause()
    {
        _isHalted = !_isHalted;
        ShowButton();
        UpdatePause();
        // The gate of the stage is closed while a script runs, and whoever has stopped it may need help.
        NoReactionGuide?.SetInteract(_isHalted ? new() { CanInteract = true } : Interact);
    }

    protected void UpdatePause()
    {
        var isPause = _isHalted || IsHeld;
        if (isPause == IsPause)
            return;
        IsPause = isPause;
        scriptBar.SetPause(isPause);
        OnPause();
    }

    /// <summary>Whoever is programmed stands still, or goes on: <see cref="IsPause"/>.</summary>
    protected virtual void OnPause() { }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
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

    private void AddClearButton()
    {
        if (!hasRunButtons)
            return;
        _clearButton = CodingPieces.AddClearButton(codingUIPanel);
        _clearButton.Node.IsSwitchedOn = false;
        _clearButton.OnClick += (_, _) =>
        {
            codingController.DestroyAllBlock();
            RewindPlayButtonInteractable();
        };
    }

    private void SetRunning(bool isRunning)
    {
        if (!hasRunButtons)
            return;
        _isRunning = playButton.isForShow = playButton.Interactable = isRunning;
        ShowButton();
    }

    private void ShowButton() => playButton.Picture!.Sprite = BlockPictures.Icon(_isRunning && !_isHalted ? CodingPieces.PauseButton : CodingPieces.PlayButton, CodingPieces.PlaySize);
}
