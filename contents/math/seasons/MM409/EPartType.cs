namespace Tovana.Contents.Math.MM409;

/// <summary>What a scarecrow needs.</summary>
public enum EPartType
{
    None = 0,
    Head = 1,
    Arm = 2,
    Body = 4,
    Hat = 8,
}
