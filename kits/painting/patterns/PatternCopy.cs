namespace Tovana.Modules.Common.Selk;

/// <summary>Where the painting stands once more on the cloth, whose sides are 1 long.</summary>
/// <param name="X">Its left edge.</param>
/// <param name="Y">Its lower edge.</param>
/// <param name="Size">How large it is there.</param>
/// <param name="Turns">How many quarter turns it has made.</param>
public readonly record struct PatternCopy(float X, float Y, float Size, int Turns = 0)
{
    /// <summary>So many copies side by side and one above the other. When they turn, each goes on from the one before.</summary>
    public static PatternCopy[] Grid(int columns, bool turns = false) =>
        [.. Enumerable.Range(0, columns * columns).Select(i => new PatternCopy(i % columns / (float)columns, i / columns / (float)columns, 1f / columns, turns ? i % 4 : 0))];
}
