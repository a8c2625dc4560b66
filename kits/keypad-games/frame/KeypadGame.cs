using System.Globalization;
using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Modules.Common.Fennik.Arithmetic;

/// <summary>
/// A game of several sums that are typed on a keypad. It leads to the first one, asks them, and ends with a result: a child who has won goes
/// on, any other may try again. What a lecture tells of it, and how it asks, says the class that is derived.
/// </summary>
public abstract class KeypadGame : FennikNormalShareData, IShowsStage, IShowsOnCard
{
    /// <summary>A wrong number stays so long while it is named, and then the right one takes its place.</summary>
    protected internal const float SecondsOfWrong = 1;

    private const float CoverSeconds = 0.5f;

    private static readonly string[] s_corrections = ["That's {0}. Look, the answer is {1}!", "Not {0}. It's {1}!", "You typed {0}. The answer is {1}."];
    private static readonly string[] s_correctedDigits = ["That's {0}. Look, the {2} number is {1}!", "Not {0}. The {2} number is {1}!", "You typed {0}. The {2} number is {1}."];
    private static readonly string[] s_praises = [KeypadGameSound.kr_good_01_2, KeypadGameSound.kr_mn643_na2_01, KeypadGameSound.kr_good_02_2, KeypadGameSound.kr_mm401_na2_03];

    private readonly List<bool> _results = [];
    private int _corrections, _praises;

    /// <summary>The place of the questions, with all that belongs to them.</summary>
    public Node board = null!;

    public FennikMathTopUI topUI = null!;
    public FennikMathKeypad keyPad = null!;
    public FennikArithmeticResult result = null!;

    /// <summary>Hides the change from one part of the game to the next.</summary>
    public CanvasFader fullFade = null!;

    /// <summary>So many right answers win the game.</summary>
    public int correctCountForSuccess;

    /// <summary>
    /// So many wrong answers lose a quiz. It is won as soon as enough are right, asks for as long as neither has happened, and is played once.
    /// 0 for a game in which every question is asked.
    /// </summary>
    public int wrongCountForFail;

    /// <summary>The key of what whoever would lose a quiz with the next mistake hears before it.</summary>
    public string lastChance = KeypadGameSound.kr_mo662_na7_20;

    /// <summary>Whether each game counts as soon as it is over, also when the child goes on with another one. Whoever has finished one keeps that.</summary>
    public bool countsEachGame;

    /// <summary>Whether the story before the questions and the result behind them have their own parts in the child's record.</summary>
    public bool recordsStory;

    /// <summary>Told of each question that begins, and of each that ends with its mistakes.</summary>
    public event Action<int>? QuestionStarted;
    public event Action<int, int>? QuestionEnded;

    /// <summary>Told when what the child has done counts, though the lecture goes on.</summary>
    public event Action? Recorded;

    /// <summary>Whether the last game was won; null before its end.</summary>
    public bool? IsSuccess { get; private set; }

    /// <summary>Whether it ends with enough right or wrong answers.</summary>
    public bool IsQuiz => wrongCountForFail > 0;

    /// <summary>How many questions there are; a quiz may end earlier.</summary>
    public abstract int QuestionCount { get; }

    /// <summary>The key of what leads on from a question that was answered wrong. It isn't counted yet.</summary>
    internal string WordToNext => IsQuiz && CurStage - RightCount + 2 == wrongCountForFail ? lastChance : KeypadGameSound.kr_mo662_na7_20;

    /// <summary>The question that is asked, or comes next.</summary>
    protected int CurStage => _results.Count;

    /// <summary>The sum that is asked, with its board; null before the first one.</summary>
    protected abstract Node? Sum { get; }

    /// <summary>How long the cover takes that hides the questions, and shows the result.</summary>
    protected virtual float SecondsToResult => CoverSeconds;

    /// <summary>Who goes on with each answer, if anybody does.</summary>
    protected virtual IEnumerable<Node> Company => [];

    /// <summary>A quiz has marks only for what must be right.</summary>
    protected int MarkCount => IsQuiz ? correctCountForSuccess : QuestionCount;

    private int RightCount => _results.Count(static isClear => isClear);

    private int CurMark => IsQuiz ? RightCount : CurStage;

    /// <summary>Whether all is asked, and only the result is left.</summary>
    internal bool IsOver => EndsAt(RightCount, CurStage - RightCount);

    // Each question is a row of its own for whoever looks on; the result comes after the last.
    int IShowsStage.StageNow => currentStage is { IsCompleted: false } ? CurStage : -1;

    Node? IShowsOnCard.OnCard => Sum;

    IEnumerable<Node> IShowsOnCard.WithIt => Company;

    IEnumerable<Node> IShowsOnCard.NotOnCard => [keyPad.Node, topUI.Node];

    bool IShowsOnCard.IsWorthShowing => Sum is not null;

    public override void AfterInitialize()
    {
        topUI.SetInit(MarkCount);
        board.IsSwitchedOn = false;
    }

    public override void StageStart(FennikNormalStage stage)
    {
        base.StageStart(stage);
        Play().Forget();
    }

    public override Task? Hint(CancellationToken token) => HelpWithQuestion(token);

    /// <summary>Counts an answer for the record.</summary>
    protected internal void Count(bool isRight)
    {
        if (isRight)
            currentStage?.Hit();
        else
            AddFailCount();
    }

    /// <summary>Praises a right answer, in other words than the last one.</summary>
    protected internal Task Praise() => Pause(SoundLoader.PlayFromKey(s_praises[_praises++ % s_praises.Length]));

    /// <summary>Tells a child which number it has typed, and which one is right.</summary>
    /// <param name="color">The color of the digit, where it is only a part of the answer. Seventy-six and twelve don't make eight.</param>
    protected internal async Task Correct(string typed, string right, string color = "")
    {
        var ways = color.Length > 0 ? s_correctedDigits : s_corrections;
        var line = string.Format(null, ways[_corrections++ % ways.Length], InWords(typed), InWords(right), color);
        await Tell(line);

        static string InWords(string number) => NumberWords.Of(int.Parse(number, CultureInfo.InvariantCulture));
    }

    /// <summary>Says a sentence that is known only now, to its end.</summary>
    protected internal async Task Tell(string sentence) => await Pause(SoundLoader.PlayFromKey(await SoundLoader.Join(sentence)));

    /// <summary>Leads to the first question.</summary>
    /// <param name="isFirst">Whether the lecture has just begun; else the child tries again.</param>
    protected abstract Task Begin(bool isFirst);

    /// <summary>Asks a question; gives the wrong answers to it, and whether it was solved.</summary>
    protected abstract Task<(int Mistakes, bool IsClear)> Ask(int question);

    /// <summary>What comes of it, until the next question can be asked. Its mark is on its way.</summary>
    protected abstract Task Follow(int question, bool isClear);

    /// <summary>Keeps for this child what the game means for the next one.</summary>
    protected abstract void KeepRun(IReadOnlyList<bool> results);

    /// <summary>Shows or hides what a child who hesitates needs for the question.</summary>
    protected abstract Task HelpWithQuestion(CancellationToken token);

    /// <summary>The child tries again.</summary>
    protected virtual void Retry() { }

    /// <summary>Whether the game is over with this answer.</summary>
    protected internal bool EndsWith(bool isClear) => EndsAt(RightCount + (isClear ? 1 : 0), CurStage - RightCount + (isClear ? 0 : 1));

    protected void Record() => Recorded?.Invoke();

    /// <summary>Sets the board for a new game.</summary>
    protected virtual void ResetGame()
    {
        result.ResetGame();
        board.IsSwitchedOn = true;
        topUI.ResetGame();
        _results.Clear();
    }

    protected Task Cover(bool isCovered, float seconds = CoverSeconds) => (isCovered ? fullFade.FadeIn(seconds) : fullFade.FadeOut(seconds)).Finished(Lifetime.Token);

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);

    private async Task Play()
    {
        for (var isFirst = true; isFirst || await result.ShowResult(); isFirst = false)
        {
            if (!isFirst)
                Retry();
            await Begin(isFirst);
            while (!IsOver)
                await AskNext();
            IsSuccess = RightCount >= correctCountForSuccess;
            KeepRun(_results);
            if (countsEachGame)
                Record();
            await Cover(true, SecondsToResult);
            board.IsSwitchedOn = false;
            result.SetResult(IsSuccess == true, IsQuiz ? [.. Enumerable.Range(0, MarkCount).Select(mark => mark < RightCount)] : _results);
            await Cover(false, SecondsToResult);
        }
        CurStageClear();
    }

    private bool EndsAt(int right, int wrong) => IsQuiz ? right == correctCountForSuccess || wrong == wrongCountForFail : right + wrong == QuestionCount;

    private async Task AskNext()
    {
        var question = CurStage;
        QuestionStarted?.Invoke(question);
        topUI.SetCurrentMark(CurMark);
        var (mistakes, isClear) = await Ask(question);
        QuestionEnded?.Invoke(question, mistakes);
        if (isClear || !IsQuiz)
            topUI.AddMark(isClear, CurMark).Forget();
        await Follow(question, isClear);
        _results.Add(isClear);
    }
}
