using Tovana.Common.Script.BaseFramework.Etc;
using static Tovana.Modules.Common.Fennik.Staticfunction_Fennik;

namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>
/// A game of several sums that are typed on a keypad. It tells the story, draws the questions and asks them, lets somebody climb with each
/// right one, and ends with a result: a child who has won goes on, any other may try again.
/// </summary>
public sealed class FennikArithmeticStageController : FennikNormalShareData, IShowsStage
{
    private const float CoverSeconds = 0.5f, BeforeQuestions = 1, AfterAnswer = 1.5f;

    private readonly List<(int Kind, MathQuestion Question)> _questions = [];
    private readonly List<bool> _results = [];
    private KeptRun _run = new([]);

    /// <summary>The place of the questions, with all that belongs to them.</summary>
    public Node board = null!;

    public FennikArithmeticIntro intro = null!;
    public FennikMathTopUI topUI = null!;
    public FennikMathKeypad keyPad = null!;
    public FennikArithmeticMiniMap sideDirection = null!;
    public FennikArithmeticResult result = null!;

    /// <summary>Hides the change from the story to the questions, and from them to the result.</summary>
    public CanvasFader fullFade = null!;

    /// <summary>The kinds of questions, in the order in which they come.</summary>
    public IReadOnlyList<MathTypeStageCountPair> mathTypeStageCountPairs = [];

    /// <summary>So many right answers win the game.</summary>
    public int correctCountForSuccess;

    /// <summary>Said before the first question.</summary>
    public string readySound = KeypadGameSound.kr_mo662_na7_06;

    /// <summary>Told of each question that begins, and of each that ends with its mistakes.</summary>
    public event Action<int>? QuestionStarted;
    public event Action<int, int>? QuestionEnded;

    /// <summary>Told when the child begins anew.</summary>
    public event Action? Retried;

    /// <summary>Whether the last game was won; null before its end.</summary>
    public bool? IsSuccess { get; private set; }

    public int QuestionCount => mathTypeStageCountPairs.Sum(static pair => pair.stageCount);

    private int CurStage => _results.Count;

    private FennikMathCommon? CurrentRealStage { get; set; }

    // Each question is a row of its own for whoever looks on; the result comes after the last.
    int IShowsStage.StageNow => currentStage is { IsCompleted: false } ? CurStage : -1;

    public override void AfterInitialize()
    {
        topUI.SetInit(QuestionCount);
        sideDirection.SetInit(QuestionCount);
        board.IsSwitchedOn = false;
    }

    public override void StageStart(FennikNormalStage stage)
    {
        base.StageStart(stage);
        Play().Forget();
    }

    public override Task? Hint(CancellationToken token) => CurStage == _questions.Count ? result.Hint(token) : CurrentRealStage!.Hint(token);

    /// <summary>Counts an answer for the record.</summary>
    internal void Count(bool isRight)
    {
        if (isRight)
            currentStage?.Hit();
        else
            AddFailCount();
    }

    private async Task Play()
    {
        var lines = DrawQuestions();
        await intro.GameStart();
        while (true)
        {
            await Cover(true);
            intro.Node.IsSwitchedOn = false;
            await Wait.Until(() => lines.IsCompleted, Lifetime.Token).OrThrow();
            ResetGame();
            await AskAll();
            KeepRun();
            await Cover(true);
            board.IsSwitchedOn = CurrentRealStage!.Node.IsSwitchedOn = false;
            result.SetResult(IsSuccess == true, _results);
            await Cover(false);
            if (!await result.ShowResult())
                break;
            Retried?.Invoke();
            lines = DrawQuestions();
        }
        CurStageClear();
    }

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

    private void ResetGame()
    {
        result.ResetGame();
        board.IsSwitchedOn = true;
        topUI.ResetGame();
        sideDirection.ResetGame();
        _results.Clear();
    }

    private async Task AskAll()
    {
        SoundLoader.PlayFromKey(readySound);
        SelectCurrentStage();
        topUI.ShowUI();
        await Cover(false);
        await sideDirection.StartReady();
        await Pause(BeforeQuestions);
        while (true)
        {
            await AskCurrent();
            if (CurStage == _questions.Count)
                return;
            await CurrentRealStage!.Leave();
            SelectCurrentStage();
        }
    }

    private void SelectCurrentStage()
    {
        var (kind, question) = _questions[CurStage];
        CurrentRealStage = TypeOf(kind, question);
        CurrentRealStage.GameSetting(question);
        topUI.SetCurrentMark(CurStage);
    }

    private async Task AskCurrent()
    {
        QuestionStarted?.Invoke(CurStage);
        var isClear = await CurrentRealStage!.GameStart();
        QuestionEnded?.Invoke(CurStage, CurrentRealStage.WrongCount);
        topUI.AddMark(isClear, CurStage).Forget();
        sideDirection.PlayCharacterAnimation(isClear ? "Clear" : "Fail");
        SoundLoader.PlayFromKey(isClear ? KeypadGameSound.mn509_01_clear_repair : KeypadGameSound.t0003_12_trumpetfail01);
        await Pause(AfterAnswer);
        await sideDirection.MoveCharacter(isClear);
        _results.Add(isClear);
    }

    /// <summary>Judges the game, and keeps for this child what it means for the next one.</summary>
    private void KeepRun()
    {
        IsSuccess = _results.Count(static isClear => isClear) >= correctCountForSuccess;
        float[] shares = [.. mathTypeStageCountPairs.Select((_, kind) => (float)_questions.Zip(_results).Where(one => one.First.Kind == kind).Average(static one => one.Second ? 1 : 0))];
        SaveUtils.SaveInLecture(_run.After(IsSuccess.Value, shares, [.. mathTypeStageCountPairs.Select(static pair => pair.stageCount)]));
    }

    private Task Cover(bool isCovered) => (isCovered ? fullFade.FadeIn(CoverSeconds) : fullFade.FadeOut(CoverSeconds)).Finished(Lifetime.Token).OrThrow();

    private Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token).OrThrow();
}
