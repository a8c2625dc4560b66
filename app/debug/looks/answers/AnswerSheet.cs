using System.Text;

namespace Tovana.SchoolDebug.Looks;

/// <summary>All answers that were given in a lecture, stage after stage: those that got the same reply stand side by side above it.</summary>
internal sealed class AnswerSheet
{
    private readonly List<GivenAnswer> _given = [];
    private readonly HashSet<(int Stage, string Task, string Answer)> _tried = [];

    private readonly HashSet<(int Stage, string Other)> _refused = [];

    /// <summary>What kept the robot from the end of a play.</summary>
    internal string Trouble { get; set; } = "";

    internal int Tried => _tried.Count;

    public string ToText()
    {
        var text = new StringBuilder();
        foreach (var stage in _given.GroupBy(static given => given.Stage).OrderBy(static stage => stage.Key))
        {
            text.Append($"\nStage {stage.Key}\n");
            // Where a stage asks several times, what was told already isn't told again.
            var known = new HashSet<(string, string, string)>();
            foreach (var task in stage.GroupBy(static given => given.Task))
            {
                if (task.Where(given => known.Add((given.Does, given.Whom, given.Reply))).ToArray() is not { Length: > 0 } news)
                    continue;
                text.Append($"  {task.Key}\n");
                foreach (var reply in news.GroupBy(static given => given.Reply))
                    text.Append($"    {string.Join("; ", reply.GroupBy(static given => given.Does, static given => given.Whom).Select(static same => $"{same.Key} {string.Join(", ", same)}"))}\n        -> {reply.Key}\n");
            }
        }
        return text + Trouble;
    }

    /// <summary>Whether nobody has given this answer to this task yet. From now on somebody has.</summary>
    internal bool Try(int stage, string task, OpenAnswer answer) => _tried.Add((stage, task, $"{answer.Does} {answer.Whom}"));

    internal void Add(GivenAnswer given) => _given.Add(given);

    /// <summary>Whether somebody who isn't the right place has refused the right thing.</summary>
    internal bool IsRefusedBy(int stage, string other) => _refused.Contains((stage, other));

    internal void Refuse(int stage, string other) => _refused.Add((stage, other));
}
