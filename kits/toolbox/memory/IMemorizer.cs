namespace Tovana.Common.Script.BaseFramework.Memorizer;

/// <summary>Remembers a value and can bring it back.</summary>
public interface IMemorizer
{
    Type? GetMemorizedValueType();
    void Reset();
}
