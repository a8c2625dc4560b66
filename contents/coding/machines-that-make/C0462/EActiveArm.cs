namespace Tovana.Contents.Coding.C0462;

/// <summary>What the harvest machine has on its arm.</summary>
public enum EActiveArm
{
    None,
    Digger,
    Cutter,
}
