using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Tovana.Build.SoundKeys;

/// <summary>Finds the lines of a <c>.sounds</c> file that nobody could play.</summary>
/// <param name="shared">The list of sounds that may be named by their keys alone.</param>
/// <param name="speakers">The names of all who speak; none where they aren't known.</param>
internal sealed class SoundSheetCheck(string shared, string speakers)
{
    private static readonly DiagnosticDescriptor s_fault = new("SOUND1", "Nothing would be heard", "{0}", "Sounds", DiagnosticSeverity.Error, isEnabledByDefault: true);

    private readonly HashSet<string> _shared = [.. SourceText.From(shared).Lines.Select(SoundKeyGenerator.Words).Where(static words => words.Length > 0).Select(static words => words[0])];
    private readonly HashSet<string> _speakers = new(speakers.Split([' '], StringSplitOptions.RemoveEmptyEntries), StringComparer.OrdinalIgnoreCase);

    public IEnumerable<Diagnostic> Faults(string path, SourceText text) =>
        from line in text.Lines
        let fault = FaultOf(SoundKeyGenerator.Words(line))
        where fault is not null
        select Diagnostic.Create(s_fault, Location.Create(path, line.Span, text.Lines.GetLinePositionSpan(line.Span)), fault);

    private string? FaultOf(string[] words) => words.Length switch
    {
        1 when _shared.Count > 0 && !_shared.Contains(words[0]) => $"\"{words[0]}\" is no shared sound: say who and what is heard",
        2 when words[0] != "class" => $"\"{words[0]} {words[1]}\" doesn't say what is heard",
        3 when words[1] is not ("music" or "effect") && _speakers.Count > 0 && !_speakers.Contains(words[1]) => $"There is no speaker \"{words[1]}\"",
        _ => null,
    };
}
