using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// Lets the child build a script: a block from the palette, or one of the script, goes where it is let go. While it is in the hand, the
/// others make room for it. What is dropped elsewhere goes away.
/// </summary>
public sealed class PlavoCodingController : Component, ICodingController
{
    public PlavoCommandBlockPanel blockPanel = null!;
    public PlavoCodingScriptArea scriptArea = null!;

    /// <summary>Holds the block in the hand.</summary>
    public Node dragParent = null!;

    public PlavoSimulationBlock simulationBlock = null!;

    private Gap? _gap;

    public event Action<PlavoCommandBlock>? OnBlockAddToScript;
    public event Action<PlavoCommandBlock>? OnBlockRemoveFromScript;
    public event Action<PlavoCommandBlock>? OnBlockCreate;
    public event Action<PlavoCommandBlock>? OnBlockDestroy;

    public PlavoCommandBlockContainer RootBlock => scriptArea;

    public PlavoCommandBlockPanel BlockPanel => blockPanel;

    public bool IsReady => scriptArea.IsFilled;

    public void DestroyAllBlock()
    {
        foreach (var block in scriptArea.AllBlocks.ToArray())
            OnBlockDestroy?.Invoke(block);
        foreach (var block in scriptArea.Blocks.ToArray())
        {
            scriptArea.Remove(block);
            block.Node.Destroy();
        }
        Arrange(null);
    }

    protected override void OnStart()
    {
        simulationBlock.Node.IsSwitchedOn = false;
        blockPanel.Created += Welcome;
        blockPanel.SetupSampleBlocks();
    }

    private void Welcome(PlavoCommandBlock block)
    {
        block.OnBeginDragEvent += (_, _) => Take(block);
        block.OnDragEvent += (_, _) => Carry(block);
        block.OnEndDragEvent += (_, _) => Drop(block);
        OnBlockCreate?.Invoke(block);
    }

    private void Take(PlavoCommandBlock block)
    {
        var wasInScript = block.ParentBlock is not null;
        block.ParentBlock?.Remove(block);
        block.Node.SetParent(dragParent);
        Game.Tweens.Kill(block.Node);
        block.Node.LocalScale = Vector3.One;
        simulationBlock.Copy(block);
        if (wasInScript)
            OnBlockRemoveFromScript?.Invoke(block);
    }

    private void Carry(PlavoCommandBlock block)
    {
        var gap = scriptArea.GapFor(block);
        if (gap != _gap)
            Arrange(gap);
    }

    private void Drop(PlavoCommandBlock block)
    {
        if (!IsAlive || !block.IsAlive)
            return;
        var gap = scriptArea.GapFor(block);
        if (gap is null)
        {
            Arrange(null);
            OnBlockDestroy?.Invoke(block);
            block.Node.Destroy();
            return;
        }
        if (gap.IsAround)
        {
            var held = scriptArea.Blocks[gap.Index];
            scriptArea.Remove(held);
            ((PlavoCommandBlockContainer)block).Insert(0, held);
        }
        gap.Into.Insert(gap.Index, block);
        Arrange(null);
        OnBlockAddToScript?.Invoke(block);
    }

    private void Arrange(Gap? gap)
    {
        _gap = gap;
        simulationBlock.Node.IsSwitchedOn = gap is not null;
        scriptArea.Arrange(gap, simulationBlock, PlavoCommandBlock.GlideSeconds);
        if (gap is null)
            simulationBlock.Node.SetParent(Node);
    }
}
