namespace Tovana.Contents.Coding.C0262;

/// <summary>What a cake is made of, and what belongs on top of it.</summary>
public enum ECakeKind
{
    Strawberry,
    Choco,
}
