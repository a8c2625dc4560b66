namespace Tovana.Engine;

/// <summary>What a pointer can do to something.</summary>
public enum PointerTargetKind
{
    Tap,
    Drag,
    Drop,
}
