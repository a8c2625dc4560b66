namespace Tovana.SchoolDebug.Looks;

/// <summary>What became of one way of playing a lecture.</summary>
/// <param name="Tasks">In which tasks: "3b" is the second one of the third stage.</param>
public sealed record WayLine(string Code, string Way, string Outcome, IReadOnlyList<string> Tasks)
{
    public static WayLine Read(string line) => line.Split('\t') is [var code, var way, var outcome, var tasks] ? new(code, way, outcome, tasks.Split(' ')) : throw new FormatException($"\"{line}\" is no line of such a file.");

    public override string ToString() => $"{Code}\t{Way}\t{Outcome}\t{string.Join(' ', Tasks)}";
}
