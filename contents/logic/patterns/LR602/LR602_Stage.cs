namespace Tovana.Contents.Logic.LR602;

/// <summary>A young animal runs to its mother. Another one is still looking for its own.</summary>
public sealed class LR602_Stage : PartnerStage, IShowsOnCard
{
    Node IShowsOnCard.OnCard => hero.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [questionMark.Node, quiz.Node, supporter.Node];

    private const float WalkSeconds = 2, SmokeAfter = 0.5f, MotherAfter = 1, FadeSeconds = 0.5f, WalkAfter = 0.75f, StandSeconds = 1.5f, HeartAfter = 0.5f, ClearAfter = 0.6f;

    /// <summary>The young one that has found its mother, and she.</summary>
    public SkeletonRenderer supporter = null!, quiz = null!;

    /// <summary>The young one that is alone.</summary>
    public SkeletonRenderer hero = null!;

    /// <summary>What is heard of both on their way.</summary>
    public string supporterSteps = "", heroSteps = "";

    /// <summary>How far from its mother a young one stops.</summary>
    public float near;

    /// <summary>What is said of the first two.</summary>
    public string pair = "";

    private ParticleSystem _smoke = null!, _hearts = null!, _paper = null!;

    protected override PartnerSounds Sounds { get; } = new(LR602_SoundKey.fail, LR602_SoundKey.success, LR602_SoundKey.stageClear);

    protected override float WonderSeconds => 1.5f;

    protected override float EmptySeconds => 0;

    protected override (float Pictures, float Tray) StaySeconds => (0, 1.5f);

    protected override void OnCreate()
    {
        base.OnCreate();
        (_smoke, _hearts, _paper) = (Node.Effect(Particles.Puff), Node.Effect(Particles.Hearts), Node.Effect(Particles.Confetti));
        quiz.Node.IsSwitchedOn = hero.Node.IsSwitchedOn = false;
    }

    protected override async Task ShowPair()
    {
        await Pause(SmokeAfter);
        Puff(quiz);
        await Pause(MotherAfter);
        quiz.Node.ExFadeActive(true, FadeSeconds);
        await Pause(WalkAfter);
        // The first one has found her only when it is there.
        var said = IsFirstStage ? Task.CompletedTask : Say(pair);
        await Approach(supporter, quiz, supporterSteps);
        Love(supporter, quiz);
        hero.Node.ExFadeActive(true, FadeSeconds / 2);
        await Task.WhenAll(IsFirstStage ? Say(pair) : said, Pause(StandSeconds));
    }

    protected override async Task Come()
    {
        await Approach(hero, (SkeletonRenderer)partner, heroSteps);
        hero.State.Set(0, "curious", loop: true);
        SoundLoader.PlaySfxFromKey(LR602_SoundKey.qestionMarkShow);
    }

    protected override void Sigh()
    {
        hero.State.PlayOnce("wrong");
    }

    protected override void Hope() => hero.State.PlayOnce("smile");

    /// <summary>She comes out of the smoke.</summary>
    protected override Task Bring(Node choice)
    {
        Swell(choice).Forget();
        Puff((SkeletonRenderer)partner);
        return Task.CompletedTask;
    }

    protected override async Task Join()
    {
        await Pause(MotherAfter);
        partner.Node.ExFadeActive(true, FadeSeconds);
        await Pause(HeartAfter);
        Love(hero, (SkeletonRenderer)partner);
        if (!IsLastStage)
            _paper.PlayOnce();
        await Pause(ClearAfter);
    }

    /// <summary>A mother comes out of nowhere.</summary>
    private void Puff(SkeletonRenderer mother)
    {
        SoundLoader.PlaySfxFromKey(LR602_SoundKey.smoke);
        _smoke.PlayOnce(new(mother.Bounds.Center, 0));
    }

    private Task Approach(SkeletonRenderer young, SkeletonRenderer mother, string steps) =>
        young.GoBy(mother.Node.Position.X + near - young.Node.Position.X, steps == LR602_SoundKey.swimming ? Gait.Swim : Gait.Walk, steps, Visit, WalkSeconds);

    private void Love(SkeletonRenderer young, SkeletonRenderer mother)
    {
        SoundLoader.PlaySfxFromKey(LR602_SoundKey.babyMoveComplete);
        _hearts.PlayOnce((young.Node.Position + mother.Node.Position) / 2 + new Vector3(0, mother.Bounds.Height * 0.8f, 0));
        young.State.PlayOnce("clear");
        mother.State.PlayOnce("smile");
    }
}
