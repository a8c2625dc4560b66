/*
 * Reads a value from its target through one delegate, first in the constructor, and writes it back
 * through the other on Reset.
 */
namespace Tovana.Common.Script.BaseFramework.Memorizer;

/// <summary>Remembers how something was, and can make it so again as long as it is there.</summary>
public class TargetMemorizer<TTarget, TValue> : ITargetMemorizer where TTarget : class
{
    private readonly Func<TTarget, TValue> _getter;
    private readonly Action<TTarget, TValue> _setter;

    public TargetMemorizer(TTarget target, Func<TTarget, TValue> getter, Action<TTarget, TValue> setter)
    {
        (Target, _getter, _setter) = (target, getter, setter);
        Memorize();
    }

    /// <summary>
    /// Setting another target reads nothing: until Memorize runs, Reset would give it the old
    /// target's value.
    /// </summary>
    public TTarget Target { get; set; }
    public TValue MemorizedValue { get; set; } = default!;

    public virtual void Memorize()
    {
        // A target that is gone leaves the last value as it was.
        if (Target.Alive())
            MemorizedValue = _getter(Target);
    }

    public virtual Type? GetMemorizedValueType() => MemorizedValue?.GetType();

    public virtual void Reset()
    {
        if (Target.Alive())
            _setter(Target, MemorizedValue);
    }
}
