namespace Tovana.Contents.Math.MN409;

/// <summary>The hero and his cart go from pen to pen.</summary>
public sealed class MN409_ShareData : ShareData
{
    public SkeletonRenderer hero = null!;
    public Node cart = null!;

    public void Hero(string animation, bool loop = false)
    {
        hero.State.Set(0, animation, loop);
        if (!loop)
            hero.State.Add(0, "idle", loop: true);
    }
}
