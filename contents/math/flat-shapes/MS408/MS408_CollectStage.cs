namespace Tovana.Contents.Math.MS408;

/// <summary>The child brings all circles to the spots of a balloon, and it flies off with them.</summary>
public sealed class MS408_CollectStage : SequenceStage<ShareData>
{
    private const float FlightSeconds = 3.5f, FarAway = 1300, FitSeconds = 0.3f;

    public MS408_HotBallon hotBallon = null!;

    public MS408_CollectStage() => showHandGuideAtAppear = true;

    /// <summary>The hand shows once how a circle gets there. Whoever waits sees what there is.</summary>
    protected override bool RepeatsExample => false;

    protected override async Task Appear()
    {
        await Say(MS408_SoundKey.kr_ms408_na4_13);
        await ShowChoices(MS408_SoundKey.C0562_pop_up_object_2);
        BeginTask(MS408_SoundKey.kr_ms408_na4_14);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.c0263_11_blockfail);
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("wrong");
        await Say(choice.Name == "triangle" ? MS408_SoundKey.IsTriangle : MS408_SoundKey.IsRectangle);
    }

    protected override void OnBeside() => SoundLoader.PlaySfxFromKey(MS408_SoundKey.c0462_14_boing);

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.d0262_04_smalldown);
        Burst(choice);
        var circle = choice.Get<LivingShape>()!;
        choice.ScaleTo(2 * MS408_HotBallon.SpotRadius / circle.Area.Width, FitSeconds).Ease(Ease.OutBack);
        circle.Figure.State.PlayOnce("smile");
        await Pause(0.5f);
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        await Say(MS408_SoundKey.AllAboard);
        HideOthers(choice);
        hotBallon.Node.MoveBy(new(120, FarAway), FlightSeconds).Ease(Ease.InSine);
        hotBallon.Node.TurnLocalTo(-6, FlightSeconds / 2);
        await Task.WhenAll(Pause(FlightSeconds), Cheer());
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.mo617_xylophone_2);

        async Task Cheer()
        {
            await Say(MS408_SoundKey.kr_l_char_04_01);
            await Say(MS408_SoundKey.kr_l_char_05_01);
        }
    }
}
