namespace Tovana.Contents.Math.MO627;

/// <summary>Vezo has a question, and only the bush with its answer opens.</summary>
public sealed class MO627_Stage : BushStage
{
    private const float SwellSeconds = 0.7f;

    private static readonly CrossingSounds s_sounds = new(
        MO627_SoundKey.mo615_03_pop,
        MO627_SoundKey.mo503_03_touch,
        [MO627_SoundKey.kr_mo410_mn_01_b, MO627_SoundKey.Found2, MO627_SoundKey.Found3],
        MO627_SoundKey.c0361_12_blockfail,
        MO627_SoundKey.Closed,
        MO627_SoundKey.mo440_03_footstepsingle,
        MO627_SoundKey.mo640_06_grass03,
        MO627_SoundKey.mn415_clear_3);

    protected override CrossingSounds Sounds => s_sounds;

    protected override async Task Welcome()
    {
        await (Index == 1 ? Say(MO627_SoundKey.kr_mo627_na2_02) : base.Welcome());
        // He wonders which way to go.
        hero.State.PlayOnce("curious");
    }

    protected override string Introduction => Index == 1 ? MO627_SoundKey.kr_mo627_na2_03 : base.Introduction;

    protected override async Task Confirm()
    {
        await base.Confirm();
        await Pause(0.3f);
    }

    protected override async Task Prove(Gate gate)
    {
        var question = bubble.Get<Formula>()!;
        question.Show(question.Parts.Count - 1);
        await question.Read(Visit);
        gate.Node.Pulse(1.2f, SwellSeconds);
        await Pause(SwellSeconds + 1);
        gate.HideSigns();
    }
}
