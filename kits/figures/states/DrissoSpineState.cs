namespace Tovana.Modules.Common.Wendo;

/// <summary>
/// What a figure does for a while: one animation for ever, or several one after another.
/// <c>new("Idle", "idle", new("wave", 2)) { isRandom = true }</c>
/// </summary>
public sealed record DrissoSpineState(string name, params DrissoAnimation[] animations)
{
    /// <summary>Whether they come by chance, never the same one twice in a row.</summary>
    public bool isRandom { get; init; }

    /// <summary>Called when the figure begins with it.</summary>
    public Action? startEvent { get; init; }

    /// <summary>What happens now and then meanwhile.</summary>
    public DrissoStateEvent[] stateEvent { get; init; } = [];
}
