namespace Tovana.Contents.Logic.LC401;

/// <summary>Somebody at the slide, dressed for it.</summary>
/// <param name="Held">What is in the hand.</param>
/// <param name="Reason">Why this one doesn't belong to the others, if so.</param>
public sealed record SlideFriend(SkeletonData Figure, Picture? Held = null, string Reason = "")
{
    public float HeldHeight { get; init; } = 150;

    /// <summary>A guest who has changed a little.</summary>
    public static SlideFriend Dressed(string guest, string asWhat, Func<Look, Look> change, string reason = "") =>
        new(Cast.Of(change(Guests.LookOf(guest)) with { Name = $"{guest} {asWhat}" }), null, reason);

    /// <param name="mostHeld">How high a thing in the hand can be there.</param>
    public SkeletonRenderer AddTo(Node parent, Vector2 at, float size, int order, float mostHeld = float.MaxValue)
    {
        var friend = parent.Figure(Figure, at, size, order);
        if (Held is not null)
            friend.Hold(Held, MathF.Min(HeldHeight, mostHeld));
        return friend;
    }
}
