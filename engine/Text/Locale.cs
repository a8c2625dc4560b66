namespace Tovana.Engine;

/// <summary>A language: the code of its culture, and its name in itself.</summary>
public sealed record Locale(string Code, string NativeName);
