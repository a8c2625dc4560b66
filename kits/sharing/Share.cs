namespace Tovana.Modules.Sharing;

/// <summary>One part of the whole: a place for it, and a sign with its number.</summary>
public sealed class Share : Component
{
    public DropPlace place = null!;

    /// <summary>Who gets it; nobody where friends themselves are shared out.</summary>
    public SkeletonRenderer? friend;

    /// <summary>How many there are, or shall be.</summary>
    public NumberSign number = null!;

    /// <summary>How many there were before the child came.</summary>
    public int before;

    public int Count => place.Room;

    public Node Sign => number.Node;

    public bool IsFull => !place.IsFree;
}
