namespace Tovana.Contents.Coding.C1161;

/// <summary>What was wrong with a dance.</summary>
public enum FailType
{
    None,
    WrongDance,
    OverDance,
    ShortDance,
}
