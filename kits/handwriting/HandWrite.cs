namespace Tovana.Modules.HandWriting;

/// <summary>
/// Lets the child give a number, or one of &lt;, &gt; and =: written with the finger, or on keys, as it likes. It reads, judges, counts
/// and helps. The stage above it asks, and says what comes of an answer.
/// </summary>
public sealed class HandWrite : Component, IKnowsNextMoves, IShowsOnCard
{
    private const int MissesBetweenHelps = 3, Guided = 6;
    private const float Rest = 0.5f, ShownSeconds = 1, UntilReason = 1;

    public HandWrite_Write write = null!;
    public HandWrite_Keypad keypad = null!;

    /// <summary>They lead from the pad to the keys and back.</summary>
    public Node inputKeyPadButton = null!, inputWriteButton = null!;

    public Node eraserButton = null!, successButton = null!;

    /// <summary>What helps after the third mistake on the pad, unless the last answer couldn't be read; the way to the keys, unless the lecture has a better idea.</summary>
    public Func<Task>? firstHelp;

    private int _reminders, _typedWrong;
    private bool _isSolved;

    /// <summary>Told of an answer that was wrong, as the child has given it; empty where the pad itself says why.</summary>
    public event Action<string>? OnWrong;

    public string Answer { get; private set; } = "";

    IEnumerable<Node> IShowsOnCard.NotOnCard => [Node];

    public bool IsKeypad => keypad.Node.IsSwitchedOn;

    /// <summary>Whether the last answer couldn't be read, or only its writing was wrong.</summary>
    public bool IsUnread { get; private set; }

    /// <summary>Whether a sign is asked for, such as ">".</summary>
    private bool IsSign => Answer.Length > 0 && !char.IsDigit(Answer[0]);

    private string WriteIt => IsSign ? HandWriting_SoundKey.writeSign : HandWriting_SoundKey.kr_mn644_na2_18;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private ShareData? Share => Node.FindAbove<ShareData>();

    private bool IsOpen => Interact.Above(Node) is { CanInteractAndNotInteracting: true };

    /// <summary>Opens the child's turn, until it has given this answer.</summary>
    public async Task Ask(string answer)
    {
        (Answer, _isSolved) = (answer, false);
        Share?.MindSet?.Reset();
        Clear();
        keypad.Init(answer);
        Stage.OpenTurn();
        await Wait.Until(() => _isSolved, Lifetime.Token);
    }

    /// <summary>Comes up from below, where the lecture has hidden it, asks, and goes down again.</summary>
    /// <param name="rightKey">What is heard of the right answer.</param>
    public async Task AskFromBelow(string answer, string rightKey)
    {
        await Node.RiseToWriteOn(Lifetime.Token);
        await Ask(answer);
        SoundLoader.PlayFromKey(rightKey);
        Node.Effect(Particles.Burst, order: 60).PlayOnce(write.Node.Position);
        await Wait.Seconds(ShownSeconds, Lifetime.Token);
        await Node.SinkBelow(Lifetime.Token);
        Clear();
    }

    /// <summary>Ends when a mistake has been explained: the lecture does so at once, or else the stage as soon as the turn is open again and no finger writes.</summary>
    public static async Task HearReason(CancellationToken token)
    {
        await Wait.Seconds(UntilReason, token);
        await Wait.While(static () => Game.Current.Input.IsDown(), token);
        await Wait.NextFrame(token);
        await SoundLoader.Quiet(token);
    }

    /// <summary>An empty pad.</summary>
    public void Clear()
    {
        write.Clear();
        write.Show("", isGuide: false);
        SetInputType(isKeypad: false);
    }

    /// <summary>Reminds a child who hesitates of what comes next: the question, how to answer it, or the button when it has written.</summary>
    public async Task Remind(string questionKey, CancellationToken token)
    {
        if (!IsKeypad && write.IsWrite)
        {
            await SoundLoader.Say(HandWriting_SoundKey.kr_mn644_na2_12, token);
            await Point(successButton, token);
            return;
        }
        // Who does nothing at all sees the answer, and can trace it.
        if (!IsKeypad && Stage.NeedsAnswer)
        {
            write.Show(Answer, isGuide: true);
            await SoundLoader.Say(HandWriting_SoundKey.kr_mn644_na2_17, token);
            return;
        }
        (IsKeypad ? keypad.Node : write.Node).Pulse(1.06f, times: 2);
        // Whoever has entered only the beginning may take it for the whole number.
        var isSecond = _reminders++ % 2 != 0;
        await SoundLoader.Say(isSecond && !IsKeypad ? WriteIt : isSecond || keypad.Entered.Length == 0 ? questionKey : HandWriting_SoundKey.OneMoreDigit, token);
        if (IsKeypad && Stage.NeedsAnswer)
            await Point(NextButton, token);
    }

    /// <summary>The next key. Whoever has begun with another one can go to the pad, and come back to empty keys.</summary>
    private Node NextButton => Answer.StartsWith(keypad.Entered, StringComparison.Ordinal) ? keypad.KeyOf(Answer[keypad.Entered.Length]) : inputWriteButton;

    bool IKnowsNextMoves.HelpsByItself => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!IsOpen || _isSolved || Answer.Length == 0)
            return [];
        if (IsKeypad)
            return [new Move.Tap(NextButton)];
        return [write.IsWrite ? new Move.Tap(successButton) : new Move.Write(Answer, write.paint.Node)];
    }

    protected override void OnCreate()
    {
        WhenTapped(inputKeyPadButton, () => SetInputType(isKeypad: true));
        WhenTapped(inputWriteButton, () => SetInputType(isKeypad: false));
        WhenTapped(eraserButton, write.Clear, HandWriting_SoundKey.e0363_eraser_2);
        WhenTapped(successButton, () => Judge(write.Read(IsSign)));
        foreach (var (sign, key) in keypad.keys)
            WhenTapped(key, () =>
            {
                // The next reminder is about what stands there now.
                _reminders = 0;
                if (keypad.DoClick(sign))
                    Judge(keypad.Entered);
            });
        SetInputType(isKeypad: false);
    }

    private void WhenTapped(Node button, Action call, string soundKey = HandWriting_SoundKey.c0161_07_bigfinger)
    {
        var touch = button.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => IsOpen && Answer.Length > 0;
        touch.OnClick += (_, _) =>
        {
            SoundLoader.PlayFromKey(soundKey);
            Interact.Above(Node)?.ClickInteraction();
            call();
        };
    }

    private void SetInputType(bool isKeypad)
    {
        keypad.DoPriviewNumberClear();
        foreach (var part in new[] { keypad.Node, inputWriteButton })
            part.IsSwitchedOn = isKeypad;
        foreach (var part in new[] { write.Node, inputKeyPadButton, eraserButton, successButton })
            part.IsSwitchedOn = !isKeypad;
    }

    /// <summary>The key of what is wrong with the writing itself; null when it is a number or a sign.</summary>
    private string? WhyUnread(string given) =>
        !write.IsWrite ? WriteIt
        : !IsSign ? write.WhyNoNumber(given, Answer)
        : given.Length > 0 ? null : HandWriting_SoundKey.cantReadSign;

    private void Judge(string given)
    {
        Stage.Interact!.CanInteract = false;
        if (given.Length > 0 && given.TrimStart('0') == Answer.TrimStart('0'))
        {
            Share?.HandGuide?.Stop();
            Stage.Hit();
            write.Clear();
            write.Show(Answer, isGuide: false);
            _isSolved = true;
        }
        else
            Fail(given).Forget();
    }

    private async Task Fail(string given)
    {
        var whyNot = IsKeypad ? null : WhyUnread(given);
        IsUnread = whyNot is not null;
        Stage.Interact!.Write(given, Answer);
        Stage.Miss();
        SoundLoader.PlayFromKey(HandWriting_SoundKey.c0361_12_blockfail);
        OnWrong?.Invoke(whyNot is null ? given : "");
        // Who errs now and then on the keys needs help, too, whatever it got right in between.
        _typedWrong += IsKeypad ? 1 : 0;
        if (IsKeypad && (Stage.Misses >= Guided || MindSet.MindSet.NeedsHelp(_typedWrong)))
            keypad.SetNumberGuide(Answer);
        var help = IsKeypad ? Task.CompletedTask : HelpWithPen(isRead: given.Length > 0, whyNot);
        await Wait.Seconds(Rest, Lifetime.Token);
        write.Clear();
        if (HandWrite_Write.ShowsAnswer(whyNot))
            write.Show(Answer, isGuide: true);
        keypad.DoPriviewNumberClear();
        Stage.ReopenTurn();
        await help;
    }

    /// <summary>After every third mistake: first what the lecture thinks best, then how the answer is written, then the way to the keys.</summary>
    /// <param name="whyNot">The key of what is wrong with the writing itself, if anything.</param>
    private async Task HelpWithPen(bool isRead, string? whyNot)
    {
        var misses = Stage.Misses;
        if (whyNot is not null)
            SoundLoader.PlayFromKey(whyNot);
        if (misses % MissesBetweenHelps != 0)
            return;
        if (misses == Guided)
            write.Show(Answer, isGuide: true);
        // The child hears the reason first, and may go on meanwhile.
        await HearReason(Lifetime.Token);
        if (_isSolved || IsKeypad || misses != Stage.Misses)
            return;
        if (misses == Guided)
            SoundLoader.PlayFromKey(HandWriting_SoundKey.kr_mn644_na2_17);
        else if (isRead && firstHelp is not null && misses / MissesBetweenHelps % 2 != (misses > Guided ? 1 : 0))
            await firstHelp();
        else
        {
            SoundLoader.PlayFromKey(IsSign ? HandWriting_SoundKey.chooseSign : HandWriting_SoundKey.kr_mn644_na2_07);
            await Point(inputKeyPadButton, Lifetime.Token);
        }
    }

    private Task Point(Node button, CancellationToken token) =>
        HandGuideUtils.Show(Share?.HandGuide, new Move.Tap(button))?.SequenceToUniTask(token) ?? Task.CompletedTask;
}
