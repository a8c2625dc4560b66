namespace Tovana.Contents.Math.MN650.Scripts;

/// <summary>The numbers that were given out in this play.</summary>
public sealed class MN650_ShareData : ShareData
{
    private readonly HashSet<int> _numList = [];

    /// <summary>So many numbers, all different; those that were there before come only when the others are used up.</summary>
    public int[] Draw(IEnumerable<int> numbers, int count)
    {
        int[] drawn = [.. Game.Random.Shuffle(numbers).OrderBy(_numList.Contains).Take(count)];
        _numList.UnionWith(drawn);
        return drawn;
    }
}
