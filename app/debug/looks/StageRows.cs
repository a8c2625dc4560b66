namespace Tovana.SchoolDebug.Looks;

/// <summary>Chooses the pictures that tell most of each stage, a row for each.</summary>
public static class StageRows
{
    /// <summary>The pictures in a row.</summary>
    public const int Columns = 4;

    /// <summary>So long after an answer, or after help began, its picture is taken; the reply may come a little later still.</summary>
    private const double AfterAnswer = 0.6, AfterHelp = 0.9, Reply = 0.7;

    /// <summary>What a child is asked, a right answer, a wrong one out of another play, and how the stage ends.</summary>
    public static IEnumerable<StageCell[]> Overview(LectureLook play, LectureLook mistakes) => Phases(play, (shots, name, isLast) =>
    {
        if (shots[^1].Phase == 0)
            return Watched(play, shots, name);
        var (stage, phase) = (shots[^1].Stage, shots[^1].Phase);
        var answer = Of(shots, Moment.Right) ?? shots.LastOrDefault(static shot => shot.Moment == Moment.Touch);
        var end = isLast ? End(shots) : shots[^1];
        var wrong = mistakes.Shots.FirstOrDefault(shot => shot.Stage == stage && shot.Phase == phase && shot.Moment == Moment.Wrong);
        return
        [
            // With the hand, if it has shown what to do.
            Show(play, shots.TakeWhile(shot => shot != answer).FirstOrDefault(static shot => shot.Way.Count > 0) ?? Of(shots, Moment.Turn), $"{name}  The child's turn"),
            Show(play, answer, answer?.Moment == Moment.Touch ? "After a touch" : "A right answer"),
            wrong is null ? Show(play, Between(shots, answer, end), "Then") : Show(mistakes, wrong, "A wrong answer"),
            Show(play, end, isLast ? "The end" : "Then"),
        ];
    });

    /// <summary>Wrong answers, and what comes of them.</summary>
    public static IEnumerable<StageCell[]> Mistakes(LectureLook play) => Phases(play, (shots, name, _) =>
    {
        var wrong = shots.Where(static shot => shot.Moment == Moment.Wrong).ToArray();
        if (wrong.Length == 0)
            return [];
        var after = shots.FirstOrDefault(shot => shot.Time > wrong[0].Time + 0.8);
        return
        [
            Show(play, Of(shots, Moment.Turn), $"{name}  The child's turn"),
            Show(play, wrong[0], "A wrong answer"),
            Show(play, after, "Then"),
            wrong.Length > 1 ? Show(play, wrong[^1], "The last wrong answer") : Show(play, shots.LastOrDefault(static shot => shot.Moment == Moment.Right), "A right answer"),
        ];
    });

    /// <summary>What a child is shown that does nothing.</summary>
    public static IEnumerable<StageCell[]> Idle(LectureLook play) => Phases(play, (shots, name, _) =>
    {
        if (Of(shots, Moment.Turn) is not { } turn)
            return [];
        // Until the robot touches something.
        var waiting = shots.SkipWhile(shot => shot != turn).Skip(1).TakeWhile(static shot => shot.Moment is Moment.Course or Moment.Help).ToArray();
        var help = waiting.Where(static shot => shot.Moment == Moment.Help).ToArray();
        return [Show(play, turn, $"{name}  The child's turn"), .. Spread(help.Length > 0 ? help : waiting, Columns - 1).Select(shot => Show(play, shot, $"After {shot.Time - turn.Time:0} s"))];
    });

    /// <summary>One stage from its beginning to its end.</summary>
    public static IEnumerable<StageCell[]> Strip(LectureLook play, int stage) =>
        play.Shots.Where(shot => shot.Stage == stage).Select(shot => Show(play, shot, Describe(shot.Moment))).Chunk(Columns);

    private static IEnumerable<StageCell[]> Phases(LectureLook play, Func<Shot[], string, bool, StageCell[]> choose) =>
        from stage in play.Shots.GroupBy(static shot => shot.Stage)
        let phases = stage.GroupBy(static shot => Math.Max(1, shot.Phase)).ToArray()
        from i in Enumerable.Range(0, phases.Length)
        let row = choose([.. phases[i]], phases.Length == 1 ? $"{stage.Key}" : $"{stage.Key}{(char)('a' + i)}", i == phases.Length - 1)
        where row.Length > 0
        select row;

    private static StageCell[] Watched(LectureLook play, Shot[] shots, string name) =>
        [.. Spread(shots, Columns).Select((shot, i) => Show(play, shot, i == 0 ? $"{name}  The child looks on" : ""))];

    /// <summary>In the middle of what comes after the last answer: at the very end the stage is often empty.</summary>
    private static Shot End(Shot[] shots)
    {
        // Where nobody acts, all of it comes after the last answer.
        var last = Math.Max(0, Array.FindLastIndex(shots, static shot => shot.Moment != Moment.Course));
        var middle = (shots[last].Time + shots[^1].Time + 1) / 2;
        return shots.Skip(last).MinBy(shot => Math.Abs(shot.Time - middle))!;
    }

    private static Shot Between(Shot[] shots, Shot? from, Shot to) => shots.MinBy(shot => Math.Abs(shot.Time - (((from ?? shots[0]).Time + to.Time) / 2)))!;

    private static Shot? Of(Shot[] shots, Moment moment) => Array.Find(shots, shot => shot.Moment == moment);

    private static IEnumerable<Shot> Spread(IReadOnlyList<Shot> shots, int count) =>
        shots.Count <= count ? shots : Enumerable.Range(0, count).Select(i => shots[(int)MathF.Round(i * (shots.Count - 1f) / (count - 1))]);

    private static StageCell Show(LectureLook play, Shot? shot, string label) =>
        new(shot, label, shot is null ? null : shot.Moment switch
        {
            Moment.Turn or Moment.Course => play.Script.Said(shot.Stage, shot.Time, shot.Time),
            Moment.Help => play.Script.Said(shot.Stage, shot.Time - AfterHelp, shot.Time),
            _ => play.Script.Said(shot.Stage, shot.Time - AfterAnswer, shot.Time + Reply),
        });

    private static string Describe(Moment moment) => moment switch
    {
        Moment.Turn => "The child's turn",
        Moment.Help => "Help",
        Moment.Touch => "A touch",
        Moment.Right => "A right answer",
        Moment.Wrong => "A wrong answer",
        _ => "",
    };
}
