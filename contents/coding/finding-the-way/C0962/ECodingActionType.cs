namespace Tovana.Contents.Coding.C0962;

/// <summary>What a block changes.</summary>
public enum ECodingActionType
{
    Car,
    Wheel,
    Speed,
}
