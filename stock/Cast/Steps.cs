namespace Tovana.Stock;

/// <summary>Lets figures go where they are wanted.</summary>
public static class Steps
{
    /// <summary>Goes there on its own feet, evenly, and rests.</summary>
    /// <param name="place">In the world, not in its parent.</param>
    public static async Task WalkTo(this SkeletonRenderer figure, Vector3 place, float seconds, CancellationToken token)
    {
        figure.State.Set(0, "walk", loop: true);
        await figure.Node.MoveTo(place, seconds).Ease(Ease.Linear).Finished(token).OrThrow();
        figure.State.Set(0, "idle", loop: true);
    }
}
