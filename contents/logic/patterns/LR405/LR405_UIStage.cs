namespace Tovana.Contents.Logic.LR405;

/// <summary>A row that grows by a rule. The child finds what belongs in its last place.</summary>
public sealed class LR405_UIStage : RuskelStage<LR405_Main>
{
    private const float HeroMoveDuration = 0.375f, RainSeconds = 0.8f, GrowSeconds = 0.4f, PaperSeconds = 3, AskSeconds = 2, SwellSeconds = 0.25f, SwayDegrees = 4, SwaySeconds = 1.3f;

    /// <summary>The row; its last plant is the one that is missing.</summary>
    public Node[] quizzes = [];

    /// <summary>Marks the empty place.</summary>
    public Node blink = null!;

    /// <summary>Tells how the row goes, and at the end by which rule.</summary>
    public string row = "", done = "";

    private Node Blank => quizzes[^1];

    protected override float SecondsAfterMistake => 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        blink.IsSwitchedOn = false;
        foreach (var plant in quizzes)
        {
            plant.IsSwitchedOn = false;
            OnlyShown.Add(plant, OnlyShown_SoundKey.Row);
        }
        OnlyShown.Add(blink, OnlyShown_SoundKey.Gap);
    }

    protected override async Task Appear()
    {
        var opening = Task.CompletedTask;
        foreach (var plant in quizzes[..^1])
        {
            if (!IsFirstStage)
            {
                SoundLoader.PlaySfxFromKey(LR405_SoundKey.flower);
                await Grow(plant);
                continue;
            }
            await GoTo(plant);
            await Rain();
            // By then one has seen it twice.
            if (plant == quizzes[2])
                opening = Say(LR405_SoundKey.intro0);
            // The cloud doesn't wait for that.
            Grow(plant).Forget();
        }
        var comes = GoTo(Blank);
        if (IsFirstStage)
            await comes;
        await opening;
        Blink(LR405_SoundKey.blink, blink).Forget();
        Node[] places = [.. quizzes[..^1], blink];
        // At first the child still has to hear what to do with the cards: they come behind this, and don't lie there in vain.
        if (IsFirstStage)
        {
            await Explain(row, places);
        }
        else
        {
            BeginTask(row, places);
            await Pause(AskSeconds);
        }
        await ShowChoices(LR405_SoundKey.button_appear);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR405_SoundKey.fail);
        SoundLoader.PlaySfxFromKey(LR405_SoundKey.button_fail);
        choice.SayNo();
        blink.SayNo();
        await Say(reasons[choice]);
        foreach (var plant in quizzes[..^1])
        {
            plant.Pulse(1.2f);
            await Pause(SwellSeconds);
        }
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR405_SoundKey.stageclear);
        customShareData.fXCorrect.PlayOnce(choice.Position);
        HideOthers(choice);
        choice.ExFadeActive(false, 0.5f);
        blink.IsSwitchedOn = false;
        await Rain();
        await Grow(Blank);
        var falls = Task.CompletedTask;
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(LR405_SoundKey.fxstageclear);
            customShareData.fxStageClear.PlayOnce();
            falls = Pause(PaperSeconds);
        }
        await Explain(done, quizzes);
        await falls;
    }

    private Task GoTo(Node plant)
    {
        customShareData.hero.MoveXTo(plant.Position.X, HeroMoveDuration);
        return Pause(HeroMoveDuration);
    }

    private async Task Rain()
    {
        SoundLoader.PlaySfxFromKey(LR405_SoundKey.water);
        customShareData.rain.PlayOnce();
        await Pause(RainSeconds);
    }

    private async Task Grow(Node plant)
    {
        plant.IsSwitchedOn = true;
        plant.ScaleTo(1, GrowSeconds).From(new Vector3(0.6f, 0, 1)).Ease(Ease.OutBack);
        await Pause(GrowSeconds);
        // A soft wind, and each plant has its own time.
        plant.TurnLocalTo(SwayDegrees, SwaySeconds + (MathF.Abs(plant.LocalPosition.X) / 1500)).Ease(Ease.InOutSine).BackAndForth();
    }
}
