namespace Tovana.Contents.Logic.LM411;

/// <summary>Friends dance, and the light goes out. In the dark somebody slips away, and the child recalls who it was.</summary>
public sealed class LM411_Stage : RecallStage
{
    private const float MusicSeconds = 0.4f, DanceSeconds = 3.5f, FadeSeconds = 0.5f, DarkSeconds = 0.5f, RefuseSeconds = 0.5f, SlipSeconds = 1.5f, GiggleDelay = 0.5f, AppearSeconds = 0.6f, LookSeconds = 0.6f, BlinkSeconds = 0.1f, CheerSeconds = 2, VoiceSeconds = 0.12f, ApartSeconds = 0.1f, MomentSeconds = 0.2f, BreathSeconds = 1, ReturnSeconds = 1, ProtestSeconds = 0.6f, Night = 0.96f;

    /// <summary>Those who are left are surprised in different voices.</summary>
    private static readonly string[] s_voices = [LM411_SoundKey.surprise, LM411_SoundKey.surprise_high, LM411_SoundKey.surprise_low];

    /// <summary>The same where somebody else was touched.</summary>
    private static readonly string[] s_protests = [LM411_SoundKey.protest, LM411_SoundKey.protest_high, LM411_SoundKey.protest_low];

    public StageCurtain curtain = null!;
    public SpriteRenderer dark_bgPanel = null!;

    /// <summary>All who dance, and those of them who slip away, each with a mark that asks for him.</summary>
    public List<LM411_Cha> danceChaList = [];
    public List<(LM411_Cha Friend, QuestionMark Mark)> gone = [];

    /// <summary>What somebody says who was found, by the index of his card.</summary>
    public Dictionary<int, string> greetings = [];

    /// <summary>What is said while all dance, and what they dance to.</summary>
    public string look = "", music = "";

    /// <summary>How many dances the child sees.</summary>
    public int dances = 1;

    protected override RecallSounds Sounds { get; } = new(LM411_SoundKey.smalldrop, LM411_SoundKey.fail, LM411_SoundKey.success);

    protected override float SecondsAfterMistake => gone.Count > 1 ? 1 : 2.5f;

    protected override bool IsOnlyTold => true;

    /// <summary>One thinks of who is missing before one sees who it may be.</summary>
    protected override float? OfferAfter => 0.5f;

    protected override void Init()
    {
        base.Init();
        foreach (var friend in danceChaList)
            WhenTapped(friend.Node, () => SoundLoader.PlayFromKey(friend.here));
        dark_bgPanel.Color = Color.White.WithAlpha(0);
    }

    protected override async Task Show(bool isAgain)
    {
        if (isAgain)
            await LightsOut();
        foreach (var (_, mark) in gone)
            mark.Node.IsSwitchedOn = false;
        if (isAgain)
        {
            // Whoever had gone comes back in the dark.
            await Pause(ReturnSeconds);
        }
        danceChaList.ForEach(static friend => friend.Return());
        dark_bgPanel.FadeTo(0, FadeSeconds);
        if (!curtain.IsOpen)
        {
            SoundPlay(LM411_SoundKey.curtainopen);
            await curtain.Open();
        }
        else
        {
            await Pause(BreathSeconds);
        }
        PlayMusic();
        var times = isAgain && gone.Count > 1 ? 2 : dances;
        await Dance(Task.WhenAll(Tell(isAgain ? LM411_SoundKey.narr_again : look, isAgain || times > 1), Pause(DanceSeconds * times)));
        PlayUsualMusic();
        await SlipAway();
        foreach (var (_, mark) in gone)
        {
            mark.Node.IsSwitchedOn = true;
            mark.Ask();
        }
        ActOnce("surprise", s_voices);
        await Pause(AppearSeconds);
        await Blink();
        await Pause(LookSeconds);
    }

    protected override Task Right(BaseClickItem choice) => Say(greetings[choice.index]);

    /// <summary>All who are still there shake their heads when the touched one has spoken; where several are looked for, also at once.</summary>
    protected override async Task Wrong(BaseClickItem choice)
    {
        await Pause(RefuseSeconds);
        if (gone.Count > 1)
        {
            ActOnce("wrong", s_protests);
            await Pause(ProtestSeconds);
            await base.Wrong(choice);
            return;
        }
        await base.Wrong(choice);
        ActOnce("wrong", s_protests);
        await Pause(ProtestSeconds);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        var marks = gone.Select(static one => one.Mark.Go()).ToArray();
        await Pause(MomentSeconds);
        await Withdraw();
        // Whoever was gone comes back with the music.
        PlayMusic();
        await Task.WhenAll([.. marks, .. gone.Select((one, i) => ComeBack(one.Friend, i))]);
        PlayUsualMusic();
        await Dance(Say(greetings[choice.index]), "clear");
        SoundPlay(LM411_SoundKey.curtainclose);
        var closing = curtain.Close();
        // The last one falls while all is praised.
        if (!IsLastStage)
            await closing;
    }

    /// <summary>One after the other.</summary>
    private async Task ComeBack(LM411_Cha friend, int place)
    {
        await Pause(place * ApartSeconds);
        await friend.WalkIn(Visit);
    }

    private void PlayMusic() => SoundLoader.PlayBgm(music, MusicSeconds);

    private static void PlayUsualMusic() => SoundLoader.PlayBgm(LM411_SoundKey.BGM003, MusicSeconds);

    /// <summary>All dance, or cheer, until the words are over.</summary>
    private async Task Dance(Task words, string animation = "dance")
    {
        Act(animation);
        await Task.WhenAll(words, Pause(CheerSeconds));
        Act("idle");
    }

    /// <summary>Who dances, and where there is time for it, what comes then.</summary>
    private async Task Tell(string who, bool isLong)
    {
        await Say(who);
        if (!isLong)
            return;
        await Pause(BreathSeconds);
        await Say(LM411_SoundKey.narr_1);
    }

    private async Task LightsOut()
    {
        await dark_bgPanel.FadeTo(Night, FadeSeconds).Finished(Visit);
        await Pause(DarkSeconds);
        danceChaList.ForEach(static friend => friend.DarkOn(true));
        // Wide open, their eyes are white.
        Act("stay");
    }

    private async Task SlipAway()
    {
        await LightsOut();
        LookAround(-1);
        SoundPlayDelay(GiggleDelay, LM411_SoundKey.giggle);
        await Pause(SlipSeconds);
        // Several don't get away without a noise.
        if (gone.Count > 1)
            SoundPlay(LM411_SoundKey.down);
        SoundPlayDelay(MomentSeconds, LM411_SoundKey.slip);
        gone.ForEach(static one => one.Friend.Node.IsSwitchedOn = false);
        LookAround(1);
        await Pause(SlipSeconds);
        LookAround(0);
        danceChaList.ForEach(static friend => friend.DarkOn(false));
        Act("idle");
        await Pause(MomentSeconds);
        dark_bgPanel.FadeTo(0, FadeSeconds);
    }

    /// <summary>The marks go out once, and are there again.</summary>
    private async Task Blink()
    {
        foreach (var alpha in new[] { 0, 1 })
        {
            gone.ForEach(one => one.Mark.Node.ExFadeTo(alpha, BlinkSeconds));
            await Pause(MomentSeconds);
        }
    }

    /// <summary>All look to one side, and the third one to the other.</summary>
    private void LookAround(int side)
    {
        foreach (var (i, friend) in danceChaList.Index())
            friend.Glance(i == 2 ? -side : side);
    }

    /// <summary>All who are still there do something once, one voice after the other.</summary>
    private void ActOnce(string animation, params string[] voices)
    {
        foreach (var (i, friend) in danceChaList.Where(static friend => friend.Node.IsSwitchedOn).Index())
        {
            friend.chaSpineAnim.State.PlayOnce(animation);
            if (i < voices.Length)
                SoundPlayDelay(i * VoiceSeconds, voices[i]);
        }
    }

    private void Act(string animation)
    {
        foreach (var friend in danceChaList)
            friend.chaSpineAnim.State.Set(0, animation, loop: true);
    }
}
