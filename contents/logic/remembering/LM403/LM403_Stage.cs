namespace Tovana.Contents.Logic.LM403;

/// <summary>Some things ride past on a belt. The child recalls them all, in any order, and they come back.</summary>
public sealed class LM403_Stage : RecallStage
{
    private const float Way = 1500, RideSeconds = 2.2f, LookSeconds = 2, ReachSeconds = 0.6f, PressSeconds = 0.4f, StillSeconds = 0.5f, FadeSeconds = 1;

    public Belt conveyor = null!;

    /// <summary>What rides on the belt, with all things on it.</summary>
    public Node showItemPanel = null!;

    /// <summary>Who works at the belt.</summary>
    public SkeletonRenderer spineAnimPlayer = null!;

    /// <summary>What is said while the things come, and when all are found.</summary>
    public string look = "", told = "";

    protected override RecallSounds Sounds { get; } = new(LM403_SoundKey.quizOn, LM403_SoundKey.fail, LM403_SoundKey.select, LM403_SoundKey.success);

    protected override float SecondsAfterMistake => 1;

    protected override bool IsOnlyTold => true;

    protected override float? OfferAfter => 0.5f;

    protected override void Init()
    {
        base.Init();
        showItemPanel.LocalPosition = new(-Way, Belt.Top, 0);
    }

    protected override async Task Show(bool isAgain)
    {
        showItemPanel.LocalPosition = new(-Way, Belt.Top, 0);
        var words = Say(isAgain ? LM403_SoundKey.narr_again : look);
        await Ride(Way);
        await Task.WhenAll(Pause(LookSeconds), words);
        spineAnimPlayer.State.PlayOnce("touch");
        await Pause(ReachSeconds);
        SoundPlay(LM403_SoundKey.pushThePos);
        await Pause(PressSeconds);
        await Ride(Way, isLeaving: true);
    }

    protected override Task Wrong(BaseClickItem choice)
    {
        spineAnimPlayer.State.PlayOnce("wrong");
        return base.Wrong(choice);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        Node.Effect(Particles.Clear, order: 70).PlayOnce();
        spineAnimPlayer.State.PlayOnce("correct");
        await Pause(ReachSeconds);
        SoundPlay(LM403_SoundKey.stageClear);
        await Pause(StillSeconds);
        QuizItemObjAllActive(false, FadeSeconds);
        var words = Say(told);
        await Ride(-Way);
        foreach (var thing in showItemPanel.Children)
            thing.Pulse();
        await Task.WhenAll(Pause(1), words);
    }

    private async Task Ride(float way, bool isLeaving = false)
    {
        SoundPlay(LM403_SoundKey.conveyerMove_start);
        conveyor.Carry(showItemPanel);
        await conveyor.Run(way, RideSeconds).Heard(isLeaving ? "" : LM403_SoundKey.conveyerMove_loop);
        conveyor.Release(showItemPanel);
        if (isLeaving)
            SoundPlay(LM403_SoundKey.conveyerMove_end);
        await Pause(StillSeconds);
    }
}
