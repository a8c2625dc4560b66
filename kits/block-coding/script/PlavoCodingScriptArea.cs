namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>The tray in which the script lies, from its left edge on. It is as wide as it is: what doesn't fit in stays out.</summary>
public sealed class PlavoCodingScriptArea : PlavoCommandBlockContainer
{
    /// <summary>Children let go a little beside the tray.</summary>
    private const float Margin = 50;

    /// <summary>The tray.</summary>
    public Vector2 size;

    /// <summary>How many blocks may lie in it, however narrow they are.</summary>
    public int room = int.MaxValue;

    /// <summary>Whether a new block takes the place of another one where there is no more room.</summary>
    public bool exchanges;

    /// <summary>Who goes by the script, or what begins it, if that can be seen: a block that is given to them comes to its end.</summary>
    public Node? reader;

    internal override int Room => room;

    public override bool CanBeginDrag(PointerEvent pointer) => false;

    /// <summary>Where a block would come to lie if the child let go of it now; null when that isn't here, or when there is no room.</summary>
    internal Gap? GapFor(PlavoCommandBlock block)
    {
        var place = Node.ToLocal(block.Node.Position).AsVector2();
        if (!block.IsTakenOut && reader?.ExGetSeenArea()?.Contains(block.Node.Position.AsVector2()) == true)
            place = new(size.X / 2, 0);
        // Whoever holds a frame at its edge has its middle far beside the finger.
        else if (!Rect.Around(Vector2.Zero, size + new Vector2(block.Width - BlockPictures.TileSize, 0)).Grow(Margin).Contains(place))
            return null;
        var gap = block.IsForFrames ? GapInFrame(block)
            : block is PlavoCommandBlockContainer { Blocks.Count: 0 } frame && BlockBelow(place.X + frame.OffCenter) is { } below ? new(this, IndexOf(below), block, IsAround: true)
            : FindGap(block, place.X);
        return gap is null || (gap.Into == this && !gap.IsAround && Blocks.Count >= room) || WidthWith(gap) > size.X ? null : gap;
    }

    /// <summary>The block whose place this one takes: the one that it is held over, where all places are taken.</summary>
    internal PlavoCommandBlock? TakenBy(PlavoCommandBlock block)
    {
        var place = Node.ToLocal(block.Node.Position).AsVector2();
        return exchanges && Rect.Around(Vector2.Zero, size).Grow(Margin).Contains(place)
            ? Blocks.Where(static other => !other.IsGiven).MinBy(other => MathF.Abs(Node.ToLocal(PlaceOf(IndexOf(other), other.Width)).X - place.X))
            : null;
    }

    private protected override float LeftEdge(Gap? gap) => -size.X / 2;

    protected override void SetUpCollider() { }

    protected override void Stretch(float width, float seconds) { }

    /// <summary>In the nearest frame that has room for it.</summary>
    private Gap? GapInFrame(PlavoCommandBlock block)
    {
        float Apart(PlavoCommandBlock frame) => block.Node.Position.X - frame.Node.Position.X;
        return Blocks.OfType<PlavoCommandBlockContainer>().Where(static frame => frame.Blocks.Count < frame.Room).MinBy(frame => MathF.Abs(Apart(frame))) is { } nearest
            ? nearest.FindGap(block, Apart(nearest))
            : null;
    }

    /// <summary>The block that an empty frame is held over. What was given stays as it is.</summary>
    private PlavoCommandBlock? BlockBelow(float x) => Blocks.FirstOrDefault(block =>
        block is { IsGiven: false } and not PlavoCommandBlockContainer && MathF.Abs(Node.ToLocal(PlaceOf(IndexOf(block), block.Width)).X - x) < block.Width / 3);
}
