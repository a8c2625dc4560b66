namespace Tovana.Contents.Math.MN604.Scripts;

/// <summary>The box opens, and the child writes how many jewels are in it.</summary>
public sealed class MN604_Stage : CustomShareDataStage<MN604_ShareData>
{
    private const float Swelling = 1.3f, CountSeconds = 0.4f, SparkleSeconds = 2;

    /// <summary>Whoever counts slowly looks so long for the next one.</summary>
    private const float SecondsToCountOn = 4;

    /// <summary>What is to be counted, in the order in which it lies there.</summary>
    public Node[] jewelArr = [];

    public SkeletonRenderer character = null!;

    /// <summary>The place of the answer, covered and open.</summary>
    public Node answerJewel = null!, answerNumber = null!;

    public HandWrite handWrite = null!;
    public ParticleSystem stageClear = null!, twinkle = null!;
    public string questionKey = "", taskKey = "", praiseKey = "";

    private bool _isReminded;
    private int _touches;

    // It has better words of its own for whoever hesitates.
    public MN604_Stage() => noReactionGuideAttachMindSet = false;

    protected override async Task Run()
    {
        var count = Node.Add<FingerCount>(own => own.things = jewelArr);
        handWrite.OnWrong += _ =>
        {
            count.Stop();
            character.State.PlayOnce("wrong");
            SoundLoader.PlayFromKey(MN604_SoundKey.kr_mn604_fch2_03);
        };
        handWrite.firstHelp = CountAgain;
        foreach (var jewel in jewelArr)
            WhenTouched(jewel, _ => CountWithFinger(count, jewel).Forget());
        customShareData.box.PlayOpen();
        SoundLoader.PlayFromKey(MN604_SoundKey.mo405_02_dooropen);
        await Pause(1);
        // Whoever sees how many there are can write at once.
        TellAndAsk(AskAndCount, taskKey);
        await handWrite.Ask($"{jewelArr.Length}");
        await Praise();
        customShareData.box.PlayClose();
        await Pause(0.7f);
        if (IsLastStage)
        {
            character.State.Set(0, "clear", loop: true);
            await Say(MN604_SoundKey.kr_mn604_fch2_05);
        }
        CompleteStage();
    }

    protected override void OnCreate() => answerNumber.IsSwitchedOn = false;

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        // The first reminder of an empty pad is the question.
        var isQuestion = !_isReminded && !handWrite.IsKeypad && !handWrite.write.IsWrite;
        _isReminded = true;
        await handWrite.Remind(questionKey, token);
        // Whoever writes what can't be read may have counted right.
        if (isQuestion && !handWrite.IsUnread)
            await SoundLoader.Say(MN604_SoundKey.kr_mn604_na3_07, token);
    }

    /// <summary>Whoever has chosen the keys sees no pad.</summary>
    protected override Task RepeatTask(CancellationToken token) => handWrite.IsKeypad ? Remind(questionKey, token) : base.RepeatTask(token);

    /// <summary>Nobody talks into that. Whoever has counted, or carried a jewel to the pad, then hears what belongs there.</summary>
    private async Task CountWithFinger(FingerCount count, Node jewel)
    {
        var touch = ++_touches;
        count.Count(jewel);
        NoReactionGuide!.StopDelayGuide();
        await Pause(SecondsToCountOn);
        await Wait.Until(() => !count.IsCounting && Interact is { CanInteract: true }, Visit);
        if (touch != _touches)
            return;
        NoReactionGuide.StartDelayGuide();
        if (!handWrite.write.IsWrite)
            AskAgainIfQuiet();
    }

    private async Task Praise()
    {
        character.State.Set(0, "clear", loop: true);
        stageClear.PlayOnce();
        twinkle.PlayOnce();
        SoundLoader.PlayFromKey(MN604_SoundKey.mo640_09_marimba);
        foreach (var jewel in jewelArr)
            jewel.Pulse(Swelling);
        await Pause(MathF.Max(SparkleSeconds, SpokenNumber.Say(jewelArr.Length)));
        answerNumber.IsSwitchedOn = true;
        answerNumber.ExSetAlpha(0.5f);
        answerNumber.ExFadeTo(1, 0.5f);
        answerJewel.IsSwitchedOn = false;
        SoundLoader.PlayFromKey(MN604_SoundKey.c0561_heart_03);
        await Pause(1);
        character.State.Set(0, "clap", loop: true);
        SoundLoader.PlayFromKey(MN604_SoundKey.mo402_07_clap_02);
        await Say(praiseKey);
    }

    private async Task AskAndCount()
    {
        await Task.WhenAll(Say(questionKey), CountAlong());
        PointOutAnswer().Forget();
    }

    private async Task CountAgain()
    {
        SoundLoader.PlayFromKey(MN604_SoundKey.kr_mn604_na3_07);
        answerJewel.Pulse(1.2f, times: 2);
        await ShowOneByOne();
    }

    /// <summary>"Here it's missing!"</summary>
    private async Task PointOutAnswer()
    {
        for (var i = 0; i < 2; i++)
        {
            SoundLoader.PlaySfxFromKey(MN604_SoundKey.t0003_02_drop);
            answerJewel.Pulse(1.2f, 0.5f);
            await Pause(0.5f);
        }
    }

    /// <summary>First one hears what is to be counted.</summary>
    private async Task CountAlong()
    {
        await Pause(1);
        await ShowOneByOne();
    }

    private async Task ShowOneByOne()
    {
        foreach (var jewel in jewelArr)
        {
            jewel.Pulse(Swelling, CountSeconds);
            await Pause(CountSeconds);
        }
    }
}
