namespace Tovana.Modules.Maps;

/// <summary>Where the child has been sent in this play.</summary>
public sealed class Destinations : ShareData
{
    private readonly HashSet<int> _chosen = [];

    /// <summary>The number that was chosen last.</summary>
    public int? Last { get; private set; }

    /// <summary>Any of these numbers, but none a second time as long as there are others.</summary>
    public int Choose(IEnumerable<int> numbers)
    {
        var all = numbers.ToArray();
        var left = all.Except(_chosen).ToArray();
        var number = Game.Random.Pick(left.Length > 0 ? left : all);
        _chosen.Add(number);
        Last = number;
        return number;
    }
}
