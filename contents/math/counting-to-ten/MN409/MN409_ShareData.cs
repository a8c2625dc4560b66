namespace Tovana.Contents.Math.MN409;

/// <summary>The hero and his cart go from pen to pen.</summary>
public sealed class MN409_ShareData : ShareData
{
    public SkeletonRenderer hero = null!;
    public Node cart = null!;

    /// <summary>The pen that has its fence again; it stays behind on the way to the next one.</summary>
    public Node? mended;

    public void Hero(string animation, bool loop = false)
    {
        hero.State.Set(0, animation, loop);
        if (!loop)
            hero.State.Add(0, "idle", loop: true);
    }
}
