namespace Tovana.Contents.Coding.C0362;

/// <summary>What hangs from the ceiling of the lab.</summary>
public enum ETool
{
    Water,
    Beam,
}
