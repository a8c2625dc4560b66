namespace Tovana.Common.Script.Manager.CommonUI;

/// <summary>The buttons that every lecture can show.</summary>
public enum CommonUIButtonType
{
    CloseButton,
    ConfirmButton,
    RetryButton,
    HelpButton,
    SkipButton,
    PauseButton,
    CancelButton,
}
