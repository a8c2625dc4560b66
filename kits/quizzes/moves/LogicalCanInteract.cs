namespace Tovana.Modules.Logical;

/// <summary>Whether the child may act; closed at first.</summary>
public sealed class LogicalCanInteract
{
    /// <summary>Tells of each time it is set, also to what it was.</summary>
    public event Action<bool>? OnInteractChange;

    public bool Value
    {
        get;
        set
        {
            field = value;
            OnInteractChange?.Invoke(value);
        }
    }
}
