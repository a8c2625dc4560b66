namespace Tovana.Common.Script.BaseFramework.Memorizer;

/// <summary>Remembers a value of something that it can look at again.</summary>
public interface ITargetMemorizer : IMemorizer
{
    void Memorize();
}
