namespace Tovana.Contents.Exp;

/// <summary>What somebody says whenever the child touches him: each line once, in another order in every play, and then again.</summary>
public sealed class Sayings(params IEnumerable<string> keys)
{
    private readonly IReadOnlyList<string> _keys = Game.Current.Random.Shuffle(keys);
    private int _said;

    /// <summary>The key of the next line.</summary>
    public string Next() => _keys[_said++ % _keys.Count];
}
