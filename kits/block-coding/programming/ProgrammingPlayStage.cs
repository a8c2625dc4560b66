using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Modules.Programming.CodingAction;

/// <summary>
/// The child programs a character, in a row of slots, and sees what comes of it. There is no right or wrong. When it picks the character
/// up, the script waits.
/// </summary>
public abstract class ProgrammingPlayStage : PlavoCodingPrograming_Stage
{
    public ProgrammingPawnController pawn = null!;

    /// <summary>All else that the child may touch.</summary>
    public IReadOnlyList<IWorldObject> worldObjects = [];

    /// <summary>Whether the script waits.</summary>
    public bool IsPause { get; private set; }

    private IEnumerable<IWorldObject> All => worldObjects.Prepend(pawn);

    /// <summary>Lets the script wait in the middle of a step, or go on.</summary>
    public void TogglePause()
    {
        IsPause = !IsPause;
        scriptBar.SetPause(IsPause);
        if (IsPause)
            pawn.Pause();
        else
            pawn.Resume();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        pawn.TogglePause += TogglePause;
        LockObjects(true);
    }

    /// <summary>Brings the panel; from then on everything may be touched.</summary>
    protected async Task BeginCoding()
    {
        await codingUIPanel.SetShowStateWidthTween(Common.Plavo.Lecture.Coding.PlavoCodingUIPanel.EShowState.Show, PanelSeconds).Finished(Visit);
        LockObjects(false);
        programingShareData.buttonClickInteract.CanInteract = true;
        OpenTurn();
    }

    protected void LockObjects(bool enable)
    {
        foreach (var thing in All)
            thing.LockInput(enable);
    }

    protected override void StopCommandRoutine()
    {
        base.StopCommandRoutine();
        if (IsPause)
            TogglePause();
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
}
