namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// Lets the child build free scripts, each in a tray of its own. A block goes where it is let go; while it is in the hand, the others make
/// room for it.
/// </summary>
public abstract class ScriptController : BlockController
{
    public PlavoSimulationBlock simulationBlock = null!;

    private Gap? _gap;
    private PlavoCodingScriptArea? _over;

    public override void DestroyBlocks(params IReadOnlyList<PlavoCommandBlock> blocks)
    {
        base.DestroyBlocks(blocks);
        Arrange((PlavoCodingScriptArea)RootBlock, null);
    }

    /// <summary>The tray that a block is meant for; null when none takes any.</summary>
    protected abstract PlavoCodingScriptArea? AreaFor(PlavoCommandBlock block);

    protected override void OnStart()
    {
        simulationBlock.Node.IsSwitchedOn = false;
        base.OnStart();
    }

    protected override void Append(PlavoCommandBlock block)
    {
        RootBlock.Add(block);
        RootBlock.Arrange(null, null, 0);
    }

    protected override void Take(PlavoCommandBlock block) => simulationBlock.Copy(block);

    protected override void Carry(PlavoCommandBlock block)
    {
        var area = AreaFor(block);
        var gap = area?.GapFor(block);
        if (gap != _gap)
            Arrange(area, gap);
    }

    protected override bool Lay(PlavoCommandBlock block)
    {
        var area = AreaFor(block);
        if (area?.GapFor(block) is not { } gap)
        {
            var taken = area?.TakenBy(block);
            if (taken is not null)
            {
                var line = taken.ParentBlock!;
                var place = line.IndexOf(taken);
                Replace(taken);
                line.Insert(place, block);
            }
            else if (area?.WhyNot(block, blockPanel.Samples.OfType<PlavoCommandBlockContainer>().FirstOrDefault()) is { } reason)
            {
                SoundLoader.PlayFromKeyIfNonePlaying(reason);
            }
            Arrange(area, null);
            return taken is not null;
        }
        if (gap.IsAround)
        {
            var held = area.Blocks[gap.Index];
            area.Remove(held);
            ((PlavoCommandBlockContainer)block).Insert(0, held);
        }
        gap.Into.Insert(gap.Index, block);
        Arrange(area, null);
        return true;
    }

    private void Arrange(PlavoCodingScriptArea? area, Gap? gap)
    {
        simulationBlock.Node.IsSwitchedOn = gap is not null;
        // The tray that the hand has left closes up, too.
        if (_over is not null && _over != area)
            _over.Arrange(null, simulationBlock, PlavoCommandBlock.GlideSeconds);
        area?.Arrange(gap, simulationBlock, PlavoCommandBlock.GlideSeconds);
        (_gap, _over) = (gap, area);
        if (gap is null)
            simulationBlock.Node.SetParent(Node);
    }
}
