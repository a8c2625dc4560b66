namespace Tovana.Contents.Logic.LS420;

/// <summary>A ghost spins, and stops at a slant. The child finds it among others who stand upright.</summary>
public sealed class LS420_Stage : VaskStageBase<ShareData>
{
    private const float ComeSeconds = 1, SpinSeconds = 0.65f, UprightSeconds = 1, FlySeconds = 1, SameSeconds = 0.5f, RiseSeconds = 1, OnCard = 0.55f, CheerSeconds = 0.6f, FadeSeconds = 0.8f, FarAway = 700, SecondsToSee = 1;

    private Vector3 _home;
    private ParticleSystem _particleCorrect = null!;

    /// <summary>Turns the ghost about its middle.</summary>
    public Node pivot = null!;

    public SkeletonRenderer hero = null!;

    /// <summary>How it stops, in degrees.</summary>
    public float slant;

    /// <summary>What the ghost says when it comes and at the end, and what is asked.</summary>
    public string hi = "", question = "", smile = "";

    /// <summary>The pictures rise together, and can be touched on their way.</summary>
    protected override float ChoicesApart => 0;

    protected override float RestSeconds => 0.3f;

    protected override void OnCreate()
    {
        putsBack = true;
        base.OnCreate();
        _particleCorrect = Node.Effect(Particles.Stars, order: 90);
        _home = pivot.LocalPosition;
        pivot.LocalPosition = _home - new Vector3(FarAway, 0, 0);
        OnlyShown.Add(hero.Node, LS420_SoundKey.not_ours);
        hero.Node.IsSwitchedOn = false;
    }

    protected override async Task Appear()
    {
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.fairy);
        hero.Node.ExFadeActive(true, ComeSeconds);
        await pivot.MoveLocalTo(_home, ComeSeconds).Ease(Ease.OutQuad).Finished(Visit);
        if (IsFirstStage)
            hero.State.PlayOnce("turn");
        await Say(hi);
        await Spin();
        BeginTask(question);
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.number);
        await ShowChoices("");
    }

    protected override void Enter(Node choice) => RiseFromBelow(choice, RiseSeconds);

    /// <summary>It stands upright beside the wrong one, so that one sees the difference, and spins again.</summary>
    protected override async Task Wrong(Node choice)
    {
        await Compare(choice);
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.fail);
        choice.SayNo();
        // Nobody has to wait until that is said to its end.
        Say(reasons[choice]).Forget();
        hero.State.PlayOnce("wrong");
        await Pause(SecondsToSee);
        await Spin();
    }

    protected override async Task StageClear(Node choice)
    {
        HideOthers(choice, 1);
        await Compare(choice);
        _particleCorrect.PlayOnce(choice.Position);
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.whoosh);
        choice.ScaleTo(1 / OnCard, FlySeconds);
        await choice.MoveTo(pivot.Position, FlySeconds).Finished(Visit);
        // For a moment one sees that it is the same.
        await Pause(SameSeconds);
        choice.ExFadeActive(false, FadeSeconds);
        _particleCorrect.PlayOnce(pivot.Position);
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.same);
        hero.State.Set(0, "clear", loop: true);
        await Say(smile);
        await Pause(CheerSeconds);
        if (IsLastStage)
            return;
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.ghostdisappear);
        await hero.Node.ExFadeActive(false, FadeSeconds).Finished(Visit);
    }

    /// <summary>Nearly once around, clockwise.</summary>
    private Task Spin()
    {
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.back);
        return pivot.SpinBy(slant - 360, SpinSeconds).Ease(Ease.OutQuad).Finished(Visit);
    }

    /// <summary>The ghost stands up, like the one that was touched.</summary>
    private Task Compare(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.picked);
        SoundLoader.PlaySfxFromKey(LS420_SoundKey.upright);
        choice.Pulse();
        return pivot.TurnLocalTo(0, UprightSeconds).Finished(Visit);
    }
}
