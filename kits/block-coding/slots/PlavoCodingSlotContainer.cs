namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;

/// <summary>A row of slots. What lies in them is a script, read from left to right.</summary>
public sealed class PlavoCodingSlotContainer : PlavoCommandBlockContainer
{
    private readonly ObservableValue<bool> _allMatchedBlocks = new(false);

    public IReadOnlyList<PlavoCodingSlot> slots = [];

    /// <summary>Whether every slot has its block.</summary>
    public ReadOnlyReactiveProperty<bool> AllMatchedBlocks => _allMatchedBlocks;

    internal override IReadOnlyList<PlavoCommandBlock?> Places => [.. slots.Select(static slot => slot.Block)];

    /// <summary>The slot in which a block lies, or null.</summary>
    public PlavoCodingSlot? GetMatchedSlot(PlavoCommandBlock block) => slots.FirstOrDefault(slot => slot.Block == block);

    public override bool CanBeginDrag(PointerEvent pointer) => false;

    internal void SetBlockInSlot(PlavoCodingSlot slot, PlavoCommandBlock block)
    {
        slot.Block = block;
        Insert(slots.TakeWhile(other => other != slot).Count(static other => other.HasBlock), block);
        Tell();
    }

    internal override void Remove(PlavoCommandBlock block)
    {
        base.Remove(block);
        if (GetMatchedSlot(block) is { } slot)
            slot.Block = null;
        Tell();
    }

    protected override void SetUpCollider() { }

    private void Tell() => _allMatchedBlocks.Value = slots.All(static slot => slot.HasBlock);
}
