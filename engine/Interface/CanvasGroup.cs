namespace Tovana.Engine;

/// <summary>Fades, switches off, or lets pointers through, everything below its node at once.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Whether buttons and the like below it answer.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off, pointers pass through to whatever lies behind.</summary>
    public bool BlocksPointers { get; set; } = true;

    /// <summary>Whether all groups at and above a node let it answer.</summary>
    internal static bool Allows(Node node) => HaveAll(node, static group => group.Interactable);

    /// <summary>Whether no group at or above a node lets pointers through.</summary>
    internal static bool Blocks(Node node) => HaveAll(node, static group => group.BlocksPointers);

    private static bool HaveAll(Node? node, Predicate<CanvasGroup> test)
    {
        for (; node is not null; node = node.Parent)
            if (node.Get<CanvasGroup>() is { IsRunning: true } group && !test(group))
                return false;
        return true;
    }
}
