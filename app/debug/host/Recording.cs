namespace TovanaExamples.Dummy.API;

/// <summary>What was seen before a camera, in a file of this computer. It comes back one by one and begins anew, so that lectures can be tried without a camera: <c>host.NextFace = new Recording("faces").Next</c>.</summary>
public sealed class Recording(string name)
{
    private readonly string _file = $"recordings/{name}.txt";
    private List<string>? _answers;
    private int _place;

    private List<string> Answers => _answers ??= [.. Game.Current.Files.ReadText(_file)?.Split('\n') ?? []];

    /// <summary>Whether the same answer comes again and again.</summary>
    public bool IsPaused { get; set; }

    public int Count => Answers.Count;

    /// <summary>Which answer comes next. Whoever goes somewhere stays there.</summary>
    public int Place
    {
        get => _place;
        set => (_place, IsPaused) = (Math.Clamp(value, 0, Math.Max(0, Count - 1)), true);
    }

    /// <summary>Begins with nothing.</summary>
    public void Clear() => (_answers, _place, IsPaused) = ([], 0, false);

    public void Add(string? answer) => Answers.Add(answer ?? "");

    /// <summary>Keeps what came since the beginning. Where nothing came, what was kept before stays.</summary>
    public void Save()
    {
        if (Count > 0)
            Game.Current.Files.Write(_file, string.Join('\n', Answers));
        else
            _answers = null;
    }

    /// <summary>The next answer; null when nothing was kept.</summary>
    public string? Next()
    {
        if (Count == 0)
            return null;
        var answer = Answers[_place];
        if (!IsPaused)
            _place = (_place + 1) % Count;
        return answer;
    }
}
