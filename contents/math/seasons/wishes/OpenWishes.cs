namespace Tovana.Contents.Math.Seasons;

/// <summary>
/// What the child has been asked for. When it puts something else there instead, whoever waits says it again, but only once: it is a free play. After
/// that, only the picture of the wish stirs.
/// </summary>
internal sealed class OpenWishes(PlavoOpenWorldGuideSystem guides)
{
    private const float PulseSize = 1.2f;

    private readonly HashSet<PlavoOpenWorldGuideObject> _repeated = [], _reminded = [], _served = [];

    /// <summary>Something from the tray stands or hangs there now.</summary>
    public void Compare(PlavoPlacementObject thing)
    {
        var wishers = guides.guides.FindAll(guide => guide.GuideState != EGuideState.Dot && guide.wish(thing.GetObjectType()));
        // Somebody out of sight still waits for just this.
        if (wishers.Exists(static guide => guide.GuideState == EGuideState.Mark))
            return;
        // Whoever has just got what they asked for is thanking, and nobody calls in between. Later on it is one more of the same.
        if (wishers.FindAll(_served.Add).Count > 0 || (wishers.Count > 0 && SoundManager.Instance.IsPlayingNar))
            return;
        var waiting = guides.guides.Where(static guide => guide is { GuideState: EGuideState.Mark, move: null });
        if (waiting.MinBy(guide => MathF.Abs(guide.Node.Position.X - thing.Node.Position.X)) is not { } nearest)
            return;
        if (_repeated.Add(nearest))
            nearest.Tell();
        else
            nearest.bubble.Node.Pulse(PulseSize, length: 1, times: 2);
    }

    /// <summary>Something that can't stay there was brought to somebody who waits for another thing, and they say so. False where nobody waits.</summary>
    /// <param name="look">The key of what asks the child to look at the picture of the wish.</param>
    public bool Decline(PlavoPlacementObject thing, string look)
    {
        var place = thing.Node.ExGetSeenMiddle();
        if (guides.guides.Find(guide => guide.GuideState == EGuideState.Mark && !guide.wish(thing.GetObjectType()) && IsAt(guide, place)) is not { } friend)
            return false;
        Remind(friend, look);
        return true;
    }

    /// <summary>Whoever waits says the wish again. Whoever has heard that looks at its picture the next time.</summary>
    public void Remind(PlavoOpenWorldGuideObject friend, string look)
    {
        if (_reminded.ExIsSecondTime(friend))
        {
            friend.bubble.Node.Pulse(PulseSize);
            SoundLoader.PlayFromKey(look);
        }
        else
            friend.Tell();
    }

    /// <summary>Whether a thing is held over somebody, or over the picture of their wish.</summary>
    public static bool IsAt(PlavoOpenWorldGuideObject friend, Vector3 place) =>
        friend.IsOverBubble(place) || friend.Node.Get<SkeletonRenderer>()!.Bounds.Contains(place.AsVector2());
}
