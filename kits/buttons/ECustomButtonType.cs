namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>The buttons that a lecture with a camera can have.</summary>
public enum ECustomButtonType
{
    Draw,
    SwitchCamera,
    ParentsHelp,
    Camera,
    GreenCheck,
    FaceRecognition,
    Game,
    Capture,
    Retake,
}
