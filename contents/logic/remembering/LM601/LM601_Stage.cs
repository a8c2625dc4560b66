namespace Tovana.Contents.Logic.LM601;

/// <summary>Somebody beats some drums, and the child beats them in the same order. After a mistake it begins with the first beat again.</summary>
public sealed class LM601_Stage : RecallStage
{
    private const float BeatSeconds = 0.75f, NameDelay = 0.3f, LastBeatSeconds = 0.95f, BowSeconds = 1.2f, AppearSeconds = 0.8f, PraiseDelay = 0.7f, FadeSeconds = 0.3f, SorryAfter = 0.3f, SorrySeconds = 0.8f, ComeSeconds = 0.5f, Pale = 0.45f;

    /// <summary>Spreads from the skin of a drum with each beat.</summary>
    private static readonly ParticleSettings s_beat = Particles.Pop with { Also = [], Life = 0.35f, Size = 320 };

    public LM601_Char currentChaObj = null!;
    public LM601_Spots spots = null!;

    /// <summary>Where there is one, it opens before the first drums and closes after the last ones.</summary>
    public StageCurtain? curtain;

    /// <summary>What is said before somebody plays, and when the child has done the same.</summary>
    public string look = "", told = "";

    private ParticleSystem _beat = null!;

    /// <summary>When the last right drum was played.</summary>
    private double _played;

    public LM601_Stage() => next = LM601_SoundKey.narr_next;

    protected override float SecondsAfterRight => 0.65f;

    /// <summary>The drums themselves are heard.</summary>
    protected override RecallSounds Sounds { get; } = new("", LM601_SoundKey.fail_drum, "");

    /// <summary>Whether the drums are still there when the next friend comes.</summary>
    private bool KeepsDrums => curtain is null ? IsFirstStage || IsLastStage : Index is 2 or > 4;

    protected override void Init()
    {
        base.Init();
        // Whoever is the first comes out of nothing.
        currentChaObj.Node.IsSwitchedOn = !IsFirstStage;
        _beat = Node.Effect(s_beat, order: 30);
        // The first drums stay until the second ones are there.
        if (Index != 1)
            quizItemObjList.ForEach(static drum => drum.Node.ExSetAlpha(0));
    }

    protected override async Task Show(bool isAgain)
    {
        spots.Clear();
        Fade(1, ComeSeconds);
        if (curtain is null && IsFirstStage)
            SoundPlay(LM601_SoundKey.drumChange_1);
        if (curtain is { IsOpen: false })
        {
            SoundPlay(LM601_SoundKey.curtain_open);
            var opening = curtain.Open();
            await Pause(FadeSeconds);
            Appear();
            await opening;
        }
        else if (!currentChaObj.Node.IsSwitchedOn)
        {
            SoundPlay(LM601_SoundKey.cha_appear);
            Appear();
            await Pause(AppearSeconds);
        }
        if (!isAgain)
            currentChaObj.spine.State.PlayOnce("greeting");
        await Say(isAgain ? LM601_SoundKey.narr_3 : look);
        foreach (var (beat, drum) in answerIndexList.Index())
            await Task.WhenAll(Play((LM601_Drum)quizItemObjList[drum], beat), Pause(BeatSeconds));
        spots.Clear();

        void Appear()
        {
            currentChaObj.Node.IsSwitchedOn = true;
            currentChaObj.spine.State.PlayOnce("appear");
        }
    }

    /// <summary>The drums stay where they are. Whoever is new here sees them swell twice.</summary>
    protected override Task Offer()
    {
        foreach (var drum in quizItemObjList)
            drum.Node.Pulse(times: Index < 2 ? 2 : 1);
        return Task.CompletedTask;
    }

    protected override Task Withdraw() => Task.CompletedTask;

    protected override Task Right(BaseClickItem choice)
    {
        _played = Game.Clock.Time;
        // The same drum may come again.
        choice.RacastOn(true);
        Play((LM601_Drum)choice, answerCnt - 1).Forget();
        return Praise();
    }

    /// <summary>Whoever plays faster than the drums has played the one before, too, and nobody heard it.</summary>
    private bool WasLost(BaseClickItem choice) => Game.Clock.Time - _played < 2 * SecondsAfterRight && answerIndexList.ElementAtOrDefault(answerCnt + 1) == choice.index;

    protected override async Task Wrong(BaseClickItem choice)
    {
        var drum = (LM601_Drum)choice;
        // Whoever remembers the drums may have their order wrong.
        var reason = WasLost(choice) ? LM601_SoundKey.TooFast : answerIndexList.IndexOf(choice.index, answerCnt) >= 0 ? drum.kind.Later : answerIndexList.Contains(choice.index) ? drum.kind.Reply : drum.kind.Never;
        answerCnt = 0;
        await currentChaObj.Beat(drum, Visit);
        // The beat before may have lit its lamp only now.
        spots.Clear();
        choice.Node.SayNo();
        await Pause(SorryAfter);
        SoundPlay(LM601_SoundKey.fail_cha);
        currentChaObj.spine.State.PlayOnce("wrong");
        // The drums fade while he is sorry; the one that was touched can still be seen. Why it was wrong may be said for longer.
        Fade(0, FadeSeconds);
        choice.Node.ExFadeTo(Pale, FadeSeconds);
        Say(reason).Forget();
        await Pause(SorrySeconds);
        Fade(1, FadeSeconds);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        Praise().Forget();
        await Task.WhenAll(Play((LM601_Drum)choice, answerCnt - 1), Pause(LastBeatSeconds));
        SoundPlay(Index % 2 == 0 ? LM601_SoundKey.stageClear_1 : LM601_SoundKey.stageClear_2);
        Node.Effect(Particles.Clear, order: 30).PlayOnce();
        currentChaObj.spine.State.Set(0, "clear", loop: true);
        await Task.WhenAll(Say(told), Pause(BowSeconds));
        if (curtain is not null && IsLastStage)
        {
            SoundPlay(LM601_SoundKey.curtain_close);
            await curtain.Close();
        }
        else if (!KeepsDrums)
        {
            Fade(0, FadeSeconds);
            await Pause(FadeSeconds);
        }
    }

    private void Fade(float alpha, float seconds) => quizItemObjList.ForEach(drum => drum.Node.ExFadeTo(alpha, seconds));

    /// <summary>A small sound after each right beat, unless the next one is quicker.</summary>
    private async Task Praise()
    {
        await Pause(PraiseDelay);
        SoundPlay(LM601_SoundKey.success_drum);
    }

    private async Task Play(LM601_Drum drum, int beat)
    {
        await currentChaObj.Beat(drum, Visit);
        SoundPlay(drum.kind.Beat);
        _beat.PlayOnce(drum.Node.Position + new Vector3(0, LM601_Drum.Height / 3, 0));
        spots.Light(beat, drum.kind.Color);
        drum.Node.Pulse();
        if (drum.kind.Name.Length == 0)
            return;
        await Pause(NameDelay);
        await Say(drum.kind.Name);
    }
}
