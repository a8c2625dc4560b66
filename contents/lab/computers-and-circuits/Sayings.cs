namespace Tovana.Contents.Exp;

/// <summary>What somebody says whenever the child touches him: any of these lines.</summary>
public sealed class Sayings(params IEnumerable<string> keys)
{
    private readonly IReadOnlyList<string> _keys = [.. keys];

    /// <summary>The key of the next line.</summary>
    public string Next() => Game.Current.Random.Pick(_keys);
}
