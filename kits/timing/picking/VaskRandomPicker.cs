namespace Tovana.VaskLab;

/// <summary>Picks at random, but one item at the latest after so many picks without it.</summary>
public sealed class VaskRandomPicker<T>(IReadOnlyList<T> list, int threshold, T item)
{
    private int _cnt;

    public T Pick()
    {
        var picked = _cnt < threshold ? Game.Current.Random.Pick(list) : item;
        _cnt = EqualityComparer<T>.Default.Equals(picked, item) ? 0 : _cnt + 1;
        return picked;
    }
}
