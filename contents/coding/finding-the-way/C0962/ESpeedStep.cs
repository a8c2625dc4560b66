namespace Tovana.Contents.Coding.C0962;

/// <summary>How fast a car drives.</summary>
public enum ESpeedStep
{
    None,
    x1,
    x2,
    x3,
}
