namespace Tovana.Stock;

/// <summary>Whose turn it is where several tunes, verses or words mean the same. Nothing is left to chance, and each day begins with another one.</summary>
public sealed class Turns(Game game)
{
    private readonly Dictionary<string, int> _next = [];

    public Turns() : this(Game.Current) { }

    /// <summary>The next one of so many, counted from 0.</summary>
    public int Next(string what, int count)
    {
        var next = _next.GetValueOrDefault(what, game.Clock.Now.DayOfYear);
        _next[what] = next + 1;
        return next % count;
    }
}
