namespace Tovana.Contents.Logic.Patterns;

/// <summary>A row of tiles that leads to a chest.</summary>
/// <param name="Row">By a rule.</param>
/// <param name="Gap">Which of them is missing, counted from 0.</param>
/// <param name="Others">What else could be taken for it.</param>
/// <param name="Hero">Who hops, and how it looks with what was in the chest.</param>
/// <param name="Told">Tells the row as far as the gap, and asks.</param>
/// <param name="Hint">Tells where to look, after a wrong answer.</param>
public sealed record HopRound(Backdrop Where, HopTile[] Row, int Gap, HopTile[] Others, (SkeletonData Before, SkeletonData After) Hero, Picture Gift, string Told, string Hint, string Thanks)
{
    /// <summary>What the hero has in its hand afterwards.</summary>
    public Picture? Held { get; init; }
}
