namespace Tovana.Contents.Math.Clocks;

/// <summary>The child sets a clock to a time that is said and shown. The lecture says what comes before, and what comes of it.</summary>
public abstract class SetTimeStage : StageBase, IKnowsNextMoves
{
    private const int MistakesToHint = 3;

    /// <summary>Whoever lets go of the long hand so many minutes beside the place to which it goes by itself has meant something else.</summary>
    private const float MinutesAstray = 10;

    public TurningClock clock = null!;

    /// <summary>Shows the time, so that nobody has to remember it.</summary>
    public TimeSign sign = null!;

    /// <summary>The time that is asked for, in minutes since midnight.</summary>
    public int time;

    /// <summary>The key of a line that tells how it is done, for every third mistake.</summary>
    public string hint = "";

    /// <summary>Whether a child who needs help also sees where both hands belong.</summary>
    public bool showsTime;

    private bool _isRight;
    private int _answers, _errors, _touches;

    /// <summary>The key of what is said to whoever has turned the long hand to the hour, or to the three for "thirty".</summary>
    private string AboutLongHand => clock.step == TurningClock.Hour ? Clock_SoundKey.LongHandStays : hint;

    /// <summary>The key of what is said when the long hand has gone on by itself to where it belongs.</summary>
    private string WhereLongHandIs => time % TurningClock.Hour == 0 ? Clock_SoundKey.LongHandIsUp : Clock_SoundKey.LongHandIsDown;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } && !clock.IsTurning && !_isRight ? [clock.MoveTo(time)] : [];

    protected override async Task Run()
    {
        clock.Turned += (hand, before, now) =>
        {
            // A hand that was only touched is no answer.
            if (hand.WasTurned)
                Judge(before, now, hand == clock.MinuteHand);
        };
        // "Turn the clock to four o'clock" sounds as if one could touch the four. Whoever does so again sees how it is done.
        WhenTapped(clock.PartOf(ClockPart.Frame), () =>
        {
            SoundLoader.PlayFromKeyIfNonePlaying(Clock_SoundKey.TakeHand);
            clock.CallHands();
            if (++_touches % 2 == 0)
                ShowStep();
        });
        StaysHere(sign.Node);
        await Ask();
        clock.asked = time;
        OpenTurn();
        ShowHow();
    }

    /// <summary>The key of what is heard each time a hand is let go, if anything.</summary>
    protected virtual string Bell(bool isRight) => Clock_SoundKey.mm602_bell_1;

    /// <summary>What comes before the child's turn; the last line asks for the time.</summary>
    protected abstract Task Ask();

    /// <summary>What comes of the right time. Then the stage is over.</summary>
    protected abstract Task Succeed();

    /// <summary>Whoever is there can be sad about a wrong time.</summary>
    /// <returns>The key of what it says, if anything.</returns>
    protected virtual string Regret() => "";

    /// <summary>Both hands swell while the child is reminded: they are what it can turn.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        clock.CallHands();
        await Hint(token);
    }

    /// <summary>
    /// Why the time is wrong when a hand has sprung back. "Ten o'clock" sounds as if any hand could be turned to the ten; among minutes the short one is led to the
    /// four for "twenty" again. Whoever knows that for "half past" it stands between two numbers has led it there, and hears what is missing.
    /// </summary>
    private string AboutSpringingBack(int now, bool isLong) =>
        !clock.HasMinutes && isLong ? AboutLongHand : !(isLong ? IsLongRight(now) : IsShortRight(now)) ? "" : isLong ? Clock_SoundKey.LongIsRight : Clock_SoundKey.ShortIsRight;

    /// <summary>The long hand has gone on by itself. Unless the child has turned on meanwhile, it hears which hand comes next, too.</summary>
    private async Task TellOfLongHand(string next)
    {
        var answer = _answers;
        await Pause(SoundLoader.PlayFromKey(WhereLongHandIs));
        if (answer == _answers && !_isRight && !clock.IsHeld)
            SoundLoader.PlayFromKey(next);
    }

    /// <summary>Learns where a hand belongs, for whoever leads the long one to the five for "fifty", or the short one to the minutes.</summary>
    private async Task<string> LearnPlace(bool isLong)
    {
        var (hour, minute) = TimeWords.HourAndMinute(time);
        var (reason, other) = isLong
            ? ($"Turn the long hand to the white {NumberWords.Of(minute)} at the edge!", $"Look for a {NumberWords.Of(minute / 10)} and a zero at the edge! That's {NumberWords.Of(minute)}.")
            : ($"The short hand shows the hour. Turn it to the {NumberWords.Of(hour)}!", $"In {TimeWords.Of(time)}, the {NumberWords.Of(hour)} is the hour. The short hand goes there!");
        await SoundLoader.LearnReasons((reason, other));
        return reason;
    }

    /// <summary>Whether the long hand went on by itself to where it rests now, or was right before the child has turned it away.</summary>
    private bool IsAstray(int before, int now) =>
        !clock.HasMinutes && (clock.MinuteHand.Beside >= MinutesAstray || (IsLongRight(before) && !IsLongRight(now)));

    private bool IsLongRight(int at) => (at - time) % TurningClock.Hour == 0;

    private bool IsShortRight(int at) => TimeWords.HourAndMinute(at).Hour == TimeWords.HourAndMinute(time).Hour;

    private void Judge(int before, int now, bool isLong)
    {
        if (Interact is not { CanInteract: true } || _isRight)
            return;
        _answers++;
        var isAstray = isLong && IsAstray(before, now);
        var (was, shown, wanted) = (TimeWords.HourAndMinute(before), TimeWords.HourAndMinute(now), TimeWords.HourAndMinute(time));
        SoundLoader.PlaySfxFromKey(Bell(shown == wanted));
        sign.Light(shown.Hour == wanted.Hour, shown.Minute == wanted.Minute);
        if (shown == wanted)
            Finish(isAstray).Forget();
        else if ((shown.Minute == wanted.Minute && was.Minute != wanted.Minute) || (shown.Hour == wanted.Hour && was.Hour != wanted.Hour))
        {
            // One hand is right now, and the other one comes next.
            SoundLoader.PlaySfxFromKey(Clock_SoundKey.HandIsRight);
            var next = shown.Hour == wanted.Hour ? Clock_SoundKey.ShortIsRight : Clock_SoundKey.LongIsRight;
            if (isAstray)
                TellOfLongHand(next).Forget();
            else
                SoundLoader.PlayFromKey(next);
        }
        else
            Err(now, isAstray, clock.HasMinutes && (isLong ? shown.Minute != wanted.Minute : shown.Hour != wanted.Hour) ? isLong : null, now == before ? AboutSpringingBack(now, isLong) : "").Forget();
    }

    private async Task Finish(bool isAstray)
    {
        _isRight = true;
        CloseTurn();
        SoundLoader.StopNarration();
        Hit();
        await Wait.While(() => clock.IsTurning, Visit);
        clock.Strike();
        // The time is right, since the long hand has gone on by itself.
        if (isAstray)
            await Explain(WhereLongHandIs, clock.PartOf(ClockPart.MinuteHand));
        await Succeed();
        CompleteStage();
    }

    /// <param name="isLong">Whether the long hand or the short one is wrong, where the minutes stand around the dial.</param>
    /// <param name="why">The key of the reason, where it isn't the time that is seen.</param>
    private async Task Err(int shown, bool isAstray, bool? isLong, string why)
    {
        var (answer, error) = (_answers, ++_errors);
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.c0361_12_blockfail);
        clock.Node.SayNo();
        var reason = why.Length > 0 ? why : isLong is { } hand ? await LearnPlace(hand) : await SoundLoader.Join($"That's {TimeWords.Of(shown)}. We need {TimeWords.Of(time)}.");
        // Whoever needs help is shown the way from where the hands come to rest.
        await Wait.While(() => clock.IsTurning, Visit);
        // Meanwhile the clock was set right: the mistake counts, and nobody speaks of it any more.
        if (_isRight)
        {
            Miss();
            return;
        }
        if (hint.Length > 0 && isLong != true && error % MistakesToHint == 0)
            reason = hint;
        else if (isAstray)
            reason = AboutLongHand;
        var regret = Regret();
        var seconds = SoundLoader.PlayFromKey(regret.Length > 0 ? regret : reason);
        MissAndHelp();
        if (showsTime && NeedsHelp)
            PaleHands.Show(clock, time);
        await Pause(seconds);
        // Whoever has turned on meanwhile hears about that.
        if (regret.Length > 0 && answer == _answers && !_isRight && !clock.IsHeld)
            SoundLoader.PlayFromKey(reason);
    }
}
