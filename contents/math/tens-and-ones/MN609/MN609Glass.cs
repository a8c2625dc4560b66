namespace Tovana.Contents.Math.MN609.Scripts;

/// <summary>A jar with ten stars that can shine.</summary>
public sealed class MN609Glass : Component
{
    /// <summary>The light of a star that doesn't shine yet.</summary>
    public static readonly Color Dull = new(0.8f, 0.84f, 0.95f);

    public PokeJar jar = null!;
    public SpriteRenderer shine = null!;

    private readonly HashSet<SpriteRenderer> _counted = [];

    /// <summary>Whether each star that is touched is counted.</summary>
    public bool IsCounted { get; set; }

    /// <summary>Whether some of them are still to be counted.</summary>
    public bool IsBeingCounted => IsCounted && _counted.Count < jar.Things.Count;

    /// <summary>All stars come back to their places. None is counted yet.</summary>
    public void Rest()
    {
        IsCounted = true;
        jar.Settle();
        CountAnew();
    }

    /// <summary>The star at the finger lights up. Gives how many are lit, or 0 if this one was lit before. After the last one it begins anew.</summary>
    public int Count(Vector3 finger)
    {
        var star = jar.Things.MinBy(star => Vector3.Distance(star.Node.Position, finger))!;
        if (_counted.Count == jar.Things.Count)
            CountAnew();
        star.Node.Pulse(1.4f, 0.4f);
        if (!_counted.Add(star))
            return 0;
        star.Color = Color.White;
        return _counted.Count;
    }

    /// <summary>The stars begin to glow.</summary>
    public void SetChange()
    {
        jar.Settle();
        shine.FadeTo(1, 1);
        foreach (var star in jar.Things)
            star.ColorTo(Color.White, 1);
    }

    private void CountAnew()
    {
        _counted.Clear();
        foreach (var star in jar.Things)
            star.Color = Dull;
    }
}
