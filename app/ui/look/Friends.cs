namespace Tovana.Common.Script.Manager.Look;

/// <summary>Characters who accompany the child through the app.</summary>
public static class Friends
{
    private const float Size = 400;

    /// <summary>Puts a character with its feet at a point of the parent. It also moves while the game is paused.</summary>
    public static SkeletonGraphic Friend(this Component parent, SkeletonData who, string animation, Vector2 anchor, Vector2 feet, float scale = 1)
    {
        var friend = new Node("Friend", parent.Node).Add<SkeletonGraphic>(figure => (figure.Data, figure.IsUnscaled, figure.IsTarget) = (who, true, false));
        friend.Rect.Pivot = new(0.5f, 0);
        friend.Place(anchor, feet, new(Size)).Node.LocalScale = new(scale);
        friend.State.Set(0, animation, loop: true);
        return friend;
    }
}
