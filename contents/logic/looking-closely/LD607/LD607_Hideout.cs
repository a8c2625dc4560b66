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

    /// <summary>Puts a thing there, and answers where it is.</summary>
    public Rect Cover(Picture thing, float x, float height)
    {
        var (size, middle, paint) = (height / thing.Size.Y, thing.Standing(new(x, ground), height), thing.Painted());
        place.Picture(thing, middle, height, CoverOrder);
        return new(middle.X + (paint.Left * size), ground, paint.Width * size, paint.Height * size);
    }

    /// <summary>Lets somebody hide behind a thing.</summary>
    /// <param name="friend">Who it is.</param>
    /// <param name="cover">Where the thing is.</param>
    /// <param name="side">Where it looks out.</param>
    /// <param name="peek">How much of it is seen.</param>
    /// <param name="outX">Where it comes out when it is found.</param>
    /// <param name="line">What it says then.</param>
    public (LD607_Button Button, SkeletonData Friend) Hide(SkeletonData friend, Rect cover, Side side, float peek, float outX, string line)
    {
        var size = FriendHeight / friend.Bounds.Height;
        var look = friend.ToSprite();
        var (left, right, top) = (look.Pivot.X * look.Size.X * size, (1 - look.Pivot.X) * look.Size.X * size, (1 - look.Pivot.Y) * look.Size.Y * size);
        var (feet, seen) = side switch
        {
            Side.Left => (new Vector2(cover.Left - peek + left, ground), new Vector2(cover.Left - (peek / 2), ground + (FriendHeight * 0.6f))),
            Side.Right => (new(cover.Right + peek - right, ground), new(cover.Right + (peek / 2), ground + (FriendHeight * 0.6f))),
            _ => (new(cover.Center.X, MathF.Max(ground, cover.Top + peek - top)), new(cover.Center.X, cover.Top + (peek / 2))),
        };
        var figure = place.Figure(friend, feet, size, HiddenOrder);
        return (LD607_Button.Add(figure, seen, new(outX, ground - OutBelow), line), friend);
    }

    /// <summary>Lets somebody hide behind a door, beside its opening.</summary>
    public (LD607_Button Button, SkeletonData Friend) Hide(SkeletonData friend, Doorway door, string line)
    {
        var threshold = door.Node.Position.AsVector2();
        var figure = place.Figure(friend, threshold, height: FriendHeight, order: HiddenOrder);
        door.Put(figure);
        figure.Node.Position += new Vector3(Aside, 0, 0);
        return (LD607_Button.Add(figure, threshold + new Vector2(Aside / 2, FriendHeight / 2), threshold - new Vector2(Beside, OutBelow), line, door), friend);
    }
}
