namespace Tovana.Contents.Logic.LR605;

/// <summary>One half of a pair shows that it belongs above. The child brings the other half to its place below.</summary>
public sealed class LR605_Stage : PartnerStage, IShowsOnCard
{
    private const float WaitSeconds = 1, LookSeconds = 1.2f, PopSeconds = 0.5f, FadeSeconds = 0.2f, ComeSeconds = 0.6f, ShakeSeconds = 0.75f, RiseSeconds = 0.8f, ShadowBelow = 1.25f;

    public LR605_AnimationGrop TopObject = null!;

    /// <summary>Below the question mark, where it has one.</summary>
    public Node? shadow;

    /// <summary>What is said of the upper one.</summary>
    public string top = "";

    private Tween? _bob;

    Node IShowsOnCard.OnCard => TopObject.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [questionMark.Node];

    bool IShowsOnCard.IsWorthShowing => questionMark.Node.IsActive && questionMark.Node.LocalScale.X > 0.5f;

    protected override PartnerSounds Sounds { get; } = new(LR605_SoundKey.ld401_03_fail, LR605_SoundKey.mn509_01_clear);

    protected override string Taken => LR605_SoundKey.mo523_03_dragtouch;

    protected override float SecondsAfterMistake => 0;

    protected override float EmptySeconds => 1;

    protected override float FlightSeconds => 0.3f;

    protected override (float Pictures, float Tray) StaySeconds => (0.5f, 0.5f);

    protected override async Task ShowPair()
    {
        var said = Say(top);
        if (IsFirstStage)
            await Pause(WaitSeconds);
        await TopObject.StageStartAnimation();
        await said;
    }

    protected override Task Come()
    {
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.ld405_01_pop);
        Bob(ComeSeconds);
        return Task.CompletedTask;
    }

    /// <summary>In its place at once, and not on its way there: somebody may take it.</summary>
    protected override void Enter(Node choice) => choice.PopUp(PopSeconds);

    protected override void Sigh() => Bob(ShakeSeconds);

    /// <summary>Whoever brings cherries to the tree, where they grow, hears again what is asked.</summary>
    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        SoundLoader.PlayFromKeyIfNonePlaying(question);
    }

    protected override void Hope() => shadow?.ExFadeActive(false, FadeSeconds);

    protected override Task Join()
    {
        if (partner is SkeletonRenderer figure)
            figure.State.Set(0, "clear", loop: true);
        else
            partner.Node.PunchScale();
        return Pause(LookSeconds);
    }

    /// <summary>The higher the sign bobs, the smaller its shadow.</summary>
    /// <param name="after">When it begins to.</param>
    private void Bob(float after)
    {
        _bob?.Kill();
        if (shadow is null)
            return;
        shadow.LocalScale = new(ShadowBelow);
        _bob = shadow.ScaleTo(1, RiseSeconds).After(after).Ease(Ease.InOutSine).BackAndForth();
    }
}
