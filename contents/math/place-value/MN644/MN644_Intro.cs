namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>A hand shows how the tens and the ones are written.</summary>
public sealed class MN644_Intro : MN644_TensAndOnesStage
{
    public MN644_Intro() => hasStar = false;

    protected override async Task Run()
    {
        await Say(MN644_SoundKey.kr_mn644_na2_01);
        await Say(MN644_SoundKey.kr_mn644_na2_02);
        await Say(MN644_SoundKey.kr_mn644_na2_20);
        pads.Expect(number);
        await Write(MN644_SoundKey.kr_mn644_na2_21, tensGroup, pads.tens);
        await Write(MN644_SoundKey.kr_mn644_na2_22, onesGroup, pads.ones);
        await HandGuideUtils.Click(shareData!.HandGuide, pads.successButton.Position)!.SequenceToUniTask(Visit);
        SoundLoader.PlaySfxFromKey(MN644_SoundKey.mn509_01_clear);
        pads.tens.Solve();
        pads.ones.Solve();
        await TellNumber();
        CompleteStage();
    }

    private async Task Write(string line, Node[] group, MN644_Place place)
    {
        Wobble(group);
        await Say(line);
        await place.write.Demonstrate(shareData!.HandGuide!, $"{place.Answer}", Visit);
    }
}
