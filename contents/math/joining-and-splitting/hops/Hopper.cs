namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Whoever has helped in a lecture with hops.</summary>
internal static class Hopper
{
    private const float FarAway = 1300, Height = 190, Seconds = 1.6f;
    private const int Times = 4;

    /// <summary>Is glad, and hops out of the picture.</summary>
    public static Task HopAway(this LoosePiece hero, CancellationToken token)
    {
        hero.Node.Get<SkeletonRenderer>()!.State.Set(0, "clear", loop: true);
        return hero.Node.JumpTo(hero.Node.Position + new Vector3(FarAway, 0, 0), Height, Seconds, hops: Times).Finished(token);
    }
}
