namespace Tovana.Contents.Math.Seasons;

/// <summary>What the child has been asked for. When it puts something else there instead, whoever waits says it again, but only once: it is a free play.</summary>
internal sealed class OpenWishes(PlavoOpenWorldGuideSystem guides)
{
    private readonly HashSet<PlavoOpenWorldGuideObject> _repeated = [];

    /// <summary>Something from the tray stands or hangs there now.</summary>
    public void Compare(PlavoPlacementObject thing)
    {
        // Whoever has just got what they asked for waits no longer.
        if (guides.guides.Exists(guide => guide.GuideState != EGuideState.Dot && guide.wish(thing.GetObjectType())))
            return;
        var waiting = guides.guides.Where(static guide => guide is { GuideState: EGuideState.Mark, move: null });
        if (waiting.MinBy(guide => MathF.Abs(guide.Node.Position.X - thing.Node.Position.X)) is { } nearest && _repeated.Add(nearest))
            nearest.Tell();
    }
}
