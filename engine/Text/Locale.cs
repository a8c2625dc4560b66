namespace Tovana.Engine;

/// <summary>A language as it is spoken in a country: the code of its culture, like "ko-KR", and its name in itself.</summary>
public sealed record Locale(string Code, string NativeName)
{
    /// <summary>The language alone, like "ko".</summary>
    public string Language { get; } = Code.Split('-')[0];
}
