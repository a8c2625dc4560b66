using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>
/// The child's turns. Each opens the gate, helps whoever waits, answers mistakes, counts everything, and ends with what was asked for:
/// <c>await Touch(phone)</c>. Whoever waits hears again what was said last before it, unless the task is named.
/// </content>
public partial class StageBase
{
    private Turn? _turn;

    /// <summary>The child touches this one thing.</summary>
    /// <param name="task">The key of the line that asks for it, unless that was said last.</param>
    /// <param name="token">Ends it, unless the stage does.</param>
    public Task<Node> Touch(Node thing, string task = "", CancellationToken token = default) => Choose([thing], task, token);

    /// <summary>The child chooses one of these, whichever it likes. Gives that one.</summary>
    public Task<Node> Choose(IReadOnlyList<Node> things, string task = "", CancellationToken token = default) => Begin(turn => turn.things = things, task, token);

    /// <summary>The same where the child tries one after the other: the hand leads whoever waits to the first of them, with each reminder.</summary>
    public Task<Node> Explore(IReadOnlyList<Node> things, string task = "", CancellationToken token = default) =>
        Begin(turn => (turn.things, turn.isLed) = (things, true), task, token);

    /// <summary>The child finds the right one of several. Wrong ones shake, and it hears why.</summary>
    /// <param name="why">The key of what is said of a wrong one; without it the child hears what it has chosen.</param>
    /// <param name="react">What else is seen and heard of a wrong one.</param>
    public Task<Node> Find(IReadOnlyList<Node> things, Node right, string why = "", Action<Node>? react = null, string task = "") =>
        Find(things, thing => thing == right, _ => why, react, task);

    /// <summary>
    /// The same where several are right, or each wrong one has its own reason. Null is none: the lecture shows what comes of it, and gets the wrong one.
    /// </summary>
    public Task<Node> Find(IReadOnlyList<Node> things, Func<Node, bool> isRight, Func<Node, string?> why, Action<Node>? react = null, string task = "") =>
        Begin(turn => (turn.things, turn.isRight, turn.why, turn.react) = (things, isRight, why, react), task);

    /// <summary>Each of these tells something when the child touches it, in any order; ends when all have. The next touch cuts off what is told.</summary>
    public async Task Tell(IReadOnlyList<Node> things, Func<Node, Task> tell, string task = "")
    {
        var (told, untilNext) = (Task.CompletedTask, new CancellationTokenSource());
        for (var left = things; left.Count > 0;)
        {
            var thing = await Choose(left, task);
            untilNext.Cancel();
            untilNext = CancellationTokenSource.CreateLinkedTokenSource(Ending);
            // Whatever is told is no task.
            task = _task;
            left = [.. left.Where(other => other != thing)];
            told = PlayUntil(() => tell(thing), untilNext.Token);
            if (left.Count > 0)
                told.Forget();
        }
        await told;
    }

    /// <summary>The child brings everything to where it belongs; ends when nothing is missing there.</summary>
    /// <param name="placed">What is seen and said of a piece that has found its place. The child goes on meanwhile.</param>
    /// <param name="why">The key of what is said of one that was brought to a wrong place.</param>
    /// <param name="react">What else is seen and heard then.</param>
    public async Task Fill(IReadOnlyList<DropPlace> places, Func<Drop, Task>? placed = null, Func<Drop, string>? why = null, Action<Node>? react = null, string task = "") =>
        await Begin(turn => (turn.places, turn.placed, turn.whyNotThere, turn.react) = (places, placed ?? turn.placed, why ?? turn.whyNotThere, react), task);

    private Task<Node> Begin(Action<Turn> set, string task, CancellationToken token = default)
    {
        _turn = Node.Add(set);
        return _turn.Play(this, task, token.CanBeCanceled ? token : Ending);
    }
}
