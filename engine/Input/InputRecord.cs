namespace Tovana.Engine;

/// <summary>One thing that a device reported.</summary>
internal readonly record struct InputRecord(InputKind Kind, int Pointer = 0, Vector2 Position = default, PointerButton Button = default)
{
    public Vector2 Amount { get; init; }
    public Vector3 Gravity { get; init; }
    public Key Key { get; init; }
    public string? Letters { get; init; }
}
