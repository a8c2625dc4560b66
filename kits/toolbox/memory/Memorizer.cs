/*
 * Starts with the value given at construction, lets Memorize replace it, and hands the latest one
 * to the setter on Reset.
 */
namespace Tovana.Common.Script.BaseFramework.Memorizer;

/// <summary>Remembers a value and can bring it back.</summary>
public class Memorizer<T>(T value, Action<T> setter) : IMemorizer
{
    public T MemorizedValue { get; private set; } = value;

    public void Memorize(T value) => MemorizedValue = value;

    public virtual Type? GetMemorizedValueType() => MemorizedValue?.GetType();

    public virtual void Reset() => setter(MemorizedValue);
}
