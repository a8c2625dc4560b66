namespace Tovana.Contents.Logic.LD607;

/// <summary>Things to hide behind. Of whoever hides there, only a bit is to be seen.</summary>
/// <param name="place">What carries them all.</param>
public sealed class LD607_Hideout(Node place, float ground)
{
    private const float FriendHeight = 265, Beside = 88, OutBelow = 30, Aside = 62;
    private const int HiddenOrder = 20, CoverOrder = 30;

    /// <summary>On which side somebody looks out.</summary>
    public enum Side
    {
        Above,
        Left,
        Right,
    }

    /// <summary>Puts a thing there.</summary>
    public LD607_Cover Cover(Picture thing, float x, float height)
    {
        var (size, middle, paint) = (height / thing.Size.Y, thing.Standing(new(x, ground), height), thing.Painted());
        var area = new Rect(middle.X + (paint.Left * size), ground, paint.Width * size, paint.Height * size);
        return place.Picture(thing, middle, height, CoverOrder).Node.Add<LD607_Cover>(cover => cover.area = area);
    }

    /// <summary>Something of the place itself, such as a tree: a child looks for somebody there, too.</summary>
    public void Empty(Vector2 middle, Vector2 size)
    {
        var spot = new Node("nobody", place) { LocalPosition = new(middle, 0) };
        spot.Area(size);
        spot.Add<LD607_Cover>();
    }

    /// <summary>Lets somebody hide behind a thing.</summary>
    /// <param name="friend">Who it is.</param>
    /// <param name="cover">The thing.</param>
    /// <param name="side">Where it looks out.</param>
    /// <param name="peek">How much of it is seen.</param>
    /// <param name="outX">Where it comes out when it is found.</param>
    /// <param name="line">What it says then.</param>
    public (LD607_Button Button, SkeletonData Friend) Hide(SkeletonData friend, LD607_Cover cover, Side side, float peek, float outX, string line)
    {
        var (size, area) = (FriendHeight / friend.Bounds.Height, cover.area);
        var look = friend.ToSprite();
        var (left, right, top) = (look.Pivot.X * look.Size.X * size, (1 - look.Pivot.X) * look.Size.X * size, (1 - look.Pivot.Y) * look.Size.Y * size);
        var (feet, seen) = side switch
        {
            Side.Left => (new Vector2(area.Left - peek + left, ground), new Vector2(area.Left - (peek / 2), ground + (FriendHeight * 0.6f))),
            Side.Right => (new(area.Right + peek - right, ground), new(area.Right + (peek / 2), ground + (FriendHeight * 0.6f))),
            _ => (new(area.Center.X, MathF.Max(ground, area.Top + peek - top)), new(area.Center.X, area.Top + (peek / 2))),
        };
        var figure = place.Figure(friend, feet, size, HiddenOrder);
        cover.hidden.Add(figure.Node);
        return (LD607_Button.Add(figure, seen, new(outX, ground - OutBelow), line), friend);
    }

    /// <summary>Lets somebody hide behind a door, beside its opening.</summary>
    public (LD607_Button Button, SkeletonData Friend) Hide(SkeletonData friend, Doorway door, string line)
    {
        var threshold = door.Node.Position.AsVector2();
        var figure = place.Figure(friend, threshold, height: FriendHeight, order: HiddenOrder);
        door.Put(figure);
        figure.Node.Position += new Vector3(Aside, 0, 0);
        door.Interior.Node.Add<LD607_Cover>(cover => cover.hidden.Add(figure.Node));
        return (LD607_Button.Add(figure, threshold + new Vector2(Aside / 2, FriendHeight / 2), threshold - new Vector2(Beside, OutBelow), line, door), friend);
    }
}
