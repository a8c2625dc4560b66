namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Whoever has helped in a lecture with hops.</summary>
internal static class Hopper
{
    private const float Height = 190, Seconds = 1.6f;
    private const int Times = 4;

    /// <summary>Beside the field in front, so that nobody hops through the sky.</summary>
    private static readonly Vector3 s_away = new(1300, -360, 0);

    /// <summary>Is glad, and hops out of the picture.</summary>
    public static Task HopAway(this LoosePiece hero, CancellationToken token)
    {
        hero.Node.Get<SkeletonRenderer>()!.State.Set(0, "clear", loop: true);
        return hero.Node.JumpTo(s_away, Height, Seconds, hops: Times).Finished(token);
    }
}
