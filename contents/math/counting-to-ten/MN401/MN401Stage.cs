namespace Tovana.Contents.Math.MN401;

/// <summary>One window: the child knocks as often as friends are behind it, the window opens, and all count them.</summary>
public sealed class MN401Stage : CustomShareDataStage<MN401ShareData>, IShowsOnCard
{
    private const float BeforeOpening = 0.5f, Look = 1, BeforeBubble = 0.9f, Cheer = 2, TrembleSeconds = 0.7f;

    // The first of each is for one friend, the second for two.
    private static readonly string[] s_tasks = [MN401_SoundKey.GuideKnockOnce, MN401_SoundKey.GuideKnockTwice];
    private static readonly string[] s_numbers = [MN401_SoundKey.GuideSayOne1St, MN401_SoundKey.GuideSayTwo1St];
    private static readonly string[] s_answers = [MN401_SoundKey.GuideTargetOne, MN401_SoundKey.GuideTargetTwo];
    private static readonly string[] s_sums = [MN401_SoundKey.GuideSayOne2Nd, MN401_SoundKey.GuideSayTwo2Nd];

    public MN401Window window = null!;

    /// <summary>Who is behind the window: one friend, or two.</summary>
    public MN401Target[] targets = [];

    /// <summary>Shows how many knocks are asked for, and how many came.</summary>
    public KnockDots knockDots = null!;

    /// <summary>Shines while the child may knock.</summary>
    public SpriteRenderer windowHighlightRenderer = null!;

    /// <summary>Shows the number at the end.</summary>
    public Node speechBubbleRoot = null!;

    Node IShowsOnCard.OnCard => window.Node;

    /// <summary>Its card shows who lives there.</summary>
    bool IShowsOnCard.IsWorthShowing => window.IsOpen;

    protected override async Task Run()
    {
        if (IsFirstStage)
        {
            // Somebody is behind it.
            window.Node.ShakePlace(new(7, 0), TrembleSeconds);
            await Say(MN401_SoundKey.LectureIntro1St);
            await Say(MN401_SoundKey.LectureIntro2Nd);
        }
        windowHighlightRenderer.Enabled = true;
        var task = s_tasks[targets.Length - 1];
        GiveTask(task);
        for (var knocks = 1; knocks <= targets.Length; knocks++)
        {
            var knock = Touch(window.Node, task);
            // At each new window the hand shows once how one knocks.
            if (knocks == 1 && !IsFirstStage)
                ShowStep();
            await knock;
            Knock(knocks);
        }
        windowHighlightRenderer.Enabled = false;
        await Meet();
        await Praise();
        CompleteStage();
    }

    protected override void OnCreate() => speechBubbleRoot.IsSwitchedOn = windowHighlightRenderer.Enabled = false;

    /// <summary>Whoever waits hears the task again, or where to knock. Whoever has knocked knows that, and only hears how often it still has to.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        !IsBegun && RandomUtil.RandomBool() ? Remind(MN401_SoundKey.NoReactionGuide, token) : base.RepeatTask(token);

    private void Knock(int number)
    {
        SoundLoader.PlayFromKey(MN401_SoundKey.WindowKnock);
        customShareData.PlayKnockParticle(window.Node.Position);
        knockDots.Fill(number);
    }

    /// <summary>The window opens, and the friends are counted.</summary>
    private async Task Meet()
    {
        await Pause(BeforeOpening);
        knockDots.Node.IsSwitchedOn = false;
        window.OpenWindow();
        await Pause(Look);
        // Each still cheers while the next one is counted.
        foreach (var (number, target) in s_numbers.Zip(targets))
        {
            target.PlayCountingAnimation();
            await Say(number);
        }
        await Say(s_answers[targets.Length - 1]);
        foreach (var target in targets)
            target.Node.Pulse();
        await Task.WhenAll(Say(s_sums[targets.Length - 1]), Pause(BeforeBubble));
        speechBubbleRoot.IsSwitchedOn = true;
        await speechBubbleRoot.Pulse().Finished(Visit);
    }

    private async Task Praise()
    {
        if (!IsLastStage)
            SoundLoader.PlayFromKey(MN401_SoundKey.StageClear);
        foreach (var target in targets)
            target.PlayClearAnimation();
        await Task.WhenAll(Pause(Cheer), Say(Index switch
        {
            1 or 3 => MN401_SoundKey.GuideGoodJob2Nd,
            > 0 and < 5 => MN401_SoundKey.GuideGoodJob3Rd,
            _ => MN401_SoundKey.GuideGoodJob1St,
        }));
    }
}
