namespace TovanaExamples.Dummy.API;

/// <summary>What was seen before a camera, in a file of this computer. It comes back one by one and begins anew, so that lectures can be tried without a camera: <c>host.NextFace = new Recording("faces").Next</c>.</summary>
public sealed class Recording(string name)
{
    private readonly string _file = $"recordings/{name}.txt";
    private List<string>? _answers;
    private int _next;

    private List<string> Answers => _answers ??= [.. Game.Current.Files.ReadText(_file)?.Split('\n') ?? []];

    /// <summary>Begins with nothing.</summary>
    public void Clear() => _answers = [];

    public void Add(string? answer) => Answers.Add(answer ?? "");

    public void Save() => Game.Current.Files.Write(_file, string.Join('\n', Answers));

    /// <summary>The next answer; null when nothing was kept.</summary>
    public string? Next() => Answers.Count == 0 ? null : Answers[_next++ % Answers.Count];
}
