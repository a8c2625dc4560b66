namespace Tovana.Contents.Logic.LS404;

/// <summary>Two friends beside a railway see that a rail is missing, and cheer when the train goes on.</summary>
public sealed class LS404_Stage : RailStage
{
    private static readonly string[] s_sighs = [LS404_SoundKey.waiting, LS404_SoundKey.yawning];
    private const int ConfettiOrder = 70;
    private const float ArmsLength = 210, RunSeconds = 0.8f, RiseSeconds = 0.8f, SecondsToWhistle = 2.5f, SecondsBehindTrain = 1;

    /// <summary>Who speaks, and who is there, too.</summary>
    public SkeletonRenderer hero = null!, friend = null!;

    /// <summary>On what the rails lie.</summary>
    public Node bench = null!;

    protected override RailSounds Sounds { get; } = new(
        LS404_SoundKey.trainArrive, LS404_SoundKey.blinkAppear, LS404_SoundKey.table, LS404_SoundKey.dragStart, LS404_SoundKey.railFly, LS404_SoundKey.touchBad, LS404_SoundKey.touchGood,
        LS404_SoundKey.heroBad_0, LS404_SoundKey.heroBad_1);

    protected override float GapSeconds => 1;

    protected override float TapRestSeconds => 0.4f;

    protected override void OnCreate()
    {
        base.OnCreate();
        bench.IsSwitchedOn = false;
    }

    /// <summary>A rail beside the track is no mistake, but both are sorry.</summary>
    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(LS404_SoundKey.touchBad);
        Act("wrong");
    }

    /// <summary>The rails come up together with what they lie on.</summary>
    protected override async Task LayOut()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Rail);
        foreach (var thing in choices.Append(bench))
            RiseFromBelow(thing);
        await Pause(RiseSeconds);
    }

    protected override async Task Appear()
    {
        if (IsFirstStage)
            Act("greeting");
        await base.Appear();
        Sigh(hero, s_sighs).Forget();
        Sigh(() => friend.State.PlayOnce("curious")).Forget();
    }

    protected override Task Regret(string reason)
    {
        Act("wrong");
        return base.Regret(reason);
    }

    protected override Task Rejoice()
    {
        bench.ExFadeActive(false, 0.5f);
        Node.Effect(Particles.Confetti, order: ConfettiOrder).PlayOnce(railway.Gap.Position);
        train.Act("correct");
        // The train doesn't wait until that is said.
        base.Rejoice().Forget();
        return GiveHighFive();
    }

    protected override async Task Leave()
    {
        Whistle().Forget();
        await base.Leave();
        await Pause(SecondsBehindTrain);
    }

    /// <summary>One hears it from afar.</summary>
    private async Task Whistle()
    {
        await Pause(SecondsToWhistle);
        SoundLoader.PlaySfxFromKey(LS404_SoundKey.trainGone);
    }

    /// <summary>One runs to the other.</summary>
    private async Task GiveHighFive()
    {
        await friend.GoBy(hero.Node.Position.X + ArmsLength - friend.Node.Position.X, Gait.Run, Visit, RunSeconds);
        SoundLoader.PlaySfxFromKey(LS404_SoundKey.highFive);
        Burst(hero.Bone("hand"));
        Act("correct");
    }

    private void Act(string animation)
    {
        hero.State.PlayOnce(animation);
        friend.State.PlayOnce(animation);
    }
}
