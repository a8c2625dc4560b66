namespace Tovana.Modules.Talks;

/// <summary>Words that somebody could say now.</summary>
/// <param name="Line">The key of the line, in the voice of whoever shall say it.</param>
/// <param name="Gesture">How one knows them again without reading.</param>
/// <param name="WhyNot">The key of the line that tells why they don't fit. The right words have none.</param>
public sealed record Saying(string Line, Gesture Gesture, string? WhyNot = null)
{
    public bool IsRight => WhyNot is null;
}
