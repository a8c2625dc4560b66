namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;

/// <summary>A script of fixed length: each slot takes one block, and a new one drives out the one that lies there.</summary>
public sealed class PlavoCodingSlotController : BlockController
{
    public PlavoCodingSlotContainer slotContainer = null!;

    /// <summary>How near to a slot a block has to be, as a share of where they would touch.</summary>
    public float slotMatchDistancePercent = 0.9f;

    public override PlavoCommandBlockContainer RootBlock => slotContainer;

    public override bool IsReady => slotContainer.AllMatchedBlocks.CurrentValue;

    public override Vector3 PlaceFor(PlavoCommandBlockContainer line, int index, PlavoCommandBlock block) => slotContainer.slots[index].Node.Position;

    protected override void Append(PlavoCommandBlock block)
    {
        var slot = slotContainer.slots.First(static slot => !slot.HasBlock);
        slotContainer.SetBlockInSlot(slot, block);
        block.Node.Position = slot.Node.Position;
    }

    protected override bool Lay(PlavoCommandBlock block)
    {
        if (FindContainsSlot(block) is not { } slot)
            return false;
        if (slot.Block is { } old)
            Replace(old);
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
        return slotContainer.slots.Where(static slot => slot.Block is not { IsGiven: true }).MinBy(Distance) is { } nearest && Distance(nearest) < slotMatchDistancePercent * (block.Width + nearest.width) / 2
            ? nearest
            : null;
    }
}
