namespace Tovana.Contents.Logic.LM410;

/// <summary>The lamps of some robots light up one after the other, and go out. The child gives each its colour again.</summary>
public sealed class LM410_Stage : RecallStage
{
    private const float StartSeconds = 1, AppearSeconds = 0.8f, LightSeconds = 1.5f, DanceSeconds = 1, SlideSeconds = 0.5f, SorrySeconds = 1.2f, Below = 260;

    public List<LM410_Robot> robots = [];

    /// <summary>Whether the colours are there to choose from.</summary>
    private bool _isOffered;

    /// <summary>The colours to choose from; the answers are places in this list.</summary>
    public Color[] quizColorList = [];

    /// <summary>What is said before the lamps light up, and when all have their colours.</summary>
    public string look = "", told = "";

    public LM410_Stage() => next = LM410_SoundKey.narr_next;

    protected override RecallSounds Sounds { get; } = new(LM410_SoundKey.quiz_pop, LM410_SoundKey.fail, LM410_SoundKey.success);

    protected override void Init()
    {
        base.Init();
        quizItemObjList.ForEach(static lamp => lamp.Node.LocalPosition -= new Vector3(0, Below, 0));
        foreach (var robot in robots)
        {
            robot.Node.IsSwitchedOn = false;
            WhenTapped(robot.Node, ShowColors);
        }
    }

    protected override async Task Show(bool isAgain)
    {
        // One sees the room first.
        if (!isAgain)
            await Pause(StartSeconds);
        Darken();
        SoundPlay(LM410_SoundKey.robot_appear);
        robots.ForEach(static robot => robot.Appear());
        await Pause(AppearSeconds);
        if (!isAgain)
            robots.ForEach(static robot => robot.spine.State.PlayOnce("greeting"));
        await Say(isAgain ? LM410_SoundKey.narr_1 : look);
        foreach (var (robot, answer) in robots.Zip(answerIndexList))
        {
            SoundPlay(LM410_SoundKey.changeColor);
            robot.Light(quizColorList[answer]);
            robot.spine.State.PlayOnce("touch");
            await Pause(LightSeconds);
        }
        Darken();
    }

    /// <summary>The colours slide in from below.</summary>
    protected override Task Offer()
    {
        SoundPlay(Sounds.Choice);
        return Slide(isOffered: true);
    }

    /// <summary>They stay while all lamps are seen again.</summary>
    protected override Task Withdraw() => Task.CompletedTask;

    protected override Task Right(BaseClickItem choice)
    {
        // Two robots may have the same colour.
        choice.RacastOn(true);
        SoundPlay(LM410_SoundKey.success_robot_0);
        Answer(choice);
        return Task.CompletedTask;
    }

    protected override async Task Wrong(BaseClickItem choice)
    {
        var robot = robots[answerCnt];
        robot.Light(quizColorList[choice.index]);
        robot.spine.State.PlayOnce("wrong");
        SoundPlay(LM410_SoundKey.fail_robot);
        base.Wrong(choice).Forget();
        await Pause(SorrySeconds);
        answerCnt = 0;
        Darken();
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        Answer(choice);
        SoundPlay(LM410_SoundKey.success_robot_2);
        foreach (var robot in robots)
        {
            robot.spine.State.Set(0, "dance", loop: true);
            Node.Effect(Particles.Stars).PlayOnce(robot.spine.Bone("head").Position);
        }
        await Task.WhenAll(Say(told), Pause(DanceSeconds));
        await Slide(isOffered: false);
        if (!IsLastStage)
            SoundPlay(LM410_SoundKey.nextStage);
    }

    private async Task Slide(bool isOffered)
    {
        if (_isOffered == isOffered)
            return;
        _isOffered = isOffered;
        foreach (var lamp in quizItemObjList)
            lamp.Node.MoveBy(new(0, isOffered ? Below : -Below), SlideSeconds);
        await Pause(SlideSeconds);
    }

    /// <summary>Whoever touches a dark lamp finds its colour on the table.</summary>
    private void ShowColors()
    {
        quizItemObjList.ForEach(static lamp => lamp.Node.Pulse());
        SoundLoader.PlayFromKey(LM410_SoundKey.on_table);
    }

    private void Answer(BaseClickItem choice)
    {
        var robot = robots[answerCnt - 1];
        robot.Light(quizColorList[choice.index]);
        robot.spine.State.PlayOnce("correct");
    }

    private void Darken() => robots.ForEach(static robot => robot.Light(null));
}
