namespace Tovana.Contents.Exp.E1763;

/// <summary>Twelve whale sharks are on the map, and a report tells how long they are, how many are male and female, and how old they are.</summary>
public sealed class E1763_DataViewStage : StageBase
{
    private const float CountSeconds = 0.1f, BlinkSeconds = 0.5f, NamedSeconds = 1, RiseSeconds = 0.5f, BreathSeconds = 1;

    public IReadOnlyList<E1763_PointAni> DotAni = [];
    public TextRenderer CountText = null!;
    public FilmButtons buttons = null!;
    public TabReport PopupUI = null!;
    public Node PopupButton = null!, NextStepButton = null!;

    /// <summary>What stands on the pages.</summary>
    public Graph sizes = null!, ages = null!;
    public Pie GenderGraph = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1763_SoundKey.BGM001);
        await Say(E1763_SoundKey.kr_E1763_pong_14);
        foreach (var (i, dot) in DotAni.Index())
        {
            dot.StartTween();
            CountText.Text = $"{i + 1}";
            SoundLoader.PlaySfxFromKey(E1763_SoundKey.c0162_02_maptile_02);
            await Pause(CountSeconds);
        }
        DotAni[0].Node.Pulse(1.8f, 2);
        await Say(E1763_SoundKey.kr_E1763_go_01);
        await Pause(BreathSeconds);
        await Say(E1763_SoundKey.kr_E1763_bi_01);
        await Pause(BreathSeconds);
        PopupButton.Come();
        GiveTask(E1763_SoundKey.kr_E1763_pong_15);
        await buttons.Press(E1763_SoundKey.kr_E1763_pong_15, Visit, PopupButton);
        await Open();
        NextStepButton.Come();
        GiveTask(E1763_SoundKey.kr_E1763_pong_22);
        while (await buttons.GoOn(E1763_SoundKey.kr_E1763_pong_22, Visit, NextStepButton, PopupButton) == PopupButton)
            await Open();
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        NextStepButton.IsSwitchedOn = false;
        SoundLoader.StopBGM();
        SoundLoader.PlayBgm(E1763_SoundKey.BGM002);
        CompleteStage();
    }

    private async Task Open()
    {
        SoundLoader.PlaySfxFromKey(E1763_SoundKey.c0162_02_maptile_02);
        await PopupUI.Read(Show, E1763_SoundKey.Close, Visit);
        PopupUI.Node.IsSwitchedOn = false;
    }

    private Task Show(int page, bool isNew) => page switch
    {
        0 => isNew ? TellSizes() : sizes.Rise(RiseSeconds),
        1 => isNew ? TellGenders() : GenderGraph.Fill(RiseSeconds, Visit),
        _ => isNew ? TellAges() : ages.Rise(RiseSeconds),
    };

    private async Task TellSizes()
    {
        await sizes.Grow(RiseSeconds);
        await Say(E1763_SoundKey.kr_E1763_pong_16);
        await Pause(BreathSeconds);
        await Task.WhenAll(Blink(sizes.Bars[2]), Say(E1763_SoundKey.kr_E1763_pong_17));
        await Task.WhenAll(Blink(sizes.Bars[0], after: 0), Say(E1763_SoundKey.Small));
        await Pause(BreathSeconds);
        SoundLoader.PlayFromKey(E1763_SoundKey.kr_E1763_pong_18);
    }

    private async Task TellGenders()
    {
        await GenderGraph.Fill(RiseSeconds, Visit);
        await Say(E1763_SoundKey.kr_E1763_pong_19);
        await Pause(BreathSeconds);
        SoundLoader.PlayFromKey(E1763_SoundKey.kr_E1763_pong_20);
    }

    private async Task TellAges()
    {
        await ages.Grow(RiseSeconds);
        await Task.WhenAll(Blink(ages.Bars[1], 3), Say(E1763_SoundKey.kr_E1763_pong_21));
        await Pause(BreathSeconds);
        await Task.WhenAll(Blink(ages.Bars[5], 3), Say(E1763_SoundKey.kr_E1763_bi_02));
        SoundLoader.PlayFromKey(E1763_SoundKey.Close);
    }

    /// <param name="after">When the line names it.</param>
    private async Task Blink(GraphBar bar, int times = 2, float after = NamedSeconds)
    {
        await Pause(after);
        for (var i = 0; i < times; i++)
        {
            bar.IsOutlined = true;
            SoundLoader.PlaySfxFromKey(E1763_SoundKey.posbell01);
            await Pause(BlinkSeconds);
            bar.IsOutlined = false;
            await Pause(BlinkSeconds);
        }
    }
}
