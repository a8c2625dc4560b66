using Tovana.Common.Extensions;
using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Whoever plays: does something in the open task, sees what becomes of it, and notes that.</summary>
internal sealed class WayChild
{
    private const float LongestGesture = 16, LongestFlight = 8, LongestReply = 6, Edge = 5;

    /// <summary>So long an answer may take to count, a second one to be wrong, and a reason to be said; less where something was said already.</summary>
    private const float SecondsToJudge = 1, SecondsOfTheNextAnswer = 0.5f, SecondsToReason = 2.5f;

    /// <summary>Whoever hears nothing for longer is left alone.</summary>
    private const float LongestSilence = 4;

    /// <summary>So long one looks before one goes on.</summary>
    private const float SecondsToLook = 1;

    private readonly LectureRun _run;
    private readonly Robot.Robot _robot;
    private readonly List<string> _lines = [];
    private string _task = "", _last = "";
    private int _stage, _chance, _sounds;

    public WayChild(LectureRun run)
    {
        (_run, Hands, _robot, Sight) = (run, new(run.Game), new(run.Game, PlayStyle.Right), new(run.Game));
        Game.Sound.Started += Hear;
    }

    public Game Game => _run.Game;
    public RobotHands Hands { get; }
    public TaskSight Sight { get; }

    /// <summary>What became of each way in which a task was done.</summary>
    public List<(string Way, string Task, string Outcome)> Notes { get; } = [];

    /// <summary>What was said since the last gesture began.</summary>
    public IReadOnlyList<string> Lines => _lines;

    /// <summary>Whether the stage of the task still goes on.</summary>
    public bool IsSame => !_run.IsOver && Lecture is { } lecture && lecture.StageNow == _stage;

    /// <summary>Grows with every answer that counts.</summary>
    public int Tries => Lecture?.Tries ?? 0;

    /// <summary>Whether it is the child's turn in it.</summary>
    public bool IsOpen => IsSame && Lecture!.IsOpen;

    private bool IsHelped => Game.Scenes.FindAll<NoReactionGuide>().Any(static guide => guide.IsPlaying);

    private IShowsStage? Lecture => LectureFinder.Find(Game);

    /// <summary>Begins with a task of the open stage, counted from 1.</summary>
    public void Begin(int task)
    {
        _stage = Lecture!.StageNow;
        (_task, _last, _chance) = ($"{_stage + 1}{(char)('a' + task - 1)}", "", (_stage * 10) + task);
    }

    /// <summary>Does what is right, until the condition holds.</summary>
    public void PlayOn(Func<bool> condition) => _robot.PlayUntil(condition);

    /// <summary>Does what is right next. That should never be wrong, whatever was done before.</summary>
    public void GoOn()
    {
        Until(() => !IsSame || (IsOpen && Sight.Next().Length > 0), LongestFlight);
        // The view may still travel there.
        Until(() => !IsSame, SecondsToLook);
        if (IsOpen && Right() is { } touch && Try(touch.Make) is var outcome && Outcome.IsWrong(outcome))
            Note(_last.Length > 0 ? $"{_last}{Ways.AndThenRight}" : Ways.AtOnce, outcome);
    }

    /// <summary>The next right thing to do, if there is one and it can be done now.</summary>
    public RobotTouch? Right() => Sight.Next() is [var next, ..] ? Hands.Prepare(next) : null;

    public void Note(string way, string outcome)
    {
        _last = way;
        Notes.Add((way, _task, outcome));
    }

    /// <summary>Notes that nothing leads on any more.</summary>
    public void NoteStuck() => Note(_last.Length > 0 ? $"{_last}, and then on" : Ways.AtOnce, Outcome.Stuck);

    /// <summary>Does something with a thing, if that can be reached; gives what became of it.</summary>
    public string On(Node? thing, string way, Func<PointerTarget, Task> gesture) => Sight.Find(thing) is { } target ? Do(way, () => gesture(target)) : "";

    public string Do(string way, Func<Task> gesture)
    {
        var outcome = Try(gesture);
        Note(way, outcome);
        return outcome;
    }

    /// <summary>Does something without noting it; gives what became of it.</summary>
    public string Try(Func<Task> gesture, bool isQuick = false)
    {
        var (tries, mistakes, signs) = (Lecture!.Tries, Lecture.Mistakes, Sight.Signs());
        _lines.Clear();
        _sounds = 0;
        var made = gesture();
        Until(() => made.IsCompleted || _run.IsOver, LongestGesture);
        Until(IsJudged, SecondsToJudge);
        if (!IsJudged() && !Lecture!.IsOpen)
        {
            Until(() => IsJudged() || Lecture!.IsOpen, LongestFlight);
            // What was touched too early counts as soon as the turn goes on.
            Until(IsJudged, SecondsToJudge / 2);
        }
        if (!IsSame)
            return Outcome.Right;
        if (Lecture!.Mistakes == mistakes && Lecture.Tries > tries)
        {
            // One touch too many may be wrong.
            Until(() => !IsSame || Lecture!.Mistakes > mistakes, SecondsOfTheNextAnswer);
            return IsSame && Lecture!.Mistakes > mistakes ? $"{Outcome.Right}, and then {Reason()}" : Outcome.Right;
        }
        if (Lecture.Mistakes > mistakes)
            return isQuick ? Outcome.Wrong : Reason();
        return _lines.Count > 0 ? $"{Outcome.Told} \"{_lines[0]}\"" : Sight.Signs() != signs ? Outcome.Taken : _sounds > 0 ? Outcome.Nothing : Outcome.Silence;

        bool IsJudged() => !IsSame || Lecture!.Mistakes > mistakes || Lecture.Tries > tries;
    }

    /// <summary>The same for what is no answer: whoever is told or shown something a little later wasn't left alone.</summary>
    public string TryPatiently(Func<Task> gesture)
    {
        var outcome = Try(gesture);
        if (!Outcome.IsNothing(outcome))
            return outcome;
        Until(() => !IsOpen || _lines.Count > 0 || IsHelped, LongestSilence);
        return _lines.Count > 0 ? $"{Outcome.Told} \"{_lines[0]}\"" : !IsOpen || IsHelped ? Outcome.Taken : outcome;
    }

    /// <summary>Until the child can go on, and nobody speaks.</summary>
    public void Settle()
    {
        Until(() => !IsSame || Lecture!.IsOpen, LongestFlight);
        Listen(LongestReply);
    }

    public void Listen(float most) => Until(() => !IsOpen || !SoundManager.Instance.IsPlayingNar, most);

    /// <summary>Chance gives the same in each of these frames, so that no choice depends on when it is made.</summary>
    public void Until(Func<bool> condition, float seconds)
    {
        for (var end = Game.Clock.RealTime + seconds; Game.Clock.RealTime < end && !condition();)
        {
            Game.Random.Restart(_chance);
            Game.Step();
        }
    }

    /// <summary>The same point, or the nearest one on the screen.</summary>
    public Vector2 Inside(Vector2 point) => Vector2.Clamp(point, new(Edge), Game.Screen.Size - new Vector2(Edge));

    /// <summary>Forgets what was said.</summary>
    public void Forget() => _lines.Clear();

    /// <summary>A mistake has its reason. What was said before it was about something else.</summary>
    private string Reason()
    {
        var before = _lines.Count;
        Until(() => !IsSame || _lines.Count > before, before > 0 ? SecondsToJudge / 2 : SecondsToReason);
        // First one may see what comes of it.
        if (_lines.Count == 0)
            Until(() => !IsSame || _lines.Count > 0 || Lecture!.IsOpen, LongestFlight);
        return _lines.Count > 0 ? $"{Outcome.Wrong}: \"{_lines[^1]}\"" : Outcome.Unexplained;
    }

    private void Hear(Playback sound)
    {
        if (sound.ExIsAnswer())
            _lines.Add(sound.Clip.Name);
        _sounds += sound.Role == SoundRole.Music ? 0 : 1;
    }
}
