namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Whoever has helped in a lecture with hops.</summary>
internal static class Hopper
{
    private const float Height = 190, Seconds = 1.2f;
    private const int Times = 3;

    /// <summary>Beside the field in front, so that nobody hops through the sky.</summary>
    private static readonly Vector3 s_away = new(1300, -360, 0);

    /// <summary>Is heard when the child takes it and when it lets go, and does this in between.</summary>
    /// <param name="taken">What the child takes.</param>
    public static void Hops(this Node hero, LoosePiece taken, string act)
    {
        taken.OnBeginDragEvent += (_, _) =>
        {
            SoundLoader.PlayFromKey(Hops_SoundKey.hop);
            hero.Act(act);
        };
        taken.OnEndDragEvent += (_, _) =>
        {
            SoundLoader.PlayFromKey(Hops_SoundKey.hop);
            hero.Act("idle");
        };
    }

    public static void Act(this Node hero, string act) => hero.Get<SkeletonRenderer>()!.State.Set(0, act, loop: true);

    /// <summary>Is glad, and hops out of the picture.</summary>
    public static Task HopAway(this Node hero, CancellationToken token)
    {
        hero.Act("clear");
        return hero.JumpTo(s_away, Height, Seconds, hops: Times).Finished(token);
    }
}
