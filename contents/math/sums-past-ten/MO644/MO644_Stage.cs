namespace Tovana.Contents.Math.MO644;

/// <summary>Only the bush whose numbers make twenty lets the girl through.</summary>
public sealed class MO644_Stage : BushStage
{
    private const float RestSeconds = 1.5f;

    private static readonly CrossingSounds s_sounds = new(
        MO644_SoundKey.mo615_03_pop,
        MO644_SoundKey.MO406_success_02,
        [MO644_SoundKey.Found, MO644_SoundKey.Found2, MO644_SoundKey.Found3],
        MO644_SoundKey.MO406_impact_03,
        MO644_SoundKey.kr_m_fema_36_01,
        MO644_SoundKey.mo440_03_footstepsingle,
        MO644_SoundKey.mo640_06_grass03,
        MO644_SoundKey.MO406_success_01);

    protected override CrossingSounds Sounds => s_sounds;

    /// <summary>The numbers stay a moment longer, before she goes.</summary>
    protected override async Task Prove(Gate gate)
    {
        await base.Prove(gate);
        await Pause(RestSeconds);
    }
}
