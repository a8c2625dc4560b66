namespace Tovana.Contents.Logic.LS612;

/// <summary>A friend looks for a toy. The child hears the way to it, follows it on a map, and lifts what lies at its end.</summary>
public sealed class LS612_Stage : VaskStageBase<ShareData>
{
    private const float StepSeconds = 0.09f, StepLength = 46, InHand = 110, SecondsToSee = 0.5f, AwaySeconds = 1, BreathSeconds = 1;
    private const int StagesToListen = 3;

    public SkeletonRenderer hero = null!;

    /// <summary>Where the way begins.</summary>
    public Node star = null!;

    /// <summary>What the friend asks, how the way is told, and what the friend says when the toy is found.</summary>
    public string hi = "", look = "", smile = "";

    /// <summary>The key of what is said of the first map, soon after the turn has begun.</summary>
    public string more = "";

    private ParticleSystem _clear = null!;

    protected override void OnCreate()
    {
        putsBack = true;
        base.OnCreate();
        _clear = Node.Effect(Particles.Clear);
        star.IsSwitchedOn = false;
        // What covers the places is part of the map.
        choices.ForEach(static choice => choice.IsSwitchedOn = true);
    }

    protected override async Task Run()
    {
        await base.Run();
        if (more.Length == 0)
            return;
        await Pause(BreathSeconds);
        if (Interact is { CanInteractAndNotInteracting: true })
            SoundLoader.PlayFromKeyIfNonePlaying(more);
    }

    /// <summary>Whoever waits also hears once more what to do.</summary>
    protected override async Task RepeatTask(CancellationToken token)
    {
        await base.RepeatTask(token);
        if (more.Length > 0)
            await Remind(more, token);
    }

    protected override async Task Appear()
    {
        if (more.Length > 0)
            await Pause(BreathSeconds);
        hero.State.PlayOnce("curious");
        await Say(hi);
        // At first there is only the map to look at. The friend comes back for the toy.
        if (more.Length > 0)
            await hero.Node.ExFadeActive(false, AwaySeconds).Finished(Visit);
        Blink(LS612_SoundKey.c0562_pop_up_object_3, star).Forget();
        BeginTask(look);
        // At first nobody knows yet that the way is told.
        if (Index < StagesToListen)
            await SoundLoader.Quiet(Visit);
    }

    protected override async Task Wrong(Node choice)
    {
        var button = choice.Get<LS612_Button>()!;
        await button.Open(Visit);
        // Now one sees that nothing lies there.
        await Pause(SecondsToSee);
        SoundLoader.PlaySfxFromKey(LS612_SoundKey.ld401_03_fail);
        hero.State.PlayOnce("wrong");
        // Nobody has to wait until that is said to its end.
        Say(reasons[choice]).Forget();
        await button.Close(Visit);
    }

    protected override async Task StageClear(Node choice)
    {
        var button = choice.Get<LS612_Button>()!;
        SoundLoader.PlaySfxFromKey(LS612_SoundKey.ld409_03_success_02);
        await button.Open(Visit);
        _clear.PlayOnce(choice.Position);
        SoundLoader.PlaySfxFromKey(LS612_SoundKey.mn616_stageclear_4);
        hero.Node.ExFadeActive(true, SecondsToSee);
        hero.State.PlayOnce("clear");
        await Walk(button.way);
        var toy = button.toy!;
        var look = toy.Get<SpriteRenderer>()!.Sprite!.Picture!;
        await Fly(toy, hero.Bone("hand").Position);
        toy.IsSwitchedOn = false;
        hero.Hold(look, InHand);
        await Say(smile);
    }

    /// <summary>Footsteps show the way that was meant.</summary>
    private async Task Walk(Vector2[] way)
    {
        SoundLoader.PlaySfxFromKey(LS612_SoundKey.steps);
        for (var i = 1; i < way.Length; i++)
        {
            var (from, length) = (way[i - 1], Vector2.Distance(way[i - 1], way[i]));
            for (var gone = StepLength / 2; gone < length; gone += StepLength)
            {
                star.Parent!.Picture(s_step, Vector2.Lerp(from, way[i], gone / length), order: 25).Node.Pulse(1.3f);
                await Pause(StepSeconds);
            }
        }
    }

    private static readonly Picture s_step = Picture.Draw("step", 22, 22, static p => p.Fill(Shape.Circle(11), Colors.Orange));
}
