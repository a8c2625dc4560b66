namespace Tovana.VaskLab;

/// <summary>Picks at random, but the same item only so many times in a row; below 1 there is no limit.</summary>
public sealed class VaskRandomPickerDoNotRepeat<T>(int allowRepeatCnt, IReadOnlyList<T> list) where T : class
{
    private T? _prevItem;
    private int _sameCnt;

    public T Pick()
    {
        var picked = Game.Current.Random.Pick(list);
        if (allowRepeatCnt < 1 || list.Count < 2)
            return picked;
        if (Equals(picked, _prevItem) && ++_sameCnt < allowRepeatCnt)
            return picked;
        if (Equals(picked, _prevItem) && list.Where(item => !Equals(item, _prevItem)).ToArray() is { Length: > 0 } others)
            picked = Game.Current.Random.Pick(others);
        return SetPrevItem(picked);
    }

    /// <summary>Counts this as the last pick.</summary>
    public T SetPrevItem(T item)
    {
        (_prevItem, _sameCnt) = (item, 0);
        return item;
    }
}
