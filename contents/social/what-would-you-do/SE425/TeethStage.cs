namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>Teeth: whoever doesn't brush them has a toothache at night.</summary>
public sealed class TeethStage : NightStage
{
    private const float BrushHeight = 110;

    protected override async Task GoWell(int index)
    {
        Brush();
        await Say(SE425_SoundKey.kr_se425_ch_fe_13);
        friend.Hold(null);
        friend.State.Set(0, "smile", loop: true);
    }

    protected override async Task GoWrong()
    {
        await FallNight(SE425_SoundKey.ow);
        friend.Feel(Mood.Crying);
        await Say(SE425_SoundKey.kr_se425_ch_fe_08);
        ParentComes();
        await Say(SE425_SoundKey.kr_se425_ch_fe_09);
        friend.Feel(Mood.Glad);
        Brush();
        await Say(SE425_SoundKey.kr_se425_ch_fe_10);
    }

    private void Brush()
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.brush);
        friend.Hold(Pictures.Get("toothbrush"), BrushHeight);
        friend.State.Set(0, "brush", loop: true);
    }
}
