namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// How often a child errs on purpose before it goes on: once in each stage, and in the first one of each kind until it should be shown what is right.
/// </summary>
internal sealed class Erring(Game game)
{
    /// <summary>Not everything that can be touched is an answer.</summary>
    private const int MostAttempts = 4;

    /// <summary>Some answers fly to where they are judged.</summary>
    private const double SecondsToBeJudged = 2;

    /// <summary>So long it looks for help. First it hears the reason.</summary>
    private const double SecondsToLook = 12;

    private readonly HandMemory _hand = game.Services.Get<HandMemory>();
    private readonly HashSet<Type> _kinds = [];
    private (int Number, int Tries, int Mistakes) _stage = (-1, 0, 0);
    private int _wanted, _made, _attempts;

    /// <summary>Whether the child errs now, if it finds something wrong to do. Once it was right, it goes on.</summary>
    public bool Owes(IShowsStage lecture)
    {
        if (lecture.StageNow != _stage.Number)
            (_stage, _wanted, _made, _attempts) = ((lecture.StageNow, lecture.Tries, lecture.Mistakes), _kinds.Add(KindOf(lecture)) ? MindSet.FirstHelp : 1, 0, 0);
        var made = lecture.Mistakes - _stage.Mistakes;
        if (made != _made)
            (_made, _attempts) = (made, 0);
        return made < _wanted && made == lecture.Tries - _stage.Tries && _attempts++ < MostAttempts;
    }

    /// <summary>After the mistake that is one too many the child looks for help before it goes on.</summary>
    public RobotTouch Patiently(RobotTouch touch, IShowsStage lecture) =>
        lecture.Mistakes == MindSet.FirstHelp - 1 && lecture.Tries == lecture.Mistakes ? touch with { Make = () => LookForHelp(touch, lecture), IsLastStraw = true } : touch;

    private static Type KindOf(IShowsStage lecture) => ((object?)(lecture as ShareData)?.currentStageData ?? lecture).GetType();

    private async Task LookForHelp(RobotTouch touch, IShowsStage lecture)
    {
        var (stage, gestures) = (lecture.StageNow, _hand.Gestures);
        await touch.Make();
        if (await Within(SecondsToBeJudged, () => lecture.Mistakes >= MindSet.FirstHelp))
            await Within(SecondsToLook, () => _hand.Gestures > gestures || lecture.StageNow != stage);
    }

    private async Task<bool> Within(double seconds, Func<bool> condition)
    {
        var end = game.Clock.RealTime + seconds;
        await Wait.Until(() => condition() || game.Clock.RealTime > end);
        return condition();
    }
}
