namespace Tovana.Contents.Coding.C0761;

/// <summary>What a block changes.</summary>
public enum ECodingActionType
{
    None,
    Clothes,
    Color,
    Pattern,
}
