namespace Tovana.Contents.Math.Clocks;

/// <summary>A clock shows a time, and the child says the hour, or touches it. The lecture says what comes of it.</summary>
public abstract class SpokenHourStage : StageBase
{
    private const float ShakeSeconds = 0.6f, SecondsToAnswer = 1.4f;
    private const string Past = "past", To = "to";

    /// <summary>In the first stages the child is told how it can answer.</summary>
    private const int StagesWithHint = 2;

    /// <summary>So many minutes after the hour the short hand has hardly left it.</summary>
    private const int SoonAfter = 15;

    public TurningClock clock = null!;

    /// <summary>Shows the minutes, and asks for the hour.</summary>
    public TimeSign sign = null!;
    public SkeletonRenderer friend = null!;
    public SpokenChoice choice = null!;

    /// <summary>The time whose hour is asked for, and the one from which the clock runs there, in minutes since midnight.</summary>
    public int time, start;

    /// <summary>How long it runs.</summary>
    public float runSeconds;

    /// <summary>The keys of the question, and of what is said about the right hour.</summary>
    public string question = "", answer = "";

    /// <summary>What flies around when the hour is right.</summary>
    public ParticleSystem party = null!;

    private bool _hasErred;

    /// <summary>All that a child may say, whatever the hour: "six", "six o'clock" and, at that minute, "six fifty" or "ten to seven".</summary>
    public static SpokenPhrases PhrasesAt(int minute) =>
        new([.. Enumerable.Range(1, 12).SelectMany(hour => new[] { NumberWords.Of(hour), TimeWords.Of(hour * TurningClock.Hour), TimeWords.Of((hour * TurningClock.Hour) + minute), AsPeopleSay(hour, minute) }).Distinct()]);

    private static string AsPeopleSay(int hour, int minute) => minute switch
    {
        0 => NumberWords.Of(hour),
        30 => $"half {Past} {NumberWords.Of(hour)}",
        < 30 => $"{NumberWords.Of(minute)} {Past} {NumberWords.Of(hour)}",
        _ => $"{NumberWords.Of(60 - minute)} {To} {NumberWords.Of((hour % 12) + 1)}",
    };

    /// <summary>The key of what is heard when the hour is right.</summary>
    protected virtual string Bell => SpokenHour_SoundKey.mn607_07_marimba;

    protected override async Task Run()
    {
        await Pause(1);
        if (start != time)
            await clock.RunTo(time, runSeconds, Visit);
        // Whoever reads the hour at once needn't hear the question out.
        if (Index < StagesWithHint)
            GoOn(AskAndTellHow).Forget();
        else
            BeginTask(question);
        while (await Listen() is var said && !IsRight(said))
        {
            var isByTouch = choice.IsByTouch;
            await Regret(said);
            // Whoever has said wrong hours again and again hears the right one, and goes on.
            if (isByTouch || !NeedsHelp)
                continue;
            CloseTurn();
            await Pause(SecondsToAnswer);
            break;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(Bell);
        sign.Show(time);
        sign.Light(true, true);
        sign.Node.Pulse(1.15f, 0.5f);
        party.PlayOnce(sign.Node.Position);
        choice.Hide();
        await Celebrate();
        CompleteStage();
    }

    /// <summary>The friend asks once more. In the first stages the child hears again how it can answer, too.</summary>
    protected override async Task RepeatTask(CancellationToken token)
    {
        await Remind(question, token);
        if (Index < StagesWithHint)
            await Remind(choice.IsByTouch ? SpokenHour_SoundKey.WhichOne : SpokenHour_SoundKey.SayIt, token);
    }

    protected override void OnCreate()
    {
        clock.Minutes = start;
        clock.CanTurn = false;
        sign.Show(time, hasHour: false);
        (choice.whatKey, choice.signal) = (SpokenHour_SoundKey.WhichOne, SpokenHour_SoundKey.c0163_02_renotification_02);
        choice.Missed += said =>
        {
            // Who has kept quiet has said nothing wrong.
            SoundLoader.PlaySfxFromKey(said.Length > 0 ? SpokenHour_SoundKey.c0163_01_negative_02 : SpokenHour_SoundKey.c0163_02_renotification_02);
            if (said.Length == 0)
                return;
            friend.State.PlayOnce("wrong");
            if (!choice.IsByTouch)
                CountMiss();
        };
        (choice.isRight, choice.closesCards) = (IsRight, true);
        // Whoever shows the hour on the clock itself, or touches the gap for it, only has to know where it counts.
        foreach (var (touched, whole) in new[] { (clock.PartOf(ClockPart.Frame), clock.Node), (sign.Node.Parent!, sign.Node.Parent!) })
            WhenTapped(touched, () =>
            {
                SoundLoader.PlaySfxFromKey(SpokenHour_SoundKey.mo503_03_touch);
                whole.Pulse(1.04f);
                SoundLoader.PlayFromKeyIfNonePlaying(choice.IsByTouch ? SpokenHour_SoundKey.WhichOne : SpokenHour_SoundKey.SayIt);
            });
    }

    /// <summary>The child has touched a wrong hour.</summary>
    protected virtual void OnWrongCard() { }

    /// <summary>What comes of the right hour; it says the answer. Then the stage is over.</summary>
    protected abstract Task Celebrate();

    private static string HourIn(string phrase)
    {
        var words = phrase.Split(' ');
        return words.Contains(To) ? NumberWords.Of(((Enumerable.Range(1, 12).First(hour => NumberWords.Of(hour) == words[^1]) + 10) % 12) + 1)
            : words.Contains(Past) ? words[^1] : words[0];
    }

    private bool IsRight(string phrase) => HourIn(phrase) == HourIn(TimeWords.Of(time));

    private async Task<string> Listen()
    {
        OpenTurn(question);
        var answer = choice.Answer(Visit, isAgain: _hasErred);
        // Also whoever hurries from one wrong card to the next, and hears no reason to its end, sees the right one.
        if (choice.showsCards)
            ShowNextMove(Visit).Forget();
        var said = await answer;
        CloseTurn();
        if (choice.WasTouched)
            SoundLoader.PlaySfxFromKey(SpokenHour_SoundKey.mo503_03_touch);
        return said;
    }

    /// <summary>Whoever has found the microphone or the cards needn't hear of them.</summary>
    private async Task AskAndTellHow()
    {
        await Say(question);
        if (choice.IsBegun)
            return;
        ShowStep(token => HandGuideUtils.Click(shareData?.HandGuide, choice.MicrophonePlace)?.SequenceToUniTask(token) ?? Task.CompletedTask);
        await Say(SpokenHour_SoundKey.SayIt);
    }

    /// <summary>Tells how the clock would look at the hour that was said. The child may answer again meanwhile.</summary>
    private async Task Regret(string said)
    {
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.c0361_12_blockfail);
        friend.State.PlayOnce("wrong");
        if (choice.WasTouched)
            OnWrongCard();
        var (hour, minute) = (HourIn(said), TimeWords.HourAndMinute(time).Minute);
        // What was understood stands there, until the question comes back.
        sign.Show((Enumerable.Range(1, 12).First(i => NumberWords.Of(i) == hour) * TurningClock.Hour) + minute);
        var past = minute <= SoonAfter ? "just past" : "past";
        var (reason, hint) = minute == 0 ? ($"At {hour} o'clock, the short hand points to the {hour}.", "Look at the short hand! Which number does it point to?")
            : ($"At {hour} {NumberWords.Of(minute)}, the short hand is {past} the {hour}.", "Look at the short hand! Which number did it pass last?");
        await SoundLoader.LearnReasons((reason, hint));
        (choice.showsCards, _hasErred) = (Miss(), true);
        Reply(async () =>
        {
            await Say(reason);
            sign.Show(time, hasHour: false);
        }).Forget();
        await Pause(ShakeSeconds);
    }
}
