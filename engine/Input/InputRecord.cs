namespace Tovana.Engine;

internal enum InputKind
{
    Press,
    Move,
    Release,
    Scroll,
    KeyDown,
    KeyUp,
}

/// <summary>One thing that a device reported.</summary>
internal readonly record struct InputRecord(InputKind Kind, int Pointer, Vector2 Position, PointerButton Button = default)
{
    public Vector2 Amount { get; init; }
    public Key Key { get; init; }
}
