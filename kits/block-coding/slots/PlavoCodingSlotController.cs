namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;

/// <summary>
/// A script of fixed length: each slot takes one block. A new one takes the place of the one that lies there; one from another slot mostly changes
/// places with it.
/// </summary>
public sealed class PlavoCodingSlotController : BlockController
{
    public PlavoCodingSlotContainer slotContainer = null!;

    /// <summary>How near to a slot a block has to be, as a share of where they would touch.</summary>
    public float slotMatchDistancePercent = 0.9f;

    /// <summary>Whether a block from another slot changes places with the one that lies there, and doesn't drive it out.</summary>
    public bool exchanges = true;

    private PlavoCodingSlot? _left;

    public override PlavoCommandBlockContainer RootBlock => slotContainer;

    public override bool IsReady => slotContainer.AllMatchedBlocks.CurrentValue;

    public override Vector3 PlaceFor(PlavoCommandBlockContainer line, int index, PlavoCommandBlock block) => slotContainer.slots[index].Node.Position;

    protected override void Append(PlavoCommandBlock block)
    {
        var slot = slotContainer.slots.First(static slot => !slot.HasBlock);
        slotContainer.SetBlockInSlot(slot, block);
        block.Node.Position = slot.Node.Position;
    }

    protected override void Take(PlavoCommandBlock block) => _left = slotContainer.GetMatchedSlot(block);

    protected override bool Lay(PlavoCommandBlock block)
    {
        if (FindContainsSlot(block) is not { } slot)
            return false;
        if (exchanges && slot.Block is { } before && _left is { } free)
        {
            slotContainer.Remove(before);
            GlideInto(free, before);
        }
        else if (slot.Block is { } old)
        {
            Replace(old);
        }
        GlideInto(slot, block);
        return true;
    }

    private void GlideInto(PlavoCodingSlot slot, PlavoCommandBlock block)
    {
        slotContainer.SetBlockInSlot(slot, block);
        block.IsHeldBack = true;
        block.Node.MoveTo(slot.Node.Position, PlavoCommandBlock.GlideSeconds).OnComplete(() => block.IsHeldBack = false);
    }

    private PlavoCodingSlot? FindContainsSlot(PlavoCommandBlock block)
    {
        float Distance(PlavoCodingSlot slot) => Vector3.Distance(slot.Node.Position, block.Node.Position);
        PlavoCodingSlot[] open = [.. slotContainer.slots.Where(static slot => slot.Block is not { IsGiven: true })];
        if (open.MinBy(Distance) is { } nearest && Distance(nearest) < slotMatchDistancePercent * (block.Width + nearest.width) / 2)
            return nearest;
        bool IsOn(Node? thing) => !block.IsTakenOut && thing?.ExGetSeenArea()?.Contains(block.Node.Position.AsVector2()) == true;
        // Beside all slots, the tray is meant as a whole.
        return (IsOn(slotContainer.body.Node) ? Array.Find(open, static slot => !slot.HasBlock) : null) ?? Array.Find(open, slot => IsOn(slot.thing));
    }
}
