namespace Tovana.Contents.Social.KindAndSafe;

/// <summary>A box, a sofa or anything else in which, behind which or under which a toy can disappear. It can be touched.</summary>
public sealed class HidingPlace : Component
{
    private const float Seconds = 0.8f, LookSeconds = 0.5f, Aside = 190, Hop = 60, Deep = 0.3f;

    /// <summary>The keys of what is heard when it opens and closes, when a toy goes in, and when it comes out.</summary>
    public string opens = "", goesIn = "", comesOut = "";

    /// <summary>Where somebody stands who looks into it: 1 to the right of it, -1 to the left.</summary>
    public int side = -1;

    private SpriteRenderer _look = null!;
    private Sprite _closed = null!, _open = null!;

    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="open">What it looks like when somebody opens it; null where there is nothing to open.</param>
    public static HidingPlace Add(Node parent, Picture closed, Picture? open, Vector2 foot, float height, int order)
    {
        var look = parent.Picture(closed, foot + new Vector2(0, height / 2), height, order);
        var size = closed.Size * (height / closed.Size.Y);
        look.Node.Area(size);
        return look.Node.Add<HidingPlace>(place =>
        {
            (place._look, place._closed) = (look, look.Sprite!);
            place._open = open is null ? look.Sprite! : new Sprite(open) { PixelsPerUnit = look.Sprite!.PixelsPerUnit };
        });
    }

    /// <summary>Somebody stands beside it, and looks there.</summary>
    public void Put(SkeletonRenderer friend)
    {
        friend.Node.Position = Beside(friend);
        friend.Skeleton.ScaleX = -side;
    }

    /// <summary>Somebody goes there, and looks at it.</summary>
    public Task Call(SkeletonRenderer friend, CancellationToken visit)
    {
        // Behind its way it looks to where it looked before.
        friend.Skeleton.ScaleX = -side;
        return friend.Go(Beside(friend), Gait.Run, visit);
    }

    /// <summary>Somebody goes there, and hides what it holds.</summary>
    public async Task Hide(SkeletonRenderer friend, Picture toy, float height, CancellationToken visit)
    {
        await Call(friend, visit);
        Show(_open);
        friend.State.PlayOnce("give");
        friend.Hold(null);
        var (hand, inside) = Way(friend);
        await Fly(friend, toy, height, (hand, 1), (inside, Deep), visit);
        SoundLoader.PlaySfxFromKey(goesIn);
        // All depends on where it is now.
        await Wait.Seconds(LookSeconds, visit);
        Show(_closed);
    }

    /// <summary>Somebody goes there, and takes it out.</summary>
    public async Task Find(SkeletonRenderer friend, Picture toy, float height, CancellationToken visit)
    {
        await Call(friend, visit);
        Show(_open);
        friend.State.PlayOnce("give");
        var (hand, inside) = Way(friend);
        await Fly(friend, toy, height, (inside, Deep), (hand, 1), visit);
        friend.Hold(toy, height);
        SoundLoader.PlaySfxFromKey(comesOut);
        Show(_closed);
    }

    private Vector3 Beside(SkeletonRenderer friend) => friend.Node.Position with { X = Node.Position.X + (side * Aside) };

    private (Vector2 Hand, Vector2 Inside) Way(SkeletonRenderer friend) => (friend.Bone("hand").Position.AsVector2(), Node.Position.AsVector2());

    /// <summary>One sees the toy on its way between the hand and the place; it is smaller deep inside.</summary>
    private static async Task Fly(SkeletonRenderer friend, Picture toy, float height, (Vector2 At, float Size) from, (Vector2 At, float Size) to, CancellationToken visit)
    {
        var thing = friend.Node.Parent!.Picture(toy, from.At, height, friend.SortingOrder + 1).Node;
        thing.LocalScale = new(from.Size, from.Size, 1);
        thing.ScaleTo(to.Size, Seconds);
        await thing.JumpTo(to.At, Hop, Seconds).Finished(visit);
        thing.Destroy();
    }

    private void Show(Sprite look)
    {
        _look.Sprite = look;
        SoundLoader.PlaySfxFromKey(opens);
    }
}
