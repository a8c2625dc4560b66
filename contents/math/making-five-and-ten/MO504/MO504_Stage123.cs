namespace Tovana.Contents.Math.MO504;

/// <summary>Animals who want to travel together.</summary>
public sealed class MO504_Stage123 : FloeStage
{
    protected override bool MeetsFirst => false;

    protected override float OfferAfter => 1;

    protected override FloeSounds Effects { get; } = new(
        MO504_SoundKey.mn607_13_touch, MO504_SoundKey.c0361_12_blockfail, MO504_SoundKey.mn509_02_objectdrop, MO504_SoundKey.c0161_01_slideup_abcd,
        MO504_SoundKey.mn607_07_marimba, MO504_SoundKey.MO406_glacier_01, MO504_SoundKey.MO406_impact_01, MO504_SoundKey.MO406_success_01);

    protected override async Task Finish()
    {
        await base.Finish();
        await RingOut(MO504_SoundKey.mn401_02_stageclear);
    }
}
