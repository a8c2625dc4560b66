namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What an alert is about.</summary>
public enum EAlertType
{
    Pause,
    LectureMemoryFail,
}
