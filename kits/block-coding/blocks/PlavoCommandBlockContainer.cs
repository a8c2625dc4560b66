namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

/// <summary>A frame that holds other blocks in a line, and is as wide as they need.</summary>
public class PlavoCommandBlockContainer : PlavoCommandBlock
{
    /// <summary>Behind a frame's right edge one still means its inside.</summary>
    private const float Behind = 18;

    private readonly List<PlavoCommandBlock> _blocks = [];

    /// <summary>The room before and behind its blocks, that for the first one, and that between two.</summary>
    public float leftPadding, rightPadding, defaultCenterWidth, spacing;

    /// <summary>Whether a frame may lie in a frame that lies here: then both repeat.</summary>
    public bool nestsFrames;

    /// <summary>Its blocks, in their order.</summary>
    public IReadOnlyList<PlavoCommandBlock> Blocks => _blocks;

    /// <summary>The first one.</summary>
    public PlavoCommandBlock? ChildBlock => _blocks.FirstOrDefault();

    /// <summary>Its blocks with all that lie in them, in the order in which one reads them.</summary>
    public IEnumerable<PlavoCommandBlock> AllBlocks => _blocks.SelectMany(static block => block is PlavoCommandBlockContainer frame ? frame.AllBlocks.Prepend(frame) : [block]);

    /// <summary>Whether neither it nor a frame in it is empty.</summary>
    public bool IsFilled => _blocks.Count > 0 && _blocks.OfType<PlavoCommandBlockContainer>().All(static frame => frame.IsFilled);

    public override float Width => WidthWith(null);

    /// <summary>What lies at each of its places; null in a gap.</summary>
    internal virtual IReadOnlyList<PlavoCommandBlock?> Places => _blocks;

    public int IndexOf(PlavoCommandBlock block) => _blocks.IndexOf(block);

    /// <summary>Takes a block in. Where it lies is seen after <see cref="Arrange"/>.</summary>
    internal void Insert(int index, PlavoCommandBlock block)
    {
        _blocks.Insert(index, block);
        block.ParentBlock = this;
        block.Node.SetParent(Node);
    }

    internal void Add(PlavoCommandBlock block) => Insert(_blocks.Count, block);

    internal virtual void Remove(PlavoCommandBlock block)
    {
        _blocks.Remove(block);
        block.ParentBlock = null;
    }

    internal override float WidthWith(Gap? gap)
    {
        var line = Line(gap).Sum(part => part.Width + spacing);
        return leftPadding + (line > 0 ? line - spacing : defaultCenterWidth) + rightPadding;
    }

    /// <summary>How wide it is around a single block.</summary>
    internal float WidthAround(PlavoCommandBlock block) => leftPadding + block.Width + rightPadding;

    /// <summary>Lets all blocks glide to their places, and the ghost to where the block in the hand would lie.</summary>
    internal void Arrange(Gap? gap, PlavoSimulationBlock? ghost, float seconds)
    {
        var x = LeftEdge(gap) + leftPadding;
        foreach (var (block, width) in Line(gap))
        {
            var middle = x + (width / 2);
            var isInGhost = block is not null && gap is { IsAround: true } && gap.IsAt(this, IndexOf(block));
            if (block is null || isInGhost)
                ghost?.Lie(this, middle, width);
            block?.GlideTo(isInGhost ? middle + ((PlavoCommandBlockContainer)gap!.Block).OffCenter : middle, seconds);
            (block as PlavoCommandBlockContainer)?.Arrange(gap, ghost, seconds);
            x += width + spacing;
        }
        Stretch(WidthWith(gap), seconds);
    }

    /// <summary>Where a block with its middle at this place would lie: before the one that it covers, or in it.</summary>
    internal Gap FindGap(PlavoCommandBlock block, float x)
    {
        var left = LeftEdge(null) + leftPadding;
        for (var i = 0; i < _blocks.Count; i++)
        {
            var width = _blocks[i].Width;
            // Frames mostly don't lie in frames.
            if (_blocks[i] is PlavoCommandBlockContainer frame && frame._blocks.Count < frame.Room && (nestsFrames || block is not PlavoCommandBlockContainer) && x > left + MathF.Min(frame.leftPadding, BlockPictures.NarrowEdge) && x < left + width + Behind)
                return frame.FindGap(block, x - left - (width / 2));
            // A frame that doesn't take it has two sides. So has what lies in a frame: there one sees no place behind it.
            if (x < left + (_blocks[i] is PlavoCommandBlockContainer || ParentBlock is not null ? width / 2 : width))
                return new(this, i, block);
            left += width + spacing;
        }
        return new(this, _blocks.Count, block);
    }

    /// <summary>The middle of the block with this number, or of the one that would come there, in the world.</summary>
    internal Vector3 PlaceOf(int index, float width)
    {
        var left = LeftEdge(null) + leftPadding + _blocks.Take(index).Sum(block => block.Width + spacing);
        return Node.ToWorld(new(left + (width / 2), 0, 0));
    }

    /// <summary>How many blocks fit in.</summary>
    internal virtual int Room => int.MaxValue;

    /// <summary>How far the middle of its room lies to the right of its own.</summary>
    internal float OffCenter => (leftPadding - rightPadding) / 2;

    private protected virtual float LeftEdge(Gap? gap) => -WidthWith(gap) / 2;

    /// <summary>The frame grows with its blocks.</summary>
    protected virtual void Stretch(float width, float seconds)
    {
        Game.Tweens.Kill(body);
        if (seconds > 0)
            body.SizeTo(new(width, body.Size.Y), seconds);
        else
            body.Size = new(width, body.Size.Y);
        if (Node.Get<BoxCollider>() is { } area)
            area.Size = new(width, area.Size.Y);
    }

    /// <summary>Moves what stands on an edge of the frame.</summary>
    protected static void MoveEdge(Node edge, float x, float seconds)
    {
        edge.Game.Tweens.Kill(edge);
        if (seconds > 0)
            edge.MoveLocalXTo(x, seconds);
        else
            edge.LocalPosition = new(x, 0, 0);
    }

    /// <summary>Its blocks, and null where another one is about to come.</summary>
    private IEnumerable<(PlavoCommandBlock? Block, float Width)> Line(Gap? gap)
    {
        for (var i = 0; i <= _blocks.Count; i++)
        {
            var isHere = gap?.IsAt(this, i) ?? false;
            if (isHere && !gap!.IsAround)
                yield return (null, gap.Block.Width);
            if (i < _blocks.Count)
                yield return (_blocks[i], isHere && gap!.IsAround ? ((PlavoCommandBlockContainer)gap.Block).WidthAround(_blocks[i]) : _blocks[i].WidthWith(gap));
        }
    }
}
