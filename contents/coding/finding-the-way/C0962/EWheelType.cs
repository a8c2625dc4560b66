namespace Tovana.Contents.Coding.C0962;

/// <summary>What a car can have in place of its wheels. On the last one it flies.</summary>
public enum EWheelType
{
    Basic,
    Dump,
    Rock,
    Star,
    Tank,
    Float,
}
