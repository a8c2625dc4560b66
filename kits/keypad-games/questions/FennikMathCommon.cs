namespace Tovana.Contents.Math.Fennik;

/// <summary>
/// One kind of question: a sum whose answer is found step by step. A kind says how it is written and in which order its numbers are
/// asked for; typing, judging and showing what is right are the same for all. Each number is asked once: whoever is wrong sees the right one.
/// </summary>
/// <param name="sign">Whether the numbers are added or taken away.</param>
public abstract partial class FennikMathCommon(string sign) : Component, IKnowsNextMoves
{
    private const float MarkedSize = 1.15f, FoundSize = 1.4f, SecondsToSee = 1, BeforeSum = 1, MoveSeconds = 0.5f, NameSeconds = 0.6f;

    private const int TouchesShown = 2;

    private static readonly Vector2 s_shake = new(20);
    private static readonly string[] s_glad = ["correct", "clear"], s_sorry = ["wrong", "surprise"];

    private KeypadGame _game = null!;
    private ParticleSystem _correctEffect = null!;
    private bool _isClear;
    private string? _expected, _question;
    private int _touches;

    /// <summary>Where the sum stands at first, and where it makes room for the keypad.</summary>
    public Vector2 restPlace, workingPlace;

    /// <summary>How large it is written.</summary>
    public float size = 1.35f;

    /// <summary>How long a wrong answer stays, once it has been shaken.</summary>
    public float secondsOfWrong = KeypadGame.SecondsOfWrong;

    /// <summary>Who is glad or sorry at each answer, if anybody is.</summary>
    public SkeletonRenderer? gameCharacterAnimator;

    /// <summary>Wrong answers to the question that is asked.</summary>
    public int WrongCount { get; private set; }

    /// <summary>What the sum is written on; null before the first one.</summary>
    public Node? Board { get; private set; }

    /// <summary>The numbers of the question.</summary>
    protected MathQuestion Numbers { get; private set; }

    /// <summary>Asks for the answer: "8 + 5 = ?".</summary>
    protected string Question => $"{Terms(Numbers)} = ?";

    /// <summary>The numbers as they are read, the answer last.</summary>
    protected abstract IReadOnlyList<Node> Parts { get; }

    /// <summary>Whether its numbers are added.</summary>
    protected bool IsPlus => sign == "+";

    private string Sum => SumOf(Numbers);

    private FennikMathKeypad KeyPad => _game.keyPad;

    /// <summary>All sums that are said when this is asked.</summary>
    public IEnumerable<string> Lines(MathQuestion question) => Steps(question).Append($"{Terms(question)} = ?").Append(SumOf(question));

    /// <summary>Shows a new question, and nothing of its answer.</summary>
    public void GameSetting(MathQuestion question)
    {
        Board?.Destroy();
        Numbers = question;
        var board = Write(Sum);
        // It makes room later on, and its posts with it: they still have to come from below the screen then.
        board.OnPostsFrom((-Backdrop.Height / 2) - (workingPlace - restPlace).Y);
        Board = board.Node.Parent;
        Node.IsSwitchedOn = true;
    }

    /// <summary>Asks the question; true when its answer was typed without a mistake.</summary>
    public async Task<bool> GameStart()
    {
        (WrongCount, _isClear) = (0, true);
        SoundLoader.PlayFromKey(KeypadGameSound.mn452_insectsuccess_05);
        await Pause(BeforeSum);
        await Solve();
        await Close();
        return _isClear;
    }

    /// <summary>Makes place for the next question.</summary>
    public Task Leave() => Board!.ExFadeActive(false, MoveSeconds).Finished(Lifetime.Token);

    /// <summary>Says once more what is asked and shows where it is typed, or asks for the tick that is still missing.</summary>
    public async Task Hint(CancellationToken token)
    {
        if (_expected is not null)
            KeyPad.FocusAllButtons();
        if (KeyPad.IsFull)
            HandGuideUtils.Click(_game.HandGuide, KeyPad.Last.Key.Position);
        foreach (var number in Node.FindAll<NumberBox>(Among.Active).Where(static number => number.IsAsked))
            Staticfunction_Fennik.GuideScaleYoYo(number.Node, MarkedSize);
        if ((KeyPad.IsFull ? KeyPad.Last.Line : _question) is { } line)
            await Wait.Seconds(SoundLoader.SayInFull(line), token);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _expected is { } number && _game.IsOpen ? [new Move.Tap(KeyPad.NextButton(number))] : [];

    IEnumerable<Move> IKnowsNextMoves.Mistakes() => _expected is { } number && _game.IsOpen ? KeyPad.Mistakes(number) : [];

    protected override void OnCreate()
    {
        _game = Node.FindAbove<KeypadGame>()!;
        _correctEffect = Node.Effect(Particles.Burst);
        _correctEffect.Node.IsSwitchedOn = false;
        Node.IsSwitchedOn = false;
    }

    /// <summary>Writes the sum at its place of rest, with all that belongs to it, and gives back its board.</summary>
    protected abstract SpriteRenderer Write(string sum);

    /// <summary>The smaller sums that are said on the way to the answer.</summary>
    protected virtual IEnumerable<string> Steps(MathQuestion question) => [];

    /// <summary>The key of what is said where a part of the answer was wrong; empty where the child hears which number is right.</summary>
    protected virtual string WhyOf(NumberBox number, string right) => "";

    /// <summary>The sentence that helps whoever has typed a wrong number; null where the child hears which one is right.</summary>
    protected virtual string? ReasonFor(string typed) => null;

    /// <summary>The smaller sum that leads to a part of the answer, such as "0 + 7 = 7", where that isn't one of the steps; empty where none does.</summary>
    protected virtual string WayTo(NumberBox number, string right) => "";

    /// <summary>The key of what is said where a digit finds no room behind the right answer; empty where nothing has to be.</summary>
    protected virtual string WhyTooMuch(NumberBox number, string typed) => "";

    /// <summary>The key of what is said to whoever types two digits where there is room for one.</summary>
    protected virtual string JustOne(NumberBox number) => KeypadGameSound.OneNumber;

    /// <summary>Asks for one number after the other.</summary>
    protected abstract Task Solve();

    /// <summary>What two numbers make, or what one leaves of the other.</summary>
    protected int Reckon(int first, int second) => IsPlus ? first + second : first - second;

    /// <summary>Asks for that: "3 + 4 = ?".</summary>
    protected string AskFor(int first, int second) => $"{first} {sign} {second} = ?";

    /// <summary>
    /// Asks the question, and waits until the child has touched a number, which it can do at once. The hand shows which one, and the first times a line says
    /// so, too.
    /// </summary>
    /// <param name="other">The one that stays whole.</param>
    /// <param name="whyNot">The key of what whoever touches that one hears.</param>
    protected async Task Touch(string task, NumberBox number, NumberBox other, string whyNot)
    {
        var (isTouched, isNew) = (false, _touches++ < TouchesShown);
        Node? glass = null;
        number.IsAsked = true;
        number.OnClick += Take;
        Open(task, isSaid: false);
        Point().Forget();
        await Wait.Until(() => isTouched, Lifetime.Token);
        glass?.Destroy();

        async Task Point()
        {
            if (!isNew)
                Lead();
            await Tell(Question);
            if (isTouched)
                return;
            if (isNew)
            {
                Lead();
                Say(task, isTyped: false).Forget();
            }
            HandGuideUtils.Click(_game.HandGuide, number.Node.ExGetSeenMiddle());
        }

        // Nobody is told that a number is the wrong one before it could know which one is meant.
        void Lead()
        {
            number.Node.Pulse(FoundSize);
            glass = Cover(other, whyNot);
        }

        void Take(PointerEvent pointer, ClickableObject thing)
        {
            number.OnClick -= Take;
            (isTouched, number.IsAsked) = (true, false);
            CloseGate();
            number.Node.Pulse(FoundSize);
            SoundLoader.PlayFromKey(KeypadGameSound.mo503_03_touch);
        }
    }

    /// <summary>The sum moves up, so that there is room below it.</summary>
    protected Task MakeRoom() => Board!.MoveLocalTo(workingPlace, MoveSeconds).Finished(Lifetime.Token);

    /// <summary>Asks for a number, lets the child type it, and shows what is right.</summary>
    /// <param name="question">Says what is asked.</param>
    /// <param name="isResult">Whether it belongs to the answer of the sum; else a mistake is forgiven.</param>
    /// <param name="meant">The numbers that lead to it.</param>
    protected async Task Ask(NumberBox number, string question, bool isResult, params IReadOnlyList<NumberBox> meant)
    {
        var (right, digit) = (number.Text, number.Digit);
        Mark(meant);
        number.Show(TileLook.Asked);
        number.Node.Pulse(FoundSize);
        KeyPad.Show();
        _expected = right;
        KeyPad.whyTooMuch = typed => WhyTooMuch(number, typed);
        KeyPad.justOne = JustOne(number);
        KeyPad.whyTwo = typed => WhyTwo(question, typed);
        var typing = KeyPad.Read(right.Length, typed => typed == right, typed =>
        {
            // One sees that a digit is still missing.
            number.Write(typed.Length > 0 ? typed.PadRight(right.Length, '?') : right, digit);
            number.Show(typed.Length > 0 ? TileLook.Marked : TileLook.Asked);
        });
        Open(question, isTyped: true);
        Name(meant).Forget();
        var typed = await typing;
        CloseGate();
        KeyPad.Hide();
        await Reveal(number, right, digit, typed, isResult, Steps(Numbers).Contains(question) ? question.Replace("?", right) : WayTo(number, right));
    }

    /// <summary>Some add in place of taking away, and find 14 for 9 - 5; others type the whole number or answer where only a part is asked for.</summary>
    private string? WhyTwo(string question, string typed)
    {
        string[] signs = question.Split(' ');
        return signs is [var first, "-", var second, "=", "?"] && int.TryParse(first, out var one) && int.TryParse(second, out var other) && typed == $"{one + other}" ? KeypadGameSound.GetsSmaller
            : signs[0] == typed || Sum.EndsWith($" {typed}", StringComparison.Ordinal) ? KeyPad.justOne
            : null;
    }

    /// <summary>Says a line while some numbers of the sum show that they are meant.</summary>
    protected async Task Tell(string line, params IReadOnlyList<NumberBox> meant)
    {
        Mark(meant);
        foreach (var number in meant)
            number.Node.Pulse(MarkedSize);
        await Pause(SoundLoader.PlayFromKey(line));
    }

    protected Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);

    /// <summary>Opens the child's turn, and says what is asked.</summary>
    /// <param name="isSaid">Else only whoever waits hears it.</param>
    private void Open(string question, bool isTyped = false, bool isSaid = true)
    {
        (_question, _game.IsOpen) = (question, true);
        if (isSaid)
            Say(question, isTyped).Forget();
    }

    /// <summary>Whoever doesn't type yet hears the first time how that is done, too.</summary>
    private async Task Say(string question, bool isTyped)
    {
        await Pause(SoundLoader.PlayFromKey(question));
        if (isTyped && !KeyPad.IsExplained && _question == question && KeyPad.Typed.Length == 0)
            await KeyPad.Explain(KeypadGameSound.HowToType);
    }

    private void CloseGate()
    {
        _game.IsOpen = false;
        // Whoever has answered needn't hear out what is asked, nor how one types.
        SoundLoader.StopNarration();
        _game.HandGuide?.Stop();
        (_expected, _question) = (null, null);
    }

    private string Terms(MathQuestion question) =>
        $"{question.First} {sign} {question.Second}{(question.Third > 0 ? $" {sign} {question.Third}" : "")}";

    private string SumOf(MathQuestion question) => $"{Terms(question)} = {Reckon(Reckon(question.First, question.Second), question.Third)}";
}
