namespace Tovana.Contents.Coding.C0663;

/// <summary>How far a floor is.</summary>
public enum EFloorStatus
{
    Empty,
    Cement,
    Paint,
}
