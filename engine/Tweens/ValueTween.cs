namespace Tovana.Engine;

/// <summary>Runs one value to another.</summary>
public sealed class ValueTween<T>(object? target, Func<T> get, Action<T> set, T end, float length, Func<T, T, float, T> mix)
    : Tween(target, length)
{
    private T _start = default!;
    private T _end = default!;
    private bool _hasStart;
    private Func<T, T, T>? _add;

    /// <summary>Starts from this value, which shows at once, instead of the present one.</summary>
    public ValueTween<T> From(T start)
    {
        (_start, _hasStart) = (start, true);
        set(start);
        return this;
    }

    /// <summary>Takes the end as a distance from the start.</summary>
    public ValueTween<T> By(Func<T, T, T> add)
    {
        _add = add;
        return this;
    }

    protected override void Begin()
    {
        if (!_hasStart)
            _start = get();
        _end = _add is null ? end : _add(_start, end);
    }

    protected override void Apply(float position, bool backwards) => set(mix(_start, _end, position));
}
