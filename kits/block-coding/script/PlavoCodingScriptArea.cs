namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>The tray in which the script lies, from its left edge on. It is as wide as it is: what doesn't fit in stays out.</summary>
public sealed class PlavoCodingScriptArea : PlavoCommandBlockContainer
{
    /// <summary>Children let go a little beside the tray.</summary>
    private const float Margin = 50;

    /// <summary>So near to a block's middle, as a share of its width, a frame is meant for it.</summary>
    private const float Near = 1 / 3f;

    /// <summary>Where there is no room for it beside one, it is meant for the block that it is held over, be it at its edge.</summary>
    private const float Over = 2 / 3f;

    /// <summary>The same for a frame and another one: most are held a little to the side, and meant to lie there.</summary>
    private const float Middle = 1 / 5f;

    /// <summary>The tray.</summary>
    public Vector2 size;

    /// <summary>How many blocks may lie in it, however narrow they are.</summary>
    public int room = int.MaxValue;

    /// <summary>Whether a new block takes the place of another one where there is no more room, in the line or in a frame with a condition.</summary>
    public bool exchanges;

    /// <summary>Whether a tool takes the place of the one that it is let go on, though there is room for both. A frame stays where it lies.</summary>
    public bool replacesBelow;

    /// <summary>A locked script beside it, if there is one: a block that is let go there comes to the end of this one.</summary>
    public Node? beside;

    internal override int Room => room;

    public override bool CanBeginDrag(PointerEvent pointer) => false;

    /// <summary>Where a block would come to lie if the child let go of it now; null when that isn't here, or when there is no room.</summary>
    internal Gap? GapFor(PlavoCommandBlock block)
    {
        if (PlaceOver(block) is not { } x || (exchanges && FullFrameBelow(block, x) is not null) || AlikeBelow(block, x) is not null)
            return null;
        var gap = block.IsForFrames ? GapInFrame(block) : GapAround(block, x, Near) ?? FindGap(block, x);
        return Fits(gap) ? gap : GapAround(block, x, Over) is { } around && Fits(around) ? around : null;
    }

    /// <summary>The key of why a block that the child lets go over the tray finds no place there; null beside it.</summary>
    /// <param name="frame">The frame that the child could lay first, if it can lay any.</param>
    internal string? WhyNot(PlavoCommandBlock block, PlavoCommandBlockContainer? frame) => PlaceOver(block) is not { } x ? null
        : AlikeBelow(block, x) is not null && Fits(new(this, Blocks.Count, block)) ? Coding_SoundKey.FrameIsThere
        : !block.IsForFrames ? Coding_SoundKey.NoRoom
        : frame is not null && Fits(new(this, Blocks.Count, frame)) ? Coding_SoundKey.FrameFirst : Coding_SoundKey.FramesFull;

    /// <summary>The tool whose place this one takes: what lies in a full frame, or the one that it is held over.</summary>
    internal PlavoCommandBlock? TakenBy(PlavoCommandBlock block) => !exchanges || block is PlavoCommandBlockContainer || PlaceOver(block) is not { } x ? null
        : FullFrameBelow(block, x) is { } frame ? frame.ChildBlock
        : Blocks.Where(static other => other is { IsGiven: false } and not PlavoCommandBlockContainer)
            .MinBy(other => MathF.Abs(Node.ToLocal(PlaceOf(IndexOf(other), other.Width)).X - x));

    private protected override float LeftEdge(Gap? gap) => -size.X / 2;

    protected override void SetUpCollider() { }

    protected override void Stretch(float width, float seconds) { }

    /// <summary>How far to the right the child holds a block over the tray; null beside it.</summary>
    private float? PlaceOver(PlavoCommandBlock block)
    {
        // Whoever holds a frame at its edge has its middle far beside the finger.
        if (Rect.Around(Vector2.Zero, new(size.X + block.Width - BlockPictures.TileSize, size.Y)).Grow(Margin).Contains(Node.ToLocal(block.Node.Position).AsVector2()))
            return Node.ToLocal(block.Node.Position).X;
        return beside?.ExGetSeenArea()?.Contains(block.Node.Position.AsVector2()) == true ? size.X / 2 : null;
    }

    /// <summary>The frame that a block is held over, if there is no more room in it.</summary>
    private PlavoCommandBlockContainer? FullFrameBelow(PlavoCommandBlock block, float x) => block is PlavoCommandBlockContainer ? null : Blocks.OfType<PlavoCommandBlockContainer>().FirstOrDefault(frame =>
        frame is { ChildBlock.IsGiven: false } && frame.Blocks.Count >= frame.Room && MathF.Abs(Node.ToLocal(frame.Node.Position).X - x) < frame.Width / 2);

    /// <summary>The block of the same kind on whose middle this one is held, where it would take its place.</summary>
    private PlavoCommandBlock? AlikeBelow(PlavoCommandBlock block, float x) => !replacesBelow ? null : Blocks.FirstOrDefault(other =>
        other is PlavoCommandBlockContainer == block is PlavoCommandBlockContainer && MathF.Abs(Node.ToLocal(PlaceOf(IndexOf(other), other.Width)).X - x) < BlockPictures.TileSize * (block is PlavoCommandBlockContainer ? Middle : Near));

    /// <summary>In the nearest frame that has room for it.</summary>
    private Gap? GapInFrame(PlavoCommandBlock block)
    {
        float Apart(PlavoCommandBlock frame) => block.Node.Position.X - frame.Node.Position.X;
        return Blocks.OfType<PlavoCommandBlockContainer>().Where(static frame => frame.Blocks.Count < frame.Room).MinBy(frame => MathF.Abs(Apart(frame))) is { } nearest
            ? nearest.FindGap(block, Apart(nearest))
            : null;
    }

    /// <summary>An empty frame comes around the block that it is held over. What was given stays as it is.</summary>
    private Gap? GapAround(PlavoCommandBlock block, float x, float reach)
    {
        if (block is not PlavoCommandBlockContainer { Blocks.Count: 0 } frame)
            return null;
        float Apart(PlavoCommandBlock other) => MathF.Abs(Node.ToLocal(PlaceOf(IndexOf(other), other.Width)).X - x - frame.OffCenter) / other.Width;
        return Blocks.Where(static other => other is { IsGiven: false } and not PlavoCommandBlockContainer).MinBy(Apart) is { } below && Apart(below) < reach ? new(this, IndexOf(below), frame, IsAround: true) : null;
    }

    private bool Fits(Gap? gap) => gap is not null && (gap.Into != this || gap.IsAround || Blocks.Count < room) && WidthWith(gap) <= size.X;
}
