using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>
/// A game of sums that are solved step by step. It tells the story, draws the questions, lets somebody climb with each right one, and
/// its next game has more of what was hard.
/// </summary>
public sealed class FennikArithmeticStageController : KeypadGame
{
    private const float BeforeQuestions = 0.6f, AfterAnswer = 1.5f, AfterStory = 1, AfterRightInQuiz = 1, AfterWrongInQuiz = 0.5f;

    private readonly List<(int Kind, MathQuestion Question)> _questions = [];
    private KeptRun _run = new([]);

    public FennikArithmeticIntro intro = null!;
    public FennikArithmeticMiniMap sideDirection = null!;

    /// <summary>The kinds of questions, in the order in which they come.</summary>
    public IReadOnlyList<MathTypeStageCountPair> mathTypeStageCountPairs = [];

    /// <summary>Said before the first question.</summary>
    public string readySound = KeypadGameSound.kr_mo662_na7_06;

    public override int QuestionCount => mathTypeStageCountPairs.Sum(static pair => pair.stageCount);

    protected override Node? Sum => CurrentRealStage?.Board;

    protected override IEnumerable<Node> Company => [sideDirection.miniAnim.Node];

    private FennikMathCommon? CurrentRealStage { get; set; }

    public override void AfterInitialize()
    {
        base.AfterInitialize();
        sideDirection.SetInit(MarkCount);
    }

    protected override Task HelpWithQuestion(CancellationToken token) => CurrentRealStage!.Hint(token);

    protected override async Task Begin(bool isFirst)
    {
        var lines = DrawQuestions();
        if (isFirst)
            await intro.GameStart();
        if (IsQuiz)
            await Pause(AfterStory);
        await Cover(true);
        intro.Node.IsSwitchedOn = false;
        await Wait.Until(() => lines.IsCompleted, Lifetime.Token);
        ResetGame();
        SoundLoader.PlayFromKey(readySound);
        Select(0);
        topUI.ShowUI();
        await Cover(false);
        // The child needn't wait for whoever goes on the way.
        sideDirection.StartReady().Forget();
        await Pause(BeforeQuestions);
        await SoundLoader.Quiet(Lifetime.Token);
    }

    protected override void ResetGame()
    {
        base.ResetGame();
        sideDirection.ResetGame();
        CurrentRealStage?.Node.IsSwitchedOn = false;
    }

    protected override async Task<(int Mistakes, bool IsClear)> Ask(int question)
    {
        var isClear = await CurrentRealStage!.GameStart();
        return (CurrentRealStage.WrongCount, isClear);
    }

    protected override async Task Follow(int question, bool isClear)
    {
        sideDirection.PlayCharacterAnimation(isClear ? "Clear" : "Fail");
        // The trumpet tells that a quiz is lost.
        SoundLoader.PlayFromKey(isClear ? KeypadGameSound.mn509_01_clear_repair : IsQuiz ? KeypadGameSound.mn443_turtle_3 : KeypadGameSound.t0003_12_trumpetfail01);
        await Pause(!IsQuiz ? AfterAnswer : isClear ? AfterRightInQuiz : AfterWrongInQuiz);
        await sideDirection.MoveCharacter(isClear);
        if (EndsWith(isClear))
        {
            // Whoever has won a quiz gets to the goal, however often it has slid back.
            if (IsQuiz && isClear)
                await sideDirection.Arrive();
            return;
        }
        await CurrentRealStage!.Leave();
        Select(question + 1);
    }

    protected override void KeepRun(IReadOnlyList<bool> results)
    {
        float[] shares = [.. mathTypeStageCountPairs.Select((_, kind) => (float)_questions.Zip(results).Where(one => one.First.Kind == kind).Average(static one => one.Second ? 1 : 0))];
        SaveUtils.SaveInLecture(_run.After(IsSuccess == true, shares, [.. mathTypeStageCountPairs.Select(static pair => pair.stageCount)]));
    }

    protected override void Retry() => Record();

    /// <summary>Draws the questions of a game. It ends when all that is said of them can be heard.</summary>
    private Task DrawQuestions()
    {
        var usual = mathTypeStageCountPairs.Select(static pair => pair.stageCount).ToArray();
        _run = SaveUtils.LoadFromLecture<KeptRun>() is { } kept && kept.Fits(usual) ? kept : new(usual);
        _questions.Clear();
        var asked = new List<MathQuestion>();
        foreach (var (kind, pair) in mathTypeStageCountPairs.Index())
            for (var i = 0; i < _run.Counts[kind]; i++)
                _questions.Add((kind, pair.draw(asked, i < pair.orders.Count ? pair.orders[i] : ResultType.Random)));
        return Formula.Learn(_questions.SelectMany(one => TypeOf(one.Kind, one.Question).Lines(one.Question)));
    }

    private FennikMathCommon TypeOf(int kind, MathQuestion question) => mathTypeStageCountPairs[kind].type(question);

    private void Select(int next)
    {
        var (kind, question) = _questions[next];
        CurrentRealStage = TypeOf(kind, question);
        CurrentRealStage.GameSetting(question);
    }
}
