namespace Tovana.Contents.Math.MM677;

/// <summary>A graph shows what friends like. The child reads it, and sees what comes of the answer.</summary>
public sealed class MM677_Stage : KrunetChoiceStage<BaseClickItem>
{
    /// <summary>The place with the graph, and the one in which its answer comes true.</summary>
    public Node graphObj = null!, outroObj = null!;

    public SkeletonRenderer host = null!;

    /// <summary>The friends above each kind, where their number is asked for: one can count them with a finger.</summary>
    public IReadOnlyList<Node[]> towers = [];

    /// <summary>What swells while the answer is explained.</summary>
    public Node answer = null!;

    private static readonly (string Opening, string Question, string Wrong, string Answer, string Closing)[] s_narrations =
    [
        (MM677_SoundKey.narr_0, MM677_SoundKey.narr_11, MM677_SoundKey.CountAgain, MM677_SoundKey.narr_12, MM677_SoundKey.narr_1),
        (MM677_SoundKey.narr_2, MM677_SoundKey.narr_14, MM677_SoundKey.MoreLines, MM677_SoundKey.narr_16, MM677_SoundKey.narr_3),
        (MM677_SoundKey.narr_4, MM677_SoundKey.narr_15, MM677_SoundKey.Fewer, MM677_SoundKey.narr_17, MM677_SoundKey.narr_5),
        (MM677_SoundKey.narr_6, MM677_SoundKey.WhereTo, MM677_SoundKey.MoreGo, MM677_SoundKey.narr_18, MM677_SoundKey.narr_7),
        (MM677_SoundKey.narr_9, MM677_SoundKey.narr_14, MM677_SoundKey.More, MM677_SoundKey.narr_19, MM677_SoundKey.narr_10),
    ];

    private (string Opening, string Question, string Wrong, string Answer, string Closing) Lines => s_narrations[Index];

    protected override void Init()
    {
        base.Init();
        ChoiceIconItemRandomSet();
        outroObj.IsSwitchedOn = false;
    }

    protected override void EventSet()
    {
        base.EventSet();
        foreach (var tower in towers)
        {
            var counted = new List<Node>();
            foreach (var friend in tower)
                WhenTapped(friend, () => Count(friend, counted, tower.Length));
        }
    }

    protected override async Task Run()
    {
        await Say(Lines.Opening);
        SoundPlay(MM677_SoundKey.objectOn);
        QuizItemObjAllActive(true, 0.5f);
        GiveTask(Lines.Question);
    }

    /// <summary>Whoever is touched twice keeps its number. Behind the last one, counting begins anew.</summary>
    private void Count(Node friend, List<Node> counted, int all)
    {
        if (counted.Count == all && friend != counted[^1])
            counted.Clear();
        if (!counted.Contains(friend))
            counted.Add(friend);
        friend.Pulse();
        SpokenNumber.Say(counted.IndexOf(friend) + 1);
    }

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        host.State.PlayOnce("wrong");
        SoundPlay(MM677_SoundKey.fail);
        await Reply(() => Say(Lines.Wrong));
        if (FailGuidOnCheck())
            await ShowAnswer();
    }

    protected override async Task SuccessOnCoroution()
    {
        SoundPlay(MM677_SoundKey.success);
        ((MM677_ShareData)shareData!).successParticle.PlayOnce(currentClickItem!.Node.Position);
        HideOthers();
        host.State.Set(0, "correct", loop: true);
        await Pause(0.5f);
        await Explain(Lines.Answer, answer);
        await Pause(0.5f);
        SoundPlay(MM677_SoundKey.outro_On);
        VaskScreenshotFadeout.From(Node).StartFade(() => (graphObj.IsSwitchedOn, outroObj.IsSwitchedOn) = (false, true), fadeDuration: 0.6f);
        await Pause(0.7f);
        await Say(Lines.Closing);
        // The last one ends with the lecture's own fanfare.
        if (Index < s_narrations.Length - 1)
            SoundPlay(MM677_SoundKey.stageClear);
        await Pause(1.5f);
        StageClear();
    }
}
