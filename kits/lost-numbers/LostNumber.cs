namespace Tovana.Modules.LostNumbers;

/// <summary>A number in its row: there from the beginning, or lost until the child brings it back.</summary>
public sealed class LostNumber : Component
{
    public int number;

    /// <summary>What is seen of it, and the gap that it leaves.</summary>
    public Node tile = null!;
    public Node? gap;
    public DropPlace? place;

    /// <summary>Seen for a moment when another number is put here.</summary>
    public Node? cross;

    public bool IsLost => place is { IsFree: true };

    public void Return()
    {
        (gap!.IsSwitchedOn, tile.IsSwitchedOn) = (false, true);
        tile.Pulse(1.25f);
    }

    public async Task Refuse(bool hidesGap)
    {
        cross!.PopUp(0.15f);
        gap!.IsSwitchedOn = !hidesGap;
        var until = Game.Clock.Time + 0.6f;
        // The right one may come meanwhile: nothing is wrong with that.
        await Wait.Until(() => !IsLost || Game.Clock.Time >= until, Lifetime.Token);
        (cross!.IsSwitchedOn, gap!.IsSwitchedOn) = (false, IsLost);
    }

    protected override void OnCreate()
    {
        if (place is not null)
            tile.IsSwitchedOn = cross!.IsSwitchedOn = false;
    }
}
