namespace Tovana.Contents.Logic.LS611;

/// <summary>Bimo floats above the ground and looks for something. The child finds what it looks like from up there, and Bimo lands beside it.</summary>
public sealed class LS611_Stage : VaskStageBase<ShareData>
{
    private static readonly string[] s_sighs = [LS611_SoundKey.oh];
    private const float ComeSeconds = 1.2f, GreetingSeconds = 1.2f, ThoughtSeconds = 0.5f, Above = 700, DescentSeconds = 1.6f, ShrinkSeconds = 1, FadeSeconds = 2, LandedSize = 0.45f, HoverHeight = 20, HoverSeconds = 1.4f, Lean = -30, LeanSeconds = 0.4f, VanishSeconds = 2, RockDegrees = 3, RockSeconds = 0.8f, Calling = 1.1f, ShakeSeconds = 0.5f;

    /// <summary>All that is seen from above, and the place as one sees it on the ground.</summary>
    public Node initBG = null!, clearBG = null!;

    /// <summary>Bimo on his parachute, and on the ground.</summary>
    public Node flyer = null!;
    public SkeletonRenderer landed = null!;

    /// <summary>Shows the thing from the side.</summary>
    public Node example = null!;

    /// <summary>What Bimo says at first, the question, and what Bimo says when he has landed.</summary>
    public string hi = "", look = "", smile = "";

    private bool _isLanding;

    /// <summary>What is long and narrow is there to choose from, too.</summary>
    protected override IEnumerable<Node> Choices => choices;

    protected override void OnCreate()
    {
        base.OnCreate();
        clearBG.IsSwitchedOn = example.IsSwitchedOn = false;
        flyer.LocalPosition += new Vector3(0, Above, 0);
        OnlyShown.Add(example, LS611_SoundKey.FromSide);
    }

    protected override async Task Appear()
    {
        SoundLoader.PlaySfxFromKey(LS611_SoundKey.ls611_wing_1);
        flyer.MoveBy(new(0, -Above), ComeSeconds).Ease(Ease.OutQuad);
        // At first he greets before he thinks of anything.
        var greeted = IsFirstStage ? Say(hi) : null;
        await Pause(ComeSeconds);
        flyer.MoveBy(new(0, HoverHeight), HoverSeconds).Ease(Ease.InOutSine).BackAndForth();
        Rock().Forget();
        if (IsFirstStage)
            await Pause(GreetingSeconds);
        SoundLoader.PlaySfxFromKey(LS611_SoundKey.ld405_01_pop);
        example.PopUp();
        greeted ??= Say(hi);
        await Pause(ThoughtSeconds);
        await ShowChoices(LS611_SoundKey.mo523_01_smalldrop);
        await greeted;
        BeginTask(look);
        Sigh(flyer.Find<SkeletonRenderer>()!, s_sighs, then: "hang").Forget();
    }

    /// <summary>The wind takes him to one side or the other.</summary>
    private async Task Rock()
    {
        for (_isLanding = false; !_isLanding;)
        {
            flyer.TurnLocalTo(Game.Random.Chance(0.5f) ? RockDegrees : -RockDegrees, RockSeconds).Ease(Ease.InOutSine);
            await Wait.Seconds(RockSeconds, Visit);
        }
    }

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(choices, Calling).Start(token);

    /// <summary>The right one counts at once.</summary>
    protected override float SecondsAfterMistake => 0;

    protected override Task Wrong(Node choice)
    {
        IgnoreWrong().Forget();
        SoundLoader.PlaySfxFromKey(LS611_SoundKey.ld401_03_fail);
        choice.SayNo();
        flyer.Find<SkeletonRenderer>()!.State.PlayOnce("wrong", then: "hang");
        return Say(reasons[choice]);
    }

    /// <summary>While one still shakes, no other wrong one is heard.</summary>
    private async Task IgnoreWrong()
    {
        ClickableObject[] wrong = [.. choices.Except(answers).Select(static choice => choice.Get<ClickableObject>()!)];
        Array.ForEach(wrong, static touch => touch.Enabled = false);
        await Wait.Seconds(ShakeSeconds, Visit);
        Array.ForEach(wrong, static touch => touch.Enabled = true);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LS611_SoundKey.ld409_03_success_02);
        HideOthers(choice);
        example.ExFadeActive(false, 0.4f);
        SoundLoader.PlaySfxFromKey(LS611_SoundKey.ls611_descent_1);
        _isLanding = true;
        // Who still hovers would be back in the air as soon as he has landed.
        Game.Tweens.Kill(flyer);
        flyer.ScaleTo(LandedSize, ShrinkSeconds);
        flyer.TurnLocalTo(Lean, LeanSeconds);
        choice.ExFadeActive(false, VanishSeconds);
        await flyer.MoveTo(choice.Position, DescentSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        Burst(choice);
        clearBG.IsSwitchedOn = true;
        initBG.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        SoundLoader.PlaySfxFromKey(LS611_SoundKey.clear);
        landed.State.PlayOnce("clear");
        await Say(smile);
    }
}
