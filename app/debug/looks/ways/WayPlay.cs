using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>One play, in which each of the first tasks of a stage is done in a way of its own.</summary>
internal sealed partial class WayPlay(Lecture lecture, int number)
{
    private const int TasksInStage = 2, MostTries = 3, MostTouches = 12;
    private const float Longest = 1500, LongestTask = 8, LongestReply = 6, SecondsToJudge = 1, LongestFlight = 8, SecondsToWait = 20, SecondsOfAGesture = 0.5f, SecondsBetweenTaps = 0.15f, SecondsToHold = 1.5f, SecondsToNotice = 0.3f, SecondsToAnswer = 2.5f, Little = 110;
    private const string Right = "right", Taken = "taken", Nothing = "nothing", Silence = "silence", Out = "is out";

    private readonly Dictionary<int, int> _tasks = [];
    private readonly List<string> _lines = [];
    private LectureRun _run = null!;
    private RobotHands _hands = null!;
    private Robot.Robot _robot = null!;
    private int _stage, _seeded = -2, _seed, _sounds;
    private string _task = "", _last = "";
    private bool _hasMoved;

    public Lecture Lecture => lecture;
    public List<(string Way, string Task, string Outcome)> Answers { get; } = [];

    private Game Game => _run.Game;
    private IShowsStage? Now => LectureFinder.Find(Game);
    private bool IsSame => !_run.IsOver && Now is { } now && now.StageNow == _stage;
    private bool IsOpen => IsSame && Now!.IsOpen;
    private static bool IsSpeaking => SoundManager.Instance.IsPlayingNar;

    public void Play()
    {
        using var run = _run = new LectureRun(lecture, new GameOptions { Seed = 7 });
        using var here = run.Game.Enter();
        (_hands, _robot) = (new RobotHands(Game), new Robot.Robot(Game, PlayStyle.Right));
        _robot.Touching += _ => _hasMoved = true;
        try
        {
            run.Open();
            Game.Sound.Started += Hear;
            while (Game.Clock.RealTime < Longest)
            {
                _robot.PlayUntil(() => run.IsOver || IsAsked());
                if (run.IsOver)
                    return;
                Try();
            }
            Note("to the end", "takes too long");
        }
        catch (StuckException)
        {
            Note(_last.Length > 0 ? $"{_last}, and then on" : "right", "stuck");
        }
    }

    private void Hear(Playback sound)
    {
        // A number that is read aloud is no answer, but a sum is.
        if (sound.Role == SoundRole.Voice && sound.Clip.IsSpeech && (sound.Clip.Name.Contains(' ') || !NumberWords.IsCounted(sound.Clip.Name)))
            _lines.Add(sound.Clip.Name);
        _sounds += sound.Role == SoundRole.Music ? 0 : 1;
    }

    private Move[] Next() => [.. Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves())];

    private bool IsAsked()
    {
        if (Now is not { } now)
            return false;
        // What happened before must not change what is asked from here on.
        if (now.StageNow != _seeded)
            Seed(_seeded = now.StageNow);
        return now is { IsOpen: true, StageNow: >= 0 } && _tasks.GetValueOrDefault(now.StageNow) < TasksInStage && Next().Length > 0;
    }

    /// <summary>Chance gives the same in each of these frames, so that no choice depends on when it is made.</summary>
    private void Until(Func<bool> condition, float seconds)
    {
        for (var end = Game.Clock.RealTime + seconds; Game.Clock.RealTime < end && !condition();)
        {
            Seed(_seed);
            Game.Step();
        }
    }

    private void Seed(int seed) => Game.Random.Restart(seed);

    private void Try()
    {
        _stage = Now!.StageNow;
        var task = _tasks[_stage] = _tasks.GetValueOrDefault(_stage) + 1;
        _task = $"{_stage + 1}{(char)('a' + task - 1)}";
        _seed = (_stage * 10) + task;
        var next = Next()[0];
        Action[] ways = next switch
        {
            Move.Tap => [AtOnce, Slide, TouchTwice, Hold, PullALittle, PullOntoWrong, Err, TouchWrongs, ErrAndMend, ErrAndMash, WaitForHelp],
            Move.Type => [AtOnce, TouchWrongs, Err, ErrAndMend, ErrAndMash, WaitForHelp],
            Move.Drag => [AtOnce, OnlyTouch, () => Beside(0), CarryALittle, TakeOut, Err, () => Beside(2), ErrAndMend, ErrAndMash, WaitForHelp],
            Move.Trace or Move.Scrub or Move.Hold or Move.Write => [AtOnce, OnlyTouch, Partly, Err, ErrAndMash, WaitForHelp],
            _ => [AtOnce, Mash, WaitForHelp],
        };
        // Each way once for each task, and in each play another one at each.
        var act = number < ways.Length ? ways[(number + (2 * _stage) + (5 * (task - 1))) % ways.Length] : static () => { };
        if (number < ways.Length && act != AtOnce && act != WaitForHelp)
            Listen(LongestTask);
        _last = "";
        if (IsOpen && Next().Length > 0)
            act();
        if (IsSame)
            GoOn();
    }

    /// <summary>The robot does what is right next.</summary>
    private void GoOn()
    {
        Until(() => !IsSame || Now!.IsOpen, LongestFlight);
        if (!IsOpen)
            return;
        var mistakes = Now!.Mistakes;
        _lines.Clear();
        _hasMoved = false;
        _robot.PlayUntil(() => _run.IsOver || _hasMoved || !IsSame);
        if (IsSame && Now!.Mistakes > mistakes)
            Note($"{_last}, and then the right thing", Wrong());
    }

    private Node? RightThing => Next().FirstOrDefault() switch
    {
        Move.Tap tap => tap.Thing,
        Move.Type type => type.Keys[0],
        Move.Drag drag => drag.Thing,
        Move.Hold hold => hold.Thing,
        Move.Scrub scrub => scrub.Thing,
        Move.Write write => write.Pad,
        _ => null,
    };

    private Task DoRight() => Next().FirstOrDefault() is { } next && _hands.Prepare(next) is { } touch ? touch.Make() : Task.CompletedTask;

    /// <summary>What else could be taken for the right thing: first whatever the child can choose from, then what lies beside it.</summary>
    private IEnumerable<Node> WrongThings()
    {
        var next = Next();
        if (next.Length == 0 || RightThing is not { } right)
            return [];
        var kind = next[0] is Move.Drag ? PointerTargetKind.Drag : PointerTargetKind.Tap;
        var all = next.SelectMany(static move => move switch { Move.Tap tap => [tap.Thing], Move.Drag drag => [drag.Thing], Move.Type type => type.Keys, _ => Array.Empty<Node>() }).Append(right).ToHashSet();
        var choices = Now is Component lecture ? LikelyChoices.Of(lecture.Node, next) : [];
        return from target in Targets(kind)
               where !all.Any(one => IsPart(one, target.Node))
               let rank = choices.Any(choice => IsPart(choice, target.Node)) ? 0 : target.Node.Parent == right.Parent ? 1 : target.Node.Parent?.Parent == right.Parent?.Parent ? 2 : 3
               orderby rank, target.Node.Name, target.Point.X
               select target.Node;
    }

    /// <summary>The first thing that counts as wrong; gives how it is done again.</summary>
    private Func<Task>? Mistake(string way, bool isQuick = false)
    {
        var outcome = "";
        foreach (var wrong in Mistakes().Take(MostTries).ToArray())
        {
            outcome = Judge(wrong, isQuick);
            if (outcome.StartsWith("wrong", StringComparison.Ordinal) || !IsSame)
            {
                if (!isQuick)
                    Note(way, outcome);
                _last = way;
                return wrong;
            }
            Settle();
            if (!IsOpen)
                break;
        }
        if (outcome.Length > 0 && !isQuick)
            Note(way, outcome);
        return null;
    }

    private IEnumerable<Func<Task>> Mistakes()
    {
        var known = Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.Mistakes()).Take(1).ToArray();
        foreach (var move in known)
            yield return () => _hands.Prepare(move)?.Make() ?? Task.CompletedTask;
        if (Next().FirstOrDefault() is not Move.Drag { Thing: var thing, To: var to })
        {
            foreach (var wrong in WrongThings().ToArray())
                yield return () => Find(wrong) is { } target ? Game.Input.Tap(target.Point) : Task.CompletedTask;
            yield break;
        }
        var piece = thing.Get<LoosePiece>();
        // Another thing to its place, and the right one to another place.
        foreach (var wrong in WrongThings().Where(other => piece is null || other.Get<LoosePiece>() is not null).DistinctBy(static other => other.Name).Take(1).ToArray())
            yield return () => Find(wrong, PointerTargetKind.Drag) is { } target ? Game.Input.Drag(target.Point, _hands.OnScreen(to())) : Task.CompletedTask;
        foreach (var place in Targets(PointerTargetKind.Drop).Where(target => piece is not null && target.Node.Get<DropPlace>() is { IsFree: true } place && !place.Wants(piece)).OrderBy(static target => target.Node.Name, StringComparer.Ordinal).ThenBy(static target => target.Point.X).Take(2).ToArray())
            yield return () => Find(thing, PointerTargetKind.Drag) is { } target ? Game.Input.Drag(target.Point, place.Area.Center) : Task.CompletedTask;
    }

    private string On(Node? thing, string way, Func<PointerTarget, Task> touch) => Find(thing) is { } target ? Do(way, () => touch(target)) : "";

    private string Do(string way, Func<Task> make)
    {
        var outcome = Judge(make);
        Note(way, outcome);
        return outcome.StartsWith(Right, StringComparison.Ordinal) ? Right : outcome;
    }

    /// <summary>Does something, and tells what became of it.</summary>
    private string Judge(Func<Task> make, bool isQuick = false)
    {
        var (tries, mistakes, signs, texts) = (Now!.Tries, Now.Mistakes, Signs(), Texts());
        _lines.Clear();
        _sounds = 0;
        var made = make();
        Until(() => made.IsCompleted || _run.IsOver, LongestFlight * 2);
        Until(IsJudged, SecondsToJudge);
        if (!IsJudged() && !Now!.IsOpen)
        {
            Until(() => IsJudged() || Now!.IsOpen, LongestFlight);
            // What was touched too early counts as soon as the turn goes on.
            Until(IsJudged, SecondsToJudge / 2);
        }
        if (!IsSame)
            return Right;
        if (Now!.Mistakes == mistakes && Now.Tries > tries)
        {
            // One touch too many may be wrong.
            Until(() => !IsSame || Now!.Mistakes > mistakes, 0.5f);
            return IsSame && Now!.Mistakes > mistakes ? $"{Right}, and then {Wrong()}" : Right;
        }
        if (Now.Mistakes > mistakes)
            return isQuick ? "wrong" : Wrong();
        return _lines.Count > 0 ? $"is told \"{_lines[0]}\"" : Signs() != signs || Texts() != texts ? Taken : _sounds > 0 ? Nothing : Silence;

        bool IsJudged() => !IsSame || Now!.Mistakes > mistakes || Now.Tries > tries;
    }

    /// <summary>A mistake has its reason. What was said before it was about something else.</summary>
    private string Wrong()
    {
        var before = _lines.Count;
        Until(() => !IsSame || _lines.Count > before, before > 0 ? SecondsToJudge / 2 : SecondsToAnswer);
        return _lines.Count > 0 ? $"wrong: \"{_lines[^1]}\"" : "wrong, without a word";
    }

    private void Note(string way, string outcome)
    {
        _last = way;
        Answers.Add((way, _task, outcome));
    }

    /// <summary>What would be right now, in a few words.</summary>
    private string Signs() => string.Join('|', Next().Select(static move => move switch
    {
        Move.Tap tap => tap.Thing.Name,
        Move.Drag drag => $"{drag.Thing.Name} {drag.Thing.Parent?.Name}",
        Move.Type type => type.Text,
        _ => move.GetType().Name,
    }).Order(StringComparer.Ordinal));

    /// <summary>All digits and sums that one sees: what is typed counts, though it isn't judged yet.</summary>
    private string Texts() => string.Join('|', Game.Scenes.FindAll<IText>(Among.Active).Select(static text => text.Text)
        .Concat(Game.Scenes.FindAll<SpriteRenderer>(Among.Active).Select(static part => part.Sprite?.Picture?.Name ?? "").Where(static name => name.Any(char.IsDigit))));

    /// <summary>Until the child can go on, and nobody speaks.</summary>
    private void Settle()
    {
        Until(() => !IsSame || Now!.IsOpen, LongestFlight);
        Listen(LongestReply);
    }

    private void Listen(float most) => Until(() => !IsOpen || !IsSpeaking, most);

    private PointerTarget[] Targets(PointerTargetKind kind) => [.. Game.Input.FindTargets().Where(target => target.Kind == kind && target.IsReachable && target.Node.FindAbove<BaseMonoSingleton>() is null)];

    private PointerTarget? Find(Node? thing, PointerTargetKind? kind = null)
    {
        foreach (var target in Game.Input.FindTargets())
            if (thing is not null && target.IsReachable && target.Kind != PointerTargetKind.Drop && (kind ?? target.Kind) == target.Kind && IsPart(target.Node, thing))
                return target;
        return null;
    }

    /// <summary>What lies in a place now, and can be taken out of it.</summary>
    private PointerTarget? Lying(Node brought, Vector2 place, HashSet<Node> before) =>
        Targets(PointerTargetKind.Drag).Where(target => (IsPart(target.Node, brought) || !before.Contains(target.Node)) && Vector2.Distance(target.Point, place) < 200)
            .OrderBy(target => Vector2.Distance(target.Point, place)).Cast<PointerTarget?>().FirstOrDefault();

    private string Under(Vector2 point) =>
        Game.Input.FindTargets().Where(target => target.IsReachable && target.Area.Contains(point)).OrderBy(static target => target.Area.Width * target.Area.Height).Select(static target => ThingNames.Of(target.Node)).FirstOrDefault() ?? "free ground";

    private Vector2 Inside(Vector2 point, Vector2 way) => Vector2.Clamp(point + way, new(5), Game.Screen.Size - new Vector2(5));

    private static bool IsPart(Node one, Node other) => one == other || one.IsBelow(other) || other.IsBelow(one);
}
