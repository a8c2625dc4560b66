namespace Tovana.Modules.Common.Selk;

/// <summary>An animation, and how often it comes in a row: some number from the least to the most.</summary>
public sealed record RandomPlayCount(string animName, int minCount = 1, int maxCount = 1)
{
    public int PlayCount => Game.Current.Random.Range(minCount, maxCount + 1);
}
