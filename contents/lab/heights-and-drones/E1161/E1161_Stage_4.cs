namespace Tovana.Contents.Exp.E1161;

/// <summary>Only one of four lianas leads to the sloth. On the telephone it says what it sees; the child follows the lianas with its eyes.</summary>
public sealed class E1161_Stage_4 : VaskStageBase<ShareData>
{
    private const float Breath = 1, PopSeconds = 0.5f;

    private ParticleSystem _correctEffect = null!, _clearEffect = null!;

    /// <summary>The telephone: touched, it says the hint again.</summary>
    public Node hintObj = null!;

    /// <summary>The key of what the sloth sees.</summary>
    public string hint = "";

    /// <summary>What lies on the bough above each liana, in their order.</summary>
    public List<Node> landmarks = [];

    public SkeletonRenderer bird = null!, bimo = null!, dozo = null!;

    public E1161_Stage_4() => putsBack = true;

    protected override bool KeepsMistakes => false;

    /// <summary>The reason is heard out first.</summary>
    protected override float SecondsAfterMistake => float.PositiveInfinity;

    protected override void OnCreate()
    {
        base.OnCreate();
        hintObj.IsSwitchedOn = false;
        (_correctEffect, _clearEffect) = (Node.Effect(Particles.Stars, order: 70), Node.Effect(Particles.Confetti, order: 70));
        WhenTapped(hintObj, () =>
        {
            SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0262_01_waterpop);
            hintObj.Pulse(1.15f);
            SoundLoader.PlayFromKey(hint);
        });
        // Whoever touches what the sloth sees has still to find the way there.
        foreach (var (landmark, liana) in landmarks.Zip(choices))
            WhenTapped(landmark, () => SoundLoader.PlayFromKey(answers.Contains(liana) ? E1161_SoundKey.Follow : hint));
    }

    protected override async Task Appear()
    {
        SoundLoader.PlayBgm(E1161_SoundKey.BGM003);
        await Say(E1161_SoundKey.kr_E1161_bi_11);
        await Pause(Breath);
        dozo.State.PlayOnce("greeting");
        await Say(E1161_SoundKey.kr_E1161_ppi_01);
        await Pause(Breath);
        await Say(hint);
        BeginTask(E1161_SoundKey.Follow);
        await ShowChoices("");
        hintObj.PopUp(0.95f);
    }

    protected override async Task RepeatTask(CancellationToken token)
    {
        hintObj.Pulse(1.15f);
        await Remind(hint, token);
        await Remind(E1161_SoundKey.Follow, token);
    }

    protected override async Task Wrong(Node choice)
    {
        Node[] others = [.. choices.Append(hintObj).Where(other => other != choice && other.IsSwitchedOn)];
        await Follow(choice, "greeting");
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0263_11_blockfail);
        await choice.ExFadeActive(false, 0.5f).Finished(Visit);
        bimo.State.PlayOnce("talk");
        await Say(reasons[choice]);
        // The sloth says once more what it sees.
        if (Misses % 2 == 1)
            await Say(hint);
        foreach (var other in others)
            other.PopUp();
        await Pause(PopSeconds);
    }

    /// <summary>Whoever waits is led to the telephone, which helps on. To follow the lianas is left to the child.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        if (HandGuideUtils.Show(_share.HandGuide, new Move.Tap(hintObj)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    protected override async Task StageClear(Node choice)
    {
        var liana = await Follow(choice, "clear");
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.d0262_04_smalldown);
        _correctEffect.PlayOnce(new(liana.dweller.Bounds.Center, 0));
        await Pause(0.5f);
        await Say(E1161_SoundKey.kr_E1161_sam_01);
        bimo.State.PlayOnce("clear");
        dozo.State.PlayOnce("correct");
        await Say(E1161_SoundKey.kr_E1161_bi_15);
        var first = liana.Climb(bimo, 130, Visit);
        await Pause(1);
        await Task.WhenAll(first, liana.Climb(dozo, 330, Visit));
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.mn509_01_clear);
        _clearEffect.PlayOnce();
        liana.dweller.State.PlayOnce("clear");
        await Pause(4);
    }

    /// <summary>Meanwhile there is nothing else to touch.</summary>
    private async Task<E1161_Liana> Follow(Node choice, string act)
    {
        var liana = choice.Get<E1161_Liana>()!;
        HideOthers(choice);
        hintObj.ExFadeActive(false, 0.5f);
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0262_01_waterpop);
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.e0161_14_bell);
        await liana.Follow(bird, Visit);
        SoundLoader.PlaySfxFromKey(E1161_SoundKey.c0162_02_maptile_02);
        liana.ShowDweller(act);
        await Pause(1);
        return liana;
    }
}
