namespace Tovana.Contents.Math.Seasons;

/// <summary>Somebody who takes what the child brings, and shows it. In the water one sees only what is above it.</summary>
public class ItemFriend : PlavoPlacementObject
{
    private const float Stride = 5;

    private static readonly string[] s_below = ["shadow", "legL", "legR", "footL", "footR"];

    private static readonly Picture s_ripples = Picture.Draw("ripples", 330, 110, static p =>
    {
        p.Fill(Shape.Ellipse(new(-130, -42, 260, 64)), Color.Rgb(0x5CB8EE, 0.9f));
        p.Stroke(Shape.Draw(static o => o.Move(-128, -4).Curve(-120, -42, 0, -42).Curve(120, -42, 128, -4)), Color.White.WithAlpha(0.85f), 7);
        p.Stroke(Shape.Draw(static o => o.Move(-150, -16).Curve(-130, -52, -50, -52)), Color.White.WithAlpha(0.5f), 5);
    });

    public int objectType;

    private (FriendItem? Item, bool IsInWater)? _shown;

    /// <summary>What the friend has now.</summary>
    public FriendItem? Item { get; set; }

    /// <summary>Whether the friend is over the water, perhaps still in the child's hand.</summary>
    // Whoever has sunk into it at the near edge is drawn below that.
    public bool IsOverWater => Node.Get<Afloat>() is { Enabled: true } || (Node.FindAbove<ItemStage>()?.water?.Holds(Node.Position) ?? false);

    public PlavoOpenWorldReactionObject Reaction => Node.Get<PlavoOpenWorldReactionObject>()!;

    protected SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    /// <summary>What the friend covers, without the bubble of a wish.</summary>
    public Rect Area => Figure.Bounds;

    public override int GetObjectType() => objectType;

    /// <summary>Whether the friend has what it wishes for.</summary>
    public bool Has(PlavoOpenWorldGuideObject guide) => Item is { } item && guide.wish(item.Type);

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Add<Afloat>(static afloat => afloat.Enabled = false);
    }

    /// <summary>Whoever is held over a pool or a rink comes into it, and doesn't stand on its edge.</summary>
    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        if (IsOverTray || Node.FindAbove<ItemStage>()?.basin is not { } basin)
            return;
        var (feet, middle) = (Node.Position, Area.Center.Y);
        while (!basin.Holds(feet) && feet.Y < middle)
            feet.Y += Stride;
        if (basin.Holds(feet))
            Node.Position = feet;
    }

    protected override void OnUpdate()
    {
        var now = (Item, IsOverWater && !IsDragging && !IsGoingHome);
        if (_shown == now)
            return;
        _shown = now;
        Dress(now.Item2);
    }

    /// <summary>Shows how the friend is, and lets it do what goes with that.</summary>
    protected virtual void Dress(bool isInWater)
    {
        var skeleton = Figure.Skeleton;
        // Whoever came with a scarf keeps it.
        foreach (var place in Enum.GetValues<Fit>().Where(static place => place != Fit.Neck))
            skeleton.Put(place, null);
        skeleton.Hold(null);
        Item?.Show(skeleton, isInWater);
        var sinks = isInWater && Item is not { IsBoard: true };
        foreach (var slot in s_below.Select(skeleton.FindSlot).OfType<Slot>())
            if (sinks)
                slot.Attachment = null;
            else
                slot.Undress();
        if (sinks)
            skeleton.Put(Fit.Before, s_ripples, 110, new(0, Afloat.Depth));
        var afloat = Node.Get<Afloat>()!;
        (afloat.Enabled, afloat.isSunk) = (isInWater, sinks);
        Act((isInWater ? Item?.IdleInWater : Item?.Idle) ?? "idle", Item?.Touch ?? "touch");
    }

    protected void Act(string idle, string touch)
    {
        (Reaction.idleAniKey, Reaction.reactionAniKey) = (idle, touch);
        // Whoever has just got it, or has just come into the water, shows how nice that is.
        if (Reaction.PlayingReaction && !IsDragging)
            Figure.State.PlayOnce(touch, idle);
        else
            Figure.State.Set(0, idle, loop: true);
    }
}
