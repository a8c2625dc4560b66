namespace Tovana.Contents.Coding.C1063;

/// <summary>What the blocks say.</summary>
public enum C1063_CommandType
{
    Up,
    Down,
    Forging,
    Grinding,
}
