using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>One play, in which each of the first tasks of a stage is done in a way of its own.</summary>
/// <param name="number">Counted from 0: in each play a task is done in another way.</param>
/// <param name="lastStage">What comes after this stage asks nothing, so the play ends there.</param>
internal sealed class WayPlay(Lecture lecture, int number, int lastStage)
{
    private const int TasksInStage = 2;
    private const float Longest = 1500, LongestTask = 8;

    private readonly Dictionary<int, int> _tasks = [];
    private int _seeded = -2;

    /// <summary>What became of each way in which a task was done.</summary>
    public IReadOnlyList<(string Way, string Task, string Outcome)> Notes { get; private set; } = [];

    /// <summary>In how many ways one of its tasks can be done, at most.</summary>
    public int Ways { get; private set; }

    /// <summary>The last stage that asked for something, counted from 0; unknown when the play didn't come to its end.</summary>
    public int LastStage { get; private set; } = int.MaxValue;

    public void Play()
    {
        using var run = new LectureRun(lecture, new GameOptions { Seed = 7 });
        using var here = run.Game.Enter();
        var child = new WayChild(run);
        Notes = child.Notes;
        try
        {
            run.Open();
            while (run.Game.Clock.RealTime < Longest)
            {
                child.PlayOn(() => IsOver(run) || IsAsked(run.Game, child));
                if (IsOver(run))
                {
                    LastStage = _tasks.Keys.DefaultIfEmpty(-1).Max();
                    return;
                }
                Do(child, LectureFinder.Find(run.Game)!.StageNow);
            }
            child.Note("to the end", "takes too long");
        }
        catch (StuckException)
        {
            child.NoteStuck();
        }
    }

    private bool IsOver(LectureRun run) => run.IsOver || LectureFinder.Find(run.Game)?.StageNow > lastStage;

    private bool IsAsked(Game game, WayChild child)
    {
        if (LectureFinder.Find(game) is not { } lecture)
            return false;
        // What happened before must not change what is asked from here on.
        if (lecture.StageNow != _seeded)
            game.Random.Restart(_seeded = lecture.StageNow);
        return lecture is { IsOpen: true, StageNow: >= 0 } && _tasks.GetValueOrDefault(lecture.StageNow) < TasksInStage && child.Sight.Next().Length > 0;
    }

    private void Do(WayChild child, int stage)
    {
        var task = _tasks[stage] = _tasks.GetValueOrDefault(stage) + 1;
        child.Begin(task);
        var ways = Looks.Ways.Of(child.Sight.Next()[0]);
        Ways = Math.Max(Ways, ways.Length);
        if (number < ways.Length)
        {
            var way = ways[(number + (2 * stage) + (5 * (task - 1))) % ways.Length];
            if (!Looks.Ways.IsHasty(way))
                child.Listen(LongestTask);
            if (child.IsOpen && child.Sight.Next().Length > 0)
                way(child);
        }
        if (child.IsSame)
            child.GoOn();
    }
}
