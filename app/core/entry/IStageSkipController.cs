namespace Tovana.Common.Script.Common;

/// <summary>Lets parts of a lecture offer to skip something, without knowing the lecture.</summary>
public interface IStageSkipController
{
    void ShowSkipButton();
    void HideSkipButton();

    /// <summary>Whether the child may skip: only what it has finished before.</summary>
    bool UseSkipButton();

    /// <summary>Tells of each press of the skip button.</summary>
    Observable<Unit> OnSkip { get; }
}
