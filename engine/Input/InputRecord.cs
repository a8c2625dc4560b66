namespace Tovana.Engine;

/// <summary>One thing that a device reported.</summary>
internal readonly record struct InputRecord(InputKind Kind, int Pointer = 0, Vector2 Position = default, PointerButton Button = default)
{
    /// <summary>Where a pointer was on its way, when it has reported several places since the last frame.</summary>
    public List<Vector2>? Passed { get; init; }
    public Vector2 Amount { get; init; }
    public Vector3 Gravity { get; init; }
    public Key Key { get; init; }
    public string? Letters { get; init; }
}
