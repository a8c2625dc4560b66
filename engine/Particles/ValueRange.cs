namespace Tovana.Engine;

/// <summary>Two bounds between which each particle gets a value of its own. One number, or a pair of them, can stand for it.</summary>
public readonly record struct ValueRange(float Least, float Most)
{
    public static implicit operator ValueRange(float value) => new(value, value);
    public static implicit operator ValueRange((float Least, float Most) bounds) => new(bounds.Least, bounds.Most);

    public static ValueRange operator *(ValueRange range, float by) => new(range.Least * by, range.Most * by);

    internal float Pick(GameRandom random) => Least == Most ? Least : random.Range(Least, Most);
}
