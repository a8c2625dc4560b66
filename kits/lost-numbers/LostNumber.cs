namespace Tovana.Modules.LostNumbers;

/// <summary>A number in its row: there from the beginning, or lost until the child brings it back.</summary>
public sealed class LostNumber : Component
{
    public int number;

    /// <summary>What is seen of it, and the gap that it leaves.</summary>
    public Node tile = null!;
    public Node? gap;
    public DropPlace? place;

    public bool IsLost => place is { IsFree: true };

    public void Return()
    {
        (gap!.IsSwitchedOn, tile.IsSwitchedOn) = (false, true);
        tile.Pulse(1.25f);
    }

    protected override void OnCreate()
    {
        if (place is not null)
            tile.IsSwitchedOn = false;
    }
}
