namespace Tovana.Contents.Math.MO641;

/// <summary>The child finds two bubbles with ten fish together, and then says how many there are with those of a third one.</summary>
public sealed class MO641_Stage : AskingStage
{
    private const int Ten = 10;
    private const float RiseSeconds = 1.5f, SwimSeconds = 1.6f, LeaveSeconds = 2, PanelSeconds = 0.5f, LookSeconds = 2.3f;

    /// <summary>The bubbles to choose from; the two that have ten fish; the one that comes later.</summary>
    public IReadOnlyList<MO641_TaskBubble> bubbles = [], correctBubbles = [];
    public MO641_TaskBubble bubbleTask_2 = null!;

    /// <summary>Where the fish swim in a row: ten, and below them the others.</summary>
    public IReadOnlyList<Vector2> linePos = [];

    public AnswerRow answers = null!;

    /// <summary>The solved sum, seen in the end.</summary>
    public Formula resultCount = null!;

    private (int First, int Second, int More) Numbers => (correctBubbles[0].Fishs.Count, correctBubbles[1].Fishs.Count, bubbleTask_2.Fishs.Count);

    protected override float SecondsAfterMistake => 0;

    protected override void OnCreate() => resultCount.Node.IsSwitchedOn = false;

    protected override async Task Run()
    {
        NoPartner.Learn(bubbles.Except(correctBubbles).Select(static bubble => bubble.Fishs.Count), [.. correctBubbles.Select(static bubble => bubble.Fishs.Count)]).Forget();
        foreach (var bubble in bubbles)
            bubble.ShowBubble(RiseSeconds);
        await Pause(RiseSeconds);
        BeginTask(MO641_SoundKey.Ten[Index]);
        (await FindBubble()).Pick();
        AskForOther(() => !correctBubbles.All(static bubble => bubble.IsPicked)).Forget();
        (await FindBubble()).Pick();
        await MakeTen();
        BeginTask($"10 + {Numbers.More} = ?");
        SoundLoader.PlayFromKey(MO641_SoundKey.mn617_bubble_2);
        await answers.Rise();
        await ShowResult(await Find(answers, react: _ =>
        {
            SoundLoader.PlayFromKey(MO641_SoundKey.c0361_12_blockfail);
            SwellForHelp(answers.Answers.Where(answers.IsRight));
        }));
    }

    private async Task<MO641_TaskBubble> FindBubble()
    {
        var left = bubbles.Where(static bubble => !bubble.IsPicked).ToDictionary(static bubble => bubble.Node);
        var first = bubbles.Where(static bubble => bubble.IsPicked).Sum(static bubble => bubble.Fishs.Count);
        var found = await Find([.. left.Keys], node => correctBubbles.Contains(left[node]), node => NoPartner.Tell(left[node].Fishs.Count, Ten, first), node =>
        {
            node.ShakeScale(new(0.2f));
            SoundLoader.PlayFromKey(MO641_SoundKey.c0361_12_blockfail);
            SwellForHelp(correctBubbles.Where(static bubble => !bubble.IsPicked).Select(static bubble => bubble.Node));
        }, left.Count < bubbles.Count ? MO641_SoundKey.Partner : "");
        SoundLoader.PlayFromKey(MO641_SoundKey.mo503_03_touch);
        return left[found];
    }

    private async Task MakeTen()
    {
        // Help comes after as many mistakes as with the bubbles.
        shareData?.MindSet?.Reset();
        await Pause(0.5f);
        var (first, second, _) = Numbers;
        foreach (var bubble in bubbles.Except(correctBubbles))
            bubble.MoveFishOut();
        correctBubbles[0].PopBubble(linePos);
        correctBubbles[1].PopBubble(linePos.Skip(first));
        await Task.WhenAll(Pause(SwimSeconds), IsFirstStage ? Say(MO641_SoundKey.kr_mo641_na2_02) : Task.CompletedTask);
        await ExplainGroups($"{first} + {second} = 10", correctBubbles[0].Fishs, correctBubbles[1].Fishs, correctBubbles.SelectMany(static bubble => bubble.Fishs));
        bubbleTask_2.ShowBubble(1);
        await Say(MO641_SoundKey.More[Index]);
    }

    private async Task ShowResult(Node right)
    {
        SoundLoader.PlayFromKey(MO641_SoundKey.mo613_11_getcoin02);
        Burst(right);
        await Pause(PanelSeconds);
        await Pause(SpokenNumber.Say(Ten + Numbers.More));
        bubbleTask_2.PopBubble(linePos.Skip(10));
        await Pause(SwimSeconds);
        answers.Node.ExFadeActive(false, PanelSeconds);
        resultCount.Node.PopUp(PanelSeconds);
        await Pause(PanelSeconds);
        Node[] ten = [.. correctBubbles.SelectMany(static bubble => bubble.Fishs)];
        await resultCount.Read(Visit, ten, bubbleTask_2.Fishs, [.. ten, .. bubbleTask_2.Fishs]);
        await Pause(LookSeconds);
        foreach (var bubble in correctBubbles.Append(bubbleTask_2))
            bubble.MoveFishOut();
        SoundLoader.PlaySfxFromKey(MO641_SoundKey.mn617_bubble_4);
        await Pause(LeaveSeconds);
        if (!IsLastStage)
            SoundLoader.PlayFromKey(MO641_SoundKey.mn407_05_clear);
        CompleteStage();
    }
}
