namespace Tovana.Engine;

/// <summary>Runs one value to another: the one kind beneath all tweens of places, sizes, colours and numbers.</summary>
public sealed class ValueTween<T>(object? target, Func<T> get, Action<T> set, T end, float length, Mix<T> mix) : Tween(target, length)
{
    private T _start = default!;
    private T _end = default!;
    private bool _hasStart;
    private bool _isRelative;
    private bool _isWhole;

    protected override float Distance
    {
        get
        {
            var start = _hasStart ? _start : get();
            return mix.Distance(start, EndFrom(start));
        }
    }

    /// <summary>Starts from this value, which shows at once, instead of the present one.</summary>
    public ValueTween<T> From(T start)
    {
        (_start, _hasStart) = (start, true);
        set(start);
        return this;
    }

    /// <summary>Takes the end as a distance from the start.</summary>
    public ValueTween<T> Relative()
    {
        _isRelative = true;
        return this;
    }

    /// <summary>Shows whole numbers only.</summary>
    public ValueTween<T> Whole()
    {
        _isWhole = true;
        return this;
    }

    protected override void Begin()
    {
        if (!_hasStart)
            _start = get();
        _end = EndFrom(_start);
    }

    protected override void Show(float position)
    {
        // The end itself, not what rounding makes of it.
        var value = position == 1 ? _end : mix.Between(_start, _end, position);
        set(_isWhole ? mix.Round(value) : value);
    }

    private T EndFrom(T start) => _isRelative ? mix.Add(start, end) : end;
}
