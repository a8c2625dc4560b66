namespace Tovana.Contents.Logic.LC402;

/// <summary>Somebody with a cart, and what belongs into it.</summary>
/// <param name="Hi">What is said while the cart comes.</param>
/// <param name="Goods">What jumps in by itself.</param>
/// <param name="Told">Tells their names.</param>
/// <param name="Answer">What belongs to them.</param>
/// <param name="Smile">Says what all have in common.</param>
/// <param name="Others">What doesn't, and why.</param>
public sealed record CartRound(
    Backdrop Where, SkeletonData Pusher, Color Cart, string Hi, string[] Goods, string Told, string Question, string Answer, string Smile, params (string Name, string Reason)[] Others)
{
    /// <summary>What else the place has.</summary>
    public Action<Node>? Weather { get; init; }

    /// <summary>Where the place has the answer, too: whoever touches it there is right.</summary>
    public Rect? AlsoAt { get; init; }

    /// <summary>What can be seen on whoever pushes.</summary>
    public Action<SkeletonRenderer>? Dress { get; init; }
}
