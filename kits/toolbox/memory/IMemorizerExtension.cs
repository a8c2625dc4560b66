namespace Tovana.Common.Extensions;

/// <summary>Lets a memorizer bring its value back when a scene or stage ends.</summary>
public static class IMemorizerExtension
{
    public static IDisposable ToDisposable(this IMemorizer memorizer) => Disposable.Create(memorizer.Reset);
}
