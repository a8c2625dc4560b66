namespace Tovana.Contents.Coding.C0662;

/// <summary>What the crane can be told to do.</summary>
public enum ECodingActionType
{
    None,
    MoveCargo,
    MoveMaterial,
    Turn360,
    ControlAngle,
    LightOn,
}
