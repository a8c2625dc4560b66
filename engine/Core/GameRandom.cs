namespace Tovana.Engine;

/// <summary>The game's random numbers: the same seed gives the same run.</summary>
public sealed class GameRandom(int seed)
{
#pragma warning disable RS0030 // The one place that may make generators.
    private Random _random = new(seed);

    /// <summary>From now on the same is chosen as in any other run that is seeded so.</summary>
    public void Restart(int seed) => _random = new(seed);
#pragma warning restore RS0030

    /// <summary>A whole number from the lower bound up to, but not including, the upper one.</summary>
    public int Range(int from, int to) => from >= to ? from : _random.Next(from, to);

    /// <summary>A number between the bounds, both included.</summary>
    public float Range(float from, float to) => from + ((to - from) * (_random.Next() / (float)(int.MaxValue - 1)));

    /// <summary>A number from 0 to 1.</summary>
    public float Value => Range(0f, 1f);

    /// <summary>True with this chance.</summary>
    public bool Chance(float chance) => _random.NextDouble() < chance;

    /// <summary>One of the items.</summary>
    public T Pick<T>(IReadOnlyList<T> items) => items[_random.Next(items.Count)];

    /// <summary>The items in a random order; the list itself stays as it is.</summary>
    public T[] Shuffle<T>(IEnumerable<T> items)
    {
        var shuffled = items.ToArray();
        _random.Shuffle(shuffled);
        return shuffled;
    }
}
