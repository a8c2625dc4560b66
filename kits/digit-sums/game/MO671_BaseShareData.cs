using System.Globalization;

namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>
/// A game of sums that are typed digit by digit, the ones first. Each digit is asked for once: whoever is wrong sees the right one.
/// Somebody goes along with the child, and what he does at each digit says the class that is derived.
/// </summary>
public abstract class MO671_BaseShareData : KeypadGame, IKnowsNextMoves
{
    private const float ShakeSeconds = 0.7f, SeeSeconds = 0.5f, LookSeconds = 1.5f;

    private static readonly Vector2 s_shake = new(20);

    private IReadOnlyList<MO686_QuizInfo> _sums = [];
    private MO671_TypeItem? _panel;
    private string? _expected;

    /// <summary>Ends when it has been said why the last digit was wrong.</summary>
    private Task _reason = Task.CompletedTask;

    /// <summary>What is asked now, which whoever waits hears again: the sum and its ones, then its tens.</summary>
    private string[] _asked = [];

    /// <summary>Which sums there are.</summary>
    public SumPlan dataManager = null!;

    public SumSounds sounds = new();

    /// <summary>Where the sums stand.</summary>
    public Rect panelRoom;

    /// <summary>Flies about a right digit.</summary>
    public ParticleSystem successParticle = null!;

    public override int QuestionCount => dataManager.Count;

    protected sealed override Node? Sum => _panel is { IsAlive: true } ? _panel.Node : null;

    // A wrong digit is wiped away first.
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _expected is { } digit && IsOpen ? [new Move.Tap(keyPad.NextButton(digit))] : [];

    IEnumerable<Move> IKnowsNextMoves.Mistakes() => _expected is { } digit && IsOpen ? keyPad.Mistakes(digit) : [];

    /// <summary>Tells the story, until the first sum can come.</summary>
    protected abstract Task Greet();

    /// <summary>The friend is where he was at the first sum.</summary>
    protected abstract void Restart();

    /// <summary>The friend goes on, to the next digit.</summary>
    protected abstract Task Ready();

    /// <summary>The key of how the answers are typed, which is said when the first sum is there.</summary>
    protected virtual string HowToType => "";

    /// <summary>Whether the keypad stays from one sum to the next.</summary>
    protected virtual bool KeepsKeypad => false;

    /// <summary>What the friend does at a right digit.</summary>
    protected abstract Task Succeed();

    /// <summary>What he does at a wrong one.</summary>
    protected abstract Task Fail();

    /// <summary>What he does when the right digit has taken the place of a wrong one.</summary>
    protected virtual Task GoOn() => Task.CompletedTask;

    /// <summary>How long after a right digit it sparkles.</summary>
    protected virtual float SecondsToSparkle => 0;

    /// <summary>What he does when a sum is done, while its star flies up.</summary>
    protected virtual Task Leave() => Task.CompletedTask;

    /// <summary>The last sum is done.</summary>
    protected virtual Task Arrive() => Task.CompletedTask;

    protected override async Task Begin(bool isFirst)
    {
        _sums = dataManager.Next();
        var lines = Formula.Learn(_sums.SelectMany(static sum => new[] { LineOf(sum), SolvedLineOf(sum) }));
        if (isFirst)
        {
            ResetGame();
            await Greet();
        }
        else
        {
            await Cover(true);
            ResetGame();
            Restart();
            await Cover(false);
        }
        topUI.ShowUI();
        await Wait.Until(() => lines.IsCompleted, Lifetime.Token);
    }

    protected override async Task<(int Mistakes, bool IsClear)> Ask(int question)
    {
        _panel = MO671_TypeItem.Add(board, _sums[question], panelRoom);
        SoundLoader.PlayFromKey(sounds.Start);
        // Many write the answer as one reads it. Whoever adds in place of taking away finds 18 for 13 - 5, and the eight alone would be right.
        keyPad.whyTwo = typed => _panel.answerIndex == 0 && typed == $"{_panel.Sum.Answer}" ? KeypadGameSound.OnesFirst
            : !_panel.Sum.IsPlus && typed == $"{_panel.Sum.Numbers.Sum()}" ? KeypadGameSound.GetsSmaller : null;
        keyPad.Show();
        _panel.FadeOn(true);
        var friend = Ready();
        var sum = LineOf(_panel.Sum);
        _asked = _panel.Sum.Answer > 9 ? [sum, KeypadGameSound.OnesOnTheRight] : [sum];
        // Whoever sees the answer needn't hear the question to its end.
        TellHow(_asked, SoundLoader.PlayFromKey(sum), friend).Forget();
        await friend;
        _panel.QuizItemSet();
        SoundLoader.PlayFromKey(sounds.Asked);
        var mistakes = 0;
        while (true)
        {
            if (!await AskDigit())
                mistakes++;
            if (_panel.IsDone)
                break;
            await Ready();
            _asked = [KeypadGameSound.AndTens];
            AskForTens(_asked).Forget();
        }
        await _reason;
        if (!KeepsKeypad || question + 1 == QuestionCount)
            keyPad.Hide();
        await Pause(SoundLoader.PlayFromKey(SolvedLineOf(_panel.Sum)));
        if (sounds.TellsFirst)
            await Pause(TellResult(question, mistakes == 0));
        return (mistakes, mistakes == 0);
    }

    protected override async Task Follow(int question, bool isClear)
    {
        dataManager.SetSuccessData(question, isClear);
        SoundLoader.PlayFromKey(isClear ? sounds.Solved : sounds.Failed);
        var left = Leave();
        await Pause(MathF.Max(LookSeconds, sounds.TellsFirst ? 0 : TellResult(question, isClear)));
        await left;
        if (question + 1 == QuestionCount)
            await Arrive();
        await _panel!.FadeOn(false).Finished(Lifetime.Token);
        _panel.Node.Destroy();
    }

    protected override void KeepRun(IReadOnlyList<bool> results) => dataManager.Finish(results);

    /// <summary>Lets the keys swell that can be pressed now, and asks again. Where a digit is typed, the hand shows the tick.</summary>
    protected override async Task HelpWithQuestion(CancellationToken token)
    {
        keyPad.FocusAllButtons();
        if (keyPad.IsFull)
            HandGuideUtils.Click(HandGuide, keyPad.Tick.Position);
        await SoundLoader.Quiet(token);
        // What is typed needs no question any more.
        foreach (var line in keyPad.IsFull ? [KeypadGameSound.TouchTick] : _asked)
            await SoundLoader.Say(line, token);
    }

    /// <summary>Praises the child, or comforts it; gives the length in seconds.</summary>
    private float TellResult(int question, bool isClear)
    {
        var lines = isClear ? sounds.SolvedLines : question + 1 == QuestionCount ? sounds.LastFailedLines : sounds.FailedLines;
        return lines.Count > 0 ? SoundLoader.PlayFromKey(lines[question % lines.Count]) : 0;
    }

    /// <summary>Says after the question how its answer is typed, or which digit comes first. Whoever types already needs none of that.</summary>
    private async Task TellHow(string[] asked, float seconds, Task friend)
    {
        await Task.WhenAll(Pause(seconds), friend);
        await Wait.NextFrame(Lifetime.Token);
        if (_asked != asked || !IsOpen || keyPad.Typed.Length > 0)
            return;
        if (!keyPad.IsExplained && HowToType.Length > 0)
            keyPad.Explain(HowToType).Forget();
        else if (asked is [_, var ones])
            SoundLoader.PlayFromKey(ones);
    }

    /// <summary>Whoever has typed them while the ones were praised, or before the reason of a mistake was told, needs no question.</summary>
    private async Task AskForTens(string[] asked)
    {
        await Task.WhenAll(_reason, Wait.NextFrame(Lifetime.Token));
        await Wait.EndOfFrame(Lifetime.Token);
        if (_asked == asked && IsOpen && keyPad.Typed.Length == 0)
            SoundLoader.PlayFromKey(KeypadGameSound.AndTens);
    }

    private async Task<bool> AskDigit()
    {
        var panel = _panel!;
        panel.QuizItemSet();
        var right = panel.Expected;
        var typed = await Type(panel);
        var isRight = typed == right;
        Count(isRight);
        await (isRight ? ShowRight(panel) : ShowWrong(panel, typed, right));
        return isRight;
    }

    private async Task<string> Type(MO671_TypeItem panel)
    {
        _expected = panel.Expected;
        var typing = keyPad.Read(digits: 1, digit => digit == panel.Expected, Show);
        IsOpen = true;
        var typed = await typing;
        (_expected, IsOpen, _reason) = (null, false, Task.CompletedTask);
        SoundLoader.StopNarration();
        HandGuide?.Stop();
        return typed;

        // Whoever types needs no question any more.
        void Show(string digits)
        {
            panel.CurrentNumberSet(digits);
            if (digits.Length > 0 && Array.Exists(_asked, SoundLoader.IsSaying))
                SoundLoader.StopNarration();
        }
    }

    private async Task ShowRight(MO671_TypeItem panel)
    {
        var friend = Succeed();
        if (sounds.FollowsDigit)
        {
            panel.GetAnswerObj().Pulse(1.2f, SeeSeconds);
            await Pause(SeeSeconds);
        }
        Play(sounds.Right);
        Sparkle(panel.GetAnswerObj().Position).Forget();
        panel.AnswerNumberSet();
        await Pause(SeeSeconds);
        if (sounds.Praises)
            await Praise();
        await friend;
    }

    private async Task ShowWrong(MO671_TypeItem panel, string typed, string right)
    {
        if (!sounds.FollowsDigit)
            Play(sounds.Wrong);
        var (friend, color) = (Fail(), panel.Sum.Answer < 10 ? "" : panel.answerIndex == 0 ? "blue" : "orange");
        panel.GetAnswerObj().ShakePlace(s_shake, count: 20);
        await Pause(ShakeSeconds);
        if (sounds.FollowsDigit)
            Play(sounds.Wrong);
        // The next digit can be typed meanwhile.
        var number = int.Parse(typed, CultureInfo.InvariantCulture);
        _reason = (panel.answerIndex == 0 ? SumMistake.ReasonFor(panel.Sum, number) : SumMistake.ReasonForWrongTens(panel.Sum, number)) is { } way ? Tell(way)
            : color.Length == 0 || panel.Sum.CrossesTen ? Correct(typed, right, color)
            : SumMistake.ReasonForColumn(panel.Sum, panel.answerIndex, number) is { } column ? Tell(column)
            : SayTens(right);
        await Pause(SecondsOfWrong);
        SoundLoader.PlayFromKey(sounds.Shown);
        panel.AnswerNumberSet();
        await friend;
        await GoOn();
    }

    /// <summary>Who has taken the ones from the tens as well, or added them there, hears that nothing happens to the tens.</summary>
    private Task SayTens(string tens) =>
        Tell(tens == "1" ? "There's still one ten." : $"There are still {NumberWords.Of(int.Parse(tens, CultureInfo.InvariantCulture))} tens.");

    private async Task Sparkle(Vector3 place)
    {
        await Pause(SecondsToSparkle);
        successParticle.PlayOnce(place);
    }

    /// <summary>What is said of a sum: "Nine and five make how many?"</summary>
    private static string LineOf(MO686_QuizInfo sum) => $"{sum.expression} = ?";

    private static string SolvedLineOf(MO686_QuizInfo sum) => $"{sum.expression} = {sum.Answer}";

    private static void Play(IReadOnlyList<string> keys)
    {
        foreach (var key in keys)
            SoundLoader.PlayFromKey(key);
    }
}
