namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>The places of the tens and the ones side by side. Each digit is judged by itself, and what is right stays.</summary>
public sealed class MN644_Pads : Component, IKnowsNextMoves
{
    private const int MissesBetweenHelps = 3, Guided = 6;
    private const float Rest = 0.5f, BeforeCheck = 0.8f, BetweenDigits = 3.5f, Pointing = 0.5f;

    public MN644_Place tens = null!, ones = null!;
    public Node inputKeyPadButton = null!, inputWriteButton = null!, eraserButton = null!, successButton = null!;

    private bool _isAsked;
    private int _missesWithPen;

    /// <summary>Told of an answer of which nothing was right.</summary>
    public event Action<bool>? OnWrong;

    /// <summary>Told of a wrong digit whose neighbor was right.</summary>
    public event Action<MN644_Place>? OnHalfRight;

    /// <summary>Whether the child has chosen the keys.</summary>
    public bool IsKeypad { get; private set; }

    /// <summary>Whether only one of the two digits is missing.</summary>
    public bool IsHalfDone => Open.Count(static place => !place.IsGiven) == 1;

    /// <summary>Whether one of the two digits is right already.</summary>
    public bool IsHalfSolved => Open.Count() == 1;

    private IEnumerable<MN644_Place> Open => new[] { tens, ones }.Where(static place => !place.IsSolved);

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private ShareData? Share => Node.FindAbove<ShareData>();

    /// <summary>Opens the child's turn, until both digits of a number are there.</summary>
    public async Task Ask(int number)
    {
        Expect(number);
        _isAsked = true;
        Share?.MindSet?.Reset();
        Stage.OpenTurn();
        await Wait.Until(() => !Open.Any(), Lifetime.Token);
    }

    /// <summary>Makes ready for a number.</summary>
    public void Expect(int number)
    {
        tens.Ask((char)('0' + (number / 10)));
        ones.Ask((char)('0' + (number % 10)));
    }

    /// <summary>The hand touches the button for whoever has written, and both digits are right.</summary>
    public async Task ShowDone(CancellationToken token)
    {
        var hand = Share!.HandGuide!;
        hand.Stop();
        await hand.ShowAt(successButton.ExGetSeenMiddle()).AppendCallback(static () =>
        {
            SoundLoader.PlayFromKey(MN644_SoundKey.c0161_07_bigfinger);
            SoundLoader.PlayFromKey(MN644_SoundKey.mn509_01_clear);
        }).Click1().Hide().SequenceToUniTask(token);
        Reveal(tens, ones);
    }

    /// <summary>Reminds a child who hesitates of the button when it has written, else of the task.</summary>
    public async Task Remind(string taskKey, CancellationToken token)
    {
        if (!IsKeypad && Open.Any(static place => place.IsGiven))
        {
            await SoundLoader.Say(MN644_SoundKey.kr_mn644_na2_12, token);
            await Point(successButton, token);
            return;
        }
        if (Stage.NeedsAnswer)
        {
            foreach (var place in Open)
                place.Guide();
            await SoundLoader.Say(IsKeypad ? taskKey : MN644_SoundKey.kr_mn644_na2_17, token);
            return;
        }
        var words = SoundLoader.Say(taskKey, token);
        // They lie too close to swell together.
        foreach (var place in Open)
        {
            place.Node.Pulse(1.2f, Pointing);
            await Wait.Seconds(Pointing, token);
        }
        await words;
    }

    bool IKnowsNextMoves.HelpsByItself => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!_isAsked || Stage.Interact is not { CanInteractAndNotInteracting: true } || !Open.Any())
            return [];
        if (Open.FirstOrDefault(static place => !place.IsGiven) is not { } next)
            return [new Move.Tap(successButton)];
        return [IsKeypad ? new Move.Tap(next.keys.KeyOf(next.Answer)) : new Move.Write($"{next.Answer}", next.write.paint.Node)];
    }

    protected override void OnCreate()
    {
        WhenTapped(inputKeyPadButton, () => SetInputType(isKeypad: true));
        WhenTapped(inputWriteButton, () => SetInputType(isKeypad: false));
        WhenTapped(eraserButton, Clear, MN644_SoundKey.e0363_eraser_2);
        WhenTapped(successButton, () => Judge().Forget());
        foreach (var place in new[] { tens, ones })
            foreach (var (digit, key) in place.keys.keys)
                WhenTapped(key, () => Enter(place, digit));
        SetInputType(isKeypad: false);
    }

    private void WhenTapped(Node button, Action call, string soundKey = MN644_SoundKey.c0161_07_bigfinger)
    {
        var touch = button.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => _isAsked && Stage.Interact is { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            SoundLoader.PlayFromKey(soundKey);
            Stage.Interact!.ClickInteraction();
            call();
        };
    }

    private void SetInputType(bool isKeypad)
    {
        IsKeypad = isKeypad;
        tens.SetInputType(isKeypad);
        ones.SetInputType(isKeypad);
        inputWriteButton.IsSwitchedOn = isKeypad;
        foreach (var button in new[] { inputKeyPadButton, eraserButton, successButton })
            button.IsSwitchedOn = !isKeypad;
    }

    private void Clear()
    {
        foreach (var place in Open)
            place.Clear();
    }

    /// <summary>The first key of a place counts; when each open place has one, they are judged.</summary>
    private void Enter(MN644_Place place, char digit)
    {
        if (place.IsGiven)
            return;
        place.Enter(digit);
        if (Open.All(static place => place.IsGiven))
            Judge().Forget();
    }

    private async Task Judge()
    {
        Stage.Interact!.CanInteract = false;
        Share?.HandGuide?.Stop();
        if (IsKeypad)
            await Wait.Seconds(BeforeCheck, Lifetime.Token);
        var given = Open.Select(Read).ToArray();
        var right = given.Where(static one => one.Digit == $"{one.Place.Answer}").ToArray();
        if (right.Length > 0)
            Accept([.. right.Select(static one => one.Place)]);
        if (!Open.Any())
        {
            Stage.Hit();
            return;
        }
        var whyNot = given.Select(static one => one.WhyNot).FirstOrDefault(static why => why is not null);
        if (right.Length > 0 && given.Except(right).FirstOrDefault(static one => one.Place.IsGiven) is { Place: { } wrong, Digit: var digit })
            Tell(wrong, digit, whyNot);
        else if (right.Length > 0)
            SoundLoader.PlayFromKey(MN644_SoundKey.oneMissing);
        var help = right.Length > 0 ? Task.CompletedTask : Fail(isRead: given.Any(static one => one.Digit.Length > 0), isSwapped: given is [var first, var second] && first.Digit == $"{second.Place.Answer}" && second.Digit == $"{first.Place.Answer}",
            tooMuch: given.Where(static one => one.Digit.Length > 1).Select(static one => TooMuch(one.Place, one.Digit)).FirstOrDefault(), whyNot);
        // The child sees what it has given.
        await Wait.Seconds(Rest, Lifetime.Token);
        Clear();
        foreach (var (place, _, _) in given.Where(static one => HandWrite_Write.ShowsAnswer(one.WhyNot)))
            place.Guide();
        var needsKeys = IsKeypad && right.Length == 0 && Stage.Misses >= Guided && Stage.Misses % MissesBetweenHelps == 0;
        foreach (var place in Open)
            place.keys.SetNumberGuide(needsKeys ? $"{place.Answer}" : "");
        Stage.ReopenTurn();
        await help;
    }

    /// <summary>The digit that stands in a place, or the key of why there is none.</summary>
    private (MN644_Place Place, string Digit, string? WhyNot) Read(MN644_Place place)
    {
        var given = place.Given;
        // Whoever writes the whole number where the ones belong, or all that it has counted, has written them, too.
        if (place == ones && given.EndsWith(place.Answer))
            return (place, $"{place.Answer}", null);
        return place.WhyNoNumber(given) is { } whyNot ? (place, "", whyNot)
            : (place, place == ones && given is [_, .., var last] ? $"{last}" : given, null);
    }

    /// <summary>Whoever has got one digit right hears what was wrong with the other one.</summary>
    /// <param name="whyNot">The key of why it is none.</param>
    private void Tell(MN644_Place wrong, string digit, string? whyNot)
    {
        SoundLoader.StopNarration();
        if (digit.Length == 1)
            OnHalfRight?.Invoke(wrong);
        else
            SoundLoader.PlayFromKey(whyNot ?? TooMuch(wrong, digit));
    }

    /// <summary>Whoever writes "thirty" for three tens has counted right.</summary>
    private static string TooMuch(MN644_Place place, string digits) => digits == $"{place.Answer}0" ? MN644_SoundKey.noZero : MN644_SoundKey.onlyTens;

    private void Accept(params MN644_Place[] right)
    {
        SoundLoader.PlayFromKey(MN644_SoundKey.mn509_01_clear);
        Reveal(right);
    }

    private void Reveal(params MN644_Place[] right)
    {
        foreach (var place in right)
        {
            place.Solve();
            Node.Effect(Particles.Stars, order: 60).PlayOnce(place.Node.Position);
        }
    }

    /// <param name="tooMuch">The key of what is said of "forty-two" or "forty" where only the four belongs; null when neither stands there.</param>
    /// <param name="whyNot">The key of why something is no number; null when all are.</param>
    private async Task Fail(bool isRead, bool isSwapped, string? tooMuch, string? whyNot)
    {
        SoundLoader.PlayFromKey(MN644_SoundKey.c0361_12_blockfail);
        // Whoever answers needs no reminder, and the reason finds silence.
        SoundLoader.StopNarration();
        Stage.Miss();
        // A pen may be misread: the child is helped, but its record keeps only what it chose on the keys.
        if (!IsKeypad)
        {
            Stage.StageResult!.wrongCount.Value--;
            _missesWithPen++;
        }
        // Where it shows the digits, its words come before whatever else would be said of the mistake.
        var help = IsKeypad ? Task.CompletedTask : HelpWithPen();
        // Whoever has written a digit in one place, and nothing or a scribble in the other, counts again.
        if ((tooMuch ?? (isRead && whyNot != HandWriting_SoundKey.onlyLines ? null : whyNot ?? MN644_SoundKey.kr_mn644_na2_18)) is { } reason)
            SoundLoader.PlayFromKeyIfNonePlaying(reason);
        OnWrong?.Invoke(isSwapped);
        await help;
    }

    /// <summary>After every third mistake the way to the keys, but after the sixth how the digits are written.</summary>
    private async Task HelpWithPen()
    {
        var (misses, open) = (_missesWithPen, Open.Count());
        if (misses % MissesBetweenHelps != 0)
            return;
        if (misses == Guided)
        {
            await ShowDigits();
            return;
        }
        await HandWrite.HearReason(Lifetime.Token);
        // Whoever has gone on meanwhile needs no help.
        if (IsKeypad || (misses, open) != (_missesWithPen, Open.Count()))
            return;
        SoundLoader.PlayFromKey(MN644_SoundKey.kr_mn644_na2_07);
        await Point(inputKeyPadButton, Lifetime.Token);
    }

    /// <summary>First the tens, and then the ones, unless the child has written them meanwhile.</summary>
    private async Task ShowDigits()
    {
        SoundLoader.PlayFromKey(MN644_SoundKey.kr_mn644_na2_17);
        if (!tens.IsSolved)
        {
            tens.Guide();
            await Wait.Seconds(BetweenDigits, Lifetime.Token);
        }
        if (!ones.IsSolved)
            ones.Guide();
    }

    private Task Point(Node button, CancellationToken token) =>
        HandGuideUtils.Show(Share?.HandGuide, new Move.Tap(button))?.SequenceToUniTask(token) ?? Task.CompletedTask;
}
