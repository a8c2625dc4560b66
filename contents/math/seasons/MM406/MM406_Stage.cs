namespace Tovana.Contents.Math.MM406;

/// <summary>An act of the play: Bimo tells what one sees in a season, and the child puts the picture of that season on the easel. Then it is played.</summary>
public sealed class MM406_Stage : SequenceStage<ShareData>, IShowsOnCard
{
    private const float SecondsToWatch = 1, LandSeconds = 0.3f, FadeSeconds = 0.5f, Breath = 0.5f, SecondsToWonder = 1.5f;

    public StageCurtain curtain = null!;
    public SkeletonRenderer bimo = null!;
    public Node easel = null!;
    public MM406_SeasonStage seasonStage = null!;

    /// <summary>Who crosses the stage meanwhile.</summary>
    public MM406_Parade friends = null!;

    public ParticleSystem particle = null!;

    /// <summary>What is said: what one sees in that season, what the child shall do, and what the ants and the grasshopper do then.</summary>
    public string[] story = [];
    public string question = "", show = "";

    Node IShowsOnCard.OnCard => seasonStage.grasshopper.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => seasonStage.ants.Select(static ant => ant.Node);

    /// <summary>The card shows their play.</summary>
    bool IShowsOnCard.IsWorthShowing => !easel.IsSwitchedOn;

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0.5f;

    protected override async Task Appear()
    {
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_13_curtainopen);
        await curtain.Open();
        if (IsFirstStage)
        {
            bimo.State.PlayOnce("greeting");
            await Say(MM406_SoundKey.Welcome);
        }
        friends.Begin();
        await Say(story[0]);
        await Pause(Breath);
        TellAndAsk(async () =>
        {
            await Say(story[1]);
            await Pause(Breath);
            await Say(story[2]);
            SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_12_question);
            bimo.State.PlayOnce("curious");
            await Task.WhenAll(ShowChoices(MM406_SoundKey.mm406_01_card), Pause(SecondsToWonder));
        }, question);
    }

    /// <summary>Nothing on the stage shows what was told, so whoever waits first hears all of it again.</summary>
    protected override async Task RepeatTask(CancellationToken token)
    {
        foreach (var line in NoReactionGuide is { Hints: 1 } ? story : [])
            await Remind(line, token);
        await base.RepeatTask(token);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_16_wrong);
        bimo.State.PlayOnce("wrong");
        choice.ShakeTurn();
        // Every second time one hears once more how the story began: that can stand alone. The right picture was only let go beside the easel.
        await Say(answers.Contains(choice) ? question : StageResult!.consecutiveWrongCount.Value % 2 == 0 ? story[0] : reasons[choice]);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mo523_01_smalldrop);
        await Pause(LandSeconds);
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_15_clear);
        bimo.State.PlayOnce("clear");
        particle.PlayOnce();
        HideOthers(choice, FadeSeconds);
        choice.ExFadeActive(false, FadeSeconds);
        await Pause(1);
        await seasonStage.Show(() =>
        {
            easel.IsSwitchedOn = false;
            friends.End();
        });
        await Say(show);
        if (await seasonStage.Finish())
            await Say(MM406_SoundKey.Share);
        if (IsLastStage)
        {
            await Pause(SecondsToWatch);
            return;
        }
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_13_curtainclose);
        seasonStage.Fade();
        await curtain.Close();
    }
}
