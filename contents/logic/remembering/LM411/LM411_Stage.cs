namespace Tovana.Contents.Logic.LM411;

/// <summary>Friends dance, and the light goes out. In the dark somebody slips away, and the child recalls who it was.</summary>
public sealed class LM411_Stage : RecallStage
{
    private const float MusicSeconds = 0.4f, DanceSeconds = 1, FadeSeconds = 0.4f, SlipSeconds = 0.7f, CheerSeconds = 1, VoiceSeconds = 0.12f, ApartSeconds = 0.2f, Night = 0.96f;

    /// <summary>Those who are left are surprised in different voices.</summary>
    private static readonly string[] s_voices = [LM411_SoundKey.surprise, LM411_SoundKey.surprise_high, LM411_SoundKey.surprise_low];

    public StageCurtain curtain = null!;
    public SpriteRenderer dark_bgPanel = null!;

    /// <summary>All who dance, and those of them who slip away, each with a mark that asks for him.</summary>
    public List<LM411_Cha> danceChaList = [];
    public List<(LM411_Cha Friend, QuestionMark Mark)> gone = [];

    /// <summary>What somebody says who was found, by the index of his card.</summary>
    public Dictionary<int, string> greetings = [];

    /// <summary>What is said while all dance.</summary>
    public string look = "";

    protected override RecallSounds Sounds { get; } = new(LM411_SoundKey.smalldrop, LM411_SoundKey.fail, LM411_SoundKey.success);

    protected override bool IsOnlyTold => true;

    protected override void Init()
    {
        base.Init();
        dark_bgPanel.Color = Color.White.WithAlpha(0);
    }

    protected override async Task Show(bool isAgain)
    {
        if (isAgain)
            await LightsOut();
        foreach (var (_, mark) in gone)
            mark.Node.IsSwitchedOn = false;
        if (isAgain)
            await Pause(FadeSeconds);
        danceChaList.ForEach(static friend => friend.Return());
        dark_bgPanel.FadeTo(0, FadeSeconds);
        if (!curtain.IsOpen)
        {
            SoundPlay(LM411_SoundKey.curtainopen);
            await curtain.Open();
        }
        // A second for each of them, and one more.
        PlayMusic();
        await Dance(Task.WhenAll(Say(isAgain ? LM411_SoundKey.narr_again : look), Pause(danceChaList.Count + 1)));
        await SlipAway();
        foreach (var (_, mark) in gone)
        {
            mark.Node.IsSwitchedOn = true;
            mark.Ask();
        }
        foreach (var (i, friend) in danceChaList.Where(static friend => friend.Node.IsSwitchedOn).Index())
        {
            friend.chaSpineAnim.State.PlayOnce("surprise");
            SoundPlayDelay(i * VoiceSeconds, s_voices[i]);
        }
        await Pause(FadeSeconds);
    }

    protected override Task Right(BaseClickItem choice) => Say(greetings[choice.index]);

    /// <summary>All who are still there shake their heads.</summary>
    protected override Task Wrong(BaseClickItem choice)
    {
        foreach (var friend in danceChaList.Where(static friend => friend.Node.IsSwitchedOn))
            friend.chaSpineAnim.State.PlayOnce("wrong");
        return base.Wrong(choice);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        var words = Say(greetings[choice.index]);
        await Withdraw();
        // Whoever was gone comes back with the music.
        PlayMusic();
        await Task.WhenAll([words, .. gone.Select(one => one.Mark.Go()), .. gone.Select((one, i) => ComeBack(one.Friend, i))]);
        SoundPlay(LM411_SoundKey.clear);
        await Dance(Task.CompletedTask);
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

    private void PlayMusic() => SoundLoader.PlayBgm(Index % 2 == 0 ? LM411_SoundKey.danceList_0 : LM411_SoundKey.danceList_1, MusicSeconds);

    /// <summary>All dance until the music ends.</summary>
    private async Task Dance(Task words)
    {
        Act("dance");
        await Task.WhenAll(words, Pause(DanceSeconds + CheerSeconds));
        SoundLoader.PlayBgm(LM411_SoundKey.BGM003, MusicSeconds);
        Act("idle");
    }

    private async Task LightsOut()
    {
        SoundPlay(LM411_SoundKey.lightsout);
        await dark_bgPanel.FadeTo(Night, FadeSeconds).Finished(Visit);
        danceChaList.ForEach(static friend => friend.DarkOn(true));
        // Wide open, their eyes are white.
        Act("stay");
    }

    private async Task SlipAway()
    {
        await LightsOut();
        LookAround(-1);
        SoundPlay(LM411_SoundKey.giggle);
        await Pause(SlipSeconds);
        SoundPlay(LM411_SoundKey.slip);
        gone.ForEach(static one => one.Friend.Node.IsSwitchedOn = false);
        LookAround(1);
        await Pause(SlipSeconds);
        LookAround(0);
        danceChaList.ForEach(static friend => friend.DarkOn(false));
        Act("idle");
        await dark_bgPanel.FadeTo(0, FadeSeconds).Finished(Visit);
    }

    /// <summary>All look to one side, those who stand beside each other never to the same.</summary>
    private void LookAround(int side)
    {
        foreach (var (i, friend) in danceChaList.Index())
            friend.Glance(i % 2 == 0 ? side : -side);
    }

    private void Act(string animation)
    {
        foreach (var friend in danceChaList)
            friend.chaSpineAnim.State.Set(0, animation, loop: true);
    }
}
