using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>
/// Plays a lecture rightly, and before each right answer gives others: whatever wrong one a child can give by touching or carrying something, and the right
/// thing let go on what stands around its place.
/// </summary>
public sealed class AnswerTrial
{
    /// <summary>More in one stage would bring help, and then other replies. What is left is tried in another play.</summary>
    private const int MostInStage = 5, MostPlays = 9;

    private const int MostLines = 3;
    private const float LongestTask = 12, LongestGesture = 10, LongestSilence = 1.5f, LongestReply = 10;

    private readonly LectureRun _run;
    private readonly AnswerSheet _sheet;
    private readonly List<string> _heard = [], _replies = [];
    private readonly Dictionary<int, int> _given = [];
    private bool _isReply, _hasAsked;

    private AnswerTrial(LectureRun run, AnswerSheet sheet)
    {
        (_run, _sheet) = (run, sheet);
        Game.Sound.Started += Hear;
    }

    private Game Game => _run.Game;

    private IShowsStage? Lecture => LectureFinder.Find(Game);

    /// <summary>Tells of each lecture as soon as it is there.</summary>
    public static void Play(IEnumerable<Lecture> lectures, Action<string, string> tell) => SideBySide.Play(lectures, lecture => tell(lecture.Code, Of(lecture).ToText()));

    /// <summary>Plays until there is nothing new to answer.</summary>
    private static AnswerSheet Of(Lecture lecture)
    {
        var sheet = new AnswerSheet();
        for (var (play, tried) = (1, -1); play <= MostPlays && sheet.Tried > tried; play++)
        {
            tried = sheet.Tried;
            using var run = new LectureRun(lecture, new GameOptions { Seed = play }) { IsAgain = play > 1 };
            using var here = run.Game.Enter();
            new AnswerTrial(run, sheet).Play();
        }
        return sheet;
    }

    private void Play()
    {
        var robot = new Robot.Robot(Game, PlayStyle.Right);
        robot.Touched += _ => _hasAsked = false;
        try
        {
            _run.Open();
            while (!_run.IsOver)
            {
                robot.PlayUntil(() => _run.IsOver || (!_hasAsked && Lecture is { IsOpen: true }));
                Ask();
            }
        }
        catch (StuckException stuck)
        {
            _sheet.Trouble = $"\n{stuck.Message}\n";
        }
    }

    /// <summary>Gives one answer after the other, until nothing is left to try here, or the lecture goes on.</summary>
    private void Ask()
    {
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, LongestTask);
        if (Lecture is not { IsOpen: true, StageNow: var stage })
            return;
        var task = string.Join(' ', _heard.Where(static line => !NumberWords.IsCounted(line)).TakeLast(2).Select(static line => $"\"{line}\""));
        var next = _given.GetValueOrDefault(stage) < MostInStage ? FindNext(stage + 1, task) : null;
        _hasAsked = next is null;
        if (next is null)
            return;
        Give(next, stage, task);
    }

    private OpenAnswer? FindNext(int stage, string task)
    {
        var finder = new AnswerFinder(Game);
        return finder.Wrong().FirstOrDefault(answer => _sheet.Try(stage, task, answer))
            ?? finder.Beside(other => _sheet.IsRefusedBy(stage, other)).FirstOrDefault(answer => _sheet.Try(stage, "", answer))
            ?? finder.OnRefusing().FirstOrDefault(answer => _sheet.Try(stage, task, answer));
    }

    private void Give(OpenAnswer answer, int stage, string task)
    {
        var reply = ReplyTo(answer, stage);
        if (answer.Beside is { } other && reply is not null)
            _sheet.Refuse(stage + 1, other);
        if (reply is null)
            return;
        // Whoever believes something does the same again, and should hear more then.
        if (answer is { Beside: null, IsRefused: false } && Lecture is { IsOpen: true } lecture && lecture.StageNow == stage && _given[stage] < MostInStage
            && new AnswerFinder(Game).Wrong().FirstOrDefault(same => (same.Does, same.Whom) == (answer.Does, answer.Whom)) is { } again && ReplyTo(again, stage) is { } second)
            reply += $"\n        again -> {(second == reply ? "the same" : second)}";
        _sheet.Add(new(stage + 1, task, answer.Does, answer.Whom, reply));
    }

    /// <summary>Whether that counted, and what was said to it; null where nobody need read it.</summary>
    private string? ReplyTo(OpenAnswer answer, int stage)
    {
        _given[stage] = _given.GetValueOrDefault(stage) + 1;
        var (mistakes, tries) = (Lecture!.Mistakes, Lecture.Tries);
        _replies.Clear();
        _isReply = true;
        var made = answer.Make();
        Game.StepUntil(() => made.IsCompleted, LongestGesture);
        Game.StepUntil(() => _replies.Count > 0, LongestSilence);
        Game.StepUntil(static () => !SoundManager.Instance.IsPlayingNar, LongestReply);
        _isReply = false;
        var isWrong = Lecture?.Mistakes > mistakes;
        var isTaken = !isWrong && Lecture?.Tries > tries;
        // Whoever takes the right thing, too, is as it should be, and scenery that is touched needs no words.
        if (answer.IsRefused ? !isTaken : answer.Beside is null ? _replies.Count == 0 && !isWrong && !isTaken && answer.Does == AnswerFinder.Touches : isTaken)
            return null;
        var lines = _replies.Count == 0 ? "(nothing is said)" : string.Join(' ', _replies.Take(MostLines).Select(static line => $"\"{line}\""));
        return $"{(isWrong ? "wrong" : isTaken ? "RIGHT" : "no answer")}: {lines}";
    }

    private void Hear(Playback sound)
    {
        if (sound.Clip.IsSpeech)
            (_isReply ? _replies : _heard).Add(sound.Clip.Name);
    }
}
