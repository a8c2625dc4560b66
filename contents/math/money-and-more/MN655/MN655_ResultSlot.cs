namespace Tovana.Contents.Math.MN655;

/// <summary>The gap between two signs.</summary>
public sealed class MN655_ResultSlot : Component
{
    /// <summary>The signs around it.</summary>
    public int from, to;

    public DropPlace place = null!;

    public bool Holds(MN655_Slot card) => from < card.count && card.count < to;
}
