namespace TovanaExamples.Dummy.API;

/// <summary>A lecture of the sample catalogue.</summary>
internal sealed record SampleLecture(string Code, string ResourceKey, string? Color, string Title)
{
    private const string Sheet = "Lectures.samples", NoColor = "-";

    /// <summary>All of them, in the order in which children meet them.</summary>
    public static IEnumerable<SampleLecture> ReadAll() => TextSheet.Read(Sheet)
        .SelectMany(static cells => cells.Skip(1).Select(cell => Read(cell, cells[0] == NoColor ? null : cells[0])));

    /// <summary>"LC601=LC401:Slide 2" plays the scene of another lecture under a title of its own.</summary>
    private static SampleLecture Read(string cell, string? color)
    {
        var (lecture, title) = Split(cell, ':');
        var (code, resource) = Split(lecture, '=');
        return new(code, resource ?? code, color, title ?? LectureCatalogue.Find(code)?.Title ?? $"{resource ?? code} 프로토타입");
    }

    private static (string Text, string? More) Split(string text, char sign) =>
        text.IndexOf(sign) is >= 0 and var index ? (text[..index], text[(index + 1)..]) : (text, null);
}
